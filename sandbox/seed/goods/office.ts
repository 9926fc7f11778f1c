/** How the lines are read: `products.ts`. */
export const office = `
# Buku dan Agenda
buku-agenda | Buku Agenda Sampul Batik | 48000 | pcs | 220 | 350 | 22x15x2 | buku-agenda | Isi 200 halaman kertas daur ulang bergaris, sampul kain batik, dengan pita pembatas.
buku-tulis | Buku Tulis 58 Lembar Isi 10 | 42500 | pak | 460 | 1100 | 21x16x5 | notebook | Kertas 60 gram yang halus dan tidak tembus tinta, sampul tebal, isi sepuluh buku.
buku-kas | Buku Kas Folio 100 Lembar | 28500 | pcs | 190 | 620 | 33x22x2 | ledger | Buku besar bergaris kolom debet dan kredit, jilid kain, tahan dipakai sepanjang tahun.
kalender-meja | Kalender Meja Cetak Logo | 24000 | pcs | 500 | 200 | 21x15x3 | spiral-calendar | Tiga belas lembar cetak warna dengan logo perusahaan, dudukan karton tebal.
# Pulpen dan Pensil
pulpen-gel | Pulpen Gel Hitam Isi 12 | 36000 | lusin | 640 | 150 | 16x10x2 | pen | Tinta gel yang cepat kering dengan ujung 0,5 mm, nyaman untuk menulis lama.
pulpen-bambu | Pulpen Bambu Ukir Nama | 17500 | pcs | 380 | 25 | 15x3x2 | fountain-pen | Badan bambu yang dihaluskan, nama atau logo diukir dengan laser, isi ulang standar.
pensil-2b | Pensil 2B Isi 12 | 26500 | lusin | 410 | 90 | 18x6x2 | pencil | Untuk ujian dan menggambar, mudah dihapus, kayu jelutung yang tidak mudah patah.
krayon | Krayon 24 Warna | 33000 | kotak | 155 | 280 | 20x14x2 | crayon | Warna pekat dan tidak beracun, mudah dipegang anak, dalam kotak plastik yang kuat.
spidol-papan | Spidol Papan Tulis Isi 12 | 84000 | lusin | 230 | 320 | 15x12x4 | pen | Tinta mudah dihapus dan tidak berbau, ujung bulat 2 mm, hitam, biru atau merah.
# Map dan Arsip
map-dokumen | Map Dokumen Kain Tenun | 72000 | pcs | 90 | 200 | 33x25x2 | map-dokumen | Ukuran A4 dengan penutup kancing dan lapisan dalam katun, tenun dari perajin Troso.
map-plastik | Map Plastik Kancing Isi 12 | 31000 | lusin | 350 | 420 | 35x25x3 | file-folder | Ukuran folio, plastik tebal tembus pandang dalam empat warna, kancing kuat.
ordner | Ordner Folio Punggung 7 cm | 26500 | pcs | 280 | 480 | 35x29x7 | card-file-box | Karton tebal berlapis kertas linen, mekanik besi, muat sampai 500 lembar.
papan-jepit | Papan Jepit Kayu A4 | 19500 | pcs | 160 | 260 | 32x23x1 | clipboard | Papan serat kayu yang dihaluskan dengan penjepit besi, ringan untuk dibawa ke lapangan.
kotak-arsip | Kotak Arsip Karton Isi 10 | 92500 | pak | 134 | 3200 | 42x32x12 | card-index-dividers | Karton gelombang tebal dengan label isi, tahan lembap dan dapat ditumpuk lima susun.
# Kertas Cetak
kertas-a4 | Kertas HVS A4 70 Gram 1 Rim | 49500 | rim | 720 | 2200 | 30x21x5 | page-facing-up | 500 lembar kertas putih yang tidak mudah macet di pencetak dan mesin fotokopi.
kertas-f4 | Kertas HVS F4 70 Gram 1 Rim | 55500 | rim | 530 | 2500 | 33x22x5 | page-facing-up | 500 lembar ukuran folio untuk surat dinas, permukaan halus, cetak dua sisi.
kertas-seni | Kertas Daur Ulang Serat Pisang | 3500 | lembar | 950 | 30 | 60x40x1 | scroll | Kertas buatan tangan bertekstur serat pisang untuk sertifikat, undangan dan kerajinan.
# Amplop dan Label
amplop-putih | Amplop Putih Isi 100 | 21000 | kotak | 340 | 450 | 24x12x6 | envelope | Ukuran 110 kali 230 mm dengan perekat siap pakai, kertas 80 gram yang tidak tembus.
amplop-coklat | Amplop Cokelat Folio Isi 50 | 38500 | pak | 210 | 900 | 36x25x4 | envelope | Kertas samson tebal untuk berkas ukuran folio, kuat untuk pengiriman lewat pos.
label-harga | Label Stiker Harga Isi 10 Gulung | 27000 | pak | 175 | 250 | 15x10x5 | label | Stiker berukuran 21 kali 12 mm untuk alat label harga, lem kuat dan mudah dilepas.
# Peralatan Meja
stapler | Stapler Besi dan Isi Staples | 34500 | set | 145 | 260 | 15x8x4 | paperclip | Menjepit sampai 20 lembar, badan besi, sudah termasuk satu kotak isi ukuran 10.
klip-kertas | Klip Kertas Warna Isi 200 | 14500 | kotak | 420 | 130 | 9x7x4 | linked-paperclips | Kawat berlapis vinil yang tidak berkarat dan tidak menggores kertas, lima warna.
gunting | Gunting Baja Tahan Karat | 22500 | pcs | 195 | 110 | 21x8x2 | scissors | Bilah baja 18 cm dengan pegangan empuk, tajam untuk kertas, kain tipis dan pita.
penggaris | Penggaris Besi 30 cm | 9500 | pcs | 310 | 45 | 32x4x1 | straight-ruler | Baja tahan karat dengan skala sentimeter dan inci yang diukir, tidak mudah pudar.
paku-payung | Paku Payung Warna Isi 100 | 8500 | kotak | 270 | 60 | 7x5x3 | pushpin | Kepala plastik yang mudah dicabut, jarum baja tajam untuk papan gabus dan styrofoam.
tempat-sampah-meja | Tempat Sampah Meja Jaring Besi | 39500 | pcs | 88 | 600 | 26x26x28 | wastebasket | Jaring besi berlapis cat hitam, isi 10 liter, ringan dan mudah dibersihkan.
stempel | Stempel Otomatis Cetak Nama | 65000 | pcs | 999 | 80 | 7x4x4 | memo | Teks sampai lima baris dengan bantalan tinta yang bisa diisi ulang, jadi dalam satu hari.
`;
