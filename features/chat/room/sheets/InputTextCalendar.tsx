import { useState } from 'react';
import { useStateFrom } from '../../../../components/base/useStateFrom';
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
  /** Called at once for every day that is tapped, with its beginning in UTC. */
  onSelectCalendar: (date: Date) => void;
  /** Called by "Pilih". */
  pickDate: () => void;
};

const utcDay = (day: Date) => new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()));

/** A field for a day. It goes on showing the tapped one, also when the parent has refused it. */
export function InputTextCalendar(props: InputTextCalendarProps) {
  const { label, value, placeholder, error, status, onSelectCalendar, pickDate } = props;
  const [day, setDay] = useStateFrom(value);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <PickerField
      label={label}
      text={formatDate(day, 'DD MMM YYYY')}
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
              disabled={!day}
              onPress={() => {
                close();
                pickDate();
              }}
            />
          </>
        }
      >
        <Calendar
          isSingle
          startDate={day}
          minDate={props.minDate}
          maxDate={props.maxDate}
          onDateChange={(date) => {
            if (!date) return;
            setDay(formatDate(date, 'YYYY-MM-DD'));
            onSelectCalendar(utcDay(date));
          }}
        />
      </Sheet>
    </PickerField>
  );
}
