import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { BreathingProps } from './Breathing.types';

/** The browser moves it by itself: a page full of them costs no script time. */
export function Breathing({ style }: BreathingProps) {
  return <View style={[style, styles.breathing]} />;
}

const animation = {
  animationKeyframes: { '50%': { opacity: 0.4 } },
  animationDuration: '1400ms',
  animationIterationCount: 'infinite',
};
const styles = StyleSheet.create({ breathing: animation as ViewStyle });
