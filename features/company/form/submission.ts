/*
 * Prepares the company's values for sending: one function gives the message that keeps a company
 * from being saved as untaxed, the other lists the name and value pairs of the request. Two
 * helpers treat emptiness differently: known leaves the part out, while list sends the word "null"
 * in its place. So a cleared list reaches the marketplace, whereas a missing single value is not
 * mentioned.
 */
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import type { FilePart, Form } from '../../../platform/files/form';
import type { LegalityDocument } from '../../../services/types/document';
import type { CompanyValues } from './fields';

const IN_REVIEW = 1;
const APPROVED = 2;

/** Why a company can't call itself untaxed: its tax certificate is in force. */
export function taxCertificateProblem(certificate: LegalityDocument | undefined) {
  const { approval_status, changes } = certificate?.data ?? {};
  // A removal that was already asked for can only be waited out, so it gets a message of its own.
  // Other certificates in review fall through to undefined, as they are not approved.
  if (approval_status === IN_REVIEW && changes?.action === 'delete')
    return 'Penghapusan dokumen SPPKP masih menunggu verifikasi Administrator Vorna UMKM';
  return approval_status === APPROVED ? 'Silakan hapus dokumen SPPKP terlebih dahulu' : undefined;
}

/** The company as the marketplace takes it, in its own order. */
export function companyForm(values: CompanyValues, logo: FilePart | null): Form {
  // The phone number is held without zero and country code, so 62 goes in front below:
  // '81234567890' is sent as '6281234567890'.
  const { business_activity, area, zipcode, total_employee, pin } = values;
  // Without a pin, hasPin && pin.longitude is false, and known then drops both coordinates.
  const hasPin = pin.latitude !== 0 && pin.longitude !== 0;
  return [
    ...(logo ? [['logo', logo] as const] : []),
    ['name', values.name],
    ['business_entity_type', values.business_entity_type],
    ['company_category', values.company_category],
    ['pkp_status', values.pkp_status === 1],
    ...known('business_activity', business_activity?.value),
    ...list('business_fields', values.business_fields),
    ...list('support_companies', values.support_companies),
    ...list('organizations', values.organizations),
    ...known('address', values.address),
    ...known('province', area?.value.province_id),
    ...known('city', area?.value.city_id),
    ...known('district', area?.value.district_id),
    ...known('zipcode', zipcode?.value),
    ['phone_number', `62${values.phone_number}`],
    ...known('total_employee', total_employee?.value),
    ['website', values.website ?? ''],
    ...known('longitude', hasPin && pin.longitude),
    ...known('latitude', hasPin && pin.latitude),
  ];
}

/**
 * Leaves out whatever is falsy, so also 0, false and ''; known('zipcode', '40115') gives
 * [['zipcode', '40115']].
 */
const known = (name: string, value: unknown): Form => (value ? [[name, String(value)]] : []);

/** One part for each choice; the word "null" says that there is none. */
const list = (name: string, choices: readonly ChooseItem[]): Form =>
  choices.length > 0
    ? choices.map(({ value }, at) => [`${name}[${at}]`, String(value)])
    : [[name, 'null']];
