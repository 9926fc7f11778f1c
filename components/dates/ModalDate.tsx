import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { toDate, type Moment } from '../../foundation/dates';
import { Sheet } from '../sheets/Sheet';
import { callerGestures, type CallerGestures } from '../sheets/callerGestures';
import { DateWheel } from './Wheel';
import { today } from './days';
import { wheelDay, within } from './wheelColumns';

type ModalDateProps = Omit<CallerGestures, 'onBackButtonPress'> & {
  visible?: boolean;
  title?: string;
  /**
   * Without one the wheel starts at the present, or at the limit that this lies beyond. An empty
   * one also reports that at once.
   */
  date?: Moment;
  mode?: string;
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  /** Called at each change of the wheel. */
  onDateChange?: (date: Date) => void;
  height?: number;
  /** Takes the wheel's place. */
  customBody?: ReactNode;
  onClosePress?: () => void;
};

/** The sheet with a date or time wheel. */
export function ModalDate(props: ModalDateProps) {
  const { visible = false, title, date, mode = 'date', onDateChange, customBody } = props;
  const isEmpty = date === null || date === '';
  const limits = { minimum: props.minimumDate, maximum: props.maximumDate };
  const now = () => (mode === 'time' ? within(new Date(), limits) : wheelDay(today(), limits));
  const reportNow = useEffectEvent(() => onDateChange?.(now()));
  useEffect(() => {
    if (visible && isEmpty) reportNow();
  }, [visible, isEmpty]);
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={() => props.onClosePress?.()}
      {...callerGestures({ ...props, onBackButtonPress: props.onClosePress })}
      style={{ minHeight: props.height }}
    >
      {customBody ?? (
        <DateWheel
          {...limits}
          date={toDate(date) ?? now()}
          mode={mode}
          onDateChange={(turned) => onDateChange?.(turned)}
        />
      )}
    </Sheet>
  );
}
