/*
 * Draws an outlined button whose middle holds a logo and label, or a spinner while loading, with
 * optional icons at both ends. The press area is an outer `Press`, while border, padding and
 * height sit on the view inside it. That inner view is also the one measured, so its height can be
 * kept when the spinner replaces the label.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { boxed, makeStyles, row, useColors } from '../../foundation/theme';
import { useSteadyHeight } from '../../platform/views/useSteadyHeight';
import { Press } from '../base/Press';

type ButtonMainLineProps = {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner takes the place of logo and label; presses are blocked. */
  isLoading?: boolean;
  /** At the ends of the button; `customLogo` is beside the label. */
  iconLeft?: ReactNode;
  /**
   * Both end icons stay in view during loading, unlike `customLogo`.
   */
  iconRight?: ReactNode;
  customLogo?: ReactNode;
  /**
   * Goes on the inner bordered view, after the steady `minHeight`, so a `minHeight` given here
   * wins. The disabled border colour comes later still and overrides the caller's.
   */
  styleContainer?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  /** Of the row that holds logo and label. */
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The outlined button, as wide as its content. */
export function ButtonMainLine(props: ButtonMainLineProps) {
  const { title, onPress, disabled = false, isLoading = false, testID } = props;
  const colors = useColors();
  const styles = useStyles();
  // 44 is the minimum to start from; `measure` reports the laid-out height for use while loading.
  const { minHeight, measure } = useSteadyHeight(isLoading, 44);
  // `flatten` merges nested style arrays and gives undefined for no style, hence the `?.`. With
  // `[{ padding: 4 }, { backgroundColor: 'red' }]` the result is true and the spinner takes the
  // `container` colour; without a background it takes `secondary`, like the outline.
  const isFilled = StyleSheet.flatten(props.styleContainer)?.backgroundColor !== undefined;
  return (
    <Press
      onPress={onPress}
      disabled={disabled || isLoading}
      isBusy={isLoading}
      aria-label={title}
      testID={testID}
    >
      <View
        style={[styles.body, { minHeight }, props.styleContainer, disabled && styles.disabled]}
        onLayout={measure}
      >
        {props.iconLeft}
        <View style={[styles.content, props.customStyle]}>
          {isLoading ? (
            <ActivityIndicator color={isFilled ? colors.container : colors.secondary} />
          ) : (
            <>
              {props.customLogo}
              <Text style={[styles.label, props.styleText, disabled && styles.disabledLabel]}>
                {title}
              </Text>
            </>
          )}
        </View>
        {props.iconRight}
      </View>
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  body: {
    ...boxed,
    justifyContent: 'center',
    gap: 0,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: c.secondary,
  },
  disabled: { borderColor: c.containerInactive },
  content: { ...row, flexShrink: 1, justifyContent: 'space-evenly', gap: 8 },
  label: { ...text.bold14, flexShrink: 1, textAlign: 'center', color: c.secondary },
  disabledLabel: { color: c.textInactive },
}));
