/*
 * Flattens the two forms into the single body that a new and a revised application share. Picked
 * rows are reduced to their ids.
 */
import { formatDate } from '../../../foundation/dates';
import type { NibSubmissionBody } from '../../../services/types/nib';
import type { BusinessForm, PersonalForm } from './fields';

/** Both steps as the marketplace takes them. */
export function submissionBody(personal: PersonalForm, business: BusinessForm): NibSubmissionBody {
  // Each `value` is null until something is picked. The scope id comes with the picked class and
  // has no field of its own.
  const { kbli, proyek_daerah } = business;
  return {
    ...personalBody(personal),
    total_modal_dasar: business.total_modal_dasar.value ?? undefined,
    kbli: kbli.value?.id ?? '',
    id_ruang_lingkup: kbli.value?.id_ruang_lingkup,
    proyek_daerah_id: proyek_daerah.value?.id ?? '',
    alamat: business.alamat.value,
    luas_tanah: business.luas_tanah.value,
    // The unit on the page is the only one there is.
    satuan: '',
    jumlah_tki_l: business.jumlah_tki_l.value,
    jenis_produksi: business.jenis_produksi.value,
    kapasitas: business.kapasitas.value ?? undefined,
  };
}

/**
 * The phone field must hold the number without its country code: "81234567" goes out as
 * "6281234567". The date is sent year first, so 5 March 1990 is "1990-03-05".
 */
const personalBody = (form: PersonalForm) => ({
  nama: form.nama.value,
  nomor_induk: form.nomor_induk.value,
  tanggal_lahir: formatDate(form.tanggal_lahir.value, 'YYYY-MM-DD'),
  jenis_kelamin: form.jenis_kelamin.value,
  telp: `62${form.telp.value}`,
  daerah_id: form.daerah.value?.id ?? '',
});
