import { hasMembers } from '../values';
/** One field: its value, what the last check said of it, and the props of its input. */
export type FormField<Value = unknown> = {
  value: Value;
  /** Only a required field is checked. */
  required: boolean;
  error: boolean;
  /** The text under the input. */
  message: string;
  label?: string;
  /** The field's name inside messages, as it reads in a sentence. */
  field?: string;
  placeholder?: string;
};

/** Fields by key; the key also chooses the check (see `fieldRule`). */
export type FormState = Readonly<Record<string, FormField>>;

type Widened<Value> = Value extends string
  ? string
  : Value extends number
    ? number
    : Value extends boolean
      ? boolean
      : Value;

/** The form that begins with these fields: '' may become any text, false may become true. */
export type FormOf<Fields extends FormState> = {
  [Key in keyof Fields]: Omit<Fields[Key], keyof FormField> &
    FormField<Widened<Fields[Key]['value']>>;
};

/** What fields start from. */
export const initialForm = { value: '', required: true, error: false, message: '' };

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

function blocks({ value, required, error }: FormField): boolean {
  // An empty list blocks in an optional field too.
  if (isRecord(value)) return error || !hasMembers(value);
  if (typeof value === 'boolean') return false;
  return error || (required && !value);
}

function isAcceptable({ value, error }: FormField): boolean {
  return !error && (value === null || typeof value !== 'object' || hasMembers(value));
}

/** True while the form must not be sent; with "either" one acceptable field is enough. */
export function isSubmitDisabled(form: FormState, mode?: 'either' | (string & {})): boolean {
  const fields = Object.values(form);
  return mode === 'either' ? !fields.some(isAcceptable) : fields.some(blocks);
}
