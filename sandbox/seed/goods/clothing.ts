/** How the lines are read: `products.ts`. */
export const clothing = `
# Kemeja Batik
kemeja-batik | Kemeja Batik Lengan Panjang | 185000 | pcs | 3 | 300 | 30x25x4 | kemeja-batik | Katun primisima dengan motif kawung, dicap dengan tangan. Jahitan rapi, kancing batok kelapa.
kemeja-mega | Kemeja Batik Mega Mendung | 195000 | pcs | 48 | 300 | 30x25x4 | kemeja-batik | Motif awan khas Cirebon pada katun halus. Cocok untuk acara resmi maupun hari kerja.
kemeja-pendek | Kemeja Batik Lengan Pendek | 159000 | pcs | 85 | 260 | 30x25x4 | seragam-batik | Katun adem dengan saku dada, ukuran S sampai XXL. Warna tidak mudah luntur saat dicuci.
kemeja-anak | Kemeja Batik Anak | 89000 | pcs | 60 | 180 | 25x20x3 | seragam-batik | Untuk anak usia 4 sampai 12 tahun, bahan katun lembut yang nyaman dipakai seharian.
kemeja-lurik | Kemeja Lurik Klaten | 168000 | pcs | 52 | 290 | 30x25x4 | coat | Tenun lurik tangan dengan garis halus, adem dan makin lembut setelah dicuci.
# Kain Batik
kain-batik | Kain Batik Tulis Parang 2 Meter | 450000 | lembar | 24 | 400 | 30x25x4 | kain-batik | Batik tulis dengan pewarna alam dari kulit kayu tingi dan daun indigo, dikerjakan dua minggu.
kain-cap | Kain Batik Cap Kawung 2 Meter | 135000 | lembar | 110 | 350 | 30x25x3 | kain-batik | Katun prima dengan cap tembaga, lebar 115 cm. Siap dijahit menjadi kemeja atau rok.
kain-sogan | Kain Batik Sogan Solo 2,5 Meter | 320000 | lembar | 18 | 420 | 30x25x4 | kain-batik | Warna sogan cokelat keemasan khas Solo, kombinasi cap dan tulis pada katun sanforis.
# Blus dan Gaun
blus-batik | Blus Batik Kerah Shanghai | 175000 | pcs | 42 | 240 | 30x25x3 | kimono | Blus longgar dengan kancing depan, aman untuk ibu menyusui. Tersedia ukuran M sampai XL.
gaun-lurik | Gaun Lurik Lengan Tiga Perempat | 245000 | pcs | 27 | 380 | 30x25x4 | dress | Tenun lurik Klaten yang ditenun dengan alat tenun bukan mesin, jatuh dan tidak kaku.
kebaya-kutu | Kebaya Kutu Baru Katun | 265000 | pcs | 15 | 320 | 30x25x4 | sari | Kebaya klasik dengan bef depan, bahan katun paris yang adem untuk acara keluarga.
# Seragam Kerja
seragam-batik | Seragam Batik Kantor | 210000 | pcs | 160 | 320 | 30x25x4 | seragam-batik | Bordir logo instansi termasuk dalam harga. Ukuran diambil di tempat untuk pesanan di atas 50.
seragam-lapangan | Seragam Lapangan Drill | 198000 | pcs | 120 | 520 | 32x26x6 | coat | Bahan drill tebal dengan garis pemantul cahaya, saku berkancing, tahan dipakai di lapangan.
jas-lab | Jas Laboratorium Lengan Panjang | 145000 | pcs | 70 | 450 | 32x26x5 | lab-coat | Katun poliester putih yang mudah dicuci, tiga saku, untuk laboratorium sekolah dan klinik.
rompi-proyek | Rompi Proyek dengan Pemantul | 65000 | pcs | 240 | 180 | 28x22x3 | safety-vest | Jaring poliester berwarna terang dengan pita pemantul dua arah dan tempat kartu nama.
# Kaos dan Jaket
kaos-polos | Kaos Katun Combed 30s | 55000 | pcs | 480 | 170 | 28x22x2 | t-shirt | Katun combed 30s yang lembut, tidak mudah melar, tersedia dalam dua belas warna.
kaos-sablon | Kaos Sablon Logo Perusahaan | 78000 | pcs | 300 | 180 | 28x22x2 | t-shirt | Sablon plastisol satu warna di dada dan punggung, minimal pemesanan 24 potong.
kaos-olahraga | Kaos Olahraga Dry Fit | 85000 | pcs | 150 | 150 | 28x22x2 | running-shirt | Bahan berpori yang cepat kering, cocok untuk senam kantor dan kegiatan luar ruang.
celana-kerja | Celana Kerja Kain Twill | 165000 | pcs | 90 | 480 | 32x26x5 | jeans | Twill lentur yang tidak mudah kusut, pinggang dengan karet samping, enam ukuran.
# Tas
tas-blacu | Tas Blacu Seminar | 18500 | pcs | 900 | 90 | 38x35x1 | shopping-bags | Kain blacu tebal dengan tali panjang, sudah termasuk sablon satu warna untuk acara Anda.
ransel-laptop | Ransel Laptop Kanvas | 275000 | pcs | 34 | 850 | 45x32x12 | backpack | Muat laptop 15 inci, bagian dalam berlapis busa, dengan penutup hujan di saku bawah.
tas-kulit | Tas Selempang Kulit Sapi | 420000 | pcs | 12 | 700 | 28x22x8 | handbag | Kulit sapi asli Garut yang disamak nabati, warnanya makin dalam seiring pemakaian.
dompet-tenun | Dompet Tenun Sumba | 95000 | pcs | 55 | 120 | 20x10x2 | clutch-bag | Kain tenun Sumba dengan lapisan kulit sintetis, delapan tempat kartu dan satu ritsleting.
# Aksesori Busana
selendang | Selendang Tenun Ikat | 185000 | lembar | 38 | 200 | 28x22x3 | scarf | Tenun ikat Jepara dengan pewarna tekstil yang aman, panjang 180 cm, lebar 60 cm.
dasi-batik | Dasi Batik Sutra | 115000 | pcs | 46 | 60 | 20x10x3 | necktie | Sutra alam dengan motif truntum, dikemas dalam kotak, cocok sebagai cendera mata.
topi-bordir | Topi Bordir Logo | 42000 | pcs | 350 | 90 | 25x18x12 | billed-cap | Bordir komputer sampai enam warna, tali belakang dapat diatur, minimal 12 buah.
sepatu-safety | Sepatu Keselamatan Kulit | 385000 | pasang | 40 | 1400 | 33x22x13 | hiking-boot | Ujung baja dan sol antiselip, kulit sapi tebal, memenuhi standar keselamatan kerja.
sandal-kulit | Sandal Kulit Magetan | 135000 | pasang | 64 | 450 | 30x12x10 | thong-sandal | Buatan tangan perajin Magetan, alas empuk, nyaman dipakai berjalan jauh.
`;
