import { Text, View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { formatDate } from '../../foundation/dates';
import { setCurrency } from '../../foundation/money';
import { makeStyles, openSans, useColors } from '../../foundation/theme';
import type { OfflineOrder } from '../../services/types/offline';
import { Gap } from '../base/Gap';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { ProductLine } from './ProductLine';

const TEXT = '#444B55';
const GREY = '#ECECEC';
const BLUE = '#E6F4F7';
const STATUS: { [status: string]: { backgroundColor: string; color: string } } = {
  'Menunggu Pembayaran': { backgroundColor: '#FFF5EA', color: TEXT },
  Selesai: { backgroundColor: '#E5F0E9', color: 'green' },
  Expired: { backgroundColor: GREY, color: TEXT },
};

/** A sale over the counter. */
export function CardOffline({ data = {} }: { data?: OfflineOrder }) {
  const { product = {}, price_total } = data;
  const styles = useStyles();
  const colors = useColors();
  const open = () =>
    nav.navigate('detailTransactionKasir', { ...data, total_payment: price_total });
  const isCash = data.payment_method === 'CASH';
  const line = <Gap lineBottom={1} borderColor={colors.border} mv={12} />;
  const more = product.more_product ?? 0;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.start}>
          <Text style={styles.bold}>{data.order_number}</Text>
          <Text style={styles.small}>{formatDate(data.order_date, 'DD MMMM YYYY, HH:mm')}</Text>
        </View>
        <Text
          style={[
            styles.chip,
            STATUS[data.status_id ?? ''] ?? { backgroundColor: BLUE, color: TEXT },
          ]}
        >
          {data.status_id}
        </Text>
      </View>
      {line}
      <ProductLine picture={product.assets}>
        <Text style={styles.bold}>{product.name}</Text>
        <Text style={styles.text}>
          {`${product.quantity ?? ''}x Rp${setCurrency(product.price_sub_total) ?? ''}`}
        </Text>
        {more > 0 && <Text style={styles.small}>{`+ ${more} barang lainnya`}</Text>}
      </ProductLine>
      {line}
      <View style={styles.row}>
        <View style={styles.start}>
          <Text style={styles.small}>Total Transaksi </Text>
          <Text style={styles.bold}>{`Rp${setCurrency(price_total) ?? ''}`}</Text>
        </View>
        <Text
          style={[
            styles.chip,
            isCash
              ? { backgroundColor: GREY, color: TEXT }
              : { backgroundColor: BLUE, color: colors.secondary },
          ]}
        >
          {isCash ? 'Cash' : 'QRIS'}
        </Text>
        <ButtonMainLine title="Lihat Detail" onPress={open} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.border,
    backgroundColor: c.container,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  start: { flexGrow: 1, flexShrink: 1 },
  bold: text.bold14,
  text: text.regular12,
  small: { ...text.regular12, color: c.textInactive },
  chip: {
    flexShrink: 1,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    fontFamily: openSans.semiBold,
    fontSize: 12,
  },
}));
