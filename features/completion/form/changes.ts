import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { VALID, type ValidationResult } from '../../../foundation/form/validationResult';
import {
  validateCompanyName,
  validateKTP,
  validateNPWP,
  validatePhoneNumber,
} from '../../../foundation/validators';
import type { ChoiceOption, CompletionField, CompletionForm } from '../types';

type Form = CompletionForm;
type Rule = (text: string) => ValidationResult;

const valid: Rule = () => VALID;

/** The field with a new value and what its check says of it. */
function checked(field: CompletionField, value: string, rule: Rule): CompletionField {
  if (value) return { ...field, value, ...rule(value) };
  return { ...field, value, error: true, message: `${field.nameForm ?? field.label} wajib diisi` };
}

const DOC_RULES: Record<keyof Form['formDoc'], Rule> = {
  companyName: validateCompanyName,
  ktpInfo: validateKTP,
  npwpInfo: validateNPWP,
  nibInfo: valid,
};

export function setFormValue(form: Form, name: keyof Form['formNib'], value: string): Form {
  const field = checked(form.formNib[name], value, name === 'npwp' ? validateNPWP : valid);
  return { ...form, formNib: { ...form.formNib, [name]: field } };
}

export function setDocForm(form: Form, name: keyof Form['formDoc'], value: string): Form {
  const field = form.formDoc[name];
  // An empty tax number has no message, though nobody gets on without one.
  const isMissingTaxNumber = name === 'npwpInfo' && !value;
  const next = isMissingTaxNumber
    ? { ...field, value, ...VALID }
    : checked(field, value, DOC_RULES[name]);
  return { ...form, formDoc: { ...form.formDoc, [name]: next } };
}

export function setAddressForm(form: Form, name: keyof Form['formAddress'], value: string): Form {
  const field = form.formAddress[name];
  const rule =
    name === 'phoneCompany' ? (text: string) => validatePhoneNumber(text, field.label) : valid;
  return { ...form, formAddress: { ...form.formAddress, [name]: checked(field, value, rule) } };
}

type Options<Key extends string> = Record<Key, ChoiceOption>;

/** Chooses one option of a group, or with `selected` false none of them. */
export function choose<Key extends string>(
  options: Options<Key>,
  key: NoInfer<Key>,
  selected = true,
): Options<Key> {
  const next = Object.entries<ChoiceOption>(options).map(([name, option]) => [
    name,
    { ...option, selected: name === key && selected },
  ]);
  return Object.fromEntries(next) as Options<Key>;
}

/** The same for an option that is known by its number; an unknown number changes nothing. */
export function chooseValue<Key extends string>(
  options: Options<Key>,
  value: number | undefined,
): Options<Key> {
  const key = (Object.keys(options) as Key[]).find((name) => options[name].value === value);
  return key && value !== undefined ? choose(options, key) : options;
}

/** Adds an option to the chosen ones, or takes it away. */
export function toggle(chosen: readonly ChooseItem[], item: ChooseItem): ChooseItem[] {
  const others = chosen.filter(({ value }) => value !== item.value);
  return others.length < chosen.length ? others : [...chosen, item];
}
