/*
 * Draws a horizontal line one unit high; customStyle comes last in the list, so it overrides the
 * line's own values.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '../../../foundation/theme';

export function Divider({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return <View style={[styles.line, customStyle]} />;
}

const useStyles = makeStyles((c) => ({
  line: { width: '100%', height: 1, backgroundColor: c.border },
}));
