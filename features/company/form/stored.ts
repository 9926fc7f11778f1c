import { storedPhoneNumber } from '../../../foundation/numbers';
import { asText } from '../../../foundation/text';
import type { Position } from '../../../platform/maps/location.types';
import type { Named } from '../../../services/types/shared';
import type { Seller, UserData } from '../../../services/types/user';
import { getSellerArea, getSellerValue, toZipcode } from '../selectors';
import { CHOICES, EMPLOYEE_COUNTS, FIELDS, valuesIn, type CompanyValues } from './fields';

const toOption = ({ _id, name }: Named) => ({ value: _id, label: name });

const unlessEmpty = <Item>(items: Item[]) => (items.length > 0 ? items : undefined);

/** What the marketplace holds of the company. What is left out leaves its field as it is. */
export function storedValues({ seller, profile }: UserData) {
  const list = (key: 'business_fields' | 'support_companies' | 'organizations') =>
    (getSellerValue(seller, key) || []).map(toOption);
  const employees = getSellerValue(seller, 'total_employee');
  return {
    name: asText(getSellerValue(seller, 'name')) || undefined,
    business_entity_type: getSellerValue(seller, 'business_entity_type') || null,
    company_category: getSellerValue(seller, 'company_category') || null,
    business_activity: toOption(getSellerValue(seller, 'business_activity') || {}),
    address: asText(getSellerValue(seller, 'address')),
    area: getSellerArea(profile),
    zipcode: toZipcode(getSellerValue(seller, 'zipcode')),
    phone_number: storedPhoneNumber(getSellerValue(seller, 'phone_number')),
    website: getSellerValue(seller, 'website') ?? null,
    pkp_status: getSellerValue(seller, 'pkp_status') ? 1 : 0,
    support_companies: unlessEmpty(list('support_companies')),
    organizations: unlessEmpty(list('organizations')),
    business_fields: list('business_fields'),
    total_employee: EMPLOYEE_COUNTS.find(({ value }) => value === employees),
  } satisfies Partial<CompanyValues>;
}

/** Where the company is on the map; 0/0 when nobody has said. */
export function storedPin(seller: Seller | undefined): Position {
  return {
    latitude: Number(getSellerValue(seller, 'latitude')) || 0,
    longitude: Number(getSellerValue(seller, 'longitude')) || 0,
  };
}

/** What a save is compared with. */
export type Snapshot = { values: CompanyValues; pin: Position };

export function snapshotOf(user: UserData): Snapshot {
  const known = Object.entries(storedValues(user)).filter(([, value]) => value !== undefined);
  const values = { ...valuesIn(FIELDS), ...valuesIn(CHOICES), ...Object.fromEntries(known) };
  return { values: values as CompanyValues, pin: storedPin(user.seller) };
}
