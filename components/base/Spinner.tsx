/*
 * Wraps the platform's indicator in the theme's secondary colour; props are spread afterwards, so
 * a caller's own color wins.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useColors } from '../../foundation/theme';

/** Turns while something loads. */
export function Spinner(props: ActivityIndicatorProps) {
  const { secondary } = useColors();
  return <ActivityIndicator color={secondary} {...props} />;
}
