/*
 * Keeps an ordered list of rules for each field and finds the message for a text. errorOf looks up
 * the list by key and stops at the first rule that fails, so the order of the entries decides what
 * the seller reads. The field names are derived from the table, and a field with an empty list
 * accepts whatever is entered.
 */
import { validateEmail } from '../../foundation/validators';

/**
 * The function returns true when the text is wrong, not when it is right.
 */
type Rule = readonly [fails: (text: string) => boolean, message: string];

export const TAKEN_EMAIL = 'Email anda sudah terdaftar.';

/** Of several failing rules the first one speaks. */
const RULES = {
  name: [
    [(text) => text === '', 'Nama wajib diisi'],
    [(text) => text.length < 2, 'Nama minimal 2 karakter'],
    [(text) => text.length > 50, 'Nama maksimal 50 karakter'],
    [(text) => !/^[a-z\s]+$/i.test(text), 'Nama hanya boleh di input menggunakan huruf dan spasi'],
    [(text) => text.trim() === '', 'Nama wajib diisi'],
  ],
  email: [
    [(text) => text === '', 'Email wajib diisi'],
    [(text) => text.length > 60, 'Email maksimal 60 karakter'],
    [
      (text) => validateEmail(text).error,
      'Format email tidak sesuai, silakan mengisi email dengan contoh format nama@contoh.com',
    ],
  ],
  phone: [
    [(text) => text === '', 'No Handphone wajib diisi'],
    [(text) => text.length < 8, 'No Handphone minimal 8 digit'],
    [(text) => !/^8\d+$/.test(text), 'No Handphone tidak sesuai'],
  ],
  referal: [],
} as const satisfies Record<string, readonly Rule[]>;

export type FieldKey = keyof typeof RULES;

/** What is wrong with a field's text; '' when nothing is. */
export function errorOf(key: FieldKey, text: string): string {
  // Each key has a tuple type of its own, so they are widened to one array type before the search.
  const rules: readonly Rule[] = RULES[key];
  // For the name 'B' the empty check passes and the length check fails, which gives 'Nama minimal
  // 2 karakter'. Without a failing rule find gives undefined, which becomes ''.
  return rules.find(([fails]) => fails(text))?.[1] ?? '';
}
