/*
 * Draws blank shapes in the layout of the products' page while its content is still loading.
 * `ListBones` covers the whole page, with tabs, search bar and notice, and hands `ProductBones` to
 * `WithoutRows` for the rows. The product list also uses `ProductBones` by itself as its skeleton,
 * so a change to the card shows in both places.
 */
import { View } from 'react-native';
import { BadgeJasa } from '../../../components/badges/BadgeJasa';
import { Bone } from '../../../components/list/Bone';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { chip, lineBelow, makeStyles, outlined, row } from '../../../foundation/theme';

/** The products' page before its tabs are known. */
export function ListBones() {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <View style={styles.tabs}>
        {[0, 1, 2, 3].map((tab) => (
          <Bone key={tab} style={styles.tab} />
        ))}
      </View>
      <View style={styles.bar}>
        <View style={styles.search} />
        <View style={styles.chip} />
      </View>
      <View style={styles.notice}>
        <BadgeJasa />
      </View>
      <WithoutRows isLoading skeleton={<ProductBones />} />
    </View>
  );
}

/** A product's card before it is there. */
export function ProductBones() {
  // Follows a card from top to bottom: picture beside three lines of text, one more line, then an
  // outlined button.
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Bone style={styles.picture} />
        <View style={styles.texts}>
          <Bone />
          <Bone style={styles.price} />
          <Bone style={styles.category} />
        </View>
      </View>
      <Bone style={styles.category} />
      <View style={styles.button} />
    </View>
  );
}

/**
 * Sizes are fixed here because there is no content to give them. `overflow` on the page cuts off
 * whatever reaches beyond it, and `category` serves two lines of the card. In `chip` and `button`
 * the sizes follow the spread theme style, so they override any it sets.
 */
const useStyles = makeStyles((c) => ({
  page: { flex: 1, overflow: 'hidden' },
  tabs: {
    ...row,
    ...lineBelow(c),
    gap: 24,
    height: 45,
    paddingHorizontal: 12,
    backgroundColor: c.container,
  },
  tab: { width: 80 },
  bar: {
    ...lineBelow(c),
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: c.container,
  },
  search: { height: 44, borderRadius: 5, backgroundColor: c.card },
  chip: { ...chip(c), width: 76, minHeight: 32 },
  notice: { padding: 16 },
  card: { gap: 12, padding: 16, backgroundColor: c.container },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 60, height: 60, borderRadius: 8 },
  texts: { flex: 1, gap: 8 },
  price: { width: 96 },
  category: { width: '60%' },
  button: { ...outlined(c), height: 44, borderRadius: 5 },
}));
