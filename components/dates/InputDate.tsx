import { useState } from 'react';
import type { ColorValue } from 'react-native';
import { formatDate, type Moment } from '../../foundation/dates';
import { IconCalendar, IconClockGray } from '../../foundation/icons/common';
import { useColors } from '../../foundation/theme';
import { Field, requiredTag, type FieldProps } from '../fields/Field';
import { FieldButton, type FieldButtonProps } from '../fields/FieldButton';
import { ModalDate } from './ModalDate';
import { ModalDateSubmit } from './ModalDateSubmit';

type InputDateProps = Pick<FieldProps, 'ref'> &
  Pick<FieldButtonProps, 'isCompact'> & {
    value?: Moment;
    /** Called at every turn of the wheel; with the type "date-submit" once, when confirmed. */
    onDateChange?: (date: Date) => void;
    mode?: 'time' | (string & {});
    type?: 'date-submit' | (string & {});
    /** Above the box, and the title of the sheet. */
    label?: string;
    /** Both together show the tag "Wajib". */
    required?: boolean;
    hasSymbol?: boolean;
    placeholder?: string;
    colorPlaceholder?: ColorValue;
    message?: string;
    disabled?: boolean;
    minimum?: Date | null;
    maximum?: Date | null;
  };

/** A field for a date, or with `mode` "time" for a time. */
export function InputDate(props: InputDateProps) {
  const { value, onDateChange, mode, label, message, disabled = false } = props;
  const colors = useColors();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const isTime = mode === 'time';
  const Icon = isTime ? IconClockGray : IconCalendar;
  const limits = { minimumDate: props.minimum, maximumDate: props.maximum };
  return (
    <Field
      ref={props.ref}
      label={label}
      tags={requiredTag(props.required, props.hasSymbol)}
      error={message}
    >
      <FieldButton
        label={label}
        text={formatDate(value, isTime ? 'HH:mm' : 'DD MMMM YYYY')}
        placeholder={props.placeholder}
        textColor={props.colorPlaceholder}
        icon={<Icon width={16} height={16} />}
        onPress={() => setOpen(!isOpen)}
        disabled={disabled}
        hasError={Boolean(message)}
        isCompact={props.isCompact}
        style={disabled && { backgroundColor: colors.card }}
      />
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
    </Field>
  );
}
