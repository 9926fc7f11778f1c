/*
 * Shows the date and time inputs and a range picker. One date state feeds three of the fields, so
 * a date picked in any of them appears in all three, while the time has its own state. The range
 * opens in a modal from a button whose title prints the current start and end.
 */
import { useState } from 'react';
import { ButtonMain } from '../../../components/basic';
import { ModalDateRange } from '../../../components/dates/ModalDateRange';
import { FormDatePicker, InputDate } from '../../../components/form';
import { formatDate, type Moment } from '../../../foundation/dates';
import { Group } from '../Group';

/**
 * Taken once at module load. It serves as the latest date for the birthday field and as the
 * selected date of FormDatePicker while none has been picked.
 */
const NOW = new Date();
/**
 * Falls back to a dash when formatting yields an empty result, so before a range is picked the
 * button reads "- - -".
 */
const shown = (moment: Moment) => formatDate(moment, 'D MMM YYYY') || '-';

export function Dates() {
  const [date, setDate] = useState<Date | string>('');
  const [time, setTime] = useState<Date | string>('');
  const [isOpen, setOpen] = useState(false);
  // FormDatePicker does not open itself here: each press toggles this flag, which is passed back
  // as show.
  const [areDaysOpen, setDaysOpen] = useState(false);
  const [range, setRange] = useState<readonly [Moment, Moment]>(['', '']);
  return (
    <Group title="InputDate, FormDatePicker, ModalDateRange">
      <InputDate
        required
        hasSymbol
        label="Tanggal lahir"
        placeholder="Pilih tanggal lahir"
        value={date}
        onDateChange={setDate}
        maximum={NOW}
      />
      <InputDate
        mode="time"
        label="Jam"
        placeholder="Pilih jam"
        value={time}
        onDateChange={setTime}
      />
      <InputDate
        type="date-submit"
        label="Tanggal faktur"
        placeholder="Pilih tanggal"
        message="Tanggal faktur wajib diisi"
        value={date}
        onDateChange={setDate}
      />
      <InputDate disabled label="Tidak bisa diubah" value="2026-08-17" />
      <FormDatePicker
        required
        hasSymbol
        label="Berlaku sampai"
        show={areDaysOpen}
        selDate={date || NOW}
        onPress={() => setDaysOpen(!areDaysOpen)}
        onChange={setDate}
      />
      <ButtonMain
        inverse
        title={`${shown(range[0])} - ${shown(range[1])}`}
        onPress={() => setOpen(true)}
      />
      <ModalDateRange
        visible={isOpen}
        onClose={() => setOpen(false)}
        onSubmit={(start, end) => {
          // The range changes only on submit. Closing the modal by onClose leaves the earlier
          // range on the button.
          setRange([start, end]);
          setOpen(false);
        }}
      />
    </Group>
  );
}
