/*
 * Draws a single review as stars, text that folds, and a line with the buyer and the date.
 * `EntryBones` is its placeholder and shares the `entry` style, so margins and the line below stay
 * the same when the real review takes its place.
 */
import { Text, View } from 'react-native';
import { BadgeStar } from '../../../components/badges/BadgeStar';
import { FoldingText } from '../../../components/base/FoldingText';
import { Bone } from '../../../components/list/Bone';
import { setFullDate } from '../../../foundation/dates';
import { lineBelow, makeStyles } from '../../../foundation/theme';
import type { ProductReview } from '../../../services/types/review';

/** One buyer's review. */
export function Entry({ review }: { review: ProductReview }) {
  const styles = useStyles();
  // When this is an empty string, the bullet is left out together with the date, and the line ends
  // after the name.
  const date = setFullDate(review.updatedAt);
  return (
    <View style={styles.entry}>
      <BadgeStar rate={review.rating} size="md" />
      <FoldingText more="Selengkapnya" less="Sembunyikan">
        {review.review}
      </FoldingText>
      <Text style={styles.small}>
        Oleh <Text style={styles.name}>{review.buyer_name}</Text>
        {date !== '' && ` • ${date}`}
      </Text>
    </View>
  );
}

/** The shape of a review. */
export function EntryBones() {
  // Three bones stand for the stars, the text and the line with the name.
  const styles = useStyles();
  return (
    <View style={styles.entry}>
      <Bone style={styles.short} />
      <Bone />
      <Bone style={styles.short} />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  entry: { ...lineBelow(c), gap: 8, marginHorizontal: 16, paddingVertical: 12 },
  small: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  name: text.semiBold12,
  short: { width: 120 },
}));
