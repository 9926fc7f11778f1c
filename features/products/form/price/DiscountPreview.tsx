/*
 * Renders a card showing the price, a percentage badge and the earlier price struck through, plus
 * a warning when the discount falls outside 1 to 99 percent. It keeps no state: both prices come
 * from the caller, and the percentage is worked out anew on each render.
 */
import { Text, View } from 'react-native';
import { setCurrency } from '../../../../foundation/money';
import { makeStyles, outlined, row } from '../../../../foundation/theme';
import { discountOf, type Price } from '../../pricing/pricing';

/** How buyers see the discount, and whether it is a usual one. */
export function DiscountPreview({ price, before }: { price: Price; before: Price }) {
  const styles = useStyles();
  // The warnings below judge this unrounded number, the badge a rounded one: 20 shows as "20%",
  // 0.5 as "0.5%", and 99.4 shows as "99%" but still gets the upper warning. An empty or zero
  // price shows "Rp. 0" and neither warning.
  const percent = discountOf(before, price);
  return (
    <View style={{ gap: 8 }}>
      <Text style={styles.text}>Preview:</Text>
      <View style={styles.card}>
        <Text style={styles.price}>{`Rp. ${setCurrency(price) || '0'}`}</Text>
        <View style={styles.row}>
          <BadgeDiscount nominal={percent.toFixed(percent < 1 ? 1 : 0)} />
          <Text style={styles.before}>{`Rp. ${setCurrency(before) || '0'}`}</Text>
        </View>
      </View>
      {Boolean(Number(price)) && percent < 1 && (
        <Text style={styles.wrong}>Diskon tidak boleh kurang dari 1%</Text>
      )}
      {Boolean(Number(price)) && percent > 99 && (
        <Text style={styles.wrong}>Diskon tidak boleh lebih dari 99%</Text>
      )}
    </View>
  );
}

function BadgeDiscount({ nominal }: { nominal: string }) {
  return <Text style={useStyles().badge}>{`${nominal}%`}</Text>;
}

const useStyles = makeStyles((c, text) => ({
  text: text.regular14,
  card: { ...outlined(c), gap: 4, padding: 12, borderRadius: 8 },
  price: text.bold14,
  row: { ...row, gap: 8 },
  before: { ...text.regular12, textDecorationLine: 'line-through' },
  badge: {
    ...text.semiBold10,
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 5,
    color: c.textError,
    backgroundColor: c.errorAccent,
  },
  wrong: { ...text.regular12, color: c.danger },
}));
