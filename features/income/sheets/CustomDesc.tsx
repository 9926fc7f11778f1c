/*
 * Builds the sentence for a result, with its important parts in bold: UPDATE names the account
 * that can now be used, WITHDRAW the amount, the account and the expected time.
 */
import { Text } from 'react-native';
import { setCurrency } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';

type CustomDescProps = {
  type: 'UPDATE' | 'WITHDRAW';
  bank?: string;
  accountNumber?: string;
  owner?: string;
  /** Rupiah. */
  balance?: number;
};

/** Where the money goes, or can go now. */
export function CustomDesc({ type, bank, accountNumber, owner, balance = 0 }: CustomDescProps) {
  const styles = useStyles();
  if (type === 'UPDATE') {
    return (
      <Text>
        {`Penarikan Saldo Pendapatan sudah bisa dilakukan pada nomor rekening ${bank}`}
        <Text style={styles.strong}>{` ${accountNumber} ${owner}`}</Text>
      </Text>
    );
  }
  // Missing parts drop out without leaving double spaces, but 'A/N' stays: "Bank A" and "123"
  // without an owner give "Bank A 123 A/N".
  const account = [bank, accountNumber, 'A/N', owner].filter(Boolean).join(' ');
  return (
    <Text>
      Saldo Pendapatan sebesar
      <Text style={styles.strong}>{` Rp${setCurrency(balance)} `}</Text>
      {`berhasil diproses ke nomor rekening ${account} dengan estimasi waktu`}
      <Text style={styles.strong}> 2x24 jam</Text>
    </Text>
  );
}

const useStyles = makeStyles((_, text) => ({ strong: text.medium14 }));
