/*
 * Wraps the calendar in a sheet with a confirming button. Picked days go straight to the parent,
 * which holds the range and gives it back as startDate and endDate.
 */
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Calendar } from '../../../components/dates/Calendar';
import { Sheet } from '../../../components/sheets/Sheet';
import type { Moment } from '../../../foundation/dates';

type BottomSheetDatePickerProps = {
  visible?: boolean;
  startDate: Moment;
  endDate: Moment;
  /** Each picked day; of the range's end when the kind is "END_DATE". */
  onDateChange?: (date: Moment, kind: 'START_DATE' | 'END_DATE') => void;
  /**
   * Receives no dates: by then the parent already has them from onDateChange.
   */
  onSubmitCalendar?: () => void;
  onClose?: () => void;
};

/** The days of the history filter. */
export function BottomSheetDatePicker(props: BottomSheetDatePickerProps) {
  // Without a handler the sheet is given null for its gestures, not undefined.
  const { visible, startDate, endDate, onDateChange, onClose = null } = props;
  return (
    <Sheet
      visible={visible}
      label="Rentang Tanggal"
      onGesture={onClose}
      footer={<ButtonMain title="Pilih" onPress={props.onSubmitCalendar} />}
    >
      <Calendar startDate={startDate} endDate={endDate} onDateChange={onDateChange} />
    </Sheet>
  );
}
