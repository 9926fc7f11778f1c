import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { toDate, type Moment } from '../../foundation/dates';
import { SheetTitle } from '../sheets/SheetTitle';
import { WrapperModalSwipe } from '../sheets/WrapperModalSwipe';
import { DateWheel } from './Wheel';
import { today } from './days';

type ModalDateProps = {
  visible?: boolean;
  title?: string;
  /** Without one the wheel starts at the present, which an empty one also reports at once. */
  date?: Moment;
  mode?: string;
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  /** Called at every turn of the wheel. */
  onDateChange?: (date: Date) => void;
  height?: number;
  /** Takes the wheel's place. */
  customBody?: ReactNode;
  onClosePress?: () => void;
  onBackdropPress?: () => void;
  onSwipeComplete?: () => void;
};

/** The sheet with a date or time wheel. */
export function ModalDate(props: ModalDateProps) {
  const { visible = false, title, date, mode = 'date', onDateChange, customBody } = props;
  const isEmpty = date === null || date === '';
  const now = () => (mode === 'time' ? new Date() : today());
  const reportNow = useEffectEvent(() => onDateChange?.(now()));
  useEffect(() => {
    if (visible && isEmpty) reportNow();
  }, [visible, isEmpty]);
  return (
    <WrapperModalSwipe
      visible={visible}
      hideFooter
      height={props.height}
      label={title}
      onBackdropPress={props.onBackdropPress}
      onSwipeComplete={props.onSwipeComplete}
    >
      <SheetTitle title={title} onClose={props.onClosePress} />
      {customBody ?? (
        <DateWheel
          date={toDate(date) ?? now()}
          mode={mode}
          minimum={props.minimumDate}
          maximum={props.maximumDate}
          onDateChange={(turned) => onDateChange?.(turned)}
        />
      )}
    </WrapperModalSwipe>
  );
}
