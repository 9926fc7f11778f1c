import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import { Checkmark } from '../icon';
import { layout } from '../theme/layout';
import { useCheckbox, type CheckboxLook } from './useCheckbox';

type VornaCheckboxProps = CheckboxLook & {
  onChange?: (checked: boolean) => void;
  label?: string;
  /** What a screen reader calls it where its text is elsewhere. */
  name?: string;
  style?: StyleProp<ViewStyle>;
};

export function VornaCheckbox(props: VornaCheckboxProps) {
  const { checked = true, onChange, label, name = label, disable = false, style } = props;
  const { boxSize, iconSize, labelSize, iconColor, ...box } = useCheckbox({ ...props, checked });
  return (
    <View style={style}>
      <PressArea
        role="checkbox"
        aria-checked={checked}
        aria-label={name}
        drawnHeight={boxSize}
        style={styles.row}
        disabled={disable}
        onPress={() => onChange?.(!checked)}
      >
        <View style={[styles.box, box, { width: boxSize, height: boxSize }]}>
          {checked && <VornaIcon icon={Checkmark} size={iconSize} color={iconColor} />}
        </View>
        <VornaText style={[labelSize, styles.label]}>{label}</VornaText>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, padding: 2 },
  label: { flexShrink: 1, marginLeft: layout.spacing2 },
});
