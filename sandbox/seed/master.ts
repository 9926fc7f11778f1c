/*
 * Holds the fixed choices for a seller's profile: activities, fields, state companies,
 * organizations and areas. The first four are plain lists of names that get ids from their
 * position, while areas come from a text table and get ids from their names. That difference
 * decides which edits keep ids stable. All of it is built once, when the module loads.
 */
import type { Area, Named } from './types.ts';

/**
 * Ids count from 1 in list order, so a name put in the middle shifts the ids of all that follow;
 * one added at the end leaves them alone.
 */
const named = (list: readonly string[], kind: string): Named[] =>
  list.map((name, index) => ({ _id: `${kind}-${index + 1}`, name }));

/**
 * 'Percetakan' is seventh and so becomes 'activity-7'. Moving it would give that id to another
 * activity.
 */
export const BUSINESS_ACTIVITIES = named(
  [
    'Perdagangan Besar',
    'Perdagangan Eceran',
    'Industri Tekstil dan Pakaian Jadi',
    'Industri Makanan dan Minuman',
    'Industri Furnitur',
    'Industri Kerajinan',
    'Percetakan',
    'Konstruksi',
    'Jasa Kebersihan',
    'Jasa Katering',
    'Jasa Teknologi Informasi',
    'Jasa Pelatihan',
    'Pertanian dan Perkebunan',
    'Perikanan',
  ],
  'activity',
);

/**
 * The kind in front keeps these apart from the activities: both lists have a first entry, but
 * their ids are 'field-1' and 'activity-1'.
 */
export const BUSINESS_FIELDS = named(
  [
    'Alat Tulis Kantor',
    'Batik dan Busana',
    'Elektronik',
    'Katering',
    'Kebersihan',
    'Kerajinan Tangan',
    'Mebel Kantor',
    'Oleh-oleh',
    'Percetakan dan Promosi',
    'Perkakas',
    'Seragam',
    'Sembako',
  ],
  'field',
);

/**
 * The names don't enter the ids, so a spelling can be corrected here without changing 'bumn-1' and
 * the others.
 */
export const BUMN = named(
  [
    'PT Energi Khatulistiwa (Persero)',
    'PT Kereta Nusa Raya (Persero)',
    'PT Pelabuhan Samudra (Persero)',
    'PT Pupuk Lestari (Persero)',
    'PT Semen Cakrawala (Persero)',
    'Perum Pangan Sejahtera',
  ],
  'bumn',
);

export const ORGANIZATIONS = named(
  [
    'Himpunan Perajin Batik Nusantara',
    'Koperasi Usaha Bersama Jawa Barat',
    'Perkumpulan Pengusaha Kuliner Indonesia',
    'Rumah Usaha Perempuan Mandiri',
  ],
  'organization',
);

/** Province, city, district, postal codes. */
const AREA_LIST = `
DKI Jakarta | Jakarta Selatan | Kebayoran Baru | 12110 12120 12130 12140 12150 12160 12170 12180
DKI Jakarta | Jakarta Selatan | Setiabudi | 12910 12920 12930 12940 12950
DKI Jakarta | Jakarta Selatan | Tebet | 12810 12820 12830 12840 12850
DKI Jakarta | Jakarta Pusat | Menteng | 10310 10320 10330 10340 10350
DKI Jakarta | Jakarta Pusat | Tanah Abang | 10210 10220 10230 10240 10250
DKI Jakarta | Jakarta Barat | Kebon Jeruk | 11510 11520 11530 11540 11550
DKI Jakarta | Jakarta Timur | Cakung | 13910 13920 13930 13940 13950
DKI Jakarta | Jakarta Utara | Kelapa Gading | 14240 14250
Banten | Kota Tangerang | Cipondoh | 15141 15146 15147 15148
Banten | Kota Tangerang Selatan | Serpong | 15310 15311 15318 15322
Jawa Barat | Kota Bandung | Coblong | 40131 40132 40133 40134 40135
Jawa Barat | Kota Bandung | Cicendo | 40171 40172 40173 40174
Jawa Barat | Kota Bekasi | Bekasi Selatan | 17141 17144 17147 17148
Jawa Barat | Kota Bogor | Bogor Tengah | 16121 16122 16123 16124
Jawa Tengah | Kota Semarang | Banyumanik | 50261 50263 50264 50267
Jawa Tengah | Kota Surakarta | Laweyan | 57141 57142 57146 57148
Jawa Tengah | Kabupaten Jepara | Tahunan | 59421 59422 59427
DI Yogyakarta | Kota Yogyakarta | Umbulharjo | 55161 55162 55163 55164
DI Yogyakarta | Kabupaten Bantul | Kasihan | 55181 55182 55183 55184
Jawa Timur | Kota Surabaya | Rungkut | 60293 60294 60295 60296
Jawa Timur | Kota Malang | Lowokwaru | 65141 65142 65143 65144
Bali | Kota Denpasar | Denpasar Selatan | 80221 80222 80223 80224
Sumatera Utara | Kota Medan | Medan Baru | 20152 20153 20154 20155
Sulawesi Selatan | Kota Makassar | Panakkukang | 90231 90232 90233 90234
Kalimantan Timur | Kota Balikpapan | Balikpapan Selatan | 76114 76115 76116 76117
`;

/**
 * A run of characters other than ASCII letters, digits and underscores becomes one hyphen: 'DKI
 * Jakarta' turns into 'dki-jakarta'. Renaming a place therefore changes its id.
 */
const id = (name: string) => name.toLowerCase().replaceAll(/\W+/g, '-');

/**
 * An area's id joins city and district, as in 'jakarta-selatan-tebet', so districts of the same
 * name in two cities stay apart. Rows of one province repeat its id, each in an object of its own.
 */
export const AREAS = AREA_LIST.trim()
  .split('\n')
  .map((line) => {
    // The order of the columns counts here, and postal codes must be parted by single spaces,
    // since the split below takes each space as a border.
    const [province = '', city = '', name = '', zipcodes = ''] = line.split(' | ');
    return {
      _id: id(`${city} ${name}`),
      name,
      province: { _id: id(province), name: province },
      city: { _id: id(city), name: city },
      zipcodes: zipcodes.split(' '),
    } satisfies Area;
  });
