import { useState } from 'react';
import { newValidatePassword } from '../../foundation/validators';

type Field = { typed: string; message: string };
type Key = 'password' | 'confirmation';

const LABELS = { password: 'Kata Sandi', confirmation: 'Konfirmasi Kata Sandi' } as const;
const UNTOUCHED: Field = { typed: '', message: '' };
const EMPTY: Record<Key, Field> = { password: UNTOUCHED, confirmation: UNTOUCHED };

const asTyped = (text: string) => text;

/**
 * A new password, typed twice. Each field keeps what was said when it was last changed; `keep`
 * turns the typed text into the password that counts.
 */
export function useNewPassword(keep = asTyped) {
  const [fields, setFields] = useState(EMPTY);
  const password = keep(fields.password.typed);
  const confirmation = keep(fields.confirmation.typed);
  const isSame = password === confirmation;

  function change(key: Key, typed: string) {
    const now = { password, confirmation, [key]: keep(typed) };
    const message = typed
      ? newValidatePassword(now.password, now.confirmation).message
      : `${LABELS[key]} wajib diisi`;
    setFields({ ...fields, [key]: { typed, message } });
  }

  const field = (key: Key) => ({
    label: LABELS[key],
    value: fields[key].typed,
    // Two equal texts leave nothing to say but what the checklist shows.
    message: isSame ? '' : fields[key].message,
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
