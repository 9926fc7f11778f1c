/*
 * Grows the category list from two indented-free text tables, one for goods and one for services,
 * and finds categories and their paths in it. Each line of a table names a first level, a second
 * level and the third-level names below it. The tables are read once, when the module loads, into
 * one flat list in which a category points to the one above it by id. Lookups and paths then work
 * on that list alone.
 */
import type { Named, ProductCategory } from './types.ts';

/** First level, second level, and what is in it. */
const GOODS = `
Busana | Batik | Kemeja Batik, Kain Batik, Blus dan Gaun
Busana | Seragam dan Kaos | Seragam Kerja, Kaos dan Jaket
Busana | Tas dan Aksesori | Tas, Aksesori Busana
Kerajinan | Anyaman | Tas Anyaman, Wadah Anyaman
Kerajinan | Hiasan dan Cendera Mata | Plakat dan Piala, Hiasan, Lilin dan Sabun Kriya
Kerajinan | Keramik dan Tekstil | Keramik dan Gerabah, Kain dan Benang
Kerajinan | Barang Lainnya | Mainan dan Alat Musik
Perlengkapan Kantor | Alat Tulis | Buku dan Agenda, Pulpen dan Pensil, Map dan Arsip, Peralatan Meja
Perlengkapan Kantor | Kertas | Kertas Cetak, Amplop dan Label
Elektronik | Komputer | Aksesori Komputer, Penyimpanan Data, Pencetak dan Telepon
Elektronik | Listrik dan Penerangan | Kelistrikan
Mebel | Mebel Kantor | Kursi dan Meja, Lemari dan Rak
Perkakas dan Bangunan | Perkakas | Perkakas Tangan
Perkakas dan Bangunan | Bangunan | Bahan Bangunan
Kesehatan dan Keselamatan | Keselamatan Kerja | Alat Pelindung Diri
Kesehatan dan Keselamatan | Perlengkapan Medis | Kesehatan
Olahraga | Perlengkapan Olahraga | Alat Olahraga
Makanan dan Minuman | Minuman | Kopi, Teh dan Jamu
Makanan dan Minuman | Camilan | Keripik dan Kerupuk, Kue dan Roti, Kacang dan Cokelat
Makanan dan Minuman | Bahan Masakan | Beras dan Gula, Bumbu dan Sambal
Makanan dan Minuman | Siap Saji | Hidangan Kotak
Kebersihan | Perlengkapan Kebersihan | Alat Kebersihan, Bahan Pembersih, Tisu dan Kertas
Rumah Tangga | Dapur | Alat Makan, Alat Masak
Rumah Tangga | Ruang Tamu | Perlengkapan Rumah
Pertanian | Kebun | Tanaman dan Taman
Pertanian | Peternakan |
Promosi | Barang Cetak | Barang Promosi
Barang Lainnya | Produk Daerah | Barang Unik Nusantara
`;

const SERVICES = `
Jasa Pelatihan | Pelatihan | Pelatihan Keterampilan, Pelatihan Perkantoran
Jasa Kreatif | Desain dan Cetak | Desain, Percetakan
Jasa Kebersihan | Gedung | Kebersihan Gedung
Jasa Perbaikan | Servis | Perawatan Alat
Jasa Boga | Konsumsi | Katering
Jasa Acara | Penyelenggaraan | Acara
Jasa Angkutan | Darat | Transportasi
Jasa Teknologi | Digital | Teknologi Informasi
Jasa Lainnya | Aneka Jasa | Penerjemahan
`;

/** Its slug is no key: "barang-lainnya" is on more than one level. */
export type Category = ProductCategory & {
  /**
   * The slugs of the whole path joined by dots, as in "category-busana.batik.kemeja-batik", which
   * keeps equal names under different parents apart.
   */
  _id: string;
  name: string;
  slug: string;
  /**
   * 1 for what comes from GOODS, 2 for what comes from SERVICES.
   */
  type_product: 1 | 2;
  parent_id?: string;
};

/**
 * Each run of other characters becomes one hyphen: "Kaos dan Jaket" gives "kaos-dan-jaket". This
 * constant must stand above CATEGORIES, which already needs it while the module loads; `grow` is
 * hoisted and may stand below.
 */
const slugOf = (name: string) => name.toLowerCase().replaceAll(/\W+/g, '-');

/** All three levels, each category behind the one above it. */
export const CATEGORIES: Category[] = [...grow(GOODS, 1), ...grow(SERVICES, 2)];

function grow(tree: string, type_product: 1 | 2): Category[] {
  const found = new Map<string, Category>();
  const add = (name: string, above?: Category): Category => {
    const slug = slugOf(name);
    const _id = above ? `${above._id}.${slug}` : `category-${slug}`;
    // A name that comes back under the same parent reuses its entry, so the three "Busana" lines
    // share one category. Setting an existing key again keeps its place in the Map, which leaves
    // parents ahead of their children.
    const category = found.get(_id) ?? { _id, name, slug, type_product, parent_id: above?._id };
    found.set(_id, category);
    return category;
  };
  for (const line of tree.trim().split('\n')) {
    const [first = '', second = '', third = ''] = line.split('|').map((name) => name.trim());
    const child = add(second, add(first));
    // The comma separates names, so no name may contain one. "Peternakan" has nothing after its
    // last bar; the filter drops the empty string that split returns, and it stays without
    // children.
    for (const name of third.split(', ').filter(Boolean)) add(name, child);
  }
  return [...found.values()];
}

export const categoryOf = (id: string | undefined) => CATEGORIES.find(({ _id }) => _id === id);

/** The whole path to a category, as a product names it. */
export function pathTo(category: Category): { parent: Named; child?: Named; grand_child?: Named } {
  const path: Named[] = [];
  // Climbs from the category to its top level, putting each one in front. A first-level category
  // has no parent_id, so the lookup finds nothing and the loop ends.
  for (let at: Category | undefined = category; at; at = categoryOf(at.parent_id)) {
    path.unshift({ _id: at._id, name: at.name });
  }
  const [parent = {}, child, grand_child] = path;
  // Levels that the path lacks are left out as keys, not set to undefined: a second-level category
  // gives just `parent` and `child`.
  return { parent, ...(child && { child }), ...(grand_child && { grand_child }) };
}
