import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { initialForm, type FormOf, type FormState } from '../../../foundation/form/formState';
import { firstFailing } from '../../../foundation/form/validationResult';
import type { Position } from '../../../platform/maps/location.types';
import type { AreaOption } from '../../completion/types';

const text = (label: string) => ({ ...initialForm, label, checksOnBlur: true });

const WEBSITE = /[-a-z\d@:%._+~#=]{1,256}\.[a-z\d()]{1,6}\b/i;

/** What must be right before the company is saved. */
export const FIELDS = {
  name: {
    ...text('Nama Perusahaan'),
    field: 'Nama perusahaan',
    check: (name: string) =>
      firstFailing(
        [name.length < 5, 'Nama Perusahaan minimal 5 karakter'],
        [name.length > 50, 'Nama perusahaan maksimal 50 karakter'],
      ),
  },
  business_entity_type: {
    ...initialForm,
    value: 1 as number | null,
    field: 'Jenis badan usaha',
  },
  company_category: { ...initialForm, value: 1 as number | null },
  business_activity: { ...initialForm, value: null as ChooseItem | null },
  address: {
    ...text('Alamat Lengkap'),
    field: 'Alamat lengkap',
    check: (address: string) =>
      firstFailing(
        [address.length < 5, 'Alamat lengkap minimal 5 karakter'],
        [address.length > 150, 'Alamat maksimal 150 karakter'],
      ),
  },
  area: { ...initialForm, value: null as AreaOption | null },
  zipcode: { ...initialForm, value: null as ChooseItem | null },
  /** Without zero and country code. */
  phone_number: {
    ...text('Nomor Telepon'),
    field: 'Nomor telepon',
    check: (number: string) =>
      firstFailing(
        [number.length < 8, 'Nomor telepon minimal 8 digit'],
        [number.length > 15, 'Nomor telepon maksimal 17 digit'],
        [
          /\D/.test(number),
          'Nomor telepon tidak boleh menggunakan spesial karakter, spasi atau huruf',
        ],
      ),
  },
  /** Null when the company never gave one. */
  website: {
    ...text('Website'),
    value: null as string | null,
    required: false,
    check: (address: string | null) =>
      firstFailing([!WEBSITE.test(address ?? ''), 'Format website salah']),
  },
};

/** What can't be wrong: a form of its own, as an empty list would keep the other from being sent. */
export const CHOICES = {
  /** 1 for a taxable company, else 0. */
  pkp_status: { ...initialForm, value: 1, required: false },
  support_companies: { ...initialForm, value: [] as readonly ChooseItem[] },
  organizations: { ...initialForm, value: [] as readonly ChooseItem[] },
  business_fields: { ...initialForm, value: [] as readonly ChooseItem[] },
  total_employee: { ...initialForm, value: null as ChooseItem | null },
  /** Where it is on the map; 0/0 when nobody has said. */
  pin: { ...initialForm, value: { latitude: 0, longitude: 0 } as Position },
};

type ValuesIn<Form extends FormState> = { [Key in keyof Form]: Form[Key]['value'] };

/** Everything that the seller enters of the company, but for the logo. */
export type CompanyValues = ValuesIn<FormOf<typeof FIELDS>> & ValuesIn<FormOf<typeof CHOICES>>;

export const valuesIn = <Form extends FormState>(form: Form) =>
  Object.fromEntries(
    Object.entries(form).map(([key, { value }]) => [key, value]),
  ) as ValuesIn<Form>;

export const EMPLOYEE_COUNTS: ChooseItem[] = [
  { value: 1, label: 'Kurang dari 25 karyawan' },
  { value: 2, label: '25-100 karyawan' },
  { value: 3, label: '100-500 karyawan' },
  { value: 4, label: 'Lebih dari 500 karyawan' },
];
