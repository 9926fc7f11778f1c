import { getExtFile, setImageUrl } from '../../../foundation/files';
import { VALID } from '../../../foundation/form/validationResult';
import { hasMembers } from '../../../foundation/values';
import type { LegalityDocument, NibEntry } from '../../../services/types/document';
import type { UserData } from '../../../services/types/user';
import { toArea, toOption } from '../options';
import type { ChosenFile, CompletionField, CompletionForm } from '../types';
import { choose, chooseValue, setDocForm } from './changes';

type Form = CompletionForm;

type FieldName = keyof Form['formNib'] | keyof Form['formDoc'] | keyof Form['formAddress'];

/** Puts stored values into their fields. A missing one leaves its field as it is. */
function fill(form: Form, values: { [Name in FieldName]?: string }): Form {
  const filled = <Fields extends Record<string, CompletionField>>(fields: Fields) => {
    const next = Object.entries(fields).map(([name, field]) => {
      const value = values[name as FieldName];
      return [name, value ? { ...field, value, ...VALID } : field];
    });
    return Object.fromEntries(next) as Fields;
  };
  return {
    ...form,
    formNib: filled(form.formNib),
    formDoc: filled(form.formDoc),
    formAddress: filled(form.formAddress),
  };
}

/** What the marketplace knows of the company. A seller without one keeps the form as it is. */
export function fromProfile(form: Form, user: UserData): Form {
  const { seller, profile } = user;
  if (!seller) return form;
  const { zipcode, business_activity, support_companies, organizations } = seller;
  const next = fill(form, {
    companyName: seller.name,
    address: seller.address,
    // The country code stands before the input.
    phoneCompany: seller.phone_number?.slice(2),
  });
  return {
    ...next,
    organizationType: chooseValue(next.organizationType, seller.business_entity_type),
    companyType: chooseValue(next.companyType, seller.company_category),
    companyStatus: choose(next.companyStatus, seller.pkp_status ? 'pkp' : 'nonpkp'),
    selOrgActivity: business_activity ? toOption(business_activity) : next.selOrgActivity,
    selBumn: support_companies?.length ? support_companies.map(toOption) : next.selBumn,
    selOrg: organizations?.length ? organizations.map(toOption) : next.selOrg,
    selArea:
      toArea({ ...profile?.district, province: profile?.province, city: profile?.city }) ??
      next.selArea,
    selZipcode: zipcode ? { value: zipcode, label: zipcode } : next.selZipcode,
  };
}

const FIELD_OF = new Map<string | undefined, keyof Form['formDoc']>([
  ['id_number', 'ktpInfo'],
  ['company_name', 'companyName'],
  ['npwp_number', 'npwpInfo'],
  ['nib_number', 'nibInfo'],
]);

/** What the business register knows of the company. */
export function fromRegister(form: Form, entries: NibEntry[] | Record<string, never>): Form {
  if (!Array.isArray(entries)) return form;
  return entries.reduce<Form>((next, { field, value = '' }) => {
    const name = FIELD_OF.get(field);
    if (name) return setDocForm(next, name, value);
    if (field !== 'company_address') return next;
    const address = { ...next.formAddress.address, value };
    return { ...next, formAddress: { ...next.formAddress, address } };
  }, form);
}

export const digits = (text = '') => text.replaceAll(/\D/g, '');

/** The kind of picture that a stored address names. */
const checkSplitter = (address: string) => /jpe?g|png/.exec(address)?.[0];

type DocumentData = NonNullable<LegalityDocument['data']>;

function storedFile(
  { doc_ref = '', changes }: DocumentData,
  held: ChosenFile | null,
  kinds: readonly string[] = ['jpg', 'jpeg', 'png'],
): ChosenFile | null {
  if (changes?.action === 'delete') return null;
  if (!kinds.includes(checkSplitter(doc_ref) ?? '')) return held;
  const ending = getExtFile(doc_ref);
  return { name: `Document.${ending}`, type: `image/${ending}`, uri: setImageUrl(doc_ref) };
}

/** The documents that the seller has given before, and the profile with them. */
export function fromDocuments(
  form: Form,
  documents: readonly LegalityDocument[],
  user: UserData,
): Form {
  const dataOf = (wanted: string) => {
    const data = documents.find(({ type }) => type === wanted)?.data;
    return hasMembers(data) ? data : undefined;
  };
  const isListed = documents.some(({ type }) => type === 'identity_file' || type === 'nib_file');
  if (!isListed) return form;
  const [identity, npwp, nib] = ['identity_file', 'npwp_file', 'nib_file'].map(dataOf);

  const known = fill(fromProfile(form, user), {
    ktpInfo: digits(identity?.doc_number),
    npwpInfo: digits(npwp?.doc_number),
    npwp: nib && digits(npwp?.doc_number),
    nibInfo: digits(nib?.doc_number),
    nib: digits(nib?.doc_number),
  });
  const next = {
    ...known,
    ktpImage: identity ? storedFile(identity, known.ktpImage) : known.ktpImage,
    npwpImage: npwp ? storedFile(npwp, known.npwpImage) : known.npwpImage,
  };
  if (!nib) {
    // The seller may have answered already, in this run or in the draft.
    const isAnswered = next.hasNib.have || next.hasNib.nohave;
    return isAnswered ? next : { ...next, hasNib: { nohave: true, have: false } };
  }
  return {
    ...next,
    hasNib: { nohave: false, have: true },
    accepted: true,
    isNIBLifetime: nib.forever ?? false,
    selDate: nib.forever ? next.selDate : (nib.valid_until ?? next.selDate),
    nibImage: storedFile(nib, next.nibImage, ['jpg', 'jpeg']),
  };
}
