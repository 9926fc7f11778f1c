import { View } from 'react-native';
import { formatDate, type Moment } from '../../foundation/dates';
import { IconCalendar } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { Field } from '../fields/Field';
import { FieldButton } from '../fields/FieldButton';
import { DayPicker } from './DayPicker';

type FormDatePickerProps = {
  onPress: () => void;
  /** Whether the days to choose from stand below the date. */
  show: boolean;
  selDate: Moment;
  onChange: (date: Date) => void;
  label?: string;
  required?: boolean;
  hasSymbol?: boolean;
};

/** A date from today on. The owner opens and closes the days. */
export function FormDatePicker(props: FormDatePickerProps) {
  const { onPress, show, selDate, onChange, label, required, hasSymbol = false } = props;
  const styles = useStyles();
  return (
    <Field label={label} tags={hasSymbol ? [required ? 'Wajib' : 'Opsional'] : []}>
      <FieldButton
        label={label ?? 'Tanggal'}
        text={formatDate(selDate, 'DD-MM-YYYY')}
        icon={<IconCalendar width={16} height={16} />}
        onPress={onPress}
      />
      {show && (
        <View style={styles.days}>
          <DayPicker value={selDate} onChange={onChange} />
        </View>
      )}
    </Field>
  );
}

const useStyles = makeStyles(() => ({ days: { paddingTop: 8 } }));
