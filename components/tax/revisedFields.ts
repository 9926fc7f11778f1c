import { initialForm, type FormOf } from '../../foundation/form/formState';
import type { TaxInvoiceData } from '../../services/types/tax';

/** What the seller can correct, in the order of the summary. */
const REVISED = [
  'npwp_seller_name',
  'npwp_buyer_name',
  'npwp_seller_address',
  'npwp_buyer_address',
  'signer',
  'transaction_code',
] as const;

const textOf = (value?: string | number) => String(value ?? '');

const fieldOf = (label: string, value?: string | number, placeholder = '') => ({
  ...initialForm,
  label,
  placeholder,
  value: textOf(value),
});

/** The fields of a tax invoice, in their order on the page. All of them are sent, so none may be empty. */
export const taxInvoiceForm = (data: TaxInvoiceData) => ({
  npwp_seller_name: fieldOf('Nama Penjual', data.npwp_seller_name, 'Masukkan nama penjual'),
  npwp_seller_address: fieldOf(
    'Alamat Penjual',
    data.npwp_seller_address,
    'Masukkan alamat penjual',
  ),
  npwp_buyer_name: fieldOf('Nama Pembeli', data.npwp_buyer_name, 'Masukkan nama pembeli'),
  npwp_buyer_address: fieldOf('Alamat Pembeli', data.npwp_buyer_address, 'Masukkan alamat pembeli'),
  signer: fieldOf('Penandatangan', data.signer, 'Masukkan nama penandatangan'),
  transaction_code: fieldOf('Jenis Transaksi', data.transaction_code),
  tarif_ppn: fieldOf('Tarif PPN', data.tarif_ppn, 'Masukkan tarif ppn'),
  reference: fieldOf('Referensi', data.reference),
});

type TaxForm = FormOf<ReturnType<typeof taxInvoiceForm>>;

/** What is sent: corrected or not, all of it. */
export function revisionOf(form: TaxForm): TaxInvoiceData {
  const values = Object.entries(form).map(([key, { value }]) => [key, value]);
  return { ...Object.fromEntries(values), tarif_ppn: Number(form.tarif_ppn.value) };
}

/** The tax office's codes of transactions that can be chosen. */
export const trxType = ['01', '02', '03', '04', '05', '06', '09'].map((code) => ({
  label: code,
  value: code,
}));

export type Correction = { key: string; title?: string; before: string; after: string };

export const correctionsOf = (form: TaxForm, data: TaxInvoiceData): Correction[] =>
  REVISED.map((key) => ({
    key,
    title: form[key].label,
    before: textOf(data[key]),
    after: form[key].value,
  })).filter(({ before, after }) => before !== after);
