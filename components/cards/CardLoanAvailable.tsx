/*
 * Shows an order that qualifies for a loan, in one of two forms chosen by `type`. The applying
 * form names the people involved and has a single button to the order's detail. The other form has
 * a frame, lists the lenders through `FinancerLists` and offers two buttons, to compare loans or
 * to see the list. Header, picture and product lines are common to both.
 */
import { Text, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { setImageUrl } from '../../foundation/files';
import { IconDot, IconPersonalCard, IconTimer } from '../../foundation/icons';
import { setCurrency } from '../../foundation/money';
import { lineAbove, makeStyles, outlined, row } from '../../foundation/theme';
import type { AvailableLoan } from '../../services/types/loan';
import type { ProductInShort } from '../../services/types/order';
import { ButtonMain } from '../buttons/ButtonMain';
import { FinancerLists } from './FinancerLists';
import { ProductLine } from './ProductLine';

/**
 * Replaces the `product` of `AvailableLoan` with the short form, which is all the card reads.
 */
type OpenOrder = Omit<AvailableLoan, 'product'> & {
  product?: ProductInShort;
  /** How many further products the order has. */
  product_other_total?: number;
  users?: { profile?: { name?: string }; buyer?: { name?: string } };
};

/**
 * `onPress` belongs to the "apply-loan" form; `onComparePress` and `onShowListPress` belong to the
 * other and are ignored when applying.
 */
type CardLoanAvailableProps = {
  /** "apply-loan"; any other is the card that compares lenders. */
  type?: string;
  data?: OpenOrder;
  onPress?: () => void;
  onComparePress?: () => void;
  onShowListPress?: () => void;
};

/** An order for which a loan can be had. */
export function CardLoanAvailable(props: CardLoanAvailableProps) {
  // The defaults stand in for undefined, not for null: a null `data` or `product` would throw when
  // its fields are read. With no data the card still draws its fixed texts and buttons around
  // empty values.
  const { type, data = {} } = props;
  const { product = {} } = data;
  const styles = useStyles();
  const isApplying = type === 'apply-loan';
  // If `setCurrency` gives null or undefined, a bare "Rp" remains instead of "Rpundefined".
  // Further down the price joins the amount: quantity 2 and unit "kg" give "2kg x Rp" followed by
  // the price.
  const price = `Rp${setCurrency(product.price_per_item) ?? ''}`;
  return (
    <View style={[styles.card, !isApplying && styles.framed]}>
      <View style={styles.header}>
        <Text style={styles.date}>{formatDate(data.created_at, 'DD MMMM YYYY, HH:mm')}</Text>
        <View style={styles.badge}>
          <IconTimer width={14} height={14} color={styles.days.color} />
          <Text style={styles.days}>{` ${data.payment_remaining ?? ''} Hari Lagi`}</Text>
        </View>
      </View>
      <View style={styles.body}>
        <ProductLine picture={setImageUrl(product.image)}>
          <Text numberOfLines={1} style={styles.bold}>
            {data.vso}
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {product.name}
          </Text>
          <Text numberOfLines={1} style={styles.text}>
            {`${product.quantity ?? ''}${product.unit ?? ''} x ${price}`}
          </Text>
          {isApplying && <Parties data={data} />}
        </ProductLine>
        {!isApplying && (
          <View style={styles.row}>
            <Text style={styles.label}>Pinjaman Tersedia</Text>
            <FinancerLists data={data.vendors} />
          </View>
        )}
      </View>
      <View style={[styles.footer, !isApplying && styles.line]}>
        {isApplying ? (
          <ButtonMain inverse title="Lihat Detail Pesanan" onPress={props.onPress} />
        ) : (
          <>
            <ButtonMain inverse title="Bandingkan Pinjaman" onPress={props.onComparePress} />
            <ButtonMain title="Lihat Daftar" onPress={props.onShowListPress} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Drawn inside `ProductLine` in the applying form. `Boolean(more)` matters for 0: `0 && ...`
 * yields the number 0, which React Native can't render outside a `Text`. So 0 or undefined shows
 * no line, and 3 shows "+3 barang lainnya".
 */
function Parties({ data: { product_other_total: more, users } }: { data: OpenOrder }) {
  const styles = useStyles();
  return (
    <>
      {Boolean(more) && <Text style={styles.date}>{`+${more} barang lainnya`}</Text>}
      <View style={styles.people}>
        <IconPersonalCard width={16} height={16} />
        <Text style={styles.text}>{users?.profile?.name}</Text>
        <IconDot width={12} height={12} />
        <Text style={styles.text}>{users?.buyer?.name}</Text>
      </View>
    </>
  );
}

/**
 * `overflow: 'hidden'` in `framed` clips the header's background to the rounded corners. The
 * colour of `days` is also read for the timer icon, so changing it recolours both.
 */
const useStyles = makeStyles((c, text) => ({
  card: { backgroundColor: c.container },
  framed: { ...outlined(c), overflow: 'hidden', borderRadius: 8 },
  header: {
    ...row,
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: c.card,
  },
  date: { ...text.regular12, flexShrink: 1, color: c.textInactive },
  badge: {
    ...row,
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: c.containerOrange,
  },
  days: { ...text.semiBold12, flexShrink: 1, color: c.textWaiting },
  body: { gap: 12, padding: 16 },
  bold: text.bold14,
  text: { ...text.regular12, flexShrink: 1 },
  people: { ...row, flexWrap: 'wrap', gap: 4 },
  row: { ...row, justifyContent: 'space-between', gap: 8 },
  label: { ...text.semiBold12, flexShrink: 1 },
  footer: { flexDirection: 'row', gap: 12, padding: 16 },
  line: lineAbove(c),
}));
