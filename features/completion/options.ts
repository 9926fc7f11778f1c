import type { ChooseItem } from '../../components/choices/ChooseItem';
import type { Area } from '../../services/types/master';
import type { Named } from '../../services/types/shared';
import type { AreaOption } from './types';

/** A record of the marketplace as a choice. */
export const toOption = ({ _id, name }: Named): ChooseItem => ({ value: _id, label: name });

/** A district without its province or city couldn't be sent later, so it is no choice. */
export function toArea({ _id, name, province, city, zipcodes }: Area): AreaOption | null {
  if (!_id || !province?._id || !city?._id) return null;
  return {
    value: {
      district_id: _id,
      province_id: province._id,
      city_id: city._id,
      zipcodes: zipcodes ?? [],
    },
    label: [province.name, city.name, name].join(', '),
  };
}
