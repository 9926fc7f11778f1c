import { useState } from 'react';
import { newValidatePassword } from '../../foundation/validators';

type Field = { value: string; message: string };
type Key = 'password' | 'confirmation';

const LABELS = { password: 'Kata Sandi', confirmation: 'Konfirmasi Kata Sandi' } as const;
const UNTOUCHED: Field = { value: '', message: '' };
const EMPTY: Record<Key, Field> = { password: UNTOUCHED, confirmation: UNTOUCHED };

/** A new password, typed twice. Each field keeps what was said when it was last changed. */
export function useNewPassword() {
  const [fields, setFields] = useState(EMPTY);
  const password = fields.password.value;
  const confirmation = fields.confirmation.value;
  const isSame = password === confirmation;

  function change(key: Key, value: string) {
    const now = { password, confirmation, [key]: value };
    const message = value
      ? newValidatePassword(now.password, now.confirmation).message
      : `${LABELS[key]} wajib diisi`;
    setFields({ ...fields, [key]: { value, message } });
  }

  const field = (key: Key) => ({
    label: LABELS[key],
    value: fields[key].value,
    // Two equal texts leave nothing to say but what the checklist shows, and that names no blanks.
    message: isSame && !/\s/.test(password) ? '' : fields[key].message,
    onChangeText: (text: string) => change(key, text),
  });

  const isFaultless = !fields.password.message && !fields.confirmation.message;
  const isStrong = !newValidatePassword(password, '').error;
  return {
    password,
    fields: { password: field('password'), confirmation: field('confirmation') },
    // A message of the field that was typed first may be out of date.
    canSave: isSame ? isStrong : Boolean(password && confirmation) && isFaultless,
    clear: () => setFields(EMPTY),
  };
}

export type NewPassword = ReturnType<typeof useNewPassword>;
