import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useCaret } from '../../platform/input/caret';
import { PlainInput } from './PlainInput';
import { maskNumber, readNumber, type NumberMask } from './maskedNumber';

type NumberInputProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'onChange'> & {
  value: unknown;
  mask: NumberMask;
  /** Null when the field is emptied. */
  onChangeNumber?: (number: number | null) => void;
};

/** With no digit behind it. */
const LAST_COMMA = /,(?=\D*$)/;

/** A whole number that is written with its signs while one types. */
export function NumberInput({ value, mask, onChangeNumber, ...input }: NumberInputProps) {
  const amount = maskNumber(value, mask);
  // A typed comma stays to be seen, as the digits behind it don't count.
  const [commaIn, setCommaIn] = useState('');
  const hasComma = amount !== '' && amount === commaIn;
  const whole = hasComma ? maskNumber(value, { ...mask, suffix: ',' }) : '';
  const shown = hasComma ? whole + (mask.suffix ?? '') : amount;
  const onChange = useCaret(shown);

  const change = (text: string) => {
    if (hasComma && text.startsWith(whole)) {
      if (text.length < shown.length) setCommaIn('');
      return;
    }
    const number = readNumber(text.replace(LAST_COMMA, ''), amount, mask.max);
    if (number === undefined) return;
    setCommaIn(LAST_COMMA.test(text) ? maskNumber(number, mask) : '');
    onChangeNumber?.(number);
  };
  return (
    <PlainInput
      keyboardType="number-pad"
      {...input}
      value={shown}
      onChange={onChange}
      onChangeText={change}
      onBlur={(event) => {
        setCommaIn('');
        input.onBlur?.(event);
      }}
    />
  );
}
