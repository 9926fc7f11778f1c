/*
 * Loads the review figures of a product and draws the average, the count and a bar for each number
 * of stars. `useSummary` keeps the last figures and the last failure apart; its `summary` fits the
 * props of `Summary`, and `loadSummary` lets the owner load again. A reply passes the guard before
 * it may change either state.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { loadGuard } from '../../../core/state/loadGuard';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { IconDot, IconStar, IconStarLg } from '../../../foundation/icons';
import { oneDecimal } from '../../../foundation/numbers';
import { makeStyles, row } from '../../../foundation/theme';
import { REVIEWS } from '../../../services/reviews';
import type { ProductReviewSummary } from '../../../services/types/review';

export function useSummary(productId: string | undefined) {
  const [summary, setSummary] = useState<ProductReviewSummary>();
  const [failure, setFailure] = useState<string>();
  // `loadGuard` is handed over uncalled, so React runs it once and every render shares the same
  // guard.
  const [guard] = useState(loadGuard);
  const load = async () => {
    // Without a product nothing is sent, and `Summary` draws zeros.
    if (!productId) return;
    const isLatest = guard.begin();
    const outcome = await ask(() => REVIEWS.getDetailReview(productId), lacksSuccess);
    // This has to follow the `await`, because another load may have begun in the meantime.
    if (!isLatest() || outcome.end === 'outdated') return;
    // A failure leaves earlier figures in place, and a success clears the earlier failure.
    setFailure(outcome.ok ? undefined : outcome.message);
    // A reply without data becomes `{}`, which counts as loaded, unlike `undefined`.
    if (outcome.ok) setSummary(outcome.reply.data ?? {});
  };
  useOnArrival(() => {
    void load();
    return guard.end;
  });
  const retry = () => void load();
  return { summary: { data: summary, failure, retry }, loadSummary: retry };
}

type SummaryProps = ReturnType<typeof useSummary>['summary'];

/** The average of a product's reviews, and how they are spread. */
export function Summary({ data, failure, retry }: SummaryProps) {
  const styles = useStyles();
  // The failure takes over only while there are no figures. Before the first outcome both are
  // missing, so zeros show.
  if (!data && failure !== undefined) {
    return <LoadFailure isSmall message={failure} onRetry={retry} />;
  }
  // `shares` gathers the remaining fields, of which five stars read `percent_5`.
  const { average, total = 0, ...shares } = data ?? {};
  // `as const` keeps the numbers literal, so that the built key has a type that `shares` knows.
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <IconStarLg />
        <Text style={styles.average}>{oneDecimal(average)}</Text>
        <Text style={styles.text}> / 5.0</Text>
        <IconDot width={12} height={12} />
        <Text style={styles.text}>{`(${total} Ulasan)`}</Text>
      </View>
      {([5, 4, 3, 2, 1] as const).map((stars) => (
        <Share key={stars} stars={stars} percent={shares[`percent_${stars}`] ?? 0} />
      ))}
    </View>
  );
}

/**
 * The number serves as width and as text: 40 fills 40% of the bar and reads "40%".
 */
function Share({ stars, percent }: { stars: number; percent: number }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.stars}>{stars}</Text>
      <IconStar width={14} height={14} />
      <View style={styles.bar}>
        <View style={[styles.filled, { width: `${percent}%` }]} />
      </View>
      <Text style={styles.percent}>{percent}%</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  summary: { gap: 8, padding: 16 },
  row: { ...row, gap: 6 },
  average: text.bold28,
  text: text.regular14,
  stars: { ...text.regular12, width: 10, textAlign: 'center' },
  bar: {
    flex: 1,
    overflow: 'hidden',
    height: 8,
    borderRadius: 4,
    backgroundColor: c.containerInactive,
  },
  filled: { height: 8, borderRadius: 4, backgroundColor: c.warning },
  percent: { ...text.regular12, minWidth: 48, textAlign: 'right' },
}));
