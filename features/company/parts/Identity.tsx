import { FormMain } from '../../../components/fields/FormMain';
import { LookupField } from '../../../components/fields/LookupField';
import {
  activityLookup,
  bumnLookup,
  fieldLookup,
  organizationLookup,
} from '../../completion/actions';
import type { CompanyProfileForm } from '../form/useCompanyProfile';
import { Radios } from './Radios';

const ENTITIES = [
  [
    { value: 2, label: 'CV' },
    { value: 1, label: 'PT' },
    { value: 3, label: 'Lainnya' },
  ],
];
const TAX_STATUSES = [
  [
    { value: 1, label: 'PKP' },
    { value: 0, label: 'Non-PKP' },
  ],
];
const CATEGORIES = [
  [
    { value: 1, label: 'Mikro' },
    { value: 2, label: 'Kecil' },
  ],
  [
    { value: 3, label: 'Menengah' },
    { value: 6, label: 'Besar' },
  ],
];

/** What kind of company it is. */
export function Identity({ fields, choices }: Pick<CompanyProfileForm, 'fields' | 'choices'>) {
  const { form, bind } = fields;
  return (
    <>
      <FormMain
        {...bind('name')}
        hasSymbol
        description="Nama Perusahaan akan menjadi data publik."
        placeholder="Masukan"
      />
      <Radios {...bind('business_entity_type')} title="Jenis Badan Usaha" options={ENTITIES} />
      <Radios {...choices.bind('pkp_status')} title="Status Perusahaan" options={TAX_STATUSES} />
      <Radios
        {...bind('company_category')}
        title="Kategori Tipe Perusahaan"
        options={CATEGORIES}
        message={form.company_category.error ? 'Mohon Masukan Nama' : ''}
      />
      <LookupField
        {...bind('business_activity')}
        title="Jenis Kegiatan Usaha Utama"
        placeholderSearch="Cari Jenis Kegiatan Usaha Utama"
        lookup={activityLookup}
      />
      <LookupField
        {...choices.bind('support_companies')}
        title="BUMN Pengampu UMKM"
        isOptional
        placeholderSearch="Cari BUMN Pengampu UMKM"
        lookup={bumnLookup}
      />
      <LookupField
        {...choices.bind('organizations')}
        title="Organisasi/Himpunan"
        isOptional
        placeholderSearch="Cari Organisasi/Himpunan"
        lookup={organizationLookup}
      />
      <LookupField
        {...choices.bind('business_fields')}
        title="Bidang Usaha (KBLI 2017)"
        isOptional
        placeholderSearch="Cari Bidang Usaha (KBLI 2017)"
        lookup={fieldLookup}
      />
    </>
  );
}
