/** What each tab holds, in the order in which the marketplace sends them. */
export const walkthroughData = [
  {
    title: 'Status Saldo Masuk',
    desc: 'Pada status ini dana pendapatan sudah masuk ke menu Saldo Pendapatan dan bisa dicairkan ke rekening',
  },
  {
    title: 'Status Proses Pencairan',
    desc: 'Pada status ini dana pendapatan sedang diproses untuk dicairkan ke rekening Anda',
  },
  {
    title: 'Status Gagal Masuk Saldo Pendapatan',
    desc: 'Pada status ini dana Anda gagal untuk masuk ke menu Saldo Pendapatan',
  },
  {
    title: 'Status Gagal Dicairkan Ke Rekening',
    desc: 'Pada status ini dana Anda gagal untuk dicairkan ke rekening           ',
  },
  {
    title: 'Status Selesai',
    desc: 'Pada status ini proses pencairan dana sudah berhasil dan transaksi Anda selesai.',
  },
];
