import type { OrderBuyer, ShippingAddress } from './types.ts';

type Buyer = Required<Pick<OrderBuyer, '_id' | 'email' | 'buyer' | 'profile'>>;

export const BUYERS = {
  /** A private person. */
  rina: {
    _id: 'buyer-rina',
    email: 'rina@contoh.example',
    buyer: {
      type: 'retail',
      name: 'Rina Wulandari',
      address: 'Jl. Rungkut Asri No. 7',
      district: 'Rungkut',
      city: 'Kota Surabaya',
      province: 'Jawa Timur',
      zipcode: '60293',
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
      address: 'Jl. Raya Serpong Kav. 21',
      district: 'Serpong',
      city: 'Kota Tangerang Selatan',
      province: 'Banten',
      zipcode: '15310',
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
      address: 'Jl. Menteng Raya No. 40',
      district: 'Menteng',
      city: 'Jakarta Pusat',
      province: 'DKI Jakarta',
      zipcode: '10340',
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
      address: 'Jl. Cihampelas No. 153',
      district: 'Coblong',
      city: 'Kota Bandung',
      province: 'Jawa Barat',
      zipcode: '40131',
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
      address: 'Jl. Kaliurang Km 5 No. 12',
      district: 'Umbulharjo',
      city: 'Kota Yogyakarta',
      province: 'DI Yogyakarta',
      zipcode: '55161',
    },
    profile: { name: 'Doni Saputra', phone_number: '6285643210987' },
  },
  lestari: {
    _id: 'buyer-lestari',
    email: 'niluh@contoh.example',
    buyer: {
      type: 'retail',
      name: 'Ni Luh Lestari',
      address: 'Jl. Danau Tamblingan No. 45',
      district: 'Denpasar Selatan',
      city: 'Kota Denpasar',
      province: 'Bali',
      zipcode: '80221',
    },
    profile: { name: 'Ni Luh Lestari', phone_number: '6281237009988' },
  },
  griya: {
    _id: 'buyer-griya',
    email: 'pembelian@griyanusa.example',
    buyer: {
      type: 'group',
      name: 'PT Griya Nusa Wisata',
      address: 'Jl. Panakkukang Mas No. 8',
      district: 'Panakkukang',
      city: 'Kota Makassar',
      province: 'Sulawesi Selatan',
      zipcode: '90231',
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
      address: 'Jl. Perintis Kemerdekaan No. 1',
      district: 'Cicendo',
      city: 'Kota Bandung',
      province: 'Jawa Barat',
      zipcode: '40171',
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
      address: 'Jl. Dr. Radjiman No. 501',
      district: 'Laweyan',
      city: 'Kota Surakarta',
      province: 'Jawa Tengah',
      zipcode: '57148',
      npwp: '001234999526000',
    },
    profile: { name: 'Sri Handayani', phone_number: '6285229988776' },
  },
} satisfies Record<string, Buyer>;

export type BuyerKey = keyof typeof BUYERS;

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
