import { useState } from 'react';
import { PickerField, type PickerProps } from '../../../components/fields/PickerField';
import { useAppSelector } from '../../../core/state/appState';
import { setCompareFinancersData } from '../../../foundation/financers';
import { IconCarretDown } from '../../../foundation/icons';
import { selectLenders } from '../selectors';
import { ModalSelectLoan } from './ModalSelectLoan';

type InputSelectLoanProps = PickerProps & {
  /** The chosen lenders' slugs. */
  value: readonly string[];
  onSelectChange: (slugs: string[]) => void;
};

/** The field for the lenders to compare. */
export function InputSelectLoan(props: InputSelectLoanProps) {
  const { value, onSelectChange } = props;
  const lenders = useAppSelector(selectLenders);
  const [isOpen, setOpen] = useState(false);
  const names = setCompareFinancersData(lenders, value).flatMap(({ name }) => name ?? []);
  const submit = (slugs: string[]) => {
    setOpen(false);
    onSelectChange(slugs);
  };
  return (
    <PickerField
      {...props}
      text={names.join(', ')}
      icon={<IconCarretDown />}
      onPress={() => setOpen(!isOpen)}
    >
      <ModalSelectLoan
        visible={isOpen}
        whitelist={value}
        onClose={() => setOpen(false)}
        onSubmit={submit}
      />
    </PickerField>
  );
}
