import { View } from 'react-native';
import { formatDate, toDate, type Moment } from '../../foundation/dates';
import { IconCalendar } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { os } from '../../platform/os';
import { Field } from '../fields/Field';
import { FieldButton } from '../fields/FieldButton';
import { Calendar } from './Calendar';
import { DateWheel } from './Wheel';
import { today } from './days';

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
          {os === 'ios' ? (
            <DateWheel
              date={toDate(selDate) ?? today()}
              minimum={today()}
              onDateChange={onChange}
            />
          ) : (
            <Calendar
              isSingle
              startDate={selDate}
              minDate={today()}
              onDateChange={(date) => date && onChange(date)}
            />
          )}
        </View>
      )}
    </Field>
  );
}

const useStyles = makeStyles(() => ({ days: { paddingTop: 8 } }));
