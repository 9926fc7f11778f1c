import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Text,
  View,
  type ActivityIndicatorProps,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { centred, disc, makeStyles, outlined, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';

type ButtonIconProps = {
  icon?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Presses are blocked and a spinner takes the icon's place, unless `hideLoader`. */
  isLoading?: boolean;
  hideLoader?: boolean;
  colorLoader?: ColorValue;
  loadSize?: ActivityIndicatorProps['size'];
  /** The bubble with `counter`, also at 0. */
  showBadge?: boolean;
  counter?: number;
  /** A dot without a number. */
  miniBadge?: boolean;
  /** 44 by 44 points with the icon in the middle, "framed" inside a line; else as large as the icon. */
  look?: 'square' | 'framed';
  style?: StyleProp<ViewStyle>;
  styleIcon?: StyleProp<ViewStyle>;
  /** What a screen reader calls the icon. */
  label?: string;
  testID?: string;
};

export function ButtonIcon(props: ButtonIconProps) {
  const { disabled = false, isLoading = false, counter, look } = props;
  const colors = useColors();
  const styles = useStyles();
  const isWide = counter !== undefined && counter > 99;
  return (
    <Press
      style={[look && styles.square, look === 'framed' && styles.framed, props.style]}
      onPress={props.onPress}
      disabled={disabled || isLoading}
      isBusy={isLoading}
      aria-label={props.label}
      testID={props.testID}
      isSmall
    >
      {/* The bubble hangs on the icon, however large the press area is. */}
      <View>
        <View style={[disabled && styles.faint, props.styleIcon]}>
          {isLoading && !props.hideLoader ? (
            <ActivityIndicator
              color={props.colorLoader ?? colors.secondary}
              size={props.loadSize ?? 'small'}
            />
          ) : (
            props.icon
          )}
        </View>
        {props.showBadge && (
          <View style={[styles.bubble, isWide && styles.wideBubble]}>
            <Text style={styles.counter}>{counter}</Text>
          </View>
        )}
        {props.miniBadge && <View style={styles.dot} />}
      </View>
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  square: { ...centred, width: 44, height: 44 },
  framed: { ...outlined(c), borderRadius: 5 },
  faint: { opacity: 0.3 },
  bubble: {
    ...disc(16),
    position: 'absolute',
    top: -4,
    right: -6,
    overflow: 'hidden',
    backgroundColor: c.danger,
  },
  wideBubble: { width: 22 },
  counter: { ...text.semiBold9, lineHeight: 12, color: c.container },
  dot: { ...disc(8), position: 'absolute', top: 0, right: 1, backgroundColor: c.danger },
}));
