/** Name, address, latitude, longitude. */
const LIST = `
Monumen Nasional | Gambir, Kota Jakarta Pusat, DKI Jakarta 10110 | -6.1754 | 106.8272
Pasar Tanah Abang | Jl. K.H. Mas Mansyur, Tanah Abang, Kota Jakarta Pusat, DKI Jakarta 10230 | -6.1885 | 106.8113
Blok M Plaza | Jl. Bulungan No. 76, Kebayoran Baru, Kota Jakarta Selatan, DKI Jakarta 12130 | -6.2443 | 106.7975
Stasiun Tebet | Jl. Tebet Raya, Tebet, Kota Jakarta Selatan, DKI Jakarta 12810 | -6.2261 | 106.8583
Pasar Kelapa Gading | Jl. Boulevard Raya, Kelapa Gading, Kota Jakarta Utara, DKI Jakarta 14240 | -6.1588 | 106.9087
Alun-alun Tangerang | Jl. Ahmad Yani, Tangerang, Kota Tangerang, Banten 15111 | -6.1702 | 106.6403
Pasar Serpong | Jl. Raya Serpong, Serpong, Kota Tangerang Selatan, Banten 15310 | -6.3207 | 106.6642
Stasiun Bekasi | Jl. Ir. H. Juanda, Bekasi Utara, Kota Bekasi, Jawa Barat 17121 | -6.2361 | 107.0003
Kebun Raya Bogor | Jl. Ir. H. Juanda No. 13, Bogor Tengah, Kota Bogor, Jawa Barat 16122 | -6.5971 | 106.7995
Gedung Sate, Bandung | Jl. Diponegoro No. 22, Bandung Wetan, Kota Bandung, Jawa Barat 40115 | -6.9025 | 107.6188
Stasiun Bandung | Jl. Stasiun Timur, Andir, Kota Bandung, Jawa Barat 40181 | -6.9147 | 107.6024
Simpang Lima Semarang | Jl. Pahlawan, Semarang Selatan, Kota Semarang, Jawa Tengah 50241 | -6.9903 | 110.4229
Pasar Klewer Surakarta | Jl. Dr. Radjiman, Pasar Kliwon, Kota Surakarta, Jawa Tengah 57118 | -7.5755 | 110.8266
Jalan Malioboro | Jl. Malioboro, Gedongtengen, Kota Yogyakarta, DI Yogyakarta 55271 | -7.7926 | 110.3658
Tugu Pahlawan Surabaya | Jl. Pahlawan, Bubutan, Kota Surabaya, Jawa Timur 60174 | -7.2459 | 112.7378
Alun-alun Malang | Jl. Merdeka Selatan, Klojen, Kota Malang, Jawa Timur 65119 | -7.9826 | 112.6308
Lapangan Renon Denpasar | Jl. Raya Puputan, Denpasar Timur, Kota Denpasar, Bali 80235 | -8.6719 | 115.2336
Lapangan Merdeka Medan | Jl. Balai Kota, Medan Barat, Kota Medan, Sumatera Utara 20111 | 3.5908 | 98.6776
Jembatan Ampera Palembang | Jl. Lintas Sumatera, Seberang Ulu I, Kota Palembang, Sumatera Selatan 30257 | -2.9917 | 104.7635
Pantai Losari Makassar | Jl. Penghibur, Ujung Pandang, Kota Makassar, Sulawesi Selatan 90111 | -5.1433 | 119.4071
`;

/**
 * Parsed once, when the module loads. The trim removes the line breaks that the template has at
 * both ends; without it, empty rows would become places too and shift the numbering by one.
 */
export const PLACES = LIST.trim()
  .split('\n')
  .map((line, index) => {
    // Only a bar between two spaces parts the cells, so the commas in an address, or in the name
    // 'Gedung Sate, Bandung', do no harm.
    const [name = '', address = '', latitude, longitude] = line.split(' | ');
    // The table has latitude before longitude, and both arrive as text: '-6.1754' becomes -6.1754,
    // south of the equator, while Medan's 3.5908 lies north. A missing or mistyped number doesn't
    // throw but turns into NaN, so a new row needs a look at both.
    const location = { lat: Number(latitude), lng: Number(longitude) };
    // The id comes from the row's position, counted from 1: 'Monumen Nasional' is 'place-1'. New
    // rows belong at the end, as one in between would hand existing ids to other places.
    return { place_id: `place-${index + 1}`, name, formatted_address: address, location };
  });
