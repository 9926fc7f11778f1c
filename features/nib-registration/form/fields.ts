/*
 * Defines the fields of both form steps and turns a stored application into values for them. The
 * form types are derived from the field maps, so the maps are the one place to add a field. The
 * two value builders give undefined for whatever is missing or unusable, which leaves that field
 * as it was.
 */
import { toDate } from '../../../foundation/dates';
import type { Values } from '../../../foundation/form/formReducer';
import { initialForm, type FormOf } from '../../../foundation/form/formState';
import { storedPhoneNumber } from '../../../foundation/numbers';
import { asText } from '../../../foundation/text';
import type { NibSubmission } from '../../../services/types/nib';
import { classChoice, regionChoice, type ClassChoice, type RegionChoice } from '../choices';

/**
 * A field for typed text, starting from the shared initial state.
 */
const text = (label: string, placeholder = '') => ({ ...initialForm, label, placeholder });
/**
 * A field whose value isn't text, such as a date, an amount or a picked row. Null stands for
 * nothing chosen, and the cast keeps the type from narrowing to null alone.
 */
const choice = <Choice>(label: string, placeholder: string) => ({
  ...text(label, placeholder),
  value: null as Choice | null,
});

/**
 * `bind` and `personalValues` use these same keys, so a renamed field has to change there too.
 */
export const PERSONAL_FIELDS = {
  nama: text('Nama Lengkap', 'Siti Rahayu'),
  nomor_induk: text('Nomor KTP (NIK)', '3174012345678901'),
  tanggal_lahir: choice<Date>('Tanggal Lahir', 'Pilih tanggal lahir'),
  jenis_kelamin: text('Jenis Kelamin'),
  telp: text('Nomor Handphone', 'Masukkan nomor handphone'),
  daerah: choice<RegionChoice>('Alamat Sesuai KTP', 'Pilih Kelurahan'),
};

/**
 * `satuan` is the one field here that starts with a value, because the page offers no input for
 * it.
 */
export const BUSINESS_FIELDS = {
  total_modal_dasar: choice<number>('Total Modal Dasar', 'Masukkan nominal modal'),
  kbli: choice<ClassChoice>('Klasifikasi Baku Lapangan Usaha Indonesia (KBLI)', 'Pilih KBLI'),
  proyek_daerah: choice<RegionChoice>('Lokasi Usaha', 'Cari nama desa atau kelurahan'),
  alamat: text('Detail Alamat', 'Tulis alamat detail beserta nomor dan jalan'),
  luas_tanah: text('Luas Tanah', 'Masukkan luas tanah'),
  satuan: { ...text('Satuan Luas Tanah'), value: 'm2' },
  jumlah_tki_l: text('Jumlah Tenaga Kerja', 'Masukkan jumlah karyawan'),
  jenis_produksi: text(
    'Produk/Jasa yang ditawarkan',
    'Contoh. Percetakan, bahan bangunan, snack dll',
  ),
  kapasitas: choice<number>('Omzet/Kapasitas', 'Nominal omzet tahunan'),
};

export type PersonalForm = FormOf<typeof PERSONAL_FIELDS>;
export type BusinessForm = FormOf<typeof BUSINESS_FIELDS>;

/** An empty value leaves its field as it is. */
const known = (value: unknown) => asText(value) || undefined;

/** Without its key a region or class can't be sent. */
const withKey = <Choice extends { id?: unknown }>(found?: Choice) =>
  found?.id ? found : undefined;

/**
 * Used for a refused application and for the seller's own profile, which has just a name, an
 * identity number and a phone number; the other fields then stay untouched. The phone number is
 * converted first, since `submissionBody` puts the country code in front again.
 */
export const personalValues = (data: NibSubmission): Values<PersonalForm> => ({
  nama: known(data.nama),
  nomor_induk: known(data.nomor_induk),
  tanggal_lahir: toDate(data.tanggal_lahir) ?? undefined,
  jenis_kelamin: known(data.jenis_kelamin),
  telp: storedPhoneNumber(known(data.telp)) || undefined,
  daerah: withKey(regionChoice(data.daerah_id)),
});

/**
 * Amounts become numbers: "5000000" gives 5000000. Text that is no number gives NaN and "0" gives
 * 0, and both end as undefined, so the field isn't filled.
 */
export const businessValues = (data: NibSubmission): Values<BusinessForm> => ({
  total_modal_dasar: Number(data.total_modal_dasar) || undefined,
  kbli: withKey(classChoice(data.kbli)),
  proyek_daerah: withKey(regionChoice(data.proyek_daerah_id)),
  alamat: known(data.alamat),
  luas_tanah: known(data.luas_tanah),
  satuan: known(data.satuan),
  jumlah_tki_l: known(data.jumlah_tki_l),
  jenis_produksi: known(data.jenis_produksi),
  kapasitas: Number(data.kapasitas) || undefined,
});
