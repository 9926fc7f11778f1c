import { useState } from 'react';
import { View } from 'react-native';
import { RadioButton } from '../../components/choices/RadioButton';
import { ModalDate } from '../../components/dates/ModalDate';
import { dayNumber } from '../../components/dates/days';
import { Field } from '../../components/fields/Field';
import { formatDate } from '../../foundation/dates';

const EPOCH = new Date(1970, 0, 1);

type ValidityFieldProps = {
  /** Null where none is known. */
  date: Date | null;
  isForever: boolean;
  onDate: (date: Date) => void;
  /** Absent where a document always ends. */
  onForever?: () => void;
  /** Chooses the date that shows; without it a press on that always opens the days. */
  onSelect?: () => void;
  /** The days before today can be chosen, too. */
  hasPast?: boolean;
  pattern?: string;
};

/** Until when a document is valid. */
export function ValidityField({ date, isForever, onDate, ...props }: ValidityFieldProps) {
  const { onForever, onSelect, hasPast = false, pattern = 'DD MMM YYYY' } = props;
  const [isOpen, setOpen] = useState(false);
  const [today] = useState(() => new Date());
  const close = () => setOpen(false);
  const earliest = hasPast ? EPOCH : today;
  const isOpenDay = (dayNumber(date) ?? 0) >= (dayNumber(earliest) ?? 0);
  // Where no open day is known, the sheet reports the one that it shows at once.
  const hasNoDay = !isForever && !isOpenDay;
  return (
    <Field label="Berlaku Sampai" tags={['Wajib']}>
      <View style={{ gap: 12 }} role="radiogroup" aria-label="Berlaku Sampai">
        <RadioButton
          label={formatDate(date, pattern) || 'Pilih Tanggal'}
          labelWithIconCalendar
          labelWithIcon
          active={!isForever}
          onPress={isForever && onSelect ? onSelect : () => setOpen(true)}
          customStyles={isForever && onSelect && { opacity: 0.6 }}
        />
        {onForever && <RadioButton label="Seumur Hidup" active={isForever} onPress={onForever} />}
      </View>
      <ModalDate
        visible={isOpen}
        title="Pilih Tanggal"
        height={400}
        date={hasNoDay ? null : (date ?? today)}
        minimumDate={earliest}
        onDateChange={onDate}
        onClosePress={close}
        onBackdropPress={close}
        onSwipeComplete={close}
      />
    </Field>
  );
}
