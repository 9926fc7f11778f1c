import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '../../platform/input/Pressable';

type GroundProps = { onPress: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** What lies beside a panel and takes the taps there. */
export const Ground = ({ style, ...props }: GroundProps) => (
  <Pressable
    {...props}
    {...unfocused}
    testID="backdrop"
    accessible={false}
    style={[StyleSheet.absoluteFill, styles.ground, style]}
  />
);

/** With any number that the toolkit doesn't know, a browser's focus goes past it, to the panel. */
const unfocused: object = { tabIndex: 1 };

const styles = StyleSheet.create({ ground: { cursor: 'auto', userSelect: 'none' } });
