import { useState } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { TextWheel } from '../../../components/dates/Wheel';
import { PickerField, type PickerProps } from '../../../components/fields/PickerField';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCalendar } from '../../../foundation/icons';
import { months, pastYears } from './period';

type InputMonthYearProps = PickerProps & {
  /** One of the months or years, or "". */
  value: string;
  type?: 'year';
  onDateChange: (chosen: string) => void;
};

/** A field for a month or a year. */
export function InputMonthYear(props: InputMonthYearProps) {
  const { label = '', value, type, onDateChange } = props;
  const texts = type === 'year' ? pastYears() : months;
  const [isOpen, setOpen] = useState(false);
  return (
    <PickerField
      {...props}
      text={value || undefined}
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
          onDateChange(texts[index] ?? '');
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
