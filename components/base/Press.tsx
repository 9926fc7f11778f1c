import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type PressProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** A request runs: said to screen readers; the owner decides whether presses are blocked. */
  isBusy?: boolean;
};

const SLOP = 8;

/** Every press area of the app: it fades at once under the finger. */
export function Press({ style, isBusy = false, disabled, ...props }: PressProps) {
  return (
    <Pressable
      role="button"
      hitSlop={SLOP}
      disabled={disabled}
      aria-disabled={disabled ?? undefined}
      aria-busy={isBusy || undefined}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
      {...props}
    />
  );
}
