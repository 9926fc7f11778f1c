import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { Space } from '../Space';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import { CloseCircle } from '../icon';
import { layout } from '../theme/layout';
import { useChip, type ChipLook } from './useChip';

type VornaChipProps = ChipLook & {
  label?: string;
  close?: boolean;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function VornaChip(props: VornaChipProps) {
  const { label = 'Option', close = false, onPressClose, style } = props;
  const { labelColor, fontType, iconSize, ...box } = useChip(props);
  return (
    <View style={style}>
      <View style={[styles.box, box]}>
        <VornaText style={[fontType, { color: labelColor }]}>{label}</VornaText>
        <Space size={4} />
        {close && (
          <PressArea
            drawnHeight={iconSize}
            drawnWidth={iconSize}
            aria-label={`Hapus ${label}`}
            onPress={onPressClose}
          >
            <VornaIcon icon={CloseCircle} size={iconSize} color={labelColor} />
          </PressArea>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingLeft: 6,
    paddingRight: 2,
    borderWidth: 1,
    borderRadius: layout.radius2,
  },
});
