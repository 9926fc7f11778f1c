import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Pressable } from '../../platform/input/Pressable';

type PressProps = Omit<PressableProps, 'style' | 'children' | 'onPress'> & {
  /** It isn't given the touch, which a parent's callback would take for a value of its own. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** A request runs: said to screen readers; the parent decides whether presses are blocked. */
  isBusy?: boolean;
  /** Drawn smaller than a finger, with room around it: presses up to 44 points wide count. */
  isSmall?: boolean;
};

const SLOP = 8;

/** Every press area of the app: it fades at once under the finger. */
export function Press(props: PressProps) {
  const { onPress, style, isBusy = false, isSmall = false, ...others } = props;
  const { disabled, children, ...rest } = others;
  return (
    <Pressable
      role="button"
      hitSlop={SLOP}
      onPress={() => onPress?.()}
      disabled={disabled}
      aria-disabled={disabled ?? undefined}
      aria-busy={isBusy || undefined}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
      {...rest}
    >
      {/* A phone would leave out a view that draws nothing, and with it what there is to touch. */}
      {isSmall && !disabled && <View collapsable={false} style={styles.reach} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    zIndex: -1,
    width: '100%',
    minWidth: 44,
    height: '100%',
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
