/*
 * Draws a card with the bank account that receives the money. ChangeAccount gives the frame and
 * passes all its props on to Account, which picks one of four contents: a spinner, a failure with
 * a retry, an invitation to add an account, or the account with a button to change it.
 */
import { ActivityIndicator, Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { LoadFailure } from '../../../components/list/LoadFailure';
import type { PayoutAccount } from '../../../components/payout/types';
import { IconWarning } from '../../../foundation/icons';
import { centred, makeStyles, row } from '../../../foundation/theme';
import { Divider } from '../parts/Divider';

type ChangeAccountProps = {
  bankAccountData: PayoutAccount;
  bankLoading?: boolean;
  failure?: string;
  onRetry?: () => void;
  /**
   * Serves both "Tambahkan Rekening" and "Ubah", so the parent has to tell adding from changing by
   * the account it holds.
   */
  onPress?: () => void;
};

/** The account that the money goes to. */
export function ChangeAccount(props: ChangeAccountProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.strong}>Rekening Tujuan</Text>
      <Divider />
      <Account {...props} />
    </View>
  );
}

function Account({ bankAccountData, bankLoading, failure, onRetry, onPress }: ChangeAccountProps) {
  const styles = useStyles();
  const { bank_name, account_number, account_name } = bankAccountData;
  // The order of these checks matters. Loading comes first, so a retry replaces the old failure
  // with the spinner. Failure comes before the missing number, so an account that couldn't be
  // loaded isn't reported as one that doesn't exist.
  if (bankLoading) return <ActivityIndicator color={styles.spinner.color} style={styles.middle} />;
  if (failure) return <LoadFailure isSmall message={failure} onRetry={onRetry} />;
  if (!account_number) {
    return (
      <View style={styles.middle}>
        <IconWarning />
        <Text style={styles.missing}>Belum ada nomor rekening</Text>
        <ButtonText title="Tambahkan Rekening" onPress={onPress} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.strong} numberOfLines={1}>
          {bank_name}
        </Text>
        <Text style={styles.text}>{`${account_number} A/N ${account_name ?? ''}`}</Text>
      </View>
      <ButtonText title="Ubah" onPress={onPress} />
    </View>
  );
}

/**
 * The spinner entry is there for its color, which is passed as a prop; its place comes from
 * middle.
 */
const useStyles = makeStyles((c, text) => ({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: c.border },
  strong: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
  spinner: { color: c.secondary },
  middle: { ...centred, gap: 8, minHeight: 44 },
  missing: { ...text.regular14, textAlign: 'center' },
  row: { ...row, gap: 12, minHeight: 44 },
  texts: { flex: 1, gap: 4 },
}));
