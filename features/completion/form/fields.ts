import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { initialForm } from '../../../foundation/form/formState';
import { VALID } from '../../../foundation/form/validationResult';
import {
  validateCompanyName,
  validateKTP,
  validateNPWP,
  validatePhoneNumber,
} from '../../../foundation/validators';
import type { AreaOption, ChosenFile } from '../types';

const NPWP =
  'NPWP Perusahaan jika Anda mendaftar sebagai PT/CV. NPWP Pribadi jika Anda mendaftar sebagai Perorangan/Lainnya.';

const text = (label: string) => ({ ...initialForm, label });

/** What isn't typed has no rule of its own: `firstMissing` finds what must be there. */
const held = <Value>(value: Value) => ({ ...initialForm, required: false, value });

/** What the first page asks for. */
export const DOCUMENTS = {
  /** Whether there is a licence; nothing until that is answered. */
  hasNib: held<boolean | null>(null),
  /** The licence number to check, which is the business register's to judge. */
  nib: {
    ...text('Masukkan Nomor Induk Berusaha (NIB)'),
    field: 'Nomor Induk Berusaha (NIB)',
    check: () => VALID,
  },
  /** The business register knows that number. */
  accepted: held(false),

  companyName: { ...text('Nama Perusahaan'), check: validateCompanyName },
  ktpInfo: { ...text('KTP'), check: validateKTP },
  // An empty one has no message, though nobody gets on without it.
  npwpInfo: { ...text(NPWP), required: false, check: validateNPWP },
  nibInfo: text('Nomor Induk Berusaha (NIB)'),
  ktpImage: held<ChosenFile | null>(null),
  npwpImage: held<ChosenFile | null>(null),
  nibImage: held<ChosenFile | null>(null),
  /** Until when the licence is valid. */
  selDate: held(''),
  isNIBLifetime: held(false),
};

/** Everything that the seller enters in the wizard. */
export const FIELDS = {
  ...DOCUMENTS,
  organizationType: held(''),
  companyType: held(''),
  companyStatus: held(''),
  selOrgActivity: held<ChooseItem | null>(null),
  selBumn: held<readonly ChooseItem[]>([]),
  selOrg: held<readonly ChooseItem[]>([]),
  address: text('Alamat'),
  phoneCompany: { ...text('Nomor Telepon Perusahaan'), check: validatePhoneNumber },
  selArea: held<AreaOption | null>(null),
  selZipcode: held<ChooseItem | null>(null),

  /** Which page shows: false the documents, true the company's profile. */
  steps: held(false),
};
