/*
 * Shows the chosen order status in a box and opens the sheet that changes it. The parent keeps
 * `value`, while the open flag lives here and is dropped after each choice.
 */
import { useState } from 'react';
import { IconCarretDown } from '../../foundation/icons';
import { PickerField, type PickerProps } from '../fields/PickerField';
import { ModalStatusTransaction, type ModalStatusTransactionProps } from './ModalStatusTransaction';
import type { StatusChoice } from './StatusList';

type InputSelectStatusProps = PickerProps &
  Pick<ModalStatusTransactionProps, 'value' | 'customData'> & {
    onSelectChange?: (status: StatusChoice) => void;
  };

/** A field for an order status. */
export function InputSelectStatus(props: InputSelectStatusProps) {
  const { value, onSelectChange } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <PickerField
      {...props}
      text={value?.name ?? ''}
      icon={<IconCarretDown />}
      onPress={() => setOpen(!isOpen)}
    >
      <ModalStatusTransaction
        visible={isOpen}
        value={value}
        customData={props.customData}
        onClose={() => setOpen(false)}
        onSelectChange={(status) => {
          // A press on the summary status that is already chosen arrives here as the default
          // status, so the parent needs no special case for undoing a choice.
          onSelectChange?.(status);
          setOpen(false);
        }}
      />
    </PickerField>
  );
}
