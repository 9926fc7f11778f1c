import { useState } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { TextWheel } from '../../../components/dates/Wheel';
import { PickerField, type PickerProps } from '../../../components/fields/PickerField';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCalendar } from '../../../foundation/icons';
import { months, years } from './period';

type InputMonthYearProps = PickerProps & {
  /** A place in the table of months or years, or "". */
  value: string;
  type?: 'year';
  onDateChange: (index: number) => void;
};

/** A field for a month or a year. */
export function InputMonthYear(props: InputMonthYearProps) {
  const { label = '', value, type, onDateChange } = props;
  const texts = type === 'year' ? years : months;
  const [isOpen, setOpen] = useState(false);
  return (
    <PickerField
      {...props}
      text={value === '' ? undefined : texts[Number(value)]}
      icon={<IconCalendar width={16} height={16} />}
      onPress={() => setOpen(!isOpen)}
    >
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
    </PickerField>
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
