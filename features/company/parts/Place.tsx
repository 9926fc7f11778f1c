/*
 * Shows the address, area, postal code and phone number of the company, bound to the form with the
 * checks. The postal code hangs on the area: its options come from the chosen one, and moving to
 * another district clears it and settles anew whether it is required.
 */
import { FormMain } from '../../../components/fields/FormMain';
import { ListField } from '../../../components/fields/ListField';
import { LookupField } from '../../../components/fields/LookupField';
import { areaLookup } from '../../completion/actions';
import type { AreaOption } from '../../completion/types';
import type { CompanyProfileForm } from '../form/useCompanyProfile';
import { toZipcode } from '../selectors';

/** Where the company is, and how it is reached. */
export function Place({ fields }: Pick<CompanyProfileForm, 'fields'>) {
  const { form, bind, change, setRequired } = fields;
  const chooseArea = (area: AreaOption) => {
    change('area', area);
    // The form is still the one of this render, so this compares with the former area although
    // change has already run. Picking the same district again keeps the postal code.
    if (area.value.district_id === form.area.value?.value.district_id) return;
    // Each area has postal codes of its own, or none.
    change('zipcode', null);
    // With one code or more a choice is required; with an empty list the field becomes optional,
    // as there would be nothing to pick.
    setRequired('zipcode', area.value.zipcodes.length > 0);
  };
  return (
    <>
      <FormMain {...bind('address')} hasSymbol textarea />
      <LookupField
        {...bind('area')}
        title="Kecamatan, Kota, & Provinsi"
        lookup={areaLookup}
        message={form.area.error ? 'Mohon Pilih Area ' : ''}
        onChange={chooseArea}
      />
      <ListField
        {...bind('zipcode')}
        title="Kode Pos"
        tag={form.zipcode.required ? 'Wajib' : 'Optional'}
        options={form.area.value?.value.zipcodes.map(toZipcode)}
        message={form.zipcode.error ? 'Kode pos wajib diisi ' : ''}
      />
      <FormMain
        {...bind('phone_number')}
        hasSymbol
        input="phone"
        types="phone"
        maxLength={15}
        placeholder="08123XXXXXXXX"
      />
    </>
  );
}
