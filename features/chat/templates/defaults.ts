import type { NewTemplate } from './actionTypes';

/** What a seller without any template begins with. */
export const defaultTemplateChat: NewTemplate[] = [
  { order: 1, template: 'Ada yang bisa kami bantu?' },
  { order: 2, template: 'Produk ini masih tersedia.' },
  { order: 3, template: 'Pesananmu diproses! Kami akan segera mengirimnya.' },
  { order: 4, template: 'Terima kasih atas pembayarannya!' },
  { order: 5, template: 'Maaf, silakan kirim foto produk untuk pengecekan.' },
  { order: 6, template: 'Baik, kami tunggu pesanan selanjutnya.' },
  { order: 7, template: 'Senang bisa membantu Anda!' },
];
