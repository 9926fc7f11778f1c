import { drawn } from '../files.ts';
import type { ShipmentPaymentMethods, ShipmentServiceType } from './types.ts';

/** What the marketplace's shipment subscription sells, for any order. */

export const SERVICE_TYPES: ShipmentServiceType[] = [
  { service_type_code: 'reg', service_type_name: 'Reguler', service_type_desc: 'Tiba 2-3 hari' },
  { service_type_code: 'next', service_type_name: 'Besok Sampai', service_type_desc: 'Tiba besok' },
  { service_type_code: 'cargo', service_type_name: 'Kargo', service_type_desc: 'Tiba 4-6 hari' },
  { service_type_code: 'self', service_type_name: 'Kurir Pribadi', service_type_desc: '' },
];

type Company = {
  courier_code: string;
  courier_name: string;
  logo: string;
  /** The price of each service type, and what it costs once the promotion has run out. */
  prices: Readonly<Record<string, readonly [price: number, usual: number]>>;
};

export const COMPANIES: Company[] = [
  {
    courier_code: 'kilat',
    courier_name: 'Kilat Ekspres',
    logo: drawn('logo-kilat.png'),
    prices: { reg: [15_000, 18_000], next: [26_000, 26_000] },
  },
  {
    courier_code: 'pos',
    courier_name: 'Pos Nusantara',
    logo: drawn('logo-pos.png'),
    prices: { reg: [17_500, 17_500], cargo: [20_000, 20_000] },
  },
  {
    courier_code: 'other',
    courier_name: 'Kurir Pribadi',
    logo: '',
    prices: { self: [0, 0] },
  },
];

// The server names the logos as vectors; beside each there is the same picture as a bitmap.
const method = (productCode: string, productType: string) => ({
  productCode,
  productType,
  productImage: drawn(`logo-${productCode.toLowerCase()}.svg`),
});

/** Also those that the app can't pay with. */
export const PAYMENT_METHODS: ShipmentPaymentMethods = {
  e_wallet: [{ productCode: 'OVO', productType: 'EWALLET' }],
  credit_card: [{ productCode: 'CARD', productType: 'CREDIT_CARD' }],
  qris: [method('QRIS', 'QR_CODE')],
  virtual_account: ['BCA', 'MANDIRI', 'BNI', 'BRI'].map((code) => method(code, 'VIRTUAL_ACCOUNT')),
};

export const methodOf = (code: string) =>
  Object.values(PAYMENT_METHODS)
    .flatMap((methods) => methods ?? [])
    .find(({ productCode }) => productCode === code);
