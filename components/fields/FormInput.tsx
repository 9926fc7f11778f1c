import { useState, type ComponentProps } from 'react';
import type { KeyboardTypeOptions, TextInput } from 'react-native';
import { nationalNumber, typedPhoneNumber, virtualAccountFormat } from '../../foundation/numbers';
import { digitsOf, seenText } from '../../foundation/text';
import { makeStyles, useColors } from '../../foundation/theme';
import type { FormMainProps, TextFieldProps } from './FormMain.types';
import { NumberInput } from './NumberInput';
import { PlainInput } from './PlainInput';
import { fittingDigits } from './maskedNumber';

type CommonProps = ComponentProps<typeof TextInput>;
type InputProps = { isMasked: boolean; onFocusChange: (isFocused: boolean) => void };

const PERCENT = { suffix: '%', max: 100 };

/** The input of a `FormMain`: an amount, or a text. */
export function FormInput(props: FormMainProps & InputProps) {
  const { disabled: isNormal = true, editable = isNormal, onFocusChange } = props;
  const colors = useColors();
  const styles = useStyles();
  const isLine = !props.textarea && !props.maxline;
  const common: CommonProps = {
    ref: props.inputRef,
    placeholder: props.placeholder,
    placeholderTextColor: colors.textPlaceholder,
    'aria-label': props.label || props.name || props.placeholder,
    testID: props.testID,
    editable,
    style: [styles.input, props.hasUnit && styles.besideUnit, !isNormal && styles.inactive],
    onFocus: () => onFocusChange(true),
    onBlur: () => onFocusChange(false),
    onSubmitEditing: props.onSubmit,
    returnKeyType: isLine ? props.returnKeyType : undefined,
    // The keyboard stays for the next field. In a text of several lines the key begins a new one.
    submitBehavior: isLine && props.returnKeyType === 'next' ? 'submit' : undefined,
  };
  if (props.types === 'percent') {
    const { value, onChangeText } = props;
    return <NumberInput {...common} value={value} mask={PERCENT} onChangeNumber={onChangeText} />;
  }
  if (props.types !== 'currency' || props.textarea) return <TypedText {...props} common={common} />;
  const { prefix = 'Rp', isProductPrice = false, handleChangeFocusProp } = props;
  return (
    <NumberInput
      {...common}
      editable={isProductPrice ? isNormal : editable}
      onBlur={() => {
        onFocusChange(false);
        if (isProductPrice) handleChangeFocusProp?.();
      }}
      value={props.value}
      mask={{ prefix, delimiter: '.' }}
      onChangeNumber={props.onChangeText}
    />
  );
}

function shownText({ types, input }: TextFieldProps, value: string) {
  if (types === 'phone') return nationalNumber(value);
  return input === 'virtual-account' ? virtualAccountFormat(value) : value;
}

function keyboard({ types, type }: TextFieldProps): KeyboardTypeOptions | undefined {
  if (types === 'phone') return 'number-pad';
  if (type === 'phone') return 'phone-pad';
  return type === 'password' ? 'default' : (type as KeyboardTypeOptions | undefined);
}

type TypedTextProps = TextFieldProps & InputProps & { common: CommonProps };

/** No number of this field has one; those of an account or a document have no comma. */
const FRACTION = /,\d\d?\D*$/;

/** Phone keyboards and copied texts put it behind an e-mail address, where nobody sees it. */
const BLANK_BEHIND = /(\S)\s+$/;

/** The text that is meant, however it was copied or suggested. */
function meantText({ type, types, secureTextEntry }: TextFieldProps, entered: string) {
  if (secureTextEntry) return entered;
  const text = seenText(entered);
  if (types === 'phone') return typedPhoneNumber(text);
  if (type === 'number-pad') return text.replace(FRACTION, '');
  return type === 'email-address' ? text.replace(BLANK_BEHIND, '$1') : text;
}

const NUMBERS = ['numeric', 'number-pad', 'phone'];

/** The longest number that a field takes; a card number's blanks count as characters. */
function longestNumber({ type = '', types, input, maxLength }: TextFieldProps) {
  const isNumber = types === 'phone' || NUMBERS.includes(type);
  return isNumber && input !== 'virtual-account' ? maxLength : undefined;
}

function TypedText({ common, isMasked, ...props }: TypedTextProps) {
  const { type, types, value, textarea = false, onChangeText } = props;
  const styles = useStyles();
  // Only a field without a value shows its own text.
  const [typed, setTyped] = useState('');
  const shown = shownText(props, value === undefined ? typed : String(value ?? ''));
  const isDigits = type === 'number-pad' || types === 'phone';
  const longest = longestNumber(props);
  const isExact = type === 'email-address' || props.secureTextEntry;
  const change = (entered: string) => {
    const text = meantText(props, entered);
    const fitting = longest === undefined ? text : fittingDigits(text, shown, longest);
    const kept = isDigits ? digitsOf(fitting) : fitting;
    setTyped(kept);
    onChangeText?.(kept);
  };
  return (
    <PlainInput
      {...common}
      style={
        textarea ? [styles.input, styles.several] : [common.style, props.maxline && styles.several]
      }
      value={shown}
      digits={isDigits ? [0, shown.length] : undefined}
      onChangeText={change}
      keyboardType={keyboard(props)}
      secureTextEntry={isMasked}
      autoCapitalize={props.autoCapitalize ?? (isExact ? 'none' : 'sentences')}
      // The field's own limit would cut a pasted number before its dots and blanks are gone.
      maxLength={longest === undefined ? props.maxLength : undefined}
      multiline={textarea || props.maxline}
      numberOfLines={textarea ? 5 : (props.nol ?? 1)}
    />
  );
}

const useStyles = makeStyles((c, text) => ({
  input: {
    ...text.regular14,
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    paddingVertical: 0,
  },
  besideUnit: { paddingRight: 4 },
  inactive: { color: c.textInactive },
  several: { paddingVertical: 12, textAlignVertical: 'top' },
}));
