import { useState } from 'react';
import { View } from 'react-native';
import { RadioButton } from '../../components/choices/RadioButton';
import { ModalDateSubmit } from '../../components/dates/ModalDateSubmit';
import { Field, type FieldProps } from '../../components/fields/Field';
import { formatDate } from '../../foundation/dates';

const EPOCH = new Date(1970, 0, 1);

type ValidityFieldProps = Pick<FieldProps, 'ref'> & {
  /** Null until the seller has chosen one. */
  value: Date | null;
  message?: string;
  isForever: boolean;
  onChange: (date: Date) => void;
  /** Absent where a document always ends. */
  onForever?: () => void;
  /** The days before today can be chosen, too. */
  hasPast?: boolean;
  pattern?: string;
};

/** Until when a document is valid. */
export function ValidityField({ ref, value, isForever, onChange, ...props }: ValidityFieldProps) {
  const { message, onForever, hasPast = false, pattern = 'DD MMM YYYY' } = props;
  const [isOpen, setOpen] = useState(false);
  const [today] = useState(() => new Date());
  const choose = (date: Date) => {
    setOpen(false);
    onChange(date);
  };
  return (
    <Field ref={ref} label="Berlaku Sampai" tags={['Wajib']} error={message} hasErrorIcon>
      <View style={{ gap: 12 }} role="radiogroup" aria-label="Berlaku Sampai">
        <RadioButton
          label={formatDate(value, pattern) || 'Pilih Tanggal'}
          labelWithIconCalendar
          labelWithIcon
          active={!isForever}
          onPress={() => (isForever && value ? choose(value) : setOpen(true))}
        />
        {onForever && <RadioButton label="Seumur Hidup" active={isForever} onPress={onForever} />}
      </View>
      <ModalDateSubmit
        visible={isOpen}
        value={value}
        minimumDate={hasPast ? EPOCH : today}
        onClose={() => setOpen(false)}
        onDateChange={choose}
      />
    </Field>
  );
}
