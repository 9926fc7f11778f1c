/** The documents that financing asks for, as the marketplace and the seller name them. */
export const documentFinancing = [
  { id: 'identity_file', name: 'KTP' },
  { id: 'npwp_file', name: 'NPWP' },
  { id: 'nib_file', name: 'NIB' },
  { id: 'siup_file', name: 'SIUP' },
  { id: 'tdp_file', name: 'TDP' },
  { id: 'akta_pendirian_file', name: 'Akta Pendirian berikut Pengesahan' },
  { id: 'akta_penyesuaian_file', name: 'Akta Penyesuaian berikut Pengesahan' },
  { id: 'sk_menhumkam', name: 'SK Kemenkumham' },
] as const;

/**
 * Counted from 0 like `Date.getMonth()`, so index 4 is 'Mei'. The single spaces are what `split`
 * cuts at.
 */
export const months = 'Jan Feb Mar Apr Mei Jun Jul Agu Sep Okt Nov Des'.split(' ');

/**
 * `id` and `name` hold the same text, so rewording an entry here changes its id as well.
 */
export const filterStatusDashboard = [
  'Pesanan Baru',
  'Pesanan Diproses',
  'Pesanan Dikirim',
  'Pesanan Diterima',
  'Penagihan',
  'Menunggu Pembayaran',
  'Pembayaran Terverifikasi',
  'Selesai',
].map((name) => ({ id: name, name }));
