import { toDate, type Moment } from '../../foundation/dates';
import { useStateFrom } from '../base/useStateFrom';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
import { DateWheel } from './Wheel';
import { today } from './days';
import { wheelDay } from './wheelColumns';

type ModalDateSubmitProps = {
  visible?: boolean;
  title?: string;
  /** Where the wheel starts, at today without one. */
  value?: Moment;
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  onClose?: () => void;
  /** Called with the confirmed date only. */
  onDateChange?: (date: Date) => void;
};

/** The sheet whose date is confirmed by "Pilih Tanggal". */
export function ModalDateSubmit({ visible = false, value, ...props }: ModalDateSubmitProps) {
  const limits = { minimum: props.minimumDate, maximum: props.maximumDate };
  // Each opening starts from the value.
  const [time, setTime] = useStateFrom(visible ? toDate(value)?.getTime() : undefined);
  const shown = time === undefined ? today() : new Date(time);
  return (
    <Sheet
      visible={visible}
      title={props.title || 'Pilih Tanggal'}
      onClose={() => props.onClose?.()}
      onSwipe={null}
      footer={
        <ButtonMain
          title="Pilih Tanggal"
          onPress={() => props.onDateChange?.(wheelDay(shown, limits))}
        />
      }
    >
      <DateWheel {...limits} date={shown} onDateChange={(day) => setTime(day.getTime())} />
    </Sheet>
  );
}
