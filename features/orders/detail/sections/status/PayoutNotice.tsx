/*
 * Shows how the payout of an order's income stands and, beneath it, a reminder about documents.
 * The step history decides first: a running payout gets a fixed badge. Otherwise a problem worked
 * out from the bank account and the same history fills the badge. With neither, only the reminder
 * remains, worded by whether a tax invoice is still owed.
 */
import { Text, View } from 'react-native';
import { BadgeDisburseProcess } from '../../../../../components/badges/BadgeDisburseProcess';
import { useStyles } from '../../../../../components/orders/styles';
import { useAppSelector } from '../../../../../core/state/appState';
import { IconWarning } from '../../../../../foundation/icons';
import { getStringDescStatus, payoutOutcome } from '../../../../../foundation/payoutProblem';
import { makeStyles } from '../../../../../foundation/theme';
import type { OrderViewProps } from '../../useOrderDetail';

/** Where the income of a paid order is, and what keeps it from the seller. */
export function PayoutNotice({ order, facts, flows }: OrderViewProps) {
  const { badgeWarning } = useStyles();
  const styles = useOwnStyles();
  // Undefined until it has loaded; the && below then yields undefined and no problem badge is
  // drawn.
  const { payoutAccount } = facts;
  // Steps that the seller doesn't see among them.
  const history = useAppSelector((state) => state.transaction.logs.data);
  // Wins over a problem: while it is true, whatever getStringDescStatus returns below isn't shown.
  const isRunning = payoutOutcome(history) === 'PROCESSED';
  // An account that hasn't loaded isn't one that is missing.
  const problem =
    payoutAccount &&
    getStringDescStatus(payoutAccount, history, () => flows.payout.handleOnPress(order));
  return (
    <>
      {isRunning ? (
        <BadgeDisburseProcess title="Penarikan Dana Pendapatan Sedang Diproses" />
      ) : (
        problem && <BadgeDisburseProcess {...problem} />
      )}
      <View style={[badgeWarning, styles.row]}>
        <IconWarning width={20} height={20} />
        <Text style={styles.text}>
          {facts.owesTaxInvoice
            ? 'Unggah faktur pajak untuk proses disbursement'
            : 'Dokumen bukti disbursement akan tersedia saat status pesanan Selesai.'}
        </Text>
      </View>
    </>
  );
}

/**
 * With flex: 1 the text wraps in the width left beside the icon.
 */
const useOwnStyles = makeStyles((_, text) => ({
  row: { flexDirection: 'row', gap: 8 },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
}));
