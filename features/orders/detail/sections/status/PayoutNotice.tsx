import { Text, View } from 'react-native';
import { BadgeDisburseProcess } from '../../../../../components/badges/BadgeDisburseProcess';
import { useStyles } from '../../../../../components/orders/styles';
import { IconWarning } from '../../../../../foundation/icons';
import { getStringDescStatus } from '../../../../../foundation/payoutProblem';
import { makeStyles } from '../../../../../foundation/theme';
import type { OrderViewProps } from '../../useOrderDetail';

/** Where the income of a paid order is, and what keeps it from the seller. */
export function PayoutNotice({ order, facts, flows }: OrderViewProps) {
  const { badgeWarning } = useStyles();
  const styles = useOwnStyles();
  const { payoutAccount, orderLogs } = facts;
  const isRunning = orderLogs.some((log) => log.disbursement_status?.code === 'PROCESSED');
  // An account that hasn't loaded isn't one that is missing.
  const problem =
    payoutAccount &&
    getStringDescStatus(payoutAccount, orderLogs, () => flows.payout.handleOnPress(order));
  return (
    <>
      {isRunning ? (
        <BadgeDisburseProcess title="Penarikan Dana Pendapatan Sedang Diproses" />
      ) : (
        problem && <BadgeDisburseProcess {...problem} />
      )}
      {!facts.isPrepaidWithoutPpnFile && (
        <View style={[badgeWarning, styles.row]}>
          <IconWarning width={20} height={20} />
          <Text style={styles.text}>
            Dokumen bukti disbursement akan tersedia saat status pesanan Selesai.
          </Text>
        </View>
      )}
    </>
  );
}

const useOwnStyles = makeStyles((_, text) => ({
  row: { flexDirection: 'row', gap: 8 },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
}));
