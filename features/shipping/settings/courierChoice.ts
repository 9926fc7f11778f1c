import type { ShipmentUpdate } from '../../../services/types/shipping';
import type { StoreCourier } from '../types';

export type CourierEdit = (courier: StoreCourier) => StoreCourier;

export const fold: CourierEdit = (courier) => ({ ...courier, isColapsed: !courier.isColapsed });

/** The company and its services change apart: one that is on without any service goes off. */
export const toggleCompany: CourierEdit = (courier) => ({
  ...courier,
  is_active: !courier.is_active,
  value:
    courier.value.length > 0
      ? []
      : (courier.services ?? []).map(({ courier_service_code = '' }) => courier_service_code),
});

/** A company is on as long as it has a service. */
export const toggleService =
  (code: string): CourierEdit =>
  (courier) => {
    const others = courier.value.filter((chosen) => chosen !== code);
    const value = others.length < courier.value.length ? others : [...courier.value, code];
    return { ...courier, value, is_active: value.length > 0 };
  };

/** The companies that are on, then those that are off; one that says neither is left out. */
export function toShipments(couriers: readonly StoreCourier[]): ShipmentUpdate['shipments'] {
  return [true, false].flatMap((is_active) =>
    couriers
      .filter((courier) => courier.is_active === is_active)
      .map(({ courier_code, value }) => ({ courier_code, is_active, services: value })),
  );
}
