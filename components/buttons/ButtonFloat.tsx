/*
 * Renders a pill-shaped button centred 16 points above its parent's lower edge. Visibility is the
 * caller's to hold: nothing is drawn until `isVisible` is true.
 */
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { floating, makeStyles, ubuntu } from '../../foundation/theme';
import { Press } from '../base/Press';

type ButtonFloatProps = {
  title?: string;
  onPress?: () => void;
  isVisible?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
};

/** Floats above the lower edge of its parent. */
export function ButtonFloat({ title, onPress, isVisible, styleContainer }: ButtonFloatProps) {
  const styles = useStyles();
  // Stays below `useStyles`, because hooks must run in the same order on every render, hidden or
  // not.
  if (!isVisible) return null;
  return (
    <Press style={[styles.pill, styleContainer]} onPress={onPress} aria-label={title}>
      <Text style={styles.title}>{title}</Text>
    </Press>
  );
}

/**
 * The radius of 22 is half the minimum height of 44, which makes the ends of a one-line pill half
 * circles.
 */
const useStyles = makeStyles((c) => ({
  pill: {
    ...floating(c),
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
  },
  title: { fontFamily: ubuntu.bold, fontSize: 14, color: c.secondary },
}));
