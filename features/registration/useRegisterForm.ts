import { useState } from 'react';
import { errorOf, type FieldKey } from './rules';

type Texts = Record<FieldKey, string>;

const EMPTY: Texts = { name: '', email: '', phone: '', referal: '' };

export function useRegisterForm() {
  const [values, setValues] = useState(EMPTY);
  const [errors, setErrors] = useState(EMPTY);

  const setError = (key: FieldKey, error: string) => setErrors((now) => ({ ...now, [key]: error }));

  function change(key: FieldKey, typed: string) {
    // The country code takes the place of a leading zero.
    const text = key === 'phone' ? typed.replace(/^0+/, '') : typed;
    setValues((now) => ({ ...now, [key]: text }));
    setError(key, errorOf(key, text));
  }

  /** Checks these fields and tells whether all of them pass. */
  function check(keys: readonly FieldKey[]) {
    const found = keys.map((key) => [key, errorOf(key, values[key])] as const);
    setErrors((now) => ({ ...now, ...Object.fromEntries(found) }));
    return found.every(([, error]) => error === '');
  }

  return {
    values,
    hasError: Object.values(errors).some(Boolean),
    setError,
    change,
    check,
    clear: () => {
      setValues(EMPTY);
      setErrors(EMPTY);
    },
    /** What the input of a field is given. */
    field: (key: FieldKey) => ({
      value: values[key],
      message: errors[key],
      onChangeText: (text: string) => change(key, text),
      // An error that shows stays until the text changes: the server's own couldn't be found again.
      onBlur: () => void (errors[key] || check([key])),
    }),
  };
}
