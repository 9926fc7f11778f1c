import { tidy } from '../text';
import {
  validateAccNum,
  validateBankName,
  validateBranch,
  validateConfirmPassword,
  validateEmail,
  validateJobName,
  validateMediaSize,
  validateMinMaxChar,
  validateName,
  validateNameAcc,
  validateNumberSPT,
  validateOnlyAlphanumericMinMax,
  validateOnlyNumberMinMax,
  validatePassword,
  validatePhoneNumber,
  validateYear,
} from '../validators';
import { isFilled, type FormField, type FormState } from './formState';
import { VALID, type ValidationResult } from './validationResult';

/** `field` and `label` are the field's names; each check puts the one it is written for first. */
type Names = { field: string; label: string };
type Check = (text: string, names: Names, form: FormState) => ValidationResult;

const phone: Check = (text, { label, field }) => validatePhoneNumber(text, label || field);
const personName: Check = (text, { label, field }) => validateName(label || field, text);
const jobName: Check = (text, { field }) => validateJobName(text, field);
const yearOf: Check = (text, { field }) => validateYear(text, field || undefined);

function between(min: number, max: number, name?: string): Check {
  return (text, { label }) => validateMinMaxChar(name ?? label, text, min, max);
}

function number(min: number, max: number): Check {
  return (text, { field, label }) => validateOnlyNumberMinMax(text, field || label, min, max);
}

function numberInDigits(max: number): Check {
  return (text, names, form) => {
    const result = number(0, max)(text, names, form);
    return { ...result, message: result.message.replace('karakter', 'digit') };
  };
}

const CHECKS: Readonly<Record<string, Check>> = {
  email: (text) => validateEmail(text),
  password: validatePassword,
  prev_password: validatePassword,
  confirm_password: (text, _, form) =>
    validateConfirmPassword(String(form.password?.value ?? ''), text),
  nama: personName,
  name: personName,
  phone_number: phone,
  telp: phone,
  office_number: phone,
  phone,
  accNum: validateAccNum,
  accOwner: validateNameAcc,
  bankName: (text, { field }) => validateBankName(text, field),
  branch: (text, { field }) => validateBranch(text, field),
  years: (text) => validateYear(text),
  number: validateNumberSPT,
  jobName,
  jobAssignment: jobName,
  jobYear: yearOf,
  toolYear: yearOf,
  toolName: (text, { field }) => validateOnlyAlphanumericMinMax(text, 2, 100, field),
  toolTotal: number(0, 14),
  nib: number(13, 13),
  nomor_induk: number(16, 16),
  luas_tanah: numberInDigits(16),
  jumlah_tki_l: numberInDigits(16),
  total_modal_dasar: numberInDigits(21),
  kapasitas: numberInDigits(21),
  alamat: between(5, 150),
  pickupName: between(5, 25),
  pickupDetail: between(5, 150),
  reason: between(10, 1000, 'Alasan'),
  feedback: between(10, 1000, 'Saran'),
};

const FILE_LIMITS: Readonly<Record<string, number>> = { banner_image: 10_000_000, file: 2_000_000 };

const OWN_NAMES: Readonly<Record<string, string>> = { reason: 'Alasan', feedback: 'Saran' };

type Outcome = ValidationResult & { value: unknown };

/** What the field's rule says of a value. */
function applyRule(form: FormState, key: string, field: FormField, value: unknown): Outcome {
  const name = field.field || OWN_NAMES[key] || field.label || '';
  if (!isFilled(field, value)) {
    return field.required
      ? { error: true, message: `${name} wajib diisi`, value }
      : { ...VALID, value };
  }
  if (field.check) return { ...field.check(value, name, form), value };
  if (!field.required) return { ...VALID, value };

  const names = { field: field.field ?? '', label: field.label ?? '' };
  const limit = FILE_LIMITS[key];
  if (limit && typeof value === 'object' && value) {
    const result = validateMediaSize(names.label, [value].flat(), limit);
    // A banner that is too large never takes the place of the one that is there.
    const refused = result.error && key === 'banner_image';
    return { ...result, value: refused ? field.value : value };
  }
  const check = CHECKS[key];
  return { ...(check ? check(String(value), names, form) : VALID), value };
}

/** An emptied field counts as one that never held anything. */
const written = (value: unknown) => JSON.stringify(value === '' ? null : (value ?? null));

export const isSame = (value: unknown, other: unknown) =>
  value === other || written(value) === written(other);

/**
 * A stored value that the seller leaves as it is isn't judged, however old the rule is that it
 * breaks. It is once it breaks one by what he has changed elsewhere.
 */
function wasWrongBefore(filled: FormState, key: string, value: unknown): boolean {
  const before = filled[key];
  if (!before || before.error || !isFilled(before, value) || !isSame(value, before.value))
    return false;
  return applyRule(filled, key, before, value).error;
}

/**
 * The form with this value in its field, checked; the same record when nothing differs. `filled` is
 * the form as it was stored.
 */
export function changeField<Form extends FormState>(
  form: Form,
  key: string,
  entered: unknown,
  filled: Form = form,
): Form {
  const field = form[key];
  if (!field) return form;
  const isMeant =
    typeof entered !== 'string' || field.keepsBlanks || entered === filled[key]?.value;
  const value = isMeant ? entered : tidy(entered);
  const typed = value === entered ? undefined : entered;
  const result = applyRule(form, key, field, value);
  const next = {
    ...result,
    ...(result.error && wasWrongBefore(filled, key, value) && VALID),
    typed,
  };
  const isUnchanged =
    next.value === field.value &&
    next.typed === field.typed &&
    next.error === field.error &&
    next.message === field.message;
  return isUnchanged ? form : { ...form, [key]: { ...field, ...next } };
}

/** Checks all fields. */
export function revalidate<Form extends FormState>(form: Form, filled: Form = form): Form {
  return Object.keys(form).reduce(
    (checked, key) => changeField(checked, key, checked[key]?.value, filled),
    form,
  );
}
