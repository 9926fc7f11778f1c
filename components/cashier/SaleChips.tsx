import { Text } from 'react-native';
import { makeStyles, openSans, tag } from '../../foundation/theme';
import type { OfflineOrder } from '../../services/types/offline';
import { isCash } from './sale';

type SaleStatusProps = {
  status: OfflineOrder['status_id'];
  /** With the colours of the sale's own page, which differ from those of the list. */
  isDetail?: boolean;
};

/** A sale's state, in the server's words. */
export function SaleStatus({ status, isDetail = false }: SaleStatusProps) {
  const styles = useStyles();
  const look = () => {
    if (status === 'Menunggu Pembayaran') return styles.waiting;
    if (status === 'Selesai') return styles.done;
    if (status === 'Expired') return isDetail ? styles.expired : styles.cash;
    return isDetail ? styles.done : styles.other;
  };
  return <Text style={[styles.chip, look()]}>{status}</Text>;
}

/** How a sale is paid: whatever isn't cash is QRIS. */
export function SaleMethod({ method }: { method: OfflineOrder['payment_method'] }) {
  const styles = useStyles();
  const cash = isCash({ payment_method: method });
  return (
    <Text style={[styles.chip, cash ? styles.cash : styles.qris]}>{cash ? 'Cash' : 'QRIS'}</Text>
  );
}

const useStyles = makeStyles((c) => ({
  chip: {
    flexShrink: 1,
    ...tag,
    paddingVertical: 4,
    fontFamily: openSans.semiBold,
    fontSize: 12,
  },
  waiting: { backgroundColor: c.containerOrange, color: c.text },
  done: { backgroundColor: c.successAccent, color: c.success },
  expired: { backgroundColor: c.containerTint, color: c.textAshen },
  other: { backgroundColor: c.containerMilky, color: c.text },
  cash: { backgroundColor: c.containerTint, color: c.text },
  qris: { backgroundColor: c.containerMilky, color: c.secondary },
}));
