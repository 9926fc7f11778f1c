import { useState } from 'react';
import { View } from 'react-native';
import { RadioButton } from '../../components/choices/RadioButton';
import { ModalDate } from '../../components/dates/ModalDate';
import { Field } from '../../components/fields/Field';
import { formatDate } from '../../foundation/dates';

type ValidityFieldProps = {
  /** Null where none is known. */
  date: Date | null;
  isForever: boolean;
  onDate: (date: Date) => void;
  /** Absent where a document always ends. */
  onForever?: () => void;
};

/** Until when a document is valid. */
export function ValidityField({ date, isForever, onDate, onForever }: ValidityFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const [today] = useState(() => new Date());
  const close = () => setOpen(false);
  return (
    <Field label="Berlaku Sampai" tags={['Wajib']}>
      <View style={{ gap: 12 }} role="radiogroup" aria-label="Berlaku Sampai">
        <RadioButton
          label={formatDate(date, 'DD MMM YYYY') || 'Pilih Tanggal'}
          labelWithIconCalendar
          labelWithIcon
          active={!isForever}
          onPress={() => setOpen(true)}
        />
        {onForever && <RadioButton label="Seumur Hidup" active={isForever} onPress={onForever} />}
      </View>
      <ModalDate
        visible={isOpen}
        title="Pilih Tanggal"
        height={400}
        date={date ?? today}
        minimumDate={today}
        onDateChange={onDate}
        onClosePress={close}
        onBackdropPress={close}
        onSwipeComplete={close}
      />
    </Field>
  );
}
