import { drawn } from '../files.ts';
import type { ProductDetail } from './types.ts';

export type Product = ProductDetail & {
  _id: string;
  name: string;
  product_type: 1 | 2;
  price_before_ppn: number;
  unit: string;
  weight: number;
  stock: number;
  status: { id: number; name: string };
};

/** Key, name, price, unit, stock, grams (none: a service), category, description. */
const PRODUCTS = `
kemeja-batik | Kemeja Batik Lengan Panjang | 185000 | pcs | 3 | 300 | Busana > Batik | Katun primisima, motif kawung, cap tangan.
kain-batik | Kain Batik Tulis Parang 2 Meter | 450000 | lembar | 24 | 400 | Busana > Batik | Batik tulis dengan pewarna alam.
seragam-batik | Seragam Batik Kantor | 210000 | pcs | 160 | 320 | Busana > Seragam | Bordir logo instansi termasuk dalam harga.
tas-pandan | Tas Anyaman Pandan | 125000 | pcs | 40 | 500 | Kerajinan > Anyaman | Anyaman pandan halus dengan tali kulit.
tempat-tisu | Tempat Tisu Rotan | 65000 | pcs | 75 | 250 | Kerajinan > Anyaman | Rotan alami, muat satu kotak tisu.
buku-agenda | Buku Agenda Sampul Batik | 48000 | pcs | 220 | 350 | Perlengkapan Kantor > Alat Tulis | Isi 200 halaman kertas daur ulang.
map-dokumen | Map Dokumen Kain Tenun | 72000 | pcs | 90 | 200 | Perlengkapan Kantor > Alat Tulis | Ukuran A4 dengan penutup kancing.
pelatihan-batik | Pelatihan Membatik untuk Karyawan | 3500000 | sesi | 0 | 0 | Jasa > Pelatihan | Satu hari untuk 20 peserta, bahan disediakan.
`;

export const productId = (key: string) => `product-${key}`;

export function sellerProducts(): Product[] {
  return PRODUCTS.trim()
    .split('\n')
    .map((line) => {
      const [key = '', name = '', price, unit = '', stock, grams, category = '', description] =
        line.split(' | ');
      const [parent, child] = category.split(' > ');
      const service = grams === '0';
      return {
        _id: productId(key),
        name,
        description,
        brand: service ? '' : 'Maju Jaya',
        product_type: service ? 2 : 1,
        category: {
          parent: { _id: `category-${parent}`, name: parent },
          child: { _id: `category-${child}`, name: child },
        },
        price_before_ppn: Number(price),
        price_after_ppn: Math.round(Number(price) * 1.11),
        product_with_ppn: true,
        pph: service ? 'pph23' : 'pph22',
        stock: Number(stock),
        always_ready_stock: service,
        unit,
        min_purchase: 1,
        weight: Number(grams),
        weight_unit: 'gram',
        length: 30,
        width: 25,
        height: 5,
        pdn: true,
        assets: [{ type: 'image', asset_ref: drawn(`product-${key}.png`) }],
        publish: true,
        status: { id: 2, name: 'Aktif' },
        sold: 12 + key.length,
      };
    });
}
