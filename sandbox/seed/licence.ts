/*
 * Supplies what an application for a business licence starts from and chooses among. The regions
 * and the business classes are kept as text tables and parsed once, when the module loads, by one
 * shared splitter; two mappings then name the columns. The application itself begins as a new
 * empty object on each call, so callers don't share one.
 */
import type { KbliEntry, NibRegion, NibSubmission } from './types.ts';

/** Nobody begins with an application for a business licence. */
export const licence = (): { submission?: NibSubmission } => ({});

/** Key, village or ward, district, city, province. */
const REGION_LIST = `
3174071001 | Gandaria Utara | Kebayoran Baru | Jakarta Selatan | DKI Jakarta
3174071002 | Cipete Utara | Kebayoran Baru | Jakarta Selatan | DKI Jakarta
3174011001 | Tebet Barat | Tebet | Jakarta Selatan | DKI Jakarta
3174011002 | Tebet Timur | Tebet | Jakarta Selatan | DKI Jakarta
3171061001 | Menteng | Menteng | Jakarta Pusat | DKI Jakarta
3171071003 | Kebon Melati | Tanah Abang | Jakarta Pusat | DKI Jakarta
3674011002 | Serpong | Serpong | Kota Tangerang Selatan | Banten
3273021001 | Dago | Coblong | Kota Bandung | Jawa Barat
3273021004 | Sekeloa | Coblong | Kota Bandung | Jawa Barat
3273061002 | Pasir Kaliki | Cicendo | Kota Bandung | Jawa Barat
3374101005 | Srondol Wetan | Banyumanik | Kota Semarang | Jawa Tengah
3372011003 | Laweyan | Laweyan | Kota Surakarta | Jawa Tengah
3320052006 | Tahunan | Tahunan | Kabupaten Jepara | Jawa Tengah
3471131002 | Warungboto | Umbulharjo | Kota Yogyakarta | DI Yogyakarta
3578031001 | Kali Rungkut | Rungkut | Kota Surabaya | Jawa Timur
5171011003 | Sanur | Denpasar Selatan | Kota Denpasar | Bali
`;

/** Code, title, description, scope. */
const CLASS_LIST = `
13134 | Industri Batik | Pembuatan batik tulis, cap dan kombinasinya | 21
14111 | Industri Pakaian Jadi | Pembuatan pakaian dari tekstil dan perlengkapannya | 21
10794 | Industri Kerupuk, Keripik dan Peyek | Pembuatan makanan ringan sejenis kerupuk | 22
18111 | Industri Pencetakan Umum | Pencetakan buku, brosur, formulir dan kemasan | 23
31001 | Industri Furnitur dari Kayu | Pembuatan meja, kursi dan lemari dari kayu | 21
46491 | Perdagangan Besar Alat Tulis | Perdagangan besar kertas dan alat tulis kantor | 31
47611 | Perdagangan Eceran Alat Tulis | Perdagangan eceran alat tulis dan gambar di toko | 32
47111 | Perdagangan Eceran Sembako | Minimarket dan toko kelontong | 32
56210 | Jasa Boga untuk Acara Tertentu | Penyediaan makanan atas dasar kontrak | 41
81210 | Kebersihan Umum Bangunan | Pembersihan gedung kantor, pabrik dan toko | 42
62019 | Pemrograman Komputer Lainnya | Pembuatan dan pemeliharaan perangkat lunak | 43
43211 | Instalasi Listrik | Pemasangan instalasi listrik pada bangunan | 44
`;

/**
 * The trim drops the line breaks at both ends of the template, which would otherwise become rows
 * of their own. Cells part only at a bar with a space on each side, so commas within a description
 * stay. Each cell remains text, codes included.
 */
const cells = (list: string) =>
  list
    .trim()
    .split('\n')
    .map((line) => line.split(' | '));

/**
 * Cells are matched by position alone, so a row has to keep the column order of the table. The
 * first one gives region_id '3174071001', kelurahan 'Gandaria Utara' and kecamatan 'Kebayoran
 * Baru'.
 */
export const REGIONS = cells(REGION_LIST).map(
  ([region_id, kelurahan, kecamatan, kab_kota, propinsi]): NibRegion => ({
    region_id,
    kelurahan,
    kecamatan,
    kab_kota,
    propinsi,
  }),
);

/**
 * The last column isn't unique: 47611 and 47111 both have scope '32', so an entry can be told
 * apart by kbli but not by id_ruang_lingkup.
 */
export const KBLI = cells(CLASS_LIST).map(([kbli, judul, uraian, id_ruang_lingkup]): KbliEntry => ({
  kbli,
  judul,
  uraian,
  id_ruang_lingkup,
}));
