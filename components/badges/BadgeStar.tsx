/*
 * Draws a rating as a row of five stars, with the number itself in the label for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import {
  IconStar,
  IconStarInactive,
  IconStarLg,
  IconStarLgInactive,
  type IconProps,
} from '../../foundation/icons';
import { row } from '../../foundation/theme';

type BadgeStarProps = {
  rate?: number;
  /** "sm", "md" or "lg". */
  size?: string;
};

const STARS = [1, 2, 3, 4, 5];
const SMALL: IconProps = { width: 10, height: 10 };

export function BadgeStar({ rate = 0, size = 'sm' }: BadgeStarProps) {
  // An unknown size is laid out like "sm", in narrow cells, but its icons keep their own measures,
  // as `SMALL` goes to "sm" alone.
  const isWide = size === 'md' || size === 'lg';
  const [Full, Empty] =
    size === 'lg' ? [IconStarLg, IconStarLgInactive] : [IconStar, IconStarInactive];
  return (
    <View style={[styles.row, isWide && styles.wide]} role="img" aria-label={`${rate} dari 5`}>
      {STARS.map((star) => {
        // Whole stars only: 3.7 fills three, since 4 <= 3.7 is false, while the label still says
        // 3.7. A rate above 5 fills all five.
        const Star = star <= rate ? Full : Empty;
        return (
          <View key={star} style={!isWide && styles.cell}>
            <Star {...(size === 'sm' && SMALL)} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: 3 },
  wide: { gap: 8 },
  cell: { width: 10 },
});
