import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import type { PayoutAccount } from '../../../components/payout/types';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconWalletPrimary } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import { Divider } from '../parts/Divider';
import { ChangeAccount } from './ChangeAccount';

type WithdrawBalanceProps = {
  isVisible?: boolean;
  title?: string;
  /** Rupiah. */
  balance?: number;
  bankData: PayoutAccount;
  bankLoading?: boolean;
  /** Why amount and account aren't known. */
  failure?: string;
  onRetry?: () => void;
  onPressChangeAccount?: () => void;
  onPressPrimary?: () => void;
  /** "Tutup", the cross, the back key and a tap beside the sheet. */
  onClose?: () => void;
};

/** What is withdrawn, and to which account. */
export function WithdrawBalance(props: WithdrawBalanceProps) {
  const { isVisible, title, balance = 0, bankData, bankLoading = false, failure } = props;
  const styles = useStyles();
  const isReady = !bankLoading && !failure && Boolean(bankData.account_number);
  return (
    <Sheet
      visible={isVisible}
      title={title}
      onBackdrop={props.onClose}
      onBack={props.onClose}
      footer={
        <>
          <ButtonMain inverse title="Tutup" onPress={props.onClose} />
          <ButtonMain title="Tarik Saldo" onPress={props.onPressPrimary} disabled={!isReady} />
        </>
      }
    >
      <View style={styles.cards}>
        <RefundTotal withdraw={balance} fees={0} />
        <ChangeAccount
          bankAccountData={bankData}
          bankLoading={bankLoading}
          failure={failure}
          onRetry={props.onRetry}
          onPress={props.onPressChangeAccount}
        />
      </View>
    </Sheet>
  );
}

function RefundTotal({ withdraw, fees }: { withdraw: number; fees: number }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <IconWalletPrimary />
      <View style={styles.amounts}>
        <Text style={styles.label}>Total :</Text>
        <Text style={styles.amount}>{`Rp. ${setCurrency(withdraw)}`}</Text>
        <Text style={styles.label}>Biaya Penarikan :</Text>
        <Text style={styles.amount}>{`Rp. ${setCurrency(fees)}`}</Text>
        <Divider customStyle={styles.divider} />
        <Text style={styles.amount}>Total Diterima :</Text>
        <Text style={styles.amount}>{`Rp. ${setCurrency(withdraw - fees)}`}</Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  cards: { gap: 16 },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.border,
  },
  amounts: { flex: 1, gap: 4 },
  divider: { marginVertical: 8 },
  label: { ...text.regular12, color: c.textAshen },
  amount: text.bold14,
}));
