/** How the lines are read: `products.ts`. Services weigh nothing and have no stock. */
export const services = `
# Pelatihan Keterampilan
pelatihan-batik | Pelatihan Membatik untuk Karyawan | 3500000 | sesi | 0 | 0 | - | pelatihan-batik | Satu hari untuk 20 peserta di kantor Anda, kain, malam dan canting disediakan.
pelatihan-kopi | Pelatihan Barista Dasar | 2750000 | sesi | 0 | 0 | - | hot-beverage | Dua hari untuk sepuluh peserta, dari memilih biji sampai menyeduh, dengan sertifikat.
pelatihan-jahit | Pelatihan Menjahit Tingkat Pemula | 4200000 | paket | 0 | 0 | - | sewing-needle | Delapan pertemuan untuk lima belas peserta, mesin jahit dan bahan disediakan.
# Pelatihan Perkantoran
pelatihan-excel | Pelatihan Lembar Kerja untuk Staf | 3250000 | sesi | 0 | 0 | - | bar-chart | Rumus, tabel dan grafik untuk laporan bulanan, satu hari untuk 20 peserta.
pelatihan-k3 | Pelatihan Pertolongan Pertama | 5500000 | sesi | 0 | 0 | - | stethoscope | Instruktur bersertifikat, praktik dengan boneka peraga, satu hari untuk 25 peserta.
pelatihan-publik | Pelatihan Berbicara di Depan Umum | 4800000 | sesi | 0 | 0 | - | microphone | Latihan dengan rekaman video dan umpan balik pribadi, dua hari untuk 12 peserta.
# Desain
desain-logo | Desain Logo dan Panduan Merek | 2500000 | paket | 0 | 0 | - | artist-palette | Tiga usulan, tiga kali revisi, hasil akhir dalam semua format dengan buku panduan.
foto-produk | Foto Produk 30 Gambar | 1800000 | paket | 0 | 0 | - | camera-with-flash | Latar putih dan latar suasana, penyuntingan warna, selesai dalam lima hari kerja.
# Percetakan
cetak-brosur | Cetak Brosur Lipat Tiga 500 Lembar | 875000 | paket | 0 | 0 | - | newspaper | Kertas art 150 gram dua sisi warna penuh, pemeriksaan berkas gratis.
cetak-spanduk | Cetak Spanduk per Meter | 28000 | meter | 0 | 0 | - | placard | Bahan flexi 280 gram dengan cetak tahan cuaca, mata ayam di setiap sudut.
# Kebersihan Gedung
bersih-kantor | Kebersihan Kantor Bulanan | 3900000 | bulan | 0 | 0 | - | broom | Satu petugas setiap hari kerja dengan alat dan bahan, untuk kantor sampai 200 meter persegi.
cuci-karpet | Cuci Karpet dan Kursi Kantor | 18500 | meter | 0 | 0 | - | bubbles | Pencucian dengan mesin ekstraktor di tempat, kering dalam enam jam, tanpa bau.
basmi-hama | Pengendalian Hama Gedung | 1250000 | kunjungan | 0 | 0 | - | bug | Penyemprotan dan umpan yang aman untuk ruang kantor, garansi tiga bulan.
# Perawatan Alat
servis-ac | Servis AC Berkala | 85000 | unit | 0 | 0 | - | snowflake | Cuci filter dan evaporator, pemeriksaan tekanan freon, laporan untuk setiap unit.
servis-komputer | Perawatan Komputer Kantor | 150000 | unit | 0 | 0 | - | desktop-computer | Pembersihan, pembaruan perangkat lunak dan cadangan data, dikerjakan di tempat.
# Katering
katering-rapat | Katering Rapat per Orang | 48000 | orang | 0 | 0 | - | fork-and-knife-with-plate | Prasmanan lima menu dengan peralatan dan petugas, minimal 30 orang.
tumpeng | Tumpeng Syukuran 25 Orang | 1150000 | paket | 0 | 0 | - | cooked-rice | Nasi kuning dengan tujuh lauk di atas tampah, diantar dan ditata di tempat acara.
# Acara
dekorasi-acara | Dekorasi Panggung Acara | 6500000 | paket | 0 | 0 | - | confetti-ball | Latar panggung 6 meter, bunga segar dan tata cahaya, pasang dan bongkar termasuk.
sewa-suara | Sewa Tata Suara Sehari | 1750000 | hari | 0 | 0 | - | speaker-high-volume | Dua pengeras suara aktif, empat mikrofon nirkabel dan seorang operator.
# Transportasi
sewa-truk | Sewa Truk Boks dengan Sopir | 950000 | hari | 0 | 0 | - | delivery-truck | Muatan sampai 2 ton untuk Jabodetabek, termasuk bahan bakar dan dua pembantu angkut.
# Teknologi Informasi
kelola-medsos | Pengelolaan Media Sosial Usaha | 2200000 | bulan | 0 | 0 | - | mobile-phone | Dua belas unggahan sebulan dengan desain dan teks, laporan jangkauan di akhir bulan.
buat-situs | Pembuatan Situs Profil Usaha | 4500000 | paket | 0 | 0 | - | globe-with-meridians | Lima halaman yang rapi di ponsel, alamat dan hosting satu tahun, pelatihan singkat.
`;
