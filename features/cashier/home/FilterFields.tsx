/*
 * Wraps the shared dropdown and picker with the labels and placeholders that both filter sheets
 * use. The values and their setters come from the sheet; a field keeps nothing but whether its own
 * dropdown is open.
 */
import { useState } from 'react';
import { FormDropdown } from '../../../components/choices/FormDropdown';
import { Field } from '../../../components/fields/Field';
import { PickerField } from '../../../components/fields/PickerField';
import { IconCalendar } from '../../../foundation/icons';
import { rangeText, STATUSES, type Choice, type DayRange } from '../saleFilter';

// The fields of both sheets: of the list's filter and of the report.

type ChoiceFieldProps = {
  title: string;
  placeholder: string;
  options: readonly Choice[];
  value: Choice | null;
  onChange: (choice: Choice) => void;
  disabled?: boolean;
};

function ChoiceField({ title, placeholder, options, value, onChange, disabled }: ChoiceFieldProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Field label={title}>
      <FormDropdown
        titleModal={title}
        customFieldName={placeholder}
        data={options}
        selItem={value}
        setSelItem={onChange}
        open={isOpen}
        setOpen={setOpen}
        disabled={disabled}
        withoutSearch
        height={320}
        nested
      />
    </Field>
  );
}

type Of = Pick<ChoiceFieldProps, 'value' | 'onChange' | 'disabled'>;

export const StatusField = (props: Of) => (
  <ChoiceField title="Status" placeholder="Pilih status" options={STATUSES} {...props} />
);

/**
 * The options come from the caller, since the list's sheet passes `METHODS.list` and the report's
 * sheet `METHODS.report`.
 */
export const MethodField = (props: Of & Pick<ChoiceFieldProps, 'options'>) => (
  <ChoiceField title="Metode Pembayaran" placeholder="Pilih metode pembayaran" {...props} />
);

type RangeFieldProps = { range: DayRange | null; onPress: () => void; disabled?: boolean };

/**
 * Shows the range as text and opens no calendar itself: `onPress` leaves that to the sheet, which
 * may lay one over itself or show it in place.
 */
export function RangeField({ range, onPress, disabled }: RangeFieldProps) {
  return (
    <PickerField
      label="Rentang Waktu"
      text={rangeText(range)}
      placeholder="Pilih rentang waktu"
      icon={<IconCalendar />}
      onPress={onPress}
      disabled={disabled}
    />
  );
}
