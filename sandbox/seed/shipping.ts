/*
 * Makes a store's shipping settings: couriers with their services, delivery by the store itself,
 * and pickup places. A new account gets the same couriers, but with everything switched off, no
 * costs and no addresses.
 */
import { drawn } from '../files.ts';
import type { Trade } from './account.types.ts';
import type { Courier, PickupShipment, SelfShipmentSettings } from './types.ts';

type Shipping = {
  couriers: Courier[];
  self: SelfShipmentSettings;
  pickup: Required<PickupShipment>;
  /** Vouchers of the subscription's promotion are left. */
  hasVouchers: boolean;
};

/**
 * The first entry is the company's name, the rest are its services. Their order counts: it gives
 * the service codes, such as kilat-2, and the first one is switched on.
 */
const COMPANIES = {
  kilat: ['Kilat Ekspres', 'Reguler', 'Besok Sampai', 'Kargo'],
  pos: ['Pos Nusantara', 'Reguler', 'Kilat Khusus', 'Kargo'],
  lintas: ['Lintas Kargo', 'Darat', 'Laut'],
} as const;

/** How a store lets its goods be sent. */
export function shipping(trade?: Trade): Shipping {
  const couriers = Object.entries(COMPANIES).map(([code, [name, ...services]]) => {
    // One courier stays off even for a trading store, so both states occur. Of the others, kilat-1
    // and pos-1 are on and the remaining services off.
    const isUsed = trade !== undefined && code !== 'lintas';
    return {
      courier_code: code,
      courier_name: name,
      logo: drawn(`logo-${code}.png`),
      is_active: isUsed,
      services: services.map((service, index) => ({
        courier_service_code: `${code}-${index + 1}`,
        courier_service_name: service,
        is_active: isUsed && index === 0,
      })),
    };
  });
  return {
    couriers,
    self: {
      is_active: trade !== undefined,
      isAllAreasIndonesia: false,
      shipping_cost: trade ? 20_000 : 0,
      etd_min: 1,
      etd_max: trade ? 3 : 1,
      radius: trade ? 25 : 0,
    },
    pickup: {
      _id: `pickup-${trade?.company._id ?? 'new'}`,
      is_active: trade !== undefined,
      address: trade ? ADDRESSES.map((place) => ({ ...place })) : [],
    },
    hasVouchers: true,
  };
}

/**
 * Shared by all calls; shipping() copies each place, so an edit in one account stays there.
 */
const ADDRESSES = [
  {
    _id: 'place-1',
    name: 'Toko Melawai',
    detail: 'Jl. Melawai Raya No. 12, Kebayoran Baru',
    is_primary: true,
    editable: true,
  },
  {
    _id: 'place-2',
    name: 'Gudang Ciputat',
    detail: 'Jl. Dewi Sartika No. 45, Ciputat',
    is_primary: false,
    editable: true,
  },
];
