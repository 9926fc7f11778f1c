/*
 * Lists recommended category paths as radio rows in a card. It holds no selection of its own: a
 * press hands the whole path to `onChoose`, and the mark moves when the caller passes the matching
 * text back as `chosen`.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Radio } from '../../../../components/shipping/Radio';
import { makeStyles, row } from '../../../../foundation/theme';
import type { CategoryRecommendation } from '../../../../services/types/product';
import { categoryText, recommendedPath, type CategoryPath } from '../categories';

type RecommendedCategoryProps = {
  categories: CategoryRecommendation[];
  /** The chosen path as the seller reads it. */
  chosen: string;
  onChoose: (path: CategoryPath) => void;
};

/** Category paths that fit the product's name: one press chooses all levels. */
export function RecommendedCategory({ categories, chosen, onChoose }: RecommendedCategoryProps) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Text style={styles.title}>Kategori Rekomendasi:</Text>
      {categories.map((category) => {
        // A recommendation with parent A, child B and name C reads 'A / B / C'; without a child it
        // is the two-level path 'A / C'.
        const path = recommendedPath(category);
        const text = categoryText(path);
        // `rank` is the key, so it has to differ between the recommendations of one list.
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
