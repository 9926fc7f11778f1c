import { initialForm, type FormField } from '../../../foundation/form/formState';
import { asText } from '../../../foundation/text';
import type { CompletionDraft, CompletionForm, DraftChoice, DraftText } from '../types';
import { COMPANY_STATUSES, COMPANY_TYPES, ORGANIZATION_TYPES, type Options } from './choices';

/** What the draft holds just as the form does. */
export const HELD = [
  'accepted',
  'ktpImage',
  'npwpImage',
  'nibImage',
  'selDate',
  'isNIBLifetime',
  'selOrgActivity',
  'selBumn',
  'selOrg',
  'selArea',
  'selZipcode',
  'steps',
] as const;

const UNASKED = { nohave: false, have: false };

const text = ({ label = '', value, message, error, field }: FormField<string>): DraftText => ({
  label,
  value,
  message,
  error,
  required: true,
  ...(field && { nameForm: field }),
});

const choice = (options: Options, chosen: string): DraftChoice =>
  Object.fromEntries(
    Object.entries(options).map(([key, option]) => [key, { ...option, selected: key === chosen }]),
  );

/** Fields that no page asks for stay in it; older versions of the app expect them. */
export function toDraft(form: CompletionForm): CompletionDraft {
  const held = Object.fromEntries(HELD.map((name) => [name, form[name].value]));
  const hasNib = form.hasNib.value;
  return {
    ...(held as Pick<CompletionDraft, (typeof HELD)[number]>),
    hasNib: { nohave: hasNib === false, have: hasNib === true },
    hasPph22: UNASKED,
    hasPph23: UNASKED,
    hasPph24: UNASKED,
    formNib: { nib: text(form.nib), npwp: text(form.npwpInfo) },
    formDoc: {
      companyName: text(form.companyName),
      ktpInfo: text(form.ktpInfo),
      npwpInfo: text(form.npwpInfo),
      nibInfo: text(form.nibInfo),
    },
    formAddress: {
      address: text(form.address),
      province: text({ ...initialForm, label: 'Provinsi/Kota/Kecamatan' }),
      zipCode: text({ ...initialForm, label: 'Kode Pos' }),
      phoneCompany: text(form.phoneCompany),
    },
    organizationType: choice(ORGANIZATION_TYPES, form.organizationType.value),
    companyType: choice(COMPANY_TYPES, form.companyType.value),
    companyStatus: choice(COMPANY_STATUSES, form.companyStatus.value),
  };
}

const chosen = (options: DraftChoice = {}) =>
  Object.keys(options).find((key) => options[key]?.selected);

/** The form with what the draft holds. One of an older version may lack anything. */
export function withDraft(form: CompletionForm, draft: Partial<CompletionDraft>): CompletionForm {
  const { hasNib } = draft;
  const texts: Partial<Record<string, DraftText>> = {
    nib: draft.formNib?.nib,
    ...draft.formDoc,
    ...draft.formAddress,
  };
  const values: Record<string, unknown> = {
    ...draft,
    hasNib: hasNib?.have || (hasNib?.nohave ? false : null),
    organizationType: chosen(draft.organizationType),
    companyType: chosen(draft.companyType),
    companyStatus: chosen(draft.companyStatus),
  };
  const next = Object.entries(form).map(([name, field]) => {
    const text = texts[name];
    if (!text) return [name, { ...field, value: values[name] ?? field.value }];
    const { value, error, message } = text;
    return [name, { ...field, value: asText(value), error, message }];
  });
  return Object.fromEntries(next) as CompletionForm;
}
