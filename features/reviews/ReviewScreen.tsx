/*
 * Lists rated products under a search box and two filter chips, and leads from a card to the
 * reviews of its product. The state lives in `useReviews`: `list` is spread into `ListPage`, while
 * the chips and sheets read and change the `rating` and `category` parts. A chip opens its sheet,
 * the sheet changes a pending choice, and applying it filters the list. Both sheets stand beside
 * the page, not inside its list.
 */
import { Text, View } from 'react-native';
import { DocumentsAlert } from '../../components/badges/DocumentsAlert';
import { Press } from '../../components/base/Press';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { CategoryFilter } from '../../components/categories/CategoryFilter';
import { EmptyList } from '../../components/list/EmptyList';
import { NoneFound } from '../../components/list/NoneFound';
import { ListPage } from '../../components/page/ListPage';
import { SearchBox } from '../../components/search/SearchBox';
import { Sheet } from '../../components/sheets/Sheet';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { IconCheckmark, IconStar } from '../../foundation/icons';
import { lineBelow, makeStyles, normalize, row } from '../../foundation/theme';
import type { ProductRating } from '../../services/types/review';
import { loadCategoryLevel } from '../products/actions';
import { Chip } from './Chip';
import { CardBones, ProductCard } from './list/ProductCard';
import { useReviews, type Reviews } from './list/useReviews';

/** The products that buyers have rated. */
export function Review({ route }: ScreenProps<'review'>) {
  const nav = useNav();
  const styles = useStyles();
  // `isSearched` picks the text for an empty list: with a keyword such as "k" it says that nothing
  // was found, and without any filter that there is no data yet.
  const { list, keyword, search, isSearched, rating, category } = useReviews();
  // The detail screen gets the id to load by and the name as well, so both travel as params.
  const open = ({ _id, name }: ProductRating) =>
    nav.navigate('detailReview', { productId: _id, productName: name });
  // The rating chip shows what is applied, not what is being chosen: with 3 applied it reads "3"
  // with a star, with nothing applied "Semua Rating". The category chip goes by `path`, which
  // changes while its sheet is open, but leaving the sheet puts the applied path back.
  return (
    <>
      <ListPage
        {...list}
        testID="ratings"
        title={route.params?.headerTitle || 'Ulasan'}
        renderItem={({ item }) => <ProductCard product={item} onPress={open} />}
        skeleton={<CardBones />}
        empty={isSearched ? <NoneFound /> : <EmptyList title="Belum ada data apapun." />}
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
        load={loadCategoryLevel}
        onSubmit={category.apply}
        onReset={category.reset}
        onDismiss={category.dismiss}
        onBack={category.dismiss}
      />
    </>
  );
}

/**
 * Declared below `Review`, which is fine because it is read at render time, after the whole module
 * has run.
 */
const ALL_RATINGS = 'Semua Rating';
/**
 * `undefined` stands for no filter. Its row gets key 0, which no star count uses, and the label
 * `ALL_RATINGS`.
 */
const OPTIONS = [undefined, 1, 2, 3, 4, 5];

/** Filters by stars. */
function RatingSheet({ isOpen, choice, choose, close, apply, reset }: Reviews['rating']) {
  // The props are taken from the hook's own type, so a change there shows up here at compile time.
  // The caller spreads the whole `rating` object, of which `applied` and `open` are not used here.
  const styles = useStyles();
  // `onClose` belongs to the "Reset" text, so it clears the filter, whereas a gesture or "Tutup"
  // just closes and keeps the pending choice. Comparing with `===` also marks the first row when
  // `choice` is `undefined`.
  return (
    <Sheet
      visible={isOpen}
      title="Rating"
      closeText="Reset"
      onClose={reset}
      onGesture={close}
      height={normalize(400, 'height')}
      isWide
      footer={
        <>
          <ButtonMain title="Tutup" inverse onPress={close} />
          <ButtonMain title="Tampilkan Hasil" onPress={apply} />
        </>
      }
    >
      <View role="radiogroup">
        {OPTIONS.map((stars) => (
          <Press
            key={stars ?? 0}
            role="radio"
            aria-checked={stars === choice}
            style={styles.row}
            onPress={() => choose(stars)}
          >
            {stars !== undefined && <IconStar />}
            <Text style={styles.label}>{stars ?? ALL_RATINGS}</Text>
            {stars === choice && <IconCheckmark />}
          </Press>
        ))}
      </View>
    </Sheet>
  );
}

/**
 * `flex: 1` on the label takes up the free width, which pushes the check mark to the far end of
 * the row.
 */
const useStyles = makeStyles((c, text) => ({
  notice: { margin: 16, marginBottom: 0 },
  bar: { ...lineBelow(c), gap: 12, padding: 16, backgroundColor: c.container },
  chips: { flexDirection: 'row', gap: 8 },
  row: { ...row, ...lineBelow(c), gap: 8, minHeight: 44, marginHorizontal: 16 },
  label: { ...text.regular14, flex: 1 },
}));
