/*
 * Describes the four inputs of the staff form: starting value, texts and checks. Without a member
 * the values are empty, except for the type, which starts at 1; with one they are converted to
 * what the inputs hold, such as a text for the years. The checks list their failures in order, and
 * the order decides which message is seen.
 */
import { storedAttachment } from '../../../foundation/files';
import { initialForm } from '../../../foundation/form/formState';
import { firstFailing } from '../../../foundation/form/validationResult';
import type { HumanResource } from '../../../services/types/companyRecords';

const typed = { ...initialForm, checksOnBlur: true };

const between2And50 = (text: string, name: string) =>
  [
    [text.length < 2, `${name} minimum 2 karakter`],
    [text.length > 50, `${name} maksimum 50 karakter`],
  ] as const;

const YEARS = 'Pengalaman pekerjaan';

/** The form's fields: empty, or with what is stored of a member of the staff. */
export const staffFields = (member?: HumanResource) => ({
  name: {
    ...typed,
    value: member?.name ?? '',
    label: 'Nama',
    field: 'Nama SDM',
    placeholder: 'Masukan Nama',
    // Length is tested before the characters, so 'A' is told that it is too short, while 'R2'
    // passes the length and fails on its digit.
    check: (name: string) =>
      firstFailing(...between2And50(name, 'Nama SDM'), [
        !/^[a-z\s]+$/i.test(name),
        'Nama pengguna hanya bisa diinputkan menggunakan spasi dan huruf',
      ]),
  },
  type: { ...initialForm, value: member ? Number(member.type ?? 0) : 1, label: 'Tipe' },
  field: {
    ...typed,
    value: member?.field ?? '',
    label: 'Bidang SDM',
    placeholder: 'Arsitek, IT, dll',
    check: (field: string) => firstFailing(...between2And50(field, 'Bidang SDM')),
  },
  experience: {
    ...typed,
    value: String(member?.experience ?? ''),
    label: 'Pengalaman Bekerja',
    field: YEARS,
    // '0' fails the first test and '100' the second. '05' counts as 5 and passes both, so the
    // pattern has to catch its leading zero. Letters become NaN, for which both comparisons are
    // false, and they end at the pattern as well.
    check: (years: string) =>
      firstFailing(
        [Number(years) < 1, `${YEARS} minimal 1 tahun`],
        [Number(years) > 99, `${YEARS} maksimal 99 tahun`],
        [!/^[1-9]\d?$/.test(years), `${YEARS} harus berupa angka`],
      ),
  },
  resume: {
    ...initialForm,
    value: storedAttachment(member?.resume, 'file_sdm'),
    label: 'CV/Resume',
    field: 'Resume',
  },
});
