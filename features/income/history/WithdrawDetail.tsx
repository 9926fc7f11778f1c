/*
 * Draws the unfolded part of a withdrawal: a card with the amounts on top and the history of steps
 * below. It only reads its props; the one thing that goes back up is the id, when the link in a
 * failed step is pressed. The order of the logs matters, since the first entry is marked as the
 * latest step and the last one ends the line that joins the dots.
 */
import { Text, View } from 'react-native';
import { formatDate } from '../../../foundation/dates';
import { setCurrency } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import type { SellerIncomeLog } from '../../../services/types/income';
import { Divider } from '../parts/Divider';
import type { WithdrawProps } from './Withdraw';

/**
 * One shared empty list, so a missing history doesn't make a new array on each render.
 */
const NO_LOGS: readonly SellerIncomeLog[] = [];

/** A withdrawal's amounts, and the steps that it has taken. */
export function WithdrawDetail(props: WithdrawProps) {
  // Two fallbacks act on the id: undefined becomes '0' here, while null passes and becomes an
  // empty string when onPressCallCS is called.
  const { data = NO_LOGS, amount = 0, id = '0', onPressCallCS } = props;
  const styles = useStyles();
  // With two logs, index 0 gets the highlighted dot and the joining line, and index 1 a plain dot
  // without a line. The steps are keyed by index, so a new log at the top shifts the others to new
  // keys; Step holds no state of its own that could end up on the wrong log.
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>Rincian Penarikan</Text>
      <Line label="Total" value={amount} />
      <Line label="Biaya Penarikan:" value={0} />
      <Divider customStyle={styles.thin} />
      <Line label="Total Diterima" value={amount} />
      <Divider customStyle={styles.thick} />
      <Text style={[styles.heading, styles.history]}>Riwayat Penarikan</Text>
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

function Line({ label, value }: { label: string; value: number }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={styles.text}>{label}</Text>
      <Text style={styles.value}>{`Rp. ${setCurrency(value)}`}</Text>
    </View>
  );
}

type StepProps = {
  log: SellerIncomeLog;
  isLatest: boolean;
  /**
   * True for the oldest step, which comes last in the list.
   */
  isFirst: boolean;
  onPressCallCS: () => void;
};

/**
 * Compared with the log's reason to choose both the branch and the wording in Step.
 */
const WRONG_ACCOUNT = 'INVALID_DESTINATION';

/**
 * A failure that the seller can understand from the text, a wrong account, is explained in place;
 * any other failure points to customer service. A missing note turns into an empty string, so the
 * word 'undefined' never shows.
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
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {status === 'Failed' && reason !== WRONG_ACCOUNT ? (
          <Text style={styles.text}>
            {'Tarik Saldo Anda gagal, silahkan '}
            <Text role="link" style={styles.link} onPress={onPressCallCS}>
              hubungi CS
            </Text>
            {' untuk info lebih lanjut.'}
          </Text>
        ) : (
          <Text style={styles.text}>
            {`${note ?? ''} `}
            {Boolean(reason) && (
              <Text style={styles.reason}>
                {`"${reason === WRONG_ACCOUNT ? 'Rekening tidak sesuai' : reason}"`}
              </Text>
            )}
          </Text>
        )}
        <Text style={styles.time}>{`${formatDate(createdAt, 'DD MMMM YYYY, hh:mm')} WIB`}</Text>
      </View>
    </View>
  );
}

/**
 * The latest dot keeps its size of 12, as React Native draws borders inside the width: 3 on either
 * side leave a core of 6. It must follow dot in the style array for its background to win.
 */
const useStyles = makeStyles((c, text) => ({
  card: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: c.border },
  heading: text.bold14,
  history: { marginVertical: 16 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginTop: 8 },
  text: { ...text.regular12, lineHeight: 18 },
  value: text.semiBold12,
  thin: { marginTop: 8 },
  // It reaches both edges of the card.
  thick: { width: 'auto', height: 8, marginTop: 16, marginHorizontal: -12 },
  step: { flexDirection: 'row', gap: 12 },
  marks: { alignItems: 'center', width: 16, paddingTop: 2 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: c.secondaryContainer },
  latest: { borderWidth: 3, borderColor: c.secondaryContainer, backgroundColor: c.secondary },
  way: { flexGrow: 1, width: 1.5, backgroundColor: '#0092AC' },
  texts: { flex: 1, gap: 4, paddingBottom: 16 },
  title: text.semiBold12,
  link: { ...text.semiBold12, color: c.textActive },
  reason: { fontStyle: 'italic' },
  time: { ...text.regular11, color: c.textAshen },
}));
