/*
 * Turns the user record into the one flat set of values that both forms of the profile are filled
 * from. Apart from the area, values are read through getSellerValue, so a change that still waits
 * wins over what is stored, and are then brought into the shape their form field holds.
 */
import { storedPhoneNumber } from '../../../foundation/numbers';
import { asText } from '../../../foundation/text';
import type { Named } from '../../../services/types/shared';
import type { UserData } from '../../../services/types/user';
import { getSellerArea, getSellerValue, toZipcode } from '../selectors';
import { EMPLOYEE_COUNTS, type CompanyValues } from './fields';

const toOption = ({ _id, name }: Named) => ({ value: _id, label: name });

/** What the marketplace holds of the company. */
export function storedValues(user: UserData): CompanyValues {
  const { seller } = user;
  // An emptied list reads as '' and one never given as undefined; both become an empty list, so
  // the form has no null to handle.
  const list = (key: 'business_fields' | 'support_companies' | 'organizations') =>
    (getSellerValue(seller, key) || []).map(toOption);
  // Makes numbers of texts: '3' gives 3. Undefined gives NaN and '' gives 0, and both end as 0,
  // which becomes null for the radio choices and "no point" for the pin.
  const number = (key: NumberKey) => Number(getSellerValue(seller, key)) || 0;
  // Compared strictly below, so it has to be a number by then; 0 matches none of the counts and
  // leaves the choice null.
  const employees = number('total_employee');
  return {
    name: asText(getSellerValue(seller, 'name')),
    business_entity_type: number('business_entity_type') || null,
    company_category: number('company_category') || null,
    business_activity: toOption(getSellerValue(seller, 'business_activity') || {}),
    address: asText(getSellerValue(seller, 'address')),
    area: getSellerArea(user),
    zipcode: toZipcode(getSellerValue(seller, 'zipcode')),
    phone_number: storedPhoneNumber(getSellerValue(seller, 'phone_number')),
    website: getSellerValue(seller, 'website') ?? null,
    pkp_status: isYes(getSellerValue(seller, 'pkp_status')) ? 1 : 0,
    support_companies: list('support_companies'),
    organizations: list('organizations'),
    business_fields: list('business_fields'),
    total_employee: EMPLOYEE_COUNTS.find(({ value }) => value === employees) ?? null,
    pin: { latitude: number('latitude'), longitude: number('longitude') },
  };
}

type NumberKey =
  | 'business_entity_type'
  | 'company_category'
  | 'total_employee'
  | 'latitude'
  | 'longitude';

/** A change that waits holds what the form has sent: texts. */
const isYes = (value: unknown) => ['true', '1'].includes(String(value));
