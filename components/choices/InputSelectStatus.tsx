import { useState } from 'react';
import { IconCarretDown } from '../../foundation/icons';
import { Field, requiredTag } from '../fields/Field';
import { FieldButton } from '../fields/FieldButton';
import { ModalStatusTransaction, type ModalStatusTransactionProps } from './ModalStatusTransaction';
import type { StatusChoice } from './StatusList';

type InputSelectStatusProps = Pick<ModalStatusTransactionProps, 'value' | 'customData'> & {
  label?: string;
  placeholder?: string;
  message?: string;
  /** Both together show the tag "Wajib". */
  required?: boolean;
  hasSymbol?: boolean;
  onSelectChange?: (status: StatusChoice) => void;
};

/** A field for an order status. */
export function InputSelectStatus(props: InputSelectStatusProps) {
  const { label, value, message, onSelectChange } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <Field label={label} tags={requiredTag(props.required, props.hasSymbol)} error={message}>
      <FieldButton
        label={label}
        text={value?.name ?? ''}
        placeholder={props.placeholder}
        icon={<IconCarretDown />}
        onPress={() => setOpen(!isOpen)}
        hasError={Boolean(message)}
      />
      <ModalStatusTransaction
        visible={isOpen}
        value={value}
        customData={props.customData}
        onClose={() => setOpen(false)}
        onSelectChange={(status) => {
          onSelectChange?.(status);
          setOpen(false);
        }}
      />
    </Field>
  );
}
