/** Why an issued tax invoice is canceled, in the order in which the marketplace takes the reasons. */
export const REASON_LIST = [
  'Kalkulasi PPN tidak sesuai',
  'Kesalahan Nama Penandatangan',
  'Kesalahan Alamat',
  'Kesalahan NPWP',
  'Perubahan Item',
  'Perubahan Informasi Wajib Pajak',
  'Faktur Kadaluarsa',
].map((title) => ({ title, active: false }));
