/** How far a movement of the balance has come, in the order in which the filter offers it. */
export const STATUSES = {
  Submitted: 'Diajukan',
  Processing: 'Diproses',
  Success: 'Selesai',
  Rejected: 'Ditolak',
  Failed: 'Gagal',
};
