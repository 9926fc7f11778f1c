import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { PressArea } from '../PressArea';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import type { KitIcon } from '../types';
import { useAnchorText, type AnchorTextLook } from './useAnchorText';

type VornaAnchorTextProps = AnchorTextLook & {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  iconLeft?: KitIcon;
  iconRight?: KitIcon;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function VornaAnchorText(props: VornaAnchorTextProps) {
  const { label = 'Submit', onPress, disable = false, style, testID = 'anchor-text' } = props;
  const { iconLeft, iconRight } = props;
  const { fontType, textColor, iconSize, action } = useAnchorText(props);
  return (
    <View style={style}>
      <PressArea
        drawnHeight={fontType.lineHeight}
        dims={false}
        style={styles.row}
        testID={testID}
        disabled={disable}
        onPress={onPress}
        onPressIn={() => action.setIsPressed(true)}
        onPressOut={() => action.setIsPressed(false)}
      >
        {iconLeft && (
          <VornaIcon icon={iconLeft} size={iconSize} color={textColor} style={styles.left} />
        )}
        <VornaText style={[fontType, { color: textColor }]}>{label}</VornaText>
        {iconRight && (
          <VornaIcon icon={iconRight} size={iconSize} color={textColor} style={styles.right} />
        )}
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { marginRight: 4 },
  right: { marginLeft: 4 },
});
