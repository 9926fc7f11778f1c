/*
 * Shows the product's category as a field that opens the `choose-category` screen, with
 * recommended paths beneath it once there are some. The chosen path is held by the caller: the
 * screen's setters and a press on a recommendation both end in `setPath`, and the new path comes
 * back as `path`. One text made from it fills the field and decides which recommendation is
 * marked. `useRecommendedCategory` empties its list while it asks, so the spinner and the list
 * don't show together.
 */
import { ActivityIndicator, Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { PickerField, type PickerProps } from '../../../../components/fields/PickerField';
import { Radio } from '../../../../components/shipping/Radio';
import { useNav } from '../../../../core/navigation/navigation';
import { useAppDispatch } from '../../../../core/state/appState';
import { IconCarretDown } from '../../../../foundation/icons';
import { makeStyles, row, useColors } from '../../../../foundation/theme';
import type { CategoryRecommendation } from '../../../../services/types/product';
import { categoryReset } from '../../actions';
import type { ProductType } from '../../types';
import { categoryText, recommendedPath, type CategoryPath } from '../categories';
import { nounOf } from '../opening';
import { useRecommendedCategory } from './useRecommendedCategory';

type CategoryFieldProps = Pick<PickerProps, 'ref'> & {
  /** The product's name, by which categories are recommended. */
  name: string;
  type: ProductType;
  path: CategoryPath;
  setPath: (path: CategoryPath) => void;
};

/** The product's category: from the picker, or one that fits the name. */
export function CategoryField({ ref, name, type, path, setPath }: CategoryFieldProps) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { secondaryLight } = useColors();
  // Goods ask as '1', other products as '2'. The hook asks at once on opening and after a change
  // of type, but waits a second after a change of name. Below 5 characters it starts no request.
  const found = useRecommendedCategory(name, type.stuff.checked ? '1' : '2');
  const chosen = categoryText(path);
  const open = () => {
    dispatch(categoryReset());
    // `selected` is a copy of the array, so adding or dropping levels in it leaves the form's own
    // path as it was.
    nav.navigate('choose-category', {
      selected: [...path],
      prodType: type,
      // A first-level choice arrives as a single entry. Wrapping it makes a path of one level,
      // which drops the deeper levels chosen before; the other two setters take a whole path.
      setSelect: (first) => setPath([first]),
      setChildSelect: setPath,
      setGrandSelect: setPath,
    });
  };
  return (
    <View style={{ gap: 8 }}>
      <PickerField
        ref={ref}
        required
        hasSymbol
        label={`Kategori ${nounOf(type)}`}
        text={chosen}
        placeholder="Pilih Kategori Produk"
        icon={<IconCarretDown />}
        onPress={open}
      />
      {found.categories.length > 0 && (
        <RecommendedCategory categories={found.categories} chosen={chosen} onChoose={setPath} />
      )}
      {found.isLoading && <ActivityIndicator size={25} color={secondaryLight} />}
    </View>
  );
}

type RecommendedCategoryProps = {
  categories: CategoryRecommendation[];
  /** The chosen path as the seller reads it. */
  chosen: string;
  onChoose: (path: CategoryPath) => void;
};

/** Category paths that fit the product's name: one press chooses all levels. */
function RecommendedCategory({ categories, chosen, onChoose }: RecommendedCategoryProps) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Text style={styles.title}>Kategori Rekomendasi:</Text>
      {categories.map((category) => {
        // Both sides of the comparison below come from `categoryText`, so a path is matched by its
        // labels, not by its ids.
        const path = recommendedPath(category);
        const text = categoryText(path);
        return (
          <Press
            key={category.rank}
            style={styles.row}
            onPress={() => onChoose(path)}
            role="radio"
            aria-checked={text === chosen}
            aria-label={text}
          >
            <Radio active={text === chosen} />
            <Text style={styles.text}>{text}</Text>
          </Press>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: c.card },
  title: text.bold14,
  row: { ...row, gap: 8, minHeight: 44 },
  text: { ...text.regular14, flexShrink: 1 },
}));
