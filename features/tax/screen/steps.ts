/** What the walkthrough's bubbles say, by step. */
export const STEP_TEXT: Readonly<Record<number, string>> = {
  1: 'Untuk menambah nomor NSFP, pilih Tambah NSFP.',
  2: 'Pilih metode input NSFP,\n- Satuan: input hanya 1 nomor\n- Banyak Sekaligus: input lebih dari 1 nomor\n\nPastikan menginput juga tanggal dan nomor NSFP yang akan digunakan.',
  3: 'Jika akan menginput banyak sekaligus, input nomor awal dan nomor akhir saja. Maka semua nomor diantara kedua nomor ini akan masuk secara otomatis.',
  4: 'Setelah selesai input, nomor NSFP akan tampil di daftar ini. Pengguna dapat menghapus nomor NSFP yang batal digunakan di platform Vorna.',
  5: 'NSFP yang sudah digunakan secara otomatis untuk transaksi akan ditampilkan pada tab ini. Pengguna dapat melihat detail transaksi yang berkaitan dengan nomor NSFP tertentu.',
};
