/*
 * Splits a sale's detail into head, product line and total, which the sheet puts together from one
 * order and its lines. The pieces share only their styles and hold no state. Status and method are
 * drawn as chips, while dates and amounts are turned into text here.
 */
import { Text, View } from 'react-native';
import { rupiah } from '../../foundation/money';
import { lineBelow, makeStyles, row } from '../../foundation/theme';
import type { OfflineOrder, OfflineOrderItem } from '../../services/types/offline';
import { ProductLine } from '../cards/ProductLine';
import { SaleMethod, SaleStatus } from './SaleChips';
import { saleTime } from './sale';

// The parts of a sale's detail, on its own page and in the sheet.

type SaleHeadProps = Pick<OfflineOrder, 'order_number' | 'order_date' | 'status_id'>;

/**
 * Takes its fields straight from an order, so a caller can spread the whole record into it, even
 * an empty one.
 */
export function SaleHead({ order_number, order_date, status_id }: SaleHeadProps) {
  const styles = useStyles();
  // The date is checked first because `saleTime` falls back to the present moment when it gets
  // undefined, which would show a wrong time for the sale. `Boolean` also keeps an empty text from
  // being rendered outside a `Text`.
  return (
    <View>
      <View style={styles.row}>
        <Text style={[styles.bold, styles.start]}>{order_number}</Text>
        <SaleStatus isDetail status={status_id} />
      </View>
      {Boolean(order_date) && <Text style={styles.small}>{saleTime(order_date)}</Text>}
    </View>
  );
}

/** One product of a sale. */
export function SaleLine({ line }: { line: OfflineOrderItem }) {
  const styles = useStyles();
  // The small text pairs the quantity with `price_sub_total`, the bold one shows `price_total`. A
  // missing quantity leaves just the "x".
  return (
    <View style={styles.line}>
      <ProductLine picture={line.assets}>
        <Text style={styles.text}>{line.name}</Text>
        <View style={styles.row}>
          <Text style={[styles.small, styles.start]}>
            {`${line.quantity ?? ''}x ${rupiah(line.price_sub_total)}`}
          </Text>
          <Text style={styles.bold}>{rupiah(line.price_total)}</Text>
        </View>
      </ProductLine>
    </View>
  );
}

type SaleTotalProps = { method: OfflineOrder['payment_method']; total: number | undefined };

/**
 * A missing method still shows a chip: `SaleMethod` takes whatever isn't "CASH" for QRIS.
 */
export function SaleTotal({ method, total }: SaleTotalProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.start]}>Total Transaksi</Text>
      <SaleMethod method={method} />
      <Text style={styles.total}>{rupiah(total)}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8 },
  start: { flex: 1 },
  bold: text.bold14,
  text: text.regular14,
  small: { ...text.regular12, color: c.textAshen },
  total: text.bold16,
  line: { ...lineBelow(c), paddingVertical: 12 },
}));
