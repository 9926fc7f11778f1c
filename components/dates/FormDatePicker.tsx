/*
 * Shows a chosen date in a field that can unfold a day picker below it. Pressing the field only
 * calls `onPress`; the parent flips `show` and keeps the date, so choosing a day doesn't close the
 * picker by itself.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate, type Moment } from '../../foundation/dates';
import { IconCalendar } from '../../foundation/icons';
import { PickerField } from '../fields/PickerField';
import { DayPicker } from './DayPicker';

type FormDatePickerProps = {
  onPress: () => void;
  /** Whether the days to choose from show below the date. */
  show: boolean;
  selDate: Moment;
  onChange: (date: Date) => void;
  label?: string;
  /**
   * Has an effect only together with `hasSymbol`: the tag then reads "Wajib" when true and
   * "Opsional" otherwise. Without `hasSymbol` there is no tag.
   */
  required?: boolean;
  hasSymbol?: boolean;
};

/** A date from today on. The parent opens and closes the days. */
export function FormDatePicker(props: FormDatePickerProps) {
  const { onPress, show, selDate, onChange, label, required, hasSymbol = false } = props;
  return (
    <PickerField
      label={label}
      name={label ?? 'Tanggal'}
      tags={hasSymbol ? [required ? 'Wajib' : 'Opsional'] : []}
      text={formatDate(selDate, 'DD-MM-YYYY')}
      placeholder="Pilih Tanggal"
      icon={<IconCalendar width={16} height={16} />}
      onPress={onPress}
    >
      {show && (
        <View style={styles.days}>
          <DayPicker value={selDate} onChange={onChange} />
        </View>
      )}
    </PickerField>
  );
}

const styles = StyleSheet.create({ days: { paddingTop: 8 } });
