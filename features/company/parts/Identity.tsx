/*
 * Shows what kind of company it is, with inputs bound to the hook's two forms. The tax status and
 * the three optional lists belong to choices, the other inputs to fields, so leaving a list empty
 * doesn't hold up the validation on saving. Each bind call ties an input to one key of its form.
 */
import { FormMain } from '../../../components/fields/FormMain';
import { LookupField } from '../../../components/fields/LookupField';
import { RadioField } from '../../../components/register/RadioField';
import {
  activityLookup,
  bumnLookup,
  fieldLookup,
  organizationLookup,
} from '../../completion/actions';
import type { CompanyProfileForm } from '../form/useCompanyProfile';

/**
 * The number is what the form holds and the request carries, so it has to stay with its label when
 * the order changes: PT is 1 although it stands second. An untouched form starts with 1.
 */
const ENTITIES = [
  [2, 'CV'],
  [1, 'PT'],
  [3, 'Lainnya'],
] as const;
/**
 * These have to stay 1 and 0: companyForm sends true only for 1, and saving looks at the tax
 * certificate only for 0.
 */
const TAX_STATUSES = [
  [1, 'PKP'],
  [0, 'Non-PKP'],
] as const;
/**
 * The numbers have a gap, Besar being 6 and not 4, so they can't be worked out from the position.
 */
const CATEGORIES = [
  [1, 'Mikro'],
  [2, 'Kecil'],
  [3, 'Menengah'],
  [6, 'Besar'],
] as const;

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
      <RadioField
        {...bind('business_entity_type')}
        label="Jenis Badan Usaha"
        options={ENTITIES}
        isFitted
      />
      <RadioField
        {...choices.bind('pkp_status')}
        label="Status Perusahaan"
        options={TAX_STATUSES}
      />
      <RadioField
        {...bind('company_category')}
        label="Kategori Tipe Perusahaan"
        options={CATEGORIES}
        message={form.company_category.error ? 'Mohon Masukan Nama' : ''}
      />
      <LookupField
        {...bind('business_activity')}
        title="Jenis Kegiatan Usaha Utama"
        lookup={activityLookup}
      />
      <LookupField
        {...choices.bind('support_companies')}
        title="BUMN Pengampu UMKM"
        isOptional
        lookup={bumnLookup}
      />
      <LookupField
        {...choices.bind('organizations')}
        title="Organisasi/Himpunan"
        isOptional
        lookup={organizationLookup}
      />
      <LookupField
        {...choices.bind('business_fields')}
        title="Bidang Usaha (KBLI 2017)"
        isOptional
        lookup={fieldLookup}
      />
    </>
  );
}
