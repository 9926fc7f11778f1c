import { View } from 'react-native';
import { DocumentsAlert } from '../../components/badges/DocumentsAlert';
import { CategoryFilter } from '../../components/categories/CategoryFilter';
import { EmptyList } from '../../components/list/EmptyList';
import { ListPage } from '../../components/page/ListPage';
import { SearchBox } from '../../components/search/SearchBox';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { lineBelow, makeStyles } from '../../foundation/theme';
import type { ProductRating } from '../../services/types/review';
import { loadCategoryLevel } from '../products/actions';
import { Chip } from './Chip';
import { CardBones, ProductCard } from './list/ProductCard';
import { ALL_RATINGS, RatingSheet } from './list/RatingSheet';
import { useReviews } from './list/useReviews';

/** The products that buyers have rated. */
export function Review({ route }: ScreenProps<'review'>) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { list, keyword, search, rating, category } = useReviews();
  const open = ({ _id, name }: ProductRating) =>
    nav.navigate('detailReview', { productId: _id, productName: name });
  return (
    <>
      <ListPage
        {...list}
        testID="ratings"
        title={route.params?.headerTitle || 'Ulasan'}
        renderItem={({ item }) => <ProductCard product={item} onPress={open} />}
        skeleton={<CardBones />}
        empty={<EmptyList title="Belum ada data apapun." />}
      >
        <DocumentsAlert style={styles.notice} />
        <View style={styles.bar}>
          <SearchBox
            placeholder="Cari nama produk"
            value={keyword}
            onChangeText={search}
            autoCorrect={false}
          />
          <View style={styles.chips}>
            <Chip
              label="Filter Kategori"
              isActive={category.path.length > 0}
              hasCaret
              onPress={category.open}
            />
            <Chip
              label={rating.applied ? String(rating.applied) : ALL_RATINGS}
              isActive={Boolean(rating.applied)}
              hasStar={Boolean(rating.applied)}
              hasCaret
              onPress={rating.open}
            />
          </View>
        </View>
      </ListPage>
      <RatingSheet {...rating} />
      <CategoryFilter
        visible={category.isOpen}
        path={category.path}
        onChange={category.choose}
        fillsAbove
        load={(level, request) => void dispatch(loadCategoryLevel(level, request))}
        onSubmit={category.apply}
        onReset={category.reset}
        onDismiss={category.dismiss}
        onBack={category.dismiss}
      />
    </>
  );
}

const useStyles = makeStyles((c) => ({
  notice: { margin: 16, marginBottom: 0 },
  bar: { ...lineBelow(c), gap: 12, padding: 16, backgroundColor: c.container },
  chips: { flexDirection: 'row', gap: 8 },
}));
