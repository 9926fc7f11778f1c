/*
 * Holds the buyers that seeded orders can refer to, and turns one of them into a shipping address.
 * Each entry is built while the module loads: the street, district and postcode are written by
 * hand, and the city and province are looked up in the area list. Other code picks a buyer by its
 * key, whose type is derived from the table itself, and passes the entry on to get the address in
 * the shape that an order needs.
 */
import { AREAS } from './master.ts';
import type { OrderBuyer, ShippingAddress } from './types.ts';

/**
 * Required works one level deep: the four named parts must be there, but fields inside `buyer` and
 * `profile` stay as optional as their own types make them.
 */
type Buyer = Required<Pick<OrderBuyer, '_id' | 'email' | 'buyer' | 'profile'>>;

/** An address, whose city and province follow from its district. */
function at(address: string, district: string, zipcode: string) {
  // The district has to be spelled exactly as in AREAS. A name that is not found raises no error;
  // it leaves city and province undefined in the buyer and in each address made from it.
  const area = AREAS.find(({ name }) => name === district);
  return { address, district, city: area?.city.name, province: area?.province.name, zipcode };
}

/**
 * `satisfies` checks each entry against Buyer and still keeps the exact keys. Annotating the
 * constant as a Record instead would widen the keys to string, and BuyerKey would accept any name.
 * Retail buyers carry no npwp here, the other types do.
 */
export const BUYERS = {
  /** A private person. */
  rina: {
    _id: 'buyer-rina',
    email: 'rina@contoh.example',
    buyer: {
      type: 'retail',
      name: 'Rina Wulandari',
      ...at('Jl. Rungkut Asri No. 7', 'Rungkut', '60293'),
    },
    profile: { name: 'Rina Wulandari', phone_number: '6281355501234' },
  },
  /** A company. */
  cahaya: {
    _id: 'buyer-cahaya',
    email: 'pengadaan@cahayateknik.example',
    buyer: {
      type: 'group',
      name: 'PT Cahaya Abadi Teknik',
      bumn: 'Cahaya Abadi Group',
      ...at('Jl. Raya Serpong Kav. 21', 'Serpong', '15310'),
      npwp: '021234567411000',
    },
    profile: { name: 'Agus Prasetyo', phone_number: '6281210009876' },
  },
  /** A state-owned company. */
  energi: {
    _id: 'buyer-energi',
    email: 'umum@energikhatulistiwa.example',
    buyer: {
      type: 'bumn',
      name: 'PT Energi Khatulistiwa (Persero)',
      bumn: 'Holding Energi Nusantara',
      ...at('Jl. Menteng Raya No. 40', 'Menteng', '10340'),
      npwp: '010000456051000',
    },
    profile: { name: 'Maya Kusuma', phone_number: '6281122334455' },
  },
  /** A government procurement unit. */
  dinas: {
    _id: 'buyer-dinas',
    email: 'pengadaan@disdik-bandung.example',
    buyer: {
      type: 'klpd',
      name: 'Dinas Pendidikan Kota Bandung',
      ...at('Jl. Cihampelas No. 153', 'Coblong', '40131'),
      npwp: '001234567428000',
    },
    profile: { name: 'Hendra Gunawan', phone_number: '6282118765432' },
  },
  doni: {
    _id: 'buyer-doni',
    email: 'doni@contoh.example',
    buyer: {
      type: 'retail',
      name: 'Doni Saputra',
      ...at('Jl. Kaliurang Km 5 No. 12', 'Umbulharjo', '55161'),
    },
    profile: { name: 'Doni Saputra', phone_number: '6285643210987' },
  },
  lestari: {
    _id: 'buyer-lestari',
    email: 'niluh@contoh.example',
    buyer: {
      type: 'retail',
      name: 'Ni Luh Lestari',
      ...at('Jl. Danau Tamblingan No. 45', 'Denpasar Selatan', '80221'),
    },
    profile: { name: 'Ni Luh Lestari', phone_number: '6281237009988' },
  },
  griya: {
    _id: 'buyer-griya',
    email: 'pembelian@griyanusa.example',
    buyer: {
      type: 'group',
      name: 'PT Griya Nusa Wisata',
      ...at('Jl. Panakkukang Mas No. 8', 'Panakkukang', '90231'),
      npwp: '023344556805000',
    },
    profile: { name: 'Andi Rahmawati', phone_number: '6281341122334' },
  },
  kereta: {
    _id: 'buyer-kereta',
    email: 'logistik@keretanusaraya.example',
    buyer: {
      type: 'bumn',
      name: 'PT Kereta Nusa Raya (Persero)',
      bumn: 'Holding Kereta Nusantara',
      ...at('Jl. Perintis Kemerdekaan No. 1', 'Cicendo', '40171'),
      npwp: '010000789093000',
    },
    profile: { name: 'Taufik Ramadhan', phone_number: '6282115556677' },
  },
  puskesmas: {
    _id: 'buyer-puskesmas',
    email: 'tu@puskesmas-laweyan.example',
    buyer: {
      type: 'klpd',
      name: 'Puskesmas Laweyan',
      ...at('Jl. Dr. Radjiman No. 501', 'Laweyan', '57148'),
      npwp: '001234999526000',
    },
    profile: { name: 'Sri Handayani', phone_number: '6285229988776' },
  },
} satisfies Record<string, Buyer>;

/**
 * Follows the table, so a buyer added there is accepted at once, and a renamed key fails to
 * compile wherever the old one is still used.
 */
export type BuyerKey = keyof typeof BUYERS;

/**
 * The recipient is the contact person in `profile`, not the name in `buyer`, which for a company
 * or an office is the organisation. Only the type 'retail' is labelled 'Rumah'; 'group', 'bumn'
 * and 'klpd' all become 'Kantor'.
 */
export function addressOf({ buyer, profile }: Buyer): ShippingAddress {
  return {
    recipient: profile.name,
    recipient_phone: profile.phone_number,
    address_name: buyer.type === 'retail' ? 'Rumah' : 'Kantor',
    address: buyer.address,
    district: buyer.district,
    city: buyer.city,
    province: buyer.province,
    zipcode: buyer.zipcode,
  };
}
