import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { Seller, UserData, UserProfile } from '../../services/types/user';
import type { AreaOption } from '../completion/types';

type Known<Value> = Exclude<Value, null> | '';

/**
 * A value of the company for a form: a change that waits for the admins comes before what is
 * stored. What was emptied reads as '', what was never given as undefined.
 */
export function getSellerValue<Key extends Exclude<keyof Seller, 'changes'>>(
  seller: Seller | undefined,
  key: Key,
): Known<Seller[Key]> {
  const value: unknown = seller?.changes?.new_data?.[key] ?? seller?.[key];
  return (value === null || value === 'null' ? '' : value) as Known<Seller[Key]>;
}

/**
 * Where the seller is, as the lists of areas name it. It waits for the admins as his postal code
 * does.
 */
export function getSellerArea({ seller, profile }: UserData): AreaOption | null {
  const { province, city, district }: UserProfile = seller?.changes?.new_data?.district?._id
    ? seller.changes.new_data
    : (profile ?? {});
  if (!district?._id) return null;
  return {
    label: [province, city, district].map((place) => place?.name ?? '').join(', '),
    value: {
      province_id: province?._id ?? '',
      city_id: city?._id ?? '',
      district_id: district._id,
      zipcodes: district.zipcodes ?? [],
    },
  };
}

export const toZipcode = (code: string | undefined): ChooseItem => ({ value: code, label: code });
