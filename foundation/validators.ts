/*
 * Checks form input and returns, for each call, whether it failed and the message to show. A
 * validator lists its rules as pairs of a condition that is true on failure and a message, then
 * hands them to `firstFailing` or `lastFailing`. The choice decides which message wins when
 * several rules fail, so the order of the pairs matters: the strongest comes first in one and last
 * in the other. All the conditions are worked out before either helper is called, so a later rule
 * cannot count on an earlier one having passed.
 */
import { bytesToSize, getExtFile } from './files';
import { firstFailing, lastFailing, type ValidationResult } from './form/validationResult';

export type { ValidationResult } from './form/validationResult';

/**
 * The shared patterns have no `g` flag, so `test` keeps no position between calls. This one needs
 * at least one digit, so an empty text fails it.
 */
const DIGITS = /^\d+$/;
const LETTERS_AND_BLANKS = /^[a-z\s]+$/i;
const ALPHANUMERIC = /^[a-z\d\s]+$/i;
/**
 * Exactly one blank between words and none at the ends: `Tukang Kayu` passes, with two blanks it
 * fails.
 */
const WORDS = /^[a-z]+(\s[a-z]+)*$/i;
const EMAIL =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i;
/**
 * Each lookahead searches from the start, so digit, capital and small letter may come in any
 * order; `\S{8,}` then demands eight or more characters without a blank.
 */
const STRONG_PASSWORD = /^(?=.*\d)(?=.*[A-Z])(?=.*[a-z])\S{8,}$/;

const MISMATCH = 'Kata sandi dan konfirmasi kata sandi harus sama';

/**
 * Without `max` there is no limit on the length, while a `max` of 0 is a real limit.
 */
export function validateEmail(text: string, max?: number): ValidationResult {
  return firstFailing(
    [!EMAIL.test(text), 'Format email salah'],
    [
      max !== undefined && text.length > max,
      `Panjang penulisan email telah melebihi batas (maksimal ${max} karakter)`,
    ],
  );
}

export function validatePhoneNumber(text: string, name?: string): ValidationResult {
  // `||` makes an empty name fall back to the default too, not only a missing one.
  const field = name || 'Nomor HP';
  // Length comes first: `7123456` also has a wrong first digit, but is told that it is too short.
  return firstFailing(
    [text.length < 8, `${field} minimum 8 digit`],
    [text.length > 15, `${field} maksimum 15 digit`],
    [!/^8\d{5,}$/.test(text), `${field} tidak sesuai`],
  );
}

export function validatePassword(text: string): ValidationResult {
  return lastFailing([text.length < 8, 'Kata Sandi terlalu pendek']);
}

export function newValidatePassword(password: string, confirmation: string): ValidationResult {
  // Blanks are tested first because the strong pattern refuses them too and would answer with its
  // general message. An empty confirmation is not compared, so the password can be judged before
  // the second field is filled.
  return firstFailing(
    [/\s/.test(password), 'Kata sandi tidak boleh mengandung spasi'],
    [
      !STRONG_PASSWORD.test(password),
      'Password harus memiliki minimal 8 karakter dengan menggunakan huruf besar, huruf kecil, dan angka.',
    ],
    [confirmation !== '' && confirmation !== password, MISMATCH],
  );
}

export function validateConfirmPassword(password: string, confirmation: string): ValidationResult {
  // Here an empty password switches the comparison off; with a password given, an empty
  // confirmation is a mismatch.
  return lastFailing([password !== '' && confirmation !== password, MISMATCH]);
}

export function validateNPWP(text: string): ValidationResult {
  return firstFailing(
    [text.length < 15, 'Nomor NPWP tidak boleh kurang dari 15 karakter'],
    [!/\d$/.test(text), 'Nomor NPWP tidak sesuai format'],
  );
}

export function validateKTP(text: string, _unread?: unknown): ValidationResult {
  // The last failing rule speaks, so a wrong character outranks a leading 0, and that outranks the
  // length.
  return lastFailing(
    [text.length < 16, 'KTP minimum 16 digit'],
    [text.length > 16, 'KTP maksimum 16 digit'],
    [text.startsWith('0'), 'Angka depan KTP tidak boleh 0'],
    [!DIGITS.test(text), 'KTP hanya dapat diinput angka'],
  );
}

export function validateAccountNumber(text: string): ValidationResult {
  return lastFailing([!/\d/.test(text), 'Nomor Rekening tidak sesuai']);
}

export function validateAccNum(text: string): ValidationResult {
  return lastFailing(
    [text.length < 10, 'Nomor rekening minimum 10 karakter'],
    [text.length > 16, 'Nomor rekening maksimum 16 karakter'],
    [!DIGITS.test(text), 'Nomor rekening hanya dapat diinput dengan angka'],
  );
}

export function validateNameAcc(text: string): ValidationResult {
  return lastFailing(
    [text.length < 2, 'Nama pemilik rekening minimum 2 karakter'],
    [text.length > 100, 'Nama pemilik maksimum 100 karakter'],
  );
}

export function validateBankName(text: string, name: string): ValidationResult {
  return lastFailing([text.length < 2, `${name} minimum 2 karakter`]);
}

export function validateBranch(text: string, name: string): ValidationResult {
  // Length stands last: 51 dashes break two rules and get the maximum message.
  return lastFailing(
    [text.length < 2, `${name} minimum 2 karakter`],
    [!ALPHANUMERIC.test(text), `${name} hanya dapat diinput dengan alphanumeric`],
    [text.length > 50, `${name} maksimum 50 karakter`],
  );
}

export function validateCompanyName(text: string): ValidationResult {
  return lastFailing([text.length < 5, 'Nama perusahaan minimum 5 karakter']);
}

export function validateJobName(text: string, name: string): ValidationResult {
  return lastFailing(
    [text.length < 2, `${name} minimum 2 karakter`],
    [text.length > 50, `${name} maksimum 50 karakter`],
    [!WORDS.test(text), `${name} hanya dapat diinput menggunakan huruf dan spasi`],
  );
}

export function validateName(name: string, text: string): ValidationResult {
  // An empty text holds no forbidden character, so it gets the minimum message. Only the plain
  // space is allowed here, not tabs or line breaks.
  return lastFailing(
    [text.length < 2, `${name} minimum 2 karakter`],
    [text.length > 50, `${name} maksimum 50 karakter`],
    [/[^a-z ]/i.test(text), `${name} hanya bisa diinputkan menggunakan spasi dan huruf`],
  );
}

export function validateYear(text: string, name = 'Tahun'): ValidationResult {
  // `Number('')` is 0, so an empty text fails both rules and the digits message wins. `00` fails
  // only the first; letters give NaN and fail only the second.
  return lastFailing(
    [Number(text) === 0, `${name} 1 digit`],
    [!DIGITS.test(text), `${name} hanya dapat diinput angka`],
  );
}

export function validateNumberSPT(text: string): ValidationResult {
  return lastFailing([!DIGITS.test(text), 'Nomor harus berupa angka']);
}

export function validateWeight(text: string, name: string, unit: string): ValidationResult {
  return lastFailing(
    [Number(text) === 0, `${name} minimum 1 ${unit}`],
    [!DIGITS.test(text), `${name} hanya dapat diinput angka`],
  );
}

export function validateDimension(text: string, name: string, _unit?: string): ValidationResult {
  // A dot needs digits on both sides: `1.25` passes, `1.` and `.5` do not.
  return lastFailing([!/^\d+(\.\d+)*$/.test(text), `${name} hanya dapat diinput angka dan .`]);
}

export function validateOnlyNumber(text: string, name: string, _unit?: string): ValidationResult {
  return lastFailing([!DIGITS.test(text), `${name} hanya dapat diinput angka`]);
}

/** A limit of 0 is none. */
export function validateOnlyNumberMinMax(
  text: string,
  name: string,
  min?: number,
  max?: number,
  unit = 'digit',
): ValidationResult {
  // With 13 as both limits, `0` may begin with 0 and is refused for its length alone. `01` without
  // limits is refused for its leading 0.
  return lastFailing(
    [!DIGITS.test(text), `${name} hanya dapat diinput angka`],
    // A number of a fixed length is a code, as that of a licence is: it may begin with 0.
    [text.startsWith('0') && !(min && min === max), `${name} minimum 1 ${unit}`],
    [Boolean(min) && text.length < Number(min), `${name} minimum ${min} karakter`],
    [Boolean(max) && text.length > Number(max), `${name} maksimum ${max} karakter`],
  );
}

export function validateOnlyAlphanumeric(text: string, name: string): ValidationResult {
  return lastFailing(
    [text.length < 2, `${name} minimum 2 karakter`],
    [!ALPHANUMERIC.test(text), `${name} hanya dapat diinput dengan alphanumeric`],
  );
}

export function validateOnlyAlphanumericMinMax(
  text: string,
  min: number,
  max: number,
  name: string,
): ValidationResult {
  return lastFailing(
    [text.length < min, `${name} minimum ${min} karakter`],
    [text.length > max, `${name} maksimum ${max} karakter`],
    [!ALPHANUMERIC.test(text), `${name} hanya dapat diinput dengan alphanumeric`],
  );
}

export function validateOnlyCharacter(
  text: string,
  name: string,
  mode?: 'no-white-space' | (string & {}),
): ValidationResult {
  // Any other mode, or none, allows blanks between the letters.
  const allowed = mode === 'no-white-space' ? /^[a-z]+$/i : LETTERS_AND_BLANKS;
  // A leading space is reported first, so ` 1` is called missing although its digit is wrong too.
  // An empty text gets the letters message.
  return firstFailing(
    [text.startsWith(' '), `${name} wajib diisi`],
    [!allowed.test(text), `${name} hanya dapat diinput menggunakan huruf`],
  );
}

export function validateMinimumChar(
  name: string,
  text: string | null | undefined,
  limit: number,
): ValidationResult {
  // A missing text counts as endlessly long and passes, while an empty one has length 0. The limit
  // itself is still too short: `abc` fails with 3.
  return lastFailing([(text?.length ?? Infinity) <= limit, `${name} terlalu pendek`]);
}

export function validateMinMaxChar(
  name: string,
  text: string | null | undefined,
  min: number,
  max?: number,
  mode?: 'no-special-character' | (string & {}),
): ValidationResult {
  // A missing text passes whatever the minimum; an empty string goes on to the rules below.
  if (text === null || text === undefined) return lastFailing();
  return lastFailing(
    [text.length < min, `${name} minimum ${min} karakter`],
    [max !== undefined && text.length > max, `${name} maksimum ${max} karakter`],
    [text.startsWith(' '), `${name} wajib diisi`],
    [
      mode === 'no-special-character' && /[^a-z\d ]/i.test(text),
      `${name} tidak boleh menggunakan spesial karakter`,
    ],
  );
}

type SizedFile = { fileSize?: number | null; size?: number | null };

export function validateMediaSize(
  name: string,
  files?: readonly SizedFile[] | null,
  limit = 0,
): ValidationResult {
  // Either field may carry the size. A missing one becomes NaN, which is never greater than the
  // limit, so a file without a known size is not refused.
  const isTooLarge = ({ fileSize, size }: SizedFile) =>
    Number(fileSize) > limit || Number(size) > limit;
  // No list and an empty list both pass. With the default limit of 0, one byte is already too
  // much.
  return lastFailing([
    files?.some(isTooLarge) ?? false,
    `Ukuran ${name} maksimum ${bytesToSize(limit)}`,
  ]);
}

export function validateImage(fileName: string): ValidationResult {
  // The list is in small letters and without dots, so it relies on `getExtFile` giving `jpg` for
  // `foto.baru.JPG`.
  const isPicture = ['jpg', 'jpeg', 'png'].includes(getExtFile(fileName));
  return lastFailing([!isPicture, 'hanya boleh upload file png, jpeg, png']);
}
