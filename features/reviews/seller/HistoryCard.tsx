/*
 * Draws the pieces of a score history: a card with a heading, an explanation and a percentage
 * badge, rows for the events inside it, and a phrase that counts successes against a total. They
 * take finished values through props and keep no state. A caller nests the rows in the card and
 * can put the phrase into a row's text. One set of styles serves them, so a change to the badge or
 * the small text shows in cards and rows alike.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { lineBelow, makeStyles, row, tag } from '../../../foundation/theme';

type HistoryCardProps = {
  title: string;
  text: string;
  /** What the percentage measures. */
  score: string;
  /**
   * Reads "0%" when left out. The default covers undefined alone, so a null has to become a number
   * before it gets here.
   */
  progress?: number;
  children?: ReactNode;
};

/** One of the histories by which the marketplace scores the store. */
export function HistoryCard({ title, text, score, progress = 0, children }: HistoryCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.score}>{score}</Text>
        <Text style={[styles.badge, styles.good]}>{`${progress}%`}</Text>
      </View>
      {children}
    </View>
  );
}

type HistoryRowProps = {
  icon: ReactNode;
  title: string;
  /** In percent. */
  share?: number;
  isLined?: boolean;
  /**
   * Rendered inside a Text, so it flows inline and takes on that style, as the pieces of a `Tally`
   * do.
   */
  children: ReactNode;
};

/** One kind of event of a history. */
export function HistoryRow({ icon, title, share, isLined, children }: HistoryRowProps) {
  const styles = useStyles();
  return (
    <View style={[styles.entry, isLined && styles.lined]}>
      {icon}
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text style={styles.name}>{title}</Text>
          {share !== undefined && <Text style={styles.badge}>{`${share}%`}</Text>}
        </View>
        <Text style={styles.text}>{children}</Text>
      </View>
    </View>
  );
}

/**
 * Missing numbers count as 0: with the unit "Transaksi" and nothing else, the phrase reads "0 dari
 * 0 Transaksi".
 */
type TallyProps = { achieved?: number; total?: number; unit: string };

/** "2 dari 3 Pengajuan" */
export function Tally({ achieved = 0, total = 0, unit }: TallyProps) {
  // The result is a bare fragment with a loose word between the counts. React Native accepts loose
  // words only within a Text, so the caller has to supply one.
  const styles = useStyles();
  return (
    <>
      <Text style={styles.count}>{achieved}</Text> dari{' '}
      <Text style={styles.count}>{`${total} ${unit}`}</Text>
    </>
  );
}

/**
 * The card lists `good` after `badge`, so its colours win there, while a row's badge keeps the
 * primary ones.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, marginHorizontal: 16, padding: 16 },
  texts: { flex: 1, gap: 4 },
  title: text.bold14,
  text: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  count: { ...text.medium12, color: c.text },
  row: { ...row, justifyContent: 'space-between', gap: 8 },
  score: text.semiBold12,
  badge: { ...text.bold12, ...tag, color: c.primary, backgroundColor: c.containerInactive },
  good: { color: c.success, backgroundColor: c.successAccent },
  entry: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  lined: lineBelow(c),
  name: { ...text.semiBold12, flex: 1 },
}));
