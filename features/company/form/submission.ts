import type { ChooseItem } from '../../../components/choices/ChooseItem';
import type { FilePart, Form } from '../../../platform/files/form';
import type { Position } from '../../../platform/maps/location.types';
import type { LegalityDocument } from '../../../services/types/document';
import type { CompanyValues } from './fields';
import type { Snapshot } from './stored';

const isSame = (one: ChooseItem | null, other: ChooseItem | null) => one?.value === other?.value;

/** The same choices in the same order. */
const areSame = (ones: readonly ChooseItem[], others: readonly ChooseItem[]) =>
  ones.length === others.length && ones.every((one, at) => isSame(one, others[at] ?? null));

/** Whether the seller has changed nothing. Another district of the same city is no change. */
export function isUnchanged(
  { values: before, pin: oldPin }: Snapshot,
  now: CompanyValues,
  pin: Position,
) {
  return (
    before.area?.value.city_id === now.area?.value.city_id &&
    isSame(before.business_activity, now.business_activity) &&
    isSame(before.zipcode, now.zipcode) &&
    isSame(before.total_employee, now.total_employee) &&
    areSame(before.business_fields, now.business_fields) &&
    areSame(before.organizations, now.organizations) &&
    areSame(before.support_companies, now.support_companies) &&
    oldPin.latitude === pin.latitude &&
    oldPin.longitude === pin.longitude &&
    PLAIN.every((key) => before[key] === now[key])
  );
}

const PLAIN = [
  'name',
  'business_entity_type',
  'pkp_status',
  'company_category',
  'address',
  'phone_number',
  'website',
] as const;

const IN_REVIEW = 1;
const APPROVED = 2;

/** A company with a tax certificate in force can't call itself untaxed. */
export function holdsTaxStatus(certificate: LegalityDocument | undefined) {
  const { approval_status, changes } = certificate?.data ?? {};
  return (
    approval_status === APPROVED || (approval_status === IN_REVIEW && changes?.action === 'delete')
  );
}

/** The company as the marketplace takes it, in its own order. */
export function companyForm(values: CompanyValues, pin: Position, logo: FilePart | null): Form {
  const { business_activity, area, zipcode, total_employee } = values;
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

const known = (name: string, value: unknown): Form => (value ? [[name, String(value)]] : []);

/** One part for each choice; the word "null" says that there is none. */
const list = (name: string, choices: readonly ChooseItem[]): Form =>
  choices.length > 0
    ? choices.map(({ value }, at) => [`${name}[${at}]`, String(value)])
    : [[name, 'null']];
