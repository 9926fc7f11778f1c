import { useState } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { TextWheel } from '../../../components/dates/Wheel';
import { Field, requiredTag, type FieldProps } from '../../../components/fields/Field';
import { FieldButton } from '../../../components/fields/FieldButton';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCalendar } from '../../../foundation/icons';
import { months, years } from './period';

type InputMonthYearProps = Pick<FieldProps, 'ref'> & {
  label?: string;
  /** A place in the table of months or years, or "". */
  value: string;
  placeholder?: string;
  message?: string;
  required?: boolean;
  hasSymbol?: boolean;
  type?: 'year';
  onDateChange: (index: number) => void;
};

/** A field for a month or a year. */
export function InputMonthYear(props: InputMonthYearProps) {
  const { label = '', value, message, type, onDateChange } = props;
  const texts = type === 'year' ? years : months;
  const [isOpen, setOpen] = useState(false);
  return (
    <Field
      ref={props.ref}
      label={label}
      tags={requiredTag(props.required, props.hasSymbol)}
      error={message}
    >
      <FieldButton
        label={label}
        text={value === '' ? undefined : texts[Number(value)]}
        placeholder={props.placeholder}
        icon={<IconCalendar width={16} height={16} />}
        onPress={() => setOpen(!isOpen)}
        hasError={Boolean(message)}
      />
      <ModalMonthYear
        visible={isOpen}
        texts={texts}
        title={`Pilih ${label}`}
        onClose={() => setOpen(false)}
        onSubmitPress={(index) => {
          setOpen(false);
          onDateChange(index);
        }}
      />
    </Field>
  );
}

type ModalMonthYearProps = {
  visible: boolean;
  texts: readonly string[];
  title: string;
  onClose: () => void;
  onSubmitPress: (index: number) => void;
};

/** The wheel stays where it was turned to last, whatever the field holds. */
function ModalMonthYear({ visible, texts, title, onClose, onSubmitPress }: ModalMonthYearProps) {
  const [index, setIndex] = useState(0);
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={onClose}
      nested
      footer={<ButtonMain title="Simpan" onPress={() => onSubmitPress(index)} />}
    >
      <TextWheel name={title} texts={texts} index={index} onChange={setIndex} />
    </Sheet>
  );
}
