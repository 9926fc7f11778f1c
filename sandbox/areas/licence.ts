/*
 * Takes a seller's application for a business licence and offers the searchable lists of regions
 * and KBLI codes behind it. received reads the fields, swaps the sent keys for their records and
 * sets the status to IN_REVIEW. The account holds one submission, which can be created once and
 * replaced when its status is REFUSED.
 */
import type { Context } from 'hono';
import { nowText } from '../clock.ts';
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { contains, ok, page, Refusal } from '../reply.ts';
import { KBLI, REGIONS } from '../seed/licence.ts';
import type { NibSubmission } from '../seed/types.ts';

export const IN_REVIEW = 'Sedang Direview';
export const REFUSED = 'Ditolak';

/** The application for a business licence (NIB): one for each seller, and again after a refusal. */
export function licence(api: Api) {
  api.get('/seller/get-seller-nib', (c) => ok(c, c.var.account.licence.submission ?? {}));

  api.post('/seller/create-seller-nib', async (c) => {
    const { licence } = c.var.account;
    if (licence.submission) throw new Refusal('Pengajuan NIB sudah ada');
    licence.submission = await received(c);
    return ok(c);
  });

  api.patch('/seller/update-seller-nib', async (c) => {
    const { licence } = c.var.account;
    // With no submission the status is undefined, so this refuses too: the first one has to come
    // through create.
    if (licence.submission?.status !== REFUSED) {
      throw new Refusal('Pengajuan NIB tidak dapat diubah');
    }
    // Replaces the whole submission, so the status goes back to IN_REVIEW. If received throws, the
    // refused one stays.
    licence.submission = await received(c);
    return ok(c);
  });

  api.get('/nib/address', (c) => ok(c, page(c, 'nibAddress', matching(REGIONS, c))));
  api.get('/nib/kbli', (c) => ok(c, page(c, 'nibKbli', matching(KBLI, c))));
}

/**
 * Joins the values of a row into one text, so the keyword is looked for in the whole row, not in
 * one column.
 */
const matching = <Row extends object>(rows: readonly Row[], c: Context) =>
  rows.filter((row) => contains(Object.values(row).join(' '), c.req.query('keyword')));

/** The keys become the records that they stand for. */
async function received(c: Context): Promise<NibSubmission> {
  const { daerah_id, proyek_daerah_id, kbli, ...values } = await input(c, {
    nama: 'text',
    nomor_induk: 'text',
    tanggal_lahir: 'text',
    jenis_kelamin: 'text',
    telp: 'text',
    daerah_id: 'text',
    total_modal_dasar: 'number',
    kbli: 'text',
    id_ruang_lingkup: 'text',
    proyek_daerah_id: 'text',
    alamat: 'text',
    luas_tanah: 'text',
    satuan: 'text?',
    jumlah_tki_l: 'text',
    jenis_produksi: 'text',
    kapasitas: 'number',
  });
  return {
    ...values,
    daerah_id: regionOf(daerah_id),
    proyek_daerah_id: regionOf(proyek_daerah_id),
    kbli: KBLI.find((entry) => entry.kbli === kbli) ?? unknown('KBLI'),
    status: IN_REVIEW,
    createdAt: nowText(),
  };
}

const regionOf = (id: string) =>
  REGIONS.find(({ region_id }) => region_id === id) ?? unknown('Kelurahan');

/**
 * The return type never lets it stand after ??, where the result keeps the type of the record
 * found.
 */
function unknown(what: string): never {
  throw new Refusal(`${what} tidak dikenal`);
}
