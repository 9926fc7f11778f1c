/*
 * Shows a sheet with the amount to be withdrawn, its fees and the account that receives it, above
 * the buttons to close and to withdraw. The props go down two ways: the balance to RefundTotal,
 * the account with its loading and failure to ChangeAccount and on to Account. Nothing is loaded
 * or kept here, so each press goes back to the parent. The same loading, failure and account
 * number that choose the content of the account card also decide whether the money can be
 * withdrawn.
 */
import { Text, View } from 'react-native';
import { Spinner } from '../../../components/base/Spinner';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { AccountWarning } from '../../../components/payout/AccountWarning';
import { warningOf } from '../../../components/payout/destination';
import type { PayoutAccount } from '../../../components/payout/types';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconWalletPrimary, IconWarning } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { centred, makeStyles, row } from '../../../foundation/theme';
import { Divider } from '../parts/Divider';

type WithdrawBalanceProps = {
  isVisible?: boolean;
  title?: string;
  /** Rupiah. */
  balance?: number;
  /**
   * Required, but its fields may be missing: an object without account_number means that there is
   * no account yet.
   */
  bankData: PayoutAccount;
  bankLoading?: boolean;
  /** Why amount and account aren't known. */
  failure?: string;
  onRetry?: () => void;
  /**
   * Called for adding an account as well as for changing it.
   */
  onPressChangeAccount?: () => void;
  onPressPrimary?: () => void;
  /** "Tutup", the cross, the back key and a tap beside the sheet. */
  onClose?: () => void;
};

/** What is withdrawn, and to which account. */
export function WithdrawBalance(props: WithdrawBalanceProps) {
  // Without the default a missing balance would make the subtraction in RefundTotal NaN. It shows
  // as 0 instead, also while loading or after a failure.
  const { isVisible, title, balance = 0, bankData, bankLoading = false, failure } = props;
  const styles = useStyles();
  // The account number alone isn't enough: the parent may still pass the previous account during a
  // reload or after a failure. The button therefore waits until loading is over, nothing has
  // failed and there is a number.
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

/**
 * Both numbers are rupiah. What is received is the difference: 50000 with fees of 0 leaves 50000,
 * and fees of 2500 would leave 47500. Fees are subtracted here for display only; the sheet passes
 * no amount to onPressPrimary.
 */
function RefundTotal({ withdraw, fees }: { withdraw: number; fees: number }) {
  const styles = useStyles();
  return (
    <View style={[styles.card, styles.beside]}>
      <IconWalletPrimary />
      <View style={styles.amounts}>
        <Text style={styles.label}>Total :</Text>
        <Text style={styles.bold}>{`Rp. ${setCurrency(withdraw)}`}</Text>
        <Text style={styles.label}>Biaya Penarikan :</Text>
        <Text style={styles.bold}>{`Rp. ${setCurrency(fees)}`}</Text>
        <Divider customStyle={styles.divider} />
        <Text style={styles.bold}>Total Diterima :</Text>
        <Text style={styles.bold}>{`Rp. ${setCurrency(withdraw - fees)}`}</Text>
      </View>
    </View>
  );
}

/**
 * These are the props of this sheet's own card. It is separate from the component of the same name
 * in ChangeAccount.tsx, so a change there doesn't reach it.
 */
type ChangeAccountProps = {
  bankAccountData: PayoutAccount;
  bankLoading?: boolean;
  failure?: string;
  onRetry?: () => void;
  onPress?: () => void;
};

/** The account that the money goes to. */
function ChangeAccount(props: ChangeAccountProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.bold}>Rekening Tujuan</Text>
      <Divider />
      <Account {...props} />
    </View>
  );
}

function Account({ bankAccountData, bankLoading, failure, onRetry, onPress }: ChangeAccountProps) {
  const styles = useStyles();
  const { bank_name, account_number, account_name } = bankAccountData;
  // Loading goes first, so that neither an old failure nor an old account shows while new data is
  // on its way.
  if (bankLoading) return <Spinner style={styles.middle} />;
  // Has to come before the check for a number: otherwise a failed request would look like a seller
  // without an account, and invite adding one.
  if (failure) return <LoadFailure isSmall message={failure} onRetry={onRetry} />;
  // Catches an empty number as well as a missing one, just as isReady does, so the invitation
  // never shows beside an enabled "Tarik Saldo".
  if (!account_number) {
    return (
      <View style={styles.middle}>
        <IconWarning />
        <Text style={styles.missing}>Belum ada nomor rekening</Text>
        <ButtonText title="Tambahkan Rekening" onPress={onPress} />
      </View>
    );
  }
  // The warning belongs to an existing account, so it is worked out only here, below the row. A
  // missing account_name leaves nothing after "A/N" instead of the word "undefined".
  return (
    <>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.bold} numberOfLines={1}>
            {bank_name}
          </Text>
          <Text style={styles.text}>{`${account_number} A/N ${account_name ?? ''}`}</Text>
        </View>
        <ButtonText title="Ubah" onPress={onPress} />
      </View>
      <AccountWarning text={warningOf(bankAccountData)} />
    </>
  );
}

/**
 * Within the card entry, the spread takes the theme's card from the parameter, not the entry
 * itself. Gap and padding follow it, so they win over the theme's values.
 */
const useStyles = makeStyles((c, text, card) => ({
  cards: { gap: 16 },
  card: { ...card, gap: 12, padding: 16 },
  beside: { flexDirection: 'row' },
  amounts: { flex: 1, gap: 4 },
  divider: { marginVertical: 8 },
  label: { ...text.regular12, color: c.textAshen },
  bold: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
  middle: { ...centred, gap: 8, minHeight: 44 },
  missing: { ...text.regular14, textAlign: 'center' },
  row: { ...row, gap: 12, minHeight: 44 },
  texts: { flex: 1, gap: 4 },
}));
