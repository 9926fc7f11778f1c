/*
 * Draws a round close button that other upload fields lay over a picture or put at the end of a
 * row.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { IconCloseRound } from '../../foundation/icons/common';
import { Press } from '../base/Press';

type RemoveMarkProps = {
  /** What a screen reader says. */
  label: string;
  onPress?: () => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** Takes a file out of its field. */
export function RemoveMark({ label, onPress, size = 20, style }: RemoveMarkProps) {
  // Half the size as radius makes a circle, 10 for the default 20. The caller's style comes last,
  // so it can position the mark or override its look.
  return (
    <Press
      style={[styles.mark, { borderRadius: size / 2 }, style]}
      isSmall
      onPress={onPress}
      aria-label={label}
    >
      <IconCloseRound width={size} height={size} />
    </Press>
  );
}

const styles = StyleSheet.create({
  mark: { backgroundColor: '#FFFFFF' },
});
