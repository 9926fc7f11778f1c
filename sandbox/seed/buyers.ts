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
      bumn: { _id: 'bumn-1', name: 'PT Energi Khatulistiwa (Persero)' },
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
