/*
 * Draws one withdrawal in the history as a row that can unfold. The row keeps no state:
 * isShowDetail comes in as a prop and a press only calls onPress, so the parent decides which rows
 * are open. An open row passes its own props on to WithdrawDetail, which shows the amounts and one
 * Step for each log. From a failed step, the link to customer service carries the withdrawal's id
 * back up through onPressCallCS.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { TextLink } from '../../../components/base/TextLink';
import { formatDate, formatWithZone } from '../../../foundation/dates';
import { IconChevronDown, IconChevronUp } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { disc, makeStyles, row } from '../../../foundation/theme';
import type { SellerIncome, SellerIncomeLog } from '../../../services/types/income';
import { Divider } from '../parts/Divider';
import { StatusBadge } from './StatusBadge';

type WithdrawProps = {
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
  // The default replaces undefined only. An undefined id shows as 0, while null or a blank string
  // falls through the trim below and shows as ' - '.
  const { amount = 0, bankAccount, id = '0', updateAt, status, isShowDetail = false } = props;
  const styles = useStyles();
  const { bank_name, account_number, account_name } = bankAccount ?? {};
  // Missing parts drop out before the join, so they leave no double spaces: a bank name and a
  // number without a holder give 'Bank 123'. With no account at all the result is empty and the
  // row shows '-'.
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

/**
 * Kept outside the component so that a withdrawal without logs gets the same array on each render.
 */
const NO_LOGS: readonly SellerIncomeLog[] = [];

/** A withdrawal's amounts, and the steps that it has taken. */
function WithdrawDetail(props: WithdrawProps) {
  // The default doesn't catch null, so data must be a list or undefined by the time it gets here;
  // data.map would throw on null.
  const { data = NO_LOGS, amount = 0, id = '0', onPressCallCS } = props;
  const styles = useStyles();
  // The fee is a fixed 0, which is why the total and the amount received are the same value. The
  // logs come latest first: of three, index 0 is isLatest and index 2 is isFirst; a single log is
  // both.
  return (
    <View style={styles.card}>
      <Text style={styles.title}>Rincian Penarikan</Text>
      <Line label="Total" value={amount} />
      <Line label="Biaya Penarikan:" value={0} />
      <Divider customStyle={styles.thin} />
      <Line label="Total Diterima" value={amount} />
      <Divider customStyle={styles.thick} />
      <Text style={[styles.title, styles.history]}>Riwayat Penarikan</Text>
      {data.map((log, index) => (
        <Step
          key={index}
          log={log}
          isLatest={index === 0}
          isFirst={index === data.length - 1}
          onPressCallCS={() => onPressCallCS?.(id ?? '')}
        />
      ))}
    </View>
  );
}

/**
 * One label with its amount at the opposite edge. It writes 'Rp. ' where the row above writes 'Rp'
 * with a sign.
 */
function Line({ label, value }: { label: string; value: number }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={styles.detailText}>{label}</Text>
      <Text style={styles.value}>{`Rp. ${setCurrency(value)}`}</Text>
    </View>
  );
}

type StepProps = {
  log: SellerIncomeLog;
  isLatest: boolean;
  /**
   * First in time, so last in the list. Such a step draws no line below its dot, as nothing older
   * follows.
   */
  isFirst: boolean;
  onPressCallCS: () => void;
};

/**
 * The one failure reason that gets words of its own instead of the link to customer service.
 */
const WRONG_ACCOUNT = 'INVALID_DESTINATION';

/**
 * Picks one of two texts. 'Failed' with a reason other than WRONG_ACCOUNT, or with none, shows the
 * link and leaves out note and reason. Everything else shows the note, then the reason in quotes
 * if there is one; for WRONG_ACCOUNT the quotes hold 'Rekening tidak sesuai' instead of the code.
 */
function Step({ log, isLatest, isFirst, onPressCallCS }: StepProps) {
  const { title, note, reason, status, createdAt } = log;
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <View style={styles.marks}>
        <View style={[styles.dot, isLatest && styles.latest]} />
        {!isFirst && <View style={styles.way} />}
      </View>
      <View style={styles.detailTexts}>
        <Text style={styles.value}>{title}</Text>
        {status === 'Failed' && reason !== WRONG_ACCOUNT ? (
          <Text style={styles.detailText}>
            {'Tarik Saldo Anda gagal, silahkan '}
            <TextLink style={styles.link} onPress={onPressCallCS}>
              hubungi CS
            </TextLink>
            {' untuk info lebih lanjut.'}
          </Text>
        ) : (
          <Text style={styles.detailText}>
            {`${note ?? ''} `}
            {Boolean(reason) && (
              <Text style={styles.reason}>
                {`"${reason === WRONG_ACCOUNT ? 'Rekening tidak sesuai' : reason}"`}
              </Text>
            )}
          </Text>
        )}
        <Text style={styles.time}>{formatWithZone(createdAt, 'DD MMMM YYYY, HH:mm')}</Text>
      </View>
    </View>
  );
}

/**
 * The padding of 12 in card and the margin of -12 in thick belong together: change one and the
 * thick divider no longer meets the edges. In card the padding stands after the spread so that it
 * overrides any padding from there.
 */
const useStyles = makeStyles((c, text, card) => ({
  block: { gap: 12 },
  row: { ...row, gap: 8 },
  texts: { flex: 2, gap: 4 },
  status: { flex: 0.8, alignItems: 'center', gap: 8 },
  title: text.bold14,
  amount: { ...text.semiBold14, color: c.danger },
  text: { ...text.regular12, color: c.textAshen },
  id: text.medium12,
  card: { ...card, padding: 12 },
  history: { marginVertical: 16 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginTop: 8 },
  detailText: { ...text.regular12, lineHeight: 18 },
  value: text.semiBold12,
  thin: { marginTop: 8 },
  // It reaches both edges of the card.
  thick: { width: 'auto', height: 8, marginTop: 16, marginHorizontal: -12 },
  step: { flexDirection: 'row', gap: 12 },
  marks: { alignItems: 'center', width: 16, paddingTop: 2 },
  dot: { ...disc(12), backgroundColor: c.secondaryContainer },
  latest: { borderWidth: 3, borderColor: c.secondaryContainer, backgroundColor: c.secondary },
  way: { flexGrow: 1, width: 1.5, backgroundColor: '#0092AC' },
  detailTexts: { flex: 1, gap: 4, paddingBottom: 16 },
  link: { ...text.semiBold12, color: c.textActive },
  reason: { fontStyle: 'italic' },
  time: { ...text.regular11, color: c.textAshen },
}));
