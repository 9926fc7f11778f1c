import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';
import { useCaret } from '../../platform/caret';
import { maskNumber, readNumber, type NumberMask } from './maskedNumber';

type NumberInputProps = Omit<
  ComponentProps<typeof TextInput>,
  'value' | 'onChangeText' | 'onChange'
> & {
  value: unknown;
  mask: NumberMask;
  /** Null when the field is emptied. */
  onChangeNumber?: (number: number | null) => void;
};

/** A whole number that is written with its signs while one types. */
export function NumberInput({ value, mask, onChangeNumber, ...input }: NumberInputProps) {
  const shown = maskNumber(value, mask);
  const onChange = useCaret(shown);
  const change = (text: string) => {
    const number = readNumber(text, shown, mask.max);
    if (number !== undefined) onChangeNumber?.(number);
  };
  return (
    <TextInput
      keyboardType="number-pad"
      {...input}
      value={shown}
      onChange={onChange}
      onChangeText={change}
    />
  );
}
