/*
 * Offers a wheel on iOS and the month calendar elsewhere, both with today as the earliest day.
 * Without a value the wheel stands at today. The calendar's callback also allows null, which is
 * dropped here, so `onChange` gets only real dates.
 */
import { toDate, type Moment } from '../../foundation/dates';
import { os } from '../../platform/app/os';
import { Calendar } from './Calendar';
import { DateWheel } from './Wheel';
import { today } from './days';

type DayPickerProps = { value: Moment; onChange: (date: Date) => void };

/** The days from today on, in the page itself. */
export function DayPicker({ value, onChange }: DayPickerProps) {
  if (os === 'ios') {
    return <DateWheel date={toDate(value) ?? today()} minimum={today()} onDateChange={onChange} />;
  }
  return (
    <Calendar
      isSingle
      startDate={value}
      minDate={today()}
      onDateChange={(date) => date && onChange(date)}
    />
  );
}
