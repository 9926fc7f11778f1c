/*
 * Shows a month or a year in a field and lets the seller change it on a wheel in a sheet. The
 * chosen text belongs to the caller; the field itself only knows whether its sheet is open. The
 * wheel's position lives in the sheet until "Simpan", which sends the index up, where it becomes a
 * text for `onDateChange`. Closing the sheet any other way drops it.
 */
import { useState } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { TextWheel } from '../../../components/dates/Wheel';
import { PickerField, type PickerProps } from '../../../components/fields/PickerField';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCalendar } from '../../../foundation/icons';
import { months, pastYears } from './period';

type InputMonthYearProps = PickerProps & {
  /** One of the months or years, or "". */
  value: string;
  /**
   * Left out, the field offers the months.
   */
  type?: 'year';
  onDateChange: (chosen: string) => void;
};

/** A field for a month or a year. */
export function InputMonthYear(props: InputMonthYearProps) {
  const { label = '', value, type, onDateChange } = props;
  // The years are worked out at each render and so follow the clock.
  const texts = type === 'year' ? pastYears() : months;
  const [isOpen, setOpen] = useState(false);
  return (
    <PickerField
      {...props}
      text={value || undefined}
      icon={<IconCalendar width={16} height={16} />}
      onPress={() => setOpen(!isOpen)}
    >
      <WhileOpen visible={isOpen}>
        <ModalMonthYear
          visible={isOpen}
          texts={texts}
          value={value}
          title={`Pilih ${label}`}
          onClose={() => setOpen(false)}
          onSubmitPress={(index) => {
            setOpen(false);
            onDateChange(texts[index] ?? '');
          }}
        />
      </WhileOpen>
    </PickerField>
  );
}

type ModalMonthYearProps = {
  visible: boolean;
  texts: readonly string[];
  value: string;
  title: string;
  onClose: () => void;
  onSubmitPress: (index: number) => void;
};

/** Opens at what the field holds, else at the first text; in `WhileOpen`. */
function ModalMonthYear(props: ModalMonthYearProps) {
  const { visible, texts, title, onClose, onSubmitPress } = props;
  // An empty value is not found, and its -1 becomes 0, so "Simpan" without turning takes the first
  // text. The start is read once per mount, which is why the sheet must be mounted anew for each
  // opening.
  const [index, setIndex] = useState(Math.max(0, texts.indexOf(props.value)));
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
