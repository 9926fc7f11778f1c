/*
 * Draws a placeholder bar in the theme's disabled colour; a given `style` comes last, so it can
 * change the height or corners.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Breathing } from '../../platform/views/Breathing';

/** One grey, slowly breathing bar of a skeleton. */
export function Bone({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return <Breathing style={[styles.bar, style]} />;
}

const useStyles = makeStyles((c) => ({
  bar: { height: 14, borderRadius: 4, backgroundColor: c.disabled },
}));
