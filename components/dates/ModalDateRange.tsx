import { useState } from 'react';
import type { Moment } from '../../foundation/dates';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
import { Calendar } from './Calendar';
import { today } from './days';

type ModalDateRangeProps = {
  visible?: boolean;
  /** The range at first: today when left out, no days when empty. */
  start?: Moment;
  end?: Moment;
  /** Called by "Pilih", also with empty days. The caller hides the panel. */
  onSubmit?: (start: Moment, end: Moment) => void;
  onClose?: () => void;
  title?: string;
  /** Over another sheet: the page isn't darkened twice. */
  nested?: boolean;
  /** Clears both days when it becomes true. */
  reset?: boolean;
};

/** The panel with a month calendar for a range of days. It keeps the range while it is hidden. */
export function ModalDateRange(props: ModalDateRangeProps) {
  const { visible = false, onSubmit, title = 'Pilih Rentang Waktu', nested, reset = false } = props;
  const [start, setStart] = useState<Moment>(props.start === undefined ? today : props.start);
  const [end, setEnd] = useState<Moment>(props.end === undefined ? today : props.end);
  const [wasReset, setWasReset] = useState(false);
  if (reset !== wasReset) {
    setWasReset(reset);
    if (reset) {
      setStart(null);
      setEnd(null);
    }
  }
  const close = () => props.onClose?.();
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={close}
      onSwipe={null}
      nested={nested}
      footer={<ButtonMain title="Pilih" onPress={() => onSubmit?.(start, end)} />}
    >
      <Calendar
        startDate={start}
        endDate={end}
        onDateChange={(day, kind) => (kind === 'END_DATE' ? setEnd(day) : setStart(day))}
      />
    </Sheet>
  );
}
