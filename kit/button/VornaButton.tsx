import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { FittedText } from '../../platform/views/FittedText';
import { PressArea } from '../PressArea';
import { Space } from '../Space';
import { VornaIcon } from '../VornaIcon';
import { layout } from '../theme/layout';
import type { KitIcon } from '../types';
import { useButton, type ButtonLook } from './useButton';

export type VornaButtonProps = ButtonLook & {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  testID?: string;
  iconLeft?: KitIcon;
  iconRight?: KitIcon;
  /** What a screen reader says; a button that shows only an icon needs it. */
  accessibilityLabel?: string;
};

export function VornaButton(props: VornaButtonProps) {
  const { label, onPress, style, disable = false, isLoading = false, testID = 'button' } = props;
  const { iconLeft, iconRight, accessibilityLabel = label } = props;
  const { fontType, textColor, iconSize, action, ...box } = useButton(props);

  const spinner = <ActivityIndicator size={iconSize} color={textColor} />;
  const renderIcon = (icon: KitIcon) =>
    isLoading ? spinner : <VornaIcon icon={icon} size={iconSize} color={textColor} />;
  const hasLabel = Boolean(label);
  const spinsInsteadOfLabel = isLoading && !iconLeft && !iconRight;

  return (
    <View style={style}>
      <PressArea
        drawnHeight={box.height}
        dims={false}
        style={[styles.box, box]}
        testID={testID}
        aria-label={accessibilityLabel}
        aria-busy={isLoading}
        disabled={disable || isLoading}
        onPress={onPress}
        onPressIn={() => action.setIsPressed(true)}
        onPressOut={() => action.setIsPressed(false)}
      >
        {iconLeft && renderIcon(iconLeft)}
        {iconLeft && hasLabel && <Space />}
        {hasLabel && spinsInsteadOfLabel && spinner}
        {hasLabel && !spinsInsteadOfLabel && (
          <FittedText
            key={label}
            numberOfLines={2}
            style={[fontType, styles.label, { color: textColor }]}
          >
            {label}
          </FittedText>
        )}
        {iconRight && hasLabel && <Space />}
        {iconRight && renderIcon(iconRight)}
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: layout.radius2,
  },
  label: { flexShrink: 1, textAlign: 'center' },
});
