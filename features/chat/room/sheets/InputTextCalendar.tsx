/*
 * Shows a day as text in a field that opens a sheet with a calendar. The parent holds the day: a
 * tap is reported through onSelectCalendar at once, and only whether the sheet is open is kept
 * here. "Pilih" closes the sheet and then calls pickDate.
 */
import { useState } from 'react';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { Calendar } from '../../../../components/dates/Calendar';
import { PickerField } from '../../../../components/fields/PickerField';
import { Sheet } from '../../../../components/sheets/Sheet';
import { formatDate } from '../../../../foundation/dates';
import { IconCalendar } from '../../../../foundation/icons';

type InputTextCalendarProps = {
  label: string;
  /** As "YYYY-MM-DD", "" for none. */
  value: string;
  placeholder: string;
  error: string;
  /** Ends the title of its calendar. */
  status: string;
  minDate?: Date;
  maxDate?: Date;
  /** Called at once for every day that is tapped. */
  onSelectCalendar: (date: Date) => void;
  /** Called by "Pilih". */
  pickDate: () => void;
};

/** A field for a day. */
export function InputTextCalendar(props: InputTextCalendarProps) {
  const { label, value, placeholder, error, status, onSelectCalendar, pickDate } = props;
  const [isOpen, setOpen] = useState(false);
  // Takes nothing back: a day that was tapped is already with the parent, so leaving by "Kembali"
  // or a gesture doesn't restore the earlier one.
  const close = () => setOpen(false);
  return (
    <PickerField
      label={label}
      text={formatDate(value, 'DD MMM YYYY')}
      placeholder={placeholder}
      message={error}
      icon={<IconCalendar />}
      onPress={() => setOpen(!isOpen)}
    >
      <Sheet
        nested
        visible={isOpen}
        title={`Pilih Tanggal ${status}`}
        onGesture={close}
        footer={
          <>
            <ButtonMain inverse title="Kembali" onPress={close} />
            <ButtonMain
              title="Pilih"
              disabled={!value}
              onPress={() => {
                // Reached only with a day in value, as the button is disabled while that is "".
                close();
                pickDate();
              }}
            />
          </>
        }
      >
        <Calendar
          isSingle
          startDate={value}
          minDate={props.minDate}
          maxDate={props.maxDate}
          onDateChange={(date) => date && onSelectCalendar(date)}
        />
      </Sheet>
    </PickerField>
  );
}
