import { useState } from 'react';
import type { ColorValue } from 'react-native';
import { formatDate, type Moment } from '../../foundation/dates';
import { IconCalendar, IconClockGray } from '../../foundation/icons/common';
import { useColors } from '../../foundation/theme';
import { PickerField, type PickerProps } from '../fields/PickerField';
import { ModalDate } from './ModalDate';
import { ModalDateSubmit } from './ModalDateSubmit';

type InputDateProps = PickerProps & {
  value?: Moment;
  /** Called at each change of the wheel; with the type "date-submit" once, when confirmed. */
  onDateChange?: (date: Date) => void;
  mode?: 'time' | (string & {});
  type?: 'date-submit' | (string & {});
  colorPlaceholder?: ColorValue;
  disabled?: boolean;
  minimum?: Date | null;
  maximum?: Date | null;
};

/**
 * An empty field begins with '' or null. What the seller has to decide has the type "date-submit": the
 * other wheel takes today as it opens.
 */
type Chosen = { type: 'date-submit' } | { value: Exclude<Moment, undefined> };

/** A field for a date, or with `mode` "time" for a time. */
export function InputDate(props: InputDateProps & Chosen) {
  const { value, onDateChange, mode, label, disabled = false } = props;
  const colors = useColors();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const isTime = mode === 'time';
  const Icon = isTime ? IconClockGray : IconCalendar;
  const limits = { minimumDate: props.minimum, maximumDate: props.maximum };
  return (
    <PickerField
      {...props}
      placeholder={props.placeholder || (isTime ? undefined : 'Pilih Tanggal')}
      text={formatDate(value, isTime ? 'HH:mm' : 'DD MMMM YYYY')}
      textColor={props.colorPlaceholder}
      icon={<Icon width={16} height={16} />}
      onPress={() => setOpen(!isOpen)}
      disabled={disabled}
      style={disabled && { backgroundColor: colors.card }}
    >
      {props.type === 'date-submit' ? (
        <ModalDateSubmit
          {...limits}
          visible={isOpen}
          title={label}
          value={value}
          onClose={close}
          onDateChange={(date) => {
            onDateChange?.(date);
            close();
          }}
        />
      ) : (
        <ModalDate
          {...limits}
          visible={isOpen}
          title={label}
          height={300}
          date={value}
          mode={mode}
          onDateChange={onDateChange}
          onClosePress={close}
          onBackdropPress={close}
          onSwipeComplete={close}
        />
      )}
    </PickerField>
  );
}
