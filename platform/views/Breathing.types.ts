import type { StyleProp, ViewStyle } from 'react-native';

/** A view that slowly fades and comes back, for as long as it is there. */
export type BreathingProps = { style?: StyleProp<ViewStyle> };
