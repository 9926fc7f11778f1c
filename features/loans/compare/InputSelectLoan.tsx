import { useState } from 'react';
import { Field, requiredTag } from '../../../components/fields/Field';
import { FieldButton } from '../../../components/fields/FieldButton';
import { useAppSelector } from '../../../core/state/appState';
import { setCompareFinancersData } from '../../../foundation/financers';
import { IconCarretDown } from '../../../foundation/icons';
import { selectLenders } from '../selectors';
import { ModalSelectLoan } from './ModalSelectLoan';

type InputSelectLoanProps = {
  label?: string;
  /** The chosen lenders' slugs. */
  value: readonly string[];
  placeholder?: string;
  message?: string;
  /** Both together show the tag "Wajib". */
  required?: boolean;
  hasSymbol?: boolean;
  onSelectChange: (slugs: string[]) => void;
};

/** The field for the lenders to compare. */
export function InputSelectLoan(props: InputSelectLoanProps) {
  const { label, value, message, onSelectChange } = props;
  const lenders = useAppSelector(selectLenders);
  const [isOpen, setOpen] = useState(false);
  const names = setCompareFinancersData(lenders, value).flatMap(({ name }) => name ?? []);
  const submit = (slugs: string[]) => {
    setOpen(false);
    onSelectChange(slugs);
  };
  return (
    <Field label={label} tags={requiredTag(props.required, props.hasSymbol)} error={message}>
      <FieldButton
        label={label}
        text={names.join(', ')}
        placeholder={props.placeholder}
        icon={<IconCarretDown />}
        onPress={() => setOpen(!isOpen)}
        hasError={Boolean(message)}
      />
      <ModalSelectLoan
        visible={isOpen}
        whitelist={value}
        onClose={() => setOpen(false)}
        onSubmit={submit}
      />
    </Field>
  );
}
