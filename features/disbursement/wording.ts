/** The texts of the sheets around the bank account and the withdrawal; each flow changes a copy. */
export const UI_WORDING = {
  warningInfoTitle: 'Refund',
  warningInfoDesc:
    'Saldo Pendapatan berasal dari akumulasi nominal transaksi yang gagal. Anda bisa melakukan penarikan Saldo Pendapatan menuju rekening bank Anda.',
  withdrawBalance: 'Tarik Saldo',
  addedAccountSuccessfully: 'Rekening Anda Berhasil Ditambahkan!',
  addedAccountSuccessfullyDesc:
    'Rekening yang Anda tambahkan bisa digunakan untuk transaksi maupun pencairan dana pendapatan',
  bottomSheetTitle: 'Tambahkan Rekening',
  /** The status of an account check that still runs. */
  PENDING: 'PENDING',
  wrongAccountNumber: 'Nomor Rekening Salah',
  emptyAccountNumber: 'Nomor Rekening Wajib Diisi',
  /** The code with which the password check refuses what was typed. */
  inputCode: 400,
  /** The marketplace's text for a wrong password. */
  passwordDoNotMatch: 'Password tidak cocok',
  exitConfirmation: 'Apakah Anda Yakin Keluar Dari Halaman ini ?',
  exitConfirmationDesc:
    'Perubahan nomor handphone akan dilakukan di halaman profil, proses tambah rekening belum bisa dilanjutkan sampai Anda menyelesaikan perubahan nomor handphone Anda',
  imSure: 'Ya, Saya Yakin',
  back: 'Kembali',
  changeAccountSuccessfully: 'Rekening Anda Berhasil Diubah!',
  changeAccountSuccessfullyDesc: 'Berhasil melakukan perubahan pada nomor rekening Anda',
  callCs: 'Hubungi CS',
  close: 'Tutup',
  withdrawFailed: 'Tarik Saldo Gagal',
  withdrawFailedDesc:
    'Terjadi kesalahan saat menarik Saldo Pendapatan, hubungi CS untuk info lebih lanjut',
};
