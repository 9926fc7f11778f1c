/** How the lines are read: `products.ts`. */
export const food = `
# Kopi
kopi-gayo | Kopi Arabika Gayo 250 Gram | 82000 | pak | 130 | 270 | 20x10x7 | hot-beverage | Arabika dari dataran tinggi Gayo, dipetik merah dan disangrai sedang, giling atau biji.
kopi-toraja | Kopi Arabika Toraja 250 Gram | 89000 | pak | 74 | 270 | 20x10x7 | hot-beverage | Rasa cokelat dan rempah dengan keasaman rendah, disangrai setiap Senin dan Kamis.
kopi-lampung | Kopi Robusta Lampung 500 Gram | 62000 | pak | 165 | 520 | 25x14x8 | hot-beverage | Robusta petik merah yang pekat, cocok untuk kopi tubruk dan kopi susu di pantri kantor.
kopi-bubuk | Kopi Bubuk | 15000 | pak | 5 | 110 | 14x9x4 | hot-beverage | Seratus gram robusta giling halus, dikemas kecil untuk dijual langsung di toko dan bazar.
# Teh dan Jamu
teh-melati | Teh Melati Tubruk 500 Gram | 34000 | pak | 185 | 520 | 24x14x8 | teacup-without-handle | Daun teh Pekalongan dengan bunga melati segar, harum dan sepat ringan.
teh-celup | Teh Celup Hijau Isi 50 | 28500 | kotak | 220 | 140 | 15x13x7 | teacup-without-handle | Teh hijau dari kebun di kaki Gunung Lawu, kantong tanpa klip besi.
jahe-merah | Jahe Merah Instan 350 Gram | 42000 | jar | 118 | 480 | 10x10x15 | ginger-root | Sari jahe merah dan gula aren tanpa pengawet, menghangatkan badan di musim hujan.
kunyit-asam | Jamu Kunyit Asam 1 Liter | 38000 | botol | 44 | 1080 | 9x9x27 | tropical-drink | Diperas segar setiap pagi tanpa pengawet, simpan dalam lemari pendingin maksimal 5 hari.
# Keripik dan Kerupuk
keripik-pisang | Keripik Pisang Cokelat 200 Gram | 24000 | pak | 260 | 220 | 24x16x7 | banana | Pisang kepok Lampung yang diiris tipis dan dibalut bubuk cokelat, renyah dan manis.
keripik-singkong | Keripik Singkong Balado 250 Gram | 22000 | pak | 310 | 270 | 26x17x7 | hot-pepper | Bumbu balado dari cabai segar, pedas sedang, digoreng dengan minyak kelapa.
keripik-tempe | Keripik Tempe Malang 200 Gram | 21500 | pak | 195 | 220 | 24x16x7 | rice-cracker | Tempe kedelai lokal dengan daun jeruk, tipis dan gurih, khas Sanan Malang.
kerupuk-udang | Kerupuk Udang Sidoarjo 500 Gram | 47500 | pak | 142 | 520 | 28x20x7 | shrimp | Udang segar dengan kadar tinggi, masih mentah, mengembang dua kali saat digoreng.
# Kue dan Roti
nastar | Nastar Nanas Stoples 500 Gram | 95000 | jar | 56 | 650 | 14x14x12 | cookie | Selai nanas buatan sendiri dengan mentega asli, tahan sebulan dalam stoples tertutup.
kue-lapis | Kue Lapis Legit Loyang 20 cm | 325000 | loyang | 12 | 1300 | 23x23x9 | birthday-cake | Dua puluh lapis dengan kayu manis dan cengkih, dipanggang sesuai pesanan.
roti-sobek | Roti Sobek Pandan | 18500 | pcs | 38 | 350 | 24x12x9 | bread | Empuk dengan isi srikaya pandan, dipanggang setiap pagi, tahan tiga hari.
bakpia | Bakpia Kacang Hijau Isi 20 | 42000 | kotak | 172 | 600 | 24x17x5 | cookie | Kulit tipis dengan isi kacang hijau kupas, dipanggang hangat pada hari pengiriman.
dodol-garut | Dodol Garut Aneka Rasa 400 Gram | 31500 | pak | 189 | 430 | 22x15x4 | candy | Dimasak delapan jam dengan santan segar, empat rasa dalam satu pak, tanpa pengawet.
# Kacang dan Cokelat
kacang-mete | Kacang Mete Panggang 250 Gram | 68000 | pak | 98 | 270 | 20x14x6 | peanuts | Mete Wonogiri yang dipanggang tanpa minyak dengan sedikit garam laut.
cokelat-batang | Cokelat Hitam 70% Bali 75 Gram | 45000 | pcs | 134 | 85 | 17x8x1 | chocolate-bar | Biji kakao Jembrana yang difermentasi penuh, gula kelapa organik, tanpa susu.
# Beras dan Gula
beras-pandan | Beras Pandan Wangi 5 Kg | 89500 | karung | 150 | 5050 | 45x28x9 | sheaf-of-rice | Pandan wangi asli Cianjur dari panen terbaru, pulen dan harum tanpa pewangi.
beras-merah | Beras Merah Organik 1 Kg | 32000 | pak | 122 | 1020 | 24x15x6 | cooked-rice | Ditanam tanpa pestisida di Tabanan, kaya serat, rendam satu jam sebelum dimasak.
gula-aren | Gula Aren Cetak 500 Gram | 27500 | pak | 205 | 520 | 16x10x7 | honey-pot | Nira aren murni dari Lebak yang dimasak dengan kayu bakar, tanpa campuran gula pasir.
# Bumbu dan Sambal
sambal-roa | Sambal Roa Manado 150 Gram | 39500 | jar | 147 | 260 | 8x8x10 | hot-pepper | Ikan roa asap dengan cabai rawit, pedas dan gurih, tahan enam bulan sebelum dibuka.
bumbu-rendang | Bumbu Rendang Siap Masak 250 Gram | 32500 | pak | 163 | 270 | 18x12x4 | curry-rice | Untuk 1 kg daging, rempah segar tanpa penyedap, tinggal ditambah santan.
garam-laut | Garam Laut Amed 250 Gram | 26000 | pak | 177 | 260 | 15x10x5 | salt | Dijemur dalam batang kelapa di pantai Amed, butiran renyah untuk taburan.
minyak-kelapa | Minyak Kelapa Murni 500 ml | 72000 | botol | 91 | 560 | 8x8x22 | coconut | Diperas dingin dari kelapa tua Minahasa, jernih, untuk memasak dan perawatan.
madu-hutan | Madu Hutan Sumbawa 500 ml | 138000 | botol | 63 | 780 | 8x8x20 | honey-pot | Dipanen lestari dari lebah liar, disaring tanpa pemanasan, kadar air di bawah 22 persen.
abon-sapi | Abon Sapi Solo 250 Gram | 78500 | pak | 104 | 270 | 20x14x6 | cut-of-meat | Daging sapi murni dengan serat panjang, manis gurih, tahan enam bulan sebelum dibuka.
ikan-asin | Ikan Teri Medan 250 Gram | 46500 | pak | 97 | 260 | 20x14x5 | fish | Teri nasi kering yang bersih dan tidak terlalu asin, siap digoreng untuk nasi hangat.
# Hidangan Kotak
nasi-kotak | Nasi Kotak Ayam Bakar | 32000 | kotak | 0 | 450 | 18x18x7 | bento-box | Nasi, ayam bakar, lalap, sambal dan buah. Pesan paling lambat sehari sebelumnya.
kue-kotak | Kue Kotak Rapat Isi Tiga | 16500 | kotak | 0 | 250 | 15x12x6 | takeout-box | Dua kue manis dan satu asin dengan air mineral, dibuat segar pada pagi hari acara.
parsel-lebaran | Parsel Camilan Nusantara | 285000 | set | 35 | 2800 | 40x30x22 | wrapped-gift | Delapan camilan dari delapan daerah dalam keranjang bambu, kartu ucapan gratis.
`;
