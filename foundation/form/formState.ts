import { hasMembers } from '../values';
import type { ValidationResult } from './validationResult';

/** One field: its value, what the last check said of it, and the props of its input. */
export type FormField<Value = unknown> = {
  /** What is checked and sent. Of a text the blanks at its ends and double ones don't count. */
  value: Value;
  /** What the input shows, where that has such blanks: the next word comes after them. */
  typed?: Value;
  /** An optional field is tested by nothing but its own `check`, and that only when it is filled. */
  required: boolean;
  error: boolean;
  /** The text under the input. */
  message: string;
  label?: string;
  /** The field's name inside messages, as it reads in a sentence; otherwise the label. */
  field?: string;
  placeholder?: string;
  /** What a filled value must fulfil, in place of the rule that belongs to the field's key. */
  check?(value: Value, name: string, form: FormState): ValidationResult;
  /** Checked when the seller leaves it, too: an empty one says so without having been typed in. */
  checksOnBlur?: boolean;
  /** 0 is an answer, as of a company without debts. Elsewhere nothing has been entered yet. */
  takesZero?: boolean;
  /** A password: each blank counts. */
  keepsBlanks?: boolean;
};

/** Fields by key, in their order on the page. */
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

export const isFilled = ({ takesZero }: FormField, value: unknown) =>
  Boolean(value) || (takesZero === true && value === 0);

function blocks(field: FormField): boolean {
  const { value, required, error } = field;
  // An empty list blocks in an optional field too.
  if (isRecord(value)) return error || !hasMembers(value);
  if (typeof value === 'boolean') return false;
  return error || (required && !isFilled(field, value));
}

function isAcceptable({ value, error }: FormField): boolean {
  return !error && (value === null || typeof value !== 'object' || hasMembers(value));
}

/** The key of the first field that keeps the form from being sent. */
export const firstBlocking = (form: FormState) =>
  Object.entries(form).find(([, field]) => blocks(field))?.[0];

/** True while the form must not be sent; with "either" one acceptable field is enough. */
export function isSubmitDisabled(form: FormState, mode?: 'either' | (string & {})): boolean {
  if (mode === 'either') return !Object.values(form).some(isAcceptable);
  return firstBlocking(form) !== undefined;
}
