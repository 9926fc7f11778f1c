/** How the lines are read: `products.ts`. */
export const household = `
# Alat Kebersihan
sapu-ijuk | Sapu Ijuk Gagang Rotan | 24500 | pcs | 230 | 550 | 130x28x5 | broom | Ijuk aren pilihan yang diikat rapat, tidak mudah rontok, gagang rotan yang ringan.
ember | Ember Plastik 20 Liter | 36500 | pcs | 175 | 900 | 35x35x35 | bucket | Plastik tebal yang tidak mudah pecah dengan gagang besi dan ukuran isi di dalam.
spons-cuci | Spons Cuci Piring Isi 10 | 19500 | pak | 340 | 150 | 22x12x8 | sponge | Satu sisi lembut dan satu sisi kasar, tidak menggores wajan antilengket.
tempat-sampah | Tempat Sampah Injak 30 Liter | 189000 | pcs | 46 | 2600 | 38x35x58 | wastebasket | Tutup yang menutup pelan dan ember dalam yang bisa diangkat, untuk pantri dan toilet.
sikat-toilet | Sikat dan Pompa Toilet | 48500 | set | 87 | 600 | 42x16x14 | plunger | Sikat berdiri dengan wadah tertutup dan pompa karet tebal, gagang tahan karat.
lap-pel | Kain Pel Serat Mikro Isi 3 | 54000 | pak | 119 | 450 | 30x22x6 | bucket | Serat mikro yang menyerap air tujuh kali beratnya, tidak meninggalkan bulu di lantai.
# Bahan Pembersih
sabun-tangan | Sabun Cuci Tangan Sereh 5 Liter | 98500 | jeriken | 112 | 5200 | 30x19x14 | lotion-bottle | Wangi sereh dengan pelembap gliserin, isi ulang untuk sekitar 2.500 kali cuci tangan.
pembersih-lantai | Pembersih Lantai Pinus 5 Liter | 76000 | jeriken | 138 | 5200 | 30x19x14 | bubbles | Membunuh kuman dan cepat kering, satu tutup botol cukup untuk seember air.
sabun-cuci | Sabun Cuci Piring Jeruk Nipis 4 Liter | 64500 | jeriken | 154 | 4200 | 28x18x13 | soap | Menghilangkan lemak dan bau amis, lembut di tangan, busa mudah dibilas.
# Tisu dan Kertas
tisu-gulung | Tisu Gulung Isi 12 | 52500 | pak | 265 | 1400 | 40x30x12 | roll-of-paper | Dua lapis dari serat bambu yang mudah larut, lembut dan tidak berdebu.
tisu-meja | Tisu Meja 250 Lembar Isi 4 | 47000 | pak | 248 | 900 | 24x20x12 | roll-of-paper | Dua lapis yang kuat saat basah, tanpa pewangi, cocok untuk meja rapat dan tamu.
# Alat Makan
piring-rotan | Piring Rotan Lidi Isi 12 | 84000 | lusin | 96 | 1100 | 26x26x14 | fork-and-knife-with-plate | Anyaman lidi kelapa untuk hidangan dengan alas daun, ringan dan mudah ditumpuk.
sendok-kayu | Set Sendok Garpu Kayu Sonokeling | 58500 | set | 128 | 140 | 24x8x3 | spoon | Empat pasang dalam kantong kain, dihaluskan dengan minyak yang aman untuk makanan.
gelas-belimbing | Gelas Kaca Belimbing Isi 12 | 72500 | lusin | 82 | 3600 | 32x24x13 | tumbler-glass | Gelas tebal 250 ml yang tahan air panas, dikemas dengan sekat karton.
botol-minum | Botol Minum Baja 600 ml | 118000 | pcs | 143 | 380 | 8x8x26 | cup-with-straw | Dinding ganda yang menjaga dingin 24 jam, logo perusahaan dapat diukir dengan laser.
# Alat Masak
wajan | Wajan Besi Cor 30 cm | 245000 | pcs | 32 | 2900 | 45x32x10 | shallow-pan-of-food | Panas merata dan makin antilengket seiring pemakaian, dengan dua pegangan.
pisau-dapur | Pisau Dapur Baja Tempa | 128000 | pcs | 51 | 260 | 33x7x3 | kitchen-knife | Ditempa tangan di Ciwidey, bilah 18 cm, gagang kayu sonokeling dengan sarung.
talenan | Talenan Kayu Mahoni | 74000 | pcs | 67 | 1100 | 38x25x3 | wood | Satu potong kayu tanpa sambungan, dioles minyak kelapa, dengan lubang gantungan.
# Perlengkapan Rumah
payung-golf | Payung Golf Cetak Logo | 68500 | pcs | 215 | 550 | 100x7x7 | umbrella | Diameter 120 cm dengan rangka serat kaca, cetak logo di dua sisi untuk 50 buah.
jam-dinding | Jam Dinding Kayu Jati | 165000 | pcs | 39 | 800 | 31x31x5 | mantelpiece-clock | Mesin sapu yang tidak berdetik, angka diukir, diameter 30 cm, baterai disertakan.
set-mandi | Set Perlengkapan Mandi Tamu Isi 50 | 212500 | kotak | 87 | 2400 | 40x30x20 | toothbrush | Sikat gigi bambu, pasta dan sabun kecil dalam kantong kertas untuk penginapan.
cermin-rotan | Cermin Bulat Bingkai Rotan | 215000 | pcs | 19 | 2100 | 52x52x6 | mirror | Diameter 50 cm dengan bingkai rotan bermotif matahari, pengait sudah terpasang.
pengharum | Pengharum Ruangan Daun Sirih 250 ml | 43500 | botol | 136 | 320 | 6x6x20 | lotus | Semprotan dengan minyak atsiri sirih dan melati, tanpa alkohol, untuk 800 kali semprot.
# Tanaman dan Taman
bibit-cabai | Bibit Cabai Rawit Isi 10 | 35000 | pak | 78 | 900 | 30x20x20 | seedling | Bibit umur 30 hari dalam polibag kecil, mulai berbuah tiga bulan setelah tanam.
tanaman-meja | Tanaman Meja Sirih Gading | 48000 | pot | 54 | 1200 | 15x15x25 | potted-plant | Tumbuh di ruangan teduh dan cukup disiram dua kali seminggu, pot keramik putih.
kaktus-mini | Kaktus Mini Cendera Mata | 15500 | pot | 310 | 180 | 7x7x10 | cactus | Kaktus hidup dalam pot gerabah dengan label nama, untuk hadiah pernikahan dan seminar.
pupuk-organik | Pupuk Kandang Organik 10 Kg | 32500 | karung | 166 | 10100 | 50x35x12 | herb | Kotoran kambing yang difermentasi 60 hari, tidak berbau dan siap dipakai.
# Barang Promosi
gantungan-kunci | Gantungan Kunci Kayu Ukir | 6500 | pcs | 999 | 15 | 8x4x1 | key | Bentuk bebas dari kayu jati belanda, ukir dua sisi, minimal pemesanan 100 buah.
kartu-nama | Tanda Pengenal dan Tali Isi 50 | 187500 | pak | 72 | 1200 | 30x20x10 | identification-card | Cetak warna dua sisi pada PVC dengan tali tisu 2 cm, data dikirim lewat berkas.
balon-acara | Dekorasi Balon Acara Kantor | 95000 | set | 44 | 300 | 30x20x6 | balloon | Seratus balon dengan warna pilihan, pompa tangan dan pita, untuk satu latar foto.
pin-enamel | Pin Logam Enamel | 12500 | pcs | 850 | 12 | 4x4x1 | rosette | Cetakan logam dengan enamel lembut lima warna, minimal 100 buah, jadi dalam dua minggu.
# Barang Unik Nusantara
kotak-kejutan | Kotak Kejutan Produk Daerah | 150000 | kotak | 65 | 1500 | 30x22x15 | package | Lima produk pilihan dari satu daerah yang berganti setiap bulan, dengan kartu cerita.
`;
