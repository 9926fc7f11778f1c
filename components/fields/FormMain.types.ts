import type { ReactNode, Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import type { FieldProps } from './Field';

type CommonProps = Pick<FieldProps, 'ref' | 'label' | 'labelSize' | 'labelEnd' | 'description'> & {
  inputRef?: Ref<TextInputInstance>;
  value?: string | number | null;
  placeholder?: string;
  /** The keyboard; "number-pad" passes on digits only. */
  type?: 'numeric' | 'number-pad' | 'email-address' | 'password' | 'phone' | (string & {});
  /** "phone" puts "+62" before the input, "virtual-account" shows groups of four characters. */
  input?: 'phone' | 'virtual-account' | (string & {});
  /** Several lines, all shown. */
  textarea?: boolean;
  maxline?: boolean;
  /** How many lines the input shows. */
  nol?: number;
  maxLength?: number;
  /** Written by callers; the field checks no minimum. */
  minLength?: number;
  /** Masks the text and adds the eye. */
  secureTextEntry?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** Reversed: true, the default, means that the field can be edited. */
  disabled?: boolean;
  /** Decides instead of `disabled`, whose look stays. */
  editable?: boolean;
  /** Before the amount. */
  prefix?: string;
  isProductPrice?: boolean;
  onBlur?: () => void;
  /** The Enter key, or the phone keyboard's own for it. */
  onSubmit?: () => void;
  returnKeyType?: TextInputProps['returnKeyType'];
  /** Called when a product price loses focus. */
  handleChangeFocusProp?: () => void;

  /** What a screen reader calls a field without a label. */
  name?: string;
  /** The tag "Wajib" or "Optional" after the label, as `required` says. */
  hasSymbol?: boolean;
  required?: boolean;
  hasSymbolOptional?: boolean;
  /** "Tutup" at the end of the label row. */
  hasLabelAction?: boolean;
  onLabelActionPress?: () => void;
  /** The error under the field; `message` shows while there is no `helper`. */
  helper?: string;
  message?: string;
  /** Checks that the screen has made, each with its own error text. */
  customValidationStock?: boolean;
  customValidationMin?: boolean;
  customValidationActiva?: boolean;

  /** `units` at the end of the box; with `changeUnit` a button that calls `openUnit`. */
  hasUnit?: boolean;
  units?: string;
  changeUnit?: boolean;
  openUnit?: (open: true) => void;
  leftUnit?: string;
  rightUnit?: string;
  rightIcon?: ReactNode;
  testID?: string;
};

/** "phone" passes on and shows the digits after zero and country code. */
type TextKind =
  | { types?: 'phone'; onChangeText?: (text: string) => void }
  | { types: 'currency'; textarea: true; onChangeText?: (text: string) => void };

/** A whole amount, null when the field is emptied. */
type NumberKind =
  | { types: 'currency'; textarea?: false; onChangeText?: (amount: number | null) => void }
  | { types: 'percent'; onChangeText?: (amount: number | null) => void };

export type TextFieldProps = CommonProps & TextKind;
export type FormMainProps = CommonProps & (TextKind | NumberKind);
