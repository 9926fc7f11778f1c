import type { ReactNode } from 'react';
import { FormMain } from '../fields/FormMain';

type TextFieldSearchProps = {
  label?: string;
  value?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  /** "number-pad" takes digits only. */
  keyboardType?: 'default' | 'number-pad';
  /** Masks the text and adds the eye. */
  secure?: boolean;
  /** At the right end of the box. */
  icon?: ReactNode;
  /** A line above the box. */
  description?: string;
  /** The error under the field. */
  message?: string;
};

/** A line of the bank sheet. */
export function TextFieldSearch(props: TextFieldSearchProps) {
  const { keyboardType = 'default', secure = false, icon, ...field } = props;
  return <FormMain {...field} type={keyboardType} secureTextEntry={secure} rightIcon={icon} />;
}
