import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Pressable } from '../platform/input/Pressable';

const LOWEST = 44;

type Props = Omit<PressableProps, 'style' | 'children'> & {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  drawnHeight: number;
  /** Only for what is narrow too, like a lone icon. */
  drawnWidth?: number;
  /** Off where colours show the press. */
  dims?: boolean;
};

/** Something to press that answers on at least 44 points, however small it looks. */
export function PressArea(props: Props) {
  const { drawnHeight, drawnWidth = LOWEST, dims = true } = props;
  const { style, children, ...rest } = props;
  const y = Math.max(0, (LOWEST - drawnHeight) / 2);
  const x = Math.max(0, (LOWEST - drawnWidth) / 2);
  return (
    <Pressable
      role="button"
      hitSlop={{ top: y, bottom: y, left: x, right: x }}
      {...rest}
      style={({ pressed }) => [style, dims && pressed && styles.dimmed]}
    >
      {children}
      {/* Browsers know no `hitSlop`: there this child reaches out of the visible box. */}
      {y > 0 && <View style={[styles.reach, { top: -y, bottom: -y, left: -x, right: -x }]} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.2 },
  reach: { position: 'absolute' },
});
