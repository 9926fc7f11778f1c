import { useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { boxed, makeStyles, useColors } from '../../foundation/theme';
import { useSteadyHeight } from '../../platform/views/useSteadyHeight';
import { Press } from '../base/Press';

export type ButtonMainProps = {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner takes the place of icons and label; presses are blocked. */
  isLoad?: boolean;
  /** The light look, for the second of two actions. */
  inverse?: boolean;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  testID?: string;
  customStylesTouchable?: StyleProp<ViewStyle>;
  customStylesBtn?: StyleProp<ViewStyle>;
  customStylesTitle?: StyleProp<TextStyle>;
  adjustsFontSizeToFit?: boolean;
  numberOfLines?: number;
};

const PADDING = 8;

/**
 * Keeps the button from filling a column that is as high as the screen. A label of many lines may
 * need more.
 */
const HIGHEST = 64;

/** The main action. It fills the width it is given; two in a row share it equally. */
export function ButtonMain(props: ButtonMainProps) {
  const { title, onPress, disabled = false, isLoad = false, inverse = false, testID } = props;
  const colors = useColors();
  const styles = useStyles();
  const [highest, setHighest] = useState(HIGHEST);
  const { minHeight, measure } = useSteadyHeight(isLoad, 44);
  const body = [
    styles.body,
    inverse && styles.inverse,
    disabled && styles.disabled,
    inverse && disabled && styles.inverseDisabled,
    props.customStylesBtn,
  ];
  const label = [
    styles.label,
    inverse && styles.inverseLabel,
    disabled && styles.disabledLabel,
    props.customStylesTitle,
  ];
  return (
    <Press
      style={[styles.area, { minHeight, maxHeight: highest }, props.customStylesTouchable]}
      onLayout={measure}
      onPress={onPress}
      disabled={disabled || isLoad}
      isBusy={isLoad}
      aria-label={title}
      testID={testID}
    >
      <View style={body}>
        {isLoad ? (
          <ActivityIndicator color={inverse ? colors.secondary : colors.container} />
        ) : (
          <>
            {props.iconLeft}
            <Text
              style={label}
              onLayout={({ nativeEvent }) =>
                setHighest(Math.max(HIGHEST, Math.ceil(nativeEvent.layout.height) + 2 * PADDING))
              }
              adjustsFontSizeToFit={props.adjustsFontSizeToFit}
              numberOfLines={props.numberOfLines}
            >
              {title}
            </Text>
            {props.iconRight}
          </>
        )}
      </View>
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  // A basis in percent shares a row equally and means nothing in a column of free height.
  area: {
    flexDirection: 'row',
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: '0%',
  },
  body: {
    ...boxed,
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'center',
    paddingVertical: PADDING,
    backgroundColor: c.secondary,
  },
  inverse: { backgroundColor: c.container, borderWidth: 1, borderColor: c.secondary },
  disabled: { backgroundColor: c.containerInactive },
  inverseDisabled: { borderColor: c.card },
  label: { ...text.bold14, flexShrink: 1, textAlign: 'center', color: c.textSecondary },
  inverseLabel: { color: c.secondary },
  disabledLabel: { color: c.textInactive },
}));
