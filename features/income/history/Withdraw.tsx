import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { formatDate } from '../../../foundation/dates';
import { IconChevronDown, IconChevronUp } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { makeStyles, row } from '../../../foundation/theme';
import type { SellerIncome, SellerIncomeLog } from '../../../services/types/income';
import { StatusBadge } from './StatusBadge';
import { WithdrawDetail } from './WithdrawDetail';

export type WithdrawProps = {
  /** Its history, the latest step first. */
  data?: readonly SellerIncomeLog[];
  amount?: number;
  bankAccount?: SellerIncome['bank_account'];
  /** The number by which customer service knows it. */
  id?: string | null;
  updateAt?: string;
  status?: string;
  isShowDetail?: boolean;
  onPress?: () => void;
  onPressCallCS?: (id: string) => void;
};

/** Money that left the balance. A press unfolds how far it has come. */
export function Withdraw(props: WithdrawProps) {
  const { amount = 0, bankAccount, id = '0', updateAt, status, isShowDetail = false } = props;
  const styles = useStyles();
  const { bank_name, account_number, account_name } = bankAccount ?? {};
  const account = [bank_name, account_number, account_name].filter(Boolean).join(' ');
  const Chevron = isShowDetail ? IconChevronUp : IconChevronDown;
  return (
    <Press style={styles.block} onPress={props.onPress} aria-expanded={isShowDetail}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.title}>Total Penarikan</Text>
          <Text style={styles.amount}>{`-Rp${setCurrency(amount)}`}</Text>
          <Text style={styles.text}>{account || '-'}</Text>
          <Text style={styles.text}>
            {'(ID Penarikan: '}
            <Text style={styles.id}>{id?.trim() || ' - '}</Text>)
          </Text>
          <Text style={styles.text}>{formatDate(updateAt, 'DD MMMM YYYY, hh:mm:ss A') || '-'}</Text>
        </View>
        <View style={styles.status}>
          <StatusBadge status={status} />
          <Chevron />
        </View>
      </View>
      {isShowDetail && <WithdrawDetail {...props} />}
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  block: { gap: 12 },
  row: { ...row, gap: 8 },
  texts: { flex: 2, gap: 4 },
  status: { flex: 0.8, alignItems: 'center', gap: 8 },
  title: text.bold14,
  amount: { ...text.semiBold14, color: c.danger },
  text: { ...text.regular12, color: c.textAshen },
  id: text.medium12,
}));
