import { useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { useCaret, type Change, type Digits } from './useCaret';

export type PlainInputProps = Omit<TextInputProps, 'value' | keyof ReturnType<typeof useCaret>> & {
  value: string;
  digits?: Digits;
  onChangeText?: Change;
};

/** A text input that has its frame itself, without a label: it shows the focus as all fields do. */
export function PlainInput({ style, onFocus, onBlur, digits, ...input }: PlainInputProps) {
  const styles = useStyles();
  const caret = useCaret({ shown: input.value, digits, change: input.onChangeText });
  const [isFocused, setFocused] = useState(false);
  return (
    <TextInput
      {...input}
      {...caret}
      style={[styles.input, style, isFocused && styles.focused]}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
    />
  );
}

const useStyles = makeStyles((c) => ({
  // A browser's own ring would be another look. It goes only where the line is a plain one.
  input: { outlineStyle: 'solid', outlineWidth: 0 },
  focused: { borderColor: c.text },
}));
