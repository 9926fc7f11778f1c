/*
 * Translates what is known of a company from three places, the profile, the business register and
 * the documents given before, into values for the form's fields. `fromDocuments` builds on
 * `fromProfile`; `fromRegister` stands alone and gives pairs, so its caller can decide field by
 * field. Unknown values come out as undefined or are left out, while null for a photo means that
 * it was deleted.
 */
import { isPastDay } from '../../../components/dates/days';
import { getExtFile, setImageUrl } from '../../../foundation/files';
import { storedPhoneNumber } from '../../../foundation/numbers';
import { asText, digitsOf, tidy } from '../../../foundation/text';
import { hasMembers } from '../../../foundation/values';
import type { LegalityDocument, NibEntry } from '../../../services/types/document';
import type { UserData } from '../../../services/types/user';
import { toArea, toOption } from '../options';
import type { ChosenFile, CompletionValues } from '../types';
import { COMPANY_TYPES, keyOf, ORGANIZATION_TYPES } from './choices';

/** What the marketplace knows of the company; what it lacks stays out. */
export function fromProfile({ seller, profile }: UserData): CompletionValues {
  if (!seller) return {};
  const { zipcode, business_activity, support_companies, organizations } = seller;
  const { district, province, city } = profile ?? {};
  // The `|| undefined` turns empty texts into unknown ones, and empty lists are treated alike.
  // `companyStatus` is the exception: once there is a seller, a missing flag reads as 'nonpkp'.
  return {
    companyName: asText(seller.name) || undefined,
    address: asText(seller.address) || undefined,
    phoneCompany: storedPhoneNumber(asText(seller.phone_number)) || undefined,
    organizationType: keyOf(ORGANIZATION_TYPES, seller.business_entity_type),
    companyType: keyOf(COMPANY_TYPES, seller.company_category),
    companyStatus: seller.pkp_status ? 'pkp' : 'nonpkp',
    selOrgActivity: business_activity ? toOption(business_activity) : undefined,
    selBumn: support_companies?.length ? support_companies.map(toOption) : undefined,
    selOrg: organizations?.length ? organizations.map(toOption) : undefined,
    selArea: toArea({ ...district, province, city }) ?? undefined,
    selZipcode: zipcode ? { value: zipcode, label: zipcode } : undefined,
  };
}

/**
 * The ending 'Info' matters: `fromRegister` reduces such fields to digits and leaves the others as
 * text.
 */
const FIELD_OF = {
  id_number: 'ktpInfo',
  company_name: 'companyName',
  npwp_number: 'npwpInfo',
  nib_number: 'nibInfo',
  company_address: 'address',
} as const;

/** What the business register knows of the company, field by field. Its numbers may have dots. */
export function fromRegister(entries: unknown) {
  // The argument is of unknown shape, so a non-list gives no pairs, and list members may be null.
  const list = Array.isArray(entries) ? (entries as (NibEntry | null)[]) : [];
  return list.flatMap((entry) => {
    const name = FIELD_OF[entry?.field as keyof typeof FIELD_OF];
    const text = tidy(asText(entry?.value));
    const value = name?.endsWith('Info') ? digitsOf(text) : text;
    return name && value ? [[name, value] as const] : [];
  });
}

/**
 * The ending decides, not the rest of the address: 'files.example/a.jpg' gives 'Document.jpg' of
 * type 'image/jpg', an ending like pdf gives undefined.
 */
const PICTURES = ['jpg', 'jpeg', 'png'];

/** The photo that the server keeps: null for a deleted one, nothing for a PDF. */
function storedFile({
  doc_ref,
  changes,
}: NonNullable<LegalityDocument['data']>): ChosenFile | null | undefined {
  if (changes?.action === 'delete') return null;
  const address = asText(doc_ref);
  const ending = getExtFile(address);
  if (!PICTURES.includes(ending)) return undefined;
  return { name: `Document.${ending}`, type: `image/${ending}`, uri: setImageUrl(address) };
}

/** The documents that the seller has given before, and the profile with them. */
export function fromDocuments(
  documents: readonly LegalityDocument[],
  user: UserData,
): CompletionValues {
  // An entry whose data is empty counts as absent, which is how a listed `nib_file` with {} leads
  // to `hasNib: false`.
  const dataOf = (wanted: string) => {
    const data = documents.find(({ type }) => type === wanted)?.data;
    return hasMembers(data) ? data : undefined;
  };
  // Without an identity or licence entry nothing is concluded, not even that there is no licence;
  // a tax document alone isn't enough.
  const isListed = documents.some(({ type }) => type === 'identity_file' || type === 'nib_file');
  if (!isListed) return {};
  const [identity, npwp, nib] = ['identity_file', 'npwp_file', 'nib_file'].map(dataOf);
  const known = {
    ...fromProfile(user),
    ktpInfo: digitsOf(identity?.doc_number) || undefined,
    ktpImage: identity && storedFile(identity),
    npwpInfo: digitsOf(npwp?.doc_number) || undefined,
    npwpImage: npwp && storedFile(npwp),
  };
  // The list does speak of the company here, so a missing licence is an answer and not an open
  // question.
  if (!nib) return { ...known, hasNib: false };
  const until = asText(nib.valid_until);
  // A stored licence counts as accepted, so `firstMissing` treats the documents as showing without
  // a new check. Its number fills both the field for checking and the one that is sent. `selDate`
  // stays undefined for a licence without end, a past day or an empty text.
  return {
    ...known,
    hasNib: true,
    accepted: true,
    nib: digitsOf(nib.doc_number) || undefined,
    nibInfo: digitsOf(nib.doc_number) || undefined,
    nibImage: storedFile(nib),
    isNIBLifetime: Boolean(nib.forever),
    // Of one that has run out, the new last day is asked for.
    selDate: (!nib.forever && !isPastDay(until) && until) || undefined,
  };
}
