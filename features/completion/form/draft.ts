/*
 * Converts between the wizard's form, one flat record of fields, and the draft, which groups the
 * texts and stores each choice as a set of options with a `selected` flag. `toDraft` writes and
 * `enteredIn` reads back, and the two must stay each other's inverse. Throughout, undefined means
 * that the draft doesn't hold a field, while null, false, '' and [] are entered values.
 * `withEntered` runs through both to replace some fields and keep the rest.
 */
import type { FormField } from '../../../foundation/form/formState';
import { asText } from '../../../foundation/text';
import type {
  CompletionDraft,
  CompletionForm,
  CompletionValues,
  DraftChoice,
  DraftText,
} from '../types';
import { COMPANY_STATUSES, COMPANY_TYPES, ORGANIZATION_TYPES, type Options } from './choices';
import { FIELDS } from './fields';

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

type Fields = Partial<CompletionForm>;

const text = (field: FormField<string> | undefined): DraftText | undefined =>
  field && {
    label: field.label ?? '',
    value: field.value,
    message: field.message,
    error: field.error,
    required: true,
    ...(field.field && { nameForm: field.field }),
  };

/**
 * With 'cv' the option `cv` gets `selected: true` and the others false; with '' none is selected.
 * An absent field gives undefined, not a set without a selection.
 */
const choice = (options: Options, field: FormField<string> | undefined): DraftChoice | undefined =>
  field &&
  Object.fromEntries(
    Object.entries(options).map(([key, option]) => [
      key,
      { ...option, selected: key === field.value },
    ]),
  );

/** The draft with these fields, and nothing of the others. */
export function toDraft(fields: Fields): CompletionDraft {
  const held = HELD.map((name) => [name, fields[name]?.value]);
  const { hasNib } = fields;
  return {
    ...(Object.fromEntries(held) as CompletionValues),
    hasNib: hasNib && { nohave: hasNib.value === false, have: hasNib.value === true },
    formNib: { nib: text(fields.nib) },
    formDoc: {
      companyName: text(fields.companyName),
      ktpInfo: text(fields.ktpInfo),
      npwpInfo: text(fields.npwpInfo),
      nibInfo: text(fields.nibInfo),
    },
    formAddress: { address: text(fields.address), phoneCompany: text(fields.phoneCompany) },
    organizationType: choice(ORGANIZATION_TYPES, fields.organizationType),
    companyType: choice(COMPANY_TYPES, fields.companyType),
    companyStatus: choice(COMPANY_STATUSES, fields.companyStatus),
  };
}

/**
 * The '' for a set without a selection keeps "held but empty" apart from "not held".
 */
const chosen = (options: DraftChoice | undefined) =>
  options && (Object.keys(options).find((key) => options[key]?.selected) ?? '');

/** The fields that the draft holds: what the seller has entered since he last handed the data in. */
export function enteredIn(draft: CompletionDraft): Fields {
  const { hasNib } = draft;
  const texts: Partial<Record<string, DraftText>> = {
    ...draft.formNib,
    ...draft.formDoc,
    ...draft.formAddress,
  };
  // The spread brings in the members that are held as they are; the four below override it with
  // plain values. A `hasNib` with both flags false reads as null, the unanswered state.
  const values: Record<string, unknown> = {
    ...draft,
    hasNib: hasNib && (hasNib.have || (hasNib.nohave ? false : null)),
    organizationType: chosen(draft.organizationType),
    companyType: chosen(draft.companyType),
    companyStatus: chosen(draft.companyStatus),
  };
  // Going through FIELDS drops draft names that the form doesn't know, and brings back the label
  // and the `check`, which the draft can't restore.
  const held = Object.entries(FIELDS).flatMap(([name, field]) => {
    const text = texts[name];
    if (text) {
      const { value, error, message } = text;
      // The stored error and message are taken over without a new check.
      return [[name, { ...field, value: asText(value), error, message }]];
    }
    return values[name] === undefined ? [] : [[name, { ...field, value: values[name] }]];
  });
  return Object.fromEntries(held) as Fields;
}

/** The draft with these fields as they are in the form now. */
export function withEntered(
  draft: CompletionDraft,
  form: CompletionForm,
  names: readonly (keyof CompletionForm)[],
): CompletionDraft {
  // The form's fields come last in the spread below, so they win over what the draft held under
  // the same names.
  const entered = Object.fromEntries(names.map((name) => [name, form[name]]));
  return toDraft({ ...enteredIn(draft), ...entered });
}
