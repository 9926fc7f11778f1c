import { Text, View } from 'react-native';
import { BadgeStar } from '../../../components/badges/BadgeStar';
import { FoldingText } from '../../../components/base/FoldingText';
import { Bone } from '../../../components/list/Bone';
import { setFullDate } from '../../../foundation/dates';
import { IconDot } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import type { ProductReview } from '../../../services/types/review';

/** One buyer's review. */
export function Entry({ review }: { review: ProductReview }) {
  const styles = useStyles();
  return (
    <View style={styles.entry}>
      <BadgeStar rate={review.rating} size="md" />
      <FoldingText more="Selengkapnya" less="Sembunyikan">
        {review.review}
      </FoldingText>
      <View style={styles.by}>
        <Text style={styles.small}>
          Oleh <Text style={styles.name}>{review.buyer_name}</Text>
        </Text>
        <IconDot width={12} height={12} />
        <Text style={styles.small}>{setFullDate(review.updatedAt)}</Text>
      </View>
    </View>
  );
}

/** The shape of a review. */
export function EntryBones() {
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
  entry: {
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: c.border,
  },
  by: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  small: { ...text.regular12, color: c.textAshen },
  name: text.semiBold12,
  short: { width: 120 },
}));
