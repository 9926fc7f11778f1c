import { drawn } from '../files.ts';
import type { Shipment } from './types.ts';

/** The ways in which a buyer lets an order be sent. */
export const COURIERS = {
  kilat: {
    shipping_agency: 'kilat',
    shipping_agency_name: 'Kilat Ekspres',
    shipping_method_name: 'Reguler',
    shipping_type: 'pickup',
    image: drawn('logo-kilat.png'),
  },
  pos: {
    shipping_agency: 'pos',
    shipping_agency_name: 'Pos Nusantara',
    shipping_method_name: 'Kargo',
    shipping_type: 'dropoff',
    image: drawn('logo-pos.png'),
  },
  lintas: {
    shipping_agency: 'lintas',
    shipping_agency_name: 'Lintas Kargo',
    shipping_method_name: 'Darat',
    shipping_type: 'pickup',
    image: drawn('logo-lintas.png'),
  },
  own: {
    shipping_agency: 'Kurir Pribadi',
    shipping_agency_name: 'Kurir Pribadi',
    shipping_method_name: '',
  },
  store: {
    shipping_agency: 'pickup',
    shipping_agency_name: 'Ambil Ditempat',
    shipping_method_name: '',
  },
} satisfies Record<string, Shipment>;

/** The seller delivers it, with a courier of its own choice. */
export const isOwn = ({ shipping_agency }: Shipment) =>
  shipping_agency === COURIERS.own.shipping_agency;

/** Whether a courier of the marketplace carries the order. */
export const isCarried = ({ shipping_agency }: Shipment) =>
  [COURIERS.kilat, COURIERS.pos, COURIERS.lintas].some(
    (courier) => courier.shipping_agency === shipping_agency,
  );

/** The seller sends it with a shipping subscription of its own. */
export const isSubscribed = ({ shipping_agency_name_seller }: Shipment) =>
  Boolean(shipping_agency_name_seller);

export const isFetched = ({ shipping_agency }: Shipment) =>
  shipping_agency === COURIERS.store.shipping_agency;

/** What the buyer pays for it. */
export function shippingCostOf(shipment: Shipment) {
  if (isCarried(shipment)) return 24_000;
  return isOwn(shipment) ? 20_000 : 0;
}
