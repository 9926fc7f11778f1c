import { useState } from 'react';
import { PlainInput, type PlainInputProps } from './PlainInput';
import type { Edit } from './edit';
import { maskNumber, readNumber, type NumberMask } from './maskedNumber';

type NumberInputProps = Omit<PlainInputProps, 'value' | 'digits' | 'onChangeText'> & {
  value: unknown;
  mask: NumberMask;
  /** Null when the field is emptied. */
  onChangeNumber?: (number: number | null) => void;
};

/** With no digit behind it. */
const LAST_COMMA = /,(?=\D*$)/;

/** A whole number that is written with its signs while one types. */
export function NumberInput({ value, mask, onChangeNumber, ...input }: NumberInputProps) {
  const { prefix = '', suffix = '' } = mask;
  const amount = maskNumber(value, mask);
  // A typed comma stays to be seen, as the digits behind it don't count.
  const [commaIn, setCommaIn] = useState('');
  const hasComma = amount !== '' && amount === commaIn;
  const whole = hasComma ? maskNumber(value, { ...mask, suffix: ',' }) : '';
  const shown = hasComma ? whole + suffix : amount;
  // What is typed at a lone 0 takes its place.
  const first = prefix.length + (Number(value) === 0 ? 1 : 0);

  const change = (text: string, edit: Edit) => {
    if (hasComma && (edit.before + edit.entered).startsWith(whole)) return;
    const number = readNumber(edit, mask.max);
    if (number === undefined) return;
    setCommaIn(LAST_COMMA.test(text) ? maskNumber(number, mask) : '');
    onChangeNumber?.(number);
  };
  return (
    <PlainInput
      keyboardType="number-pad"
      {...input}
      value={shown}
      digits={shown ? [first, shown.length - suffix.length] : undefined}
      onChangeText={change}
      onBlur={(event) => {
        setCommaIn('');
        input.onBlur?.(event);
      }}
    />
  );
}
