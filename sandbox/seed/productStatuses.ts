/** The states of a product; the product list has a tab for each. */
export const PRODUCT_STATUS = {
  active: { id: 2, name: 'Aktif' },
  inactive: { id: 3, name: 'Tidak Aktif' },
  revision: { id: 4, name: 'Perlu Revisi' },
  inReview: { id: 5, name: 'Menunggu Verifikasi' },
  blocked: { id: 6, name: 'Diblokir' },
};
