import type { CompletionForm } from '../types';

/** What must be there, by its name on the page and in its order there. */
const DOCUMENTS = {
  companyName: 'Nama Perusahaan',
  ktpInfo: 'KTP',
  ktpImage: 'Foto KTP',
  npwpInfo: 'NPWP',
  npwpImage: 'Foto NPWP',
};
const NIB = 'Nomor Induk Berusaha (NIB)';
const LICENCE = { nibInfo: NIB, selDate: 'Berlaku Sampai', nibImage: `Dokumen ${NIB}` };
const PROFILE = {
  organizationType: 'Jenis Badan Usaha',
  companyType: 'Kategori Tipe Perusahaan',
  companyStatus: 'Status Perusahaan',
  selOrgActivity: 'Jenis Kegiatan Usaha Utama',
  address: 'Alamat',
  selArea: 'Provinsi/Kota/Kecamatan',
  selZipcode: 'Kode Pos',
  phoneCompany: 'Nomor Telepon Perusahaan',
};

type Name = keyof CompletionForm;

/** What must be right, too. A landline is marked as wrong, and accepted all the same. */
const CHECKED: readonly Name[] = ['companyName', 'ktpInfo', 'npwpInfo'];

/** Some areas have no postal codes. */
export const needsZipcode = ({ selArea }: CompletionForm) =>
  selArea.value === null || selArea.value.value.zipcodes.length > 0;

function wanted({ steps, hasNib }: CompletionForm): Partial<Record<Name, string>> {
  if (steps.value) return PROFILE;
  return hasNib.value === false ? DOCUMENTS : { ...DOCUMENTS, ...LICENCE };
}

/** The first thing that keeps the seller from going on from the page that shows, if any. */
export function firstMissing(form: CompletionForm) {
  const isNeedless: Partial<Record<Name, boolean>> = {
    selZipcode: !needsZipcode(form),
    selDate: form.isNIBLifetime.value,
  };
  const isMissing = (name: Name) =>
    (!form[name].value && !isNeedless[name]) || (CHECKED.includes(name) && form[name].error);
  const found = Object.entries(wanted(form)).find(([name]) => isMissing(name as Name));
  if (!found) return undefined;
  const [field, name] = found;
  // The documents show once the seller has no licence, or one that the register knows.
  const isHidden = !form.steps.value && form.hasNib.value !== false && !form.accepted.value;
  return isHidden ? { field: form.hasNib.value ? 'nib' : 'hasNib', name: NIB } : { field, name };
}
