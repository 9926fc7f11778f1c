import type { ShipsubsCourier, ShipsubsService } from '../../services/types/courierOffers';

/**
 * The service that the seller chose, laid over its courier. An empty record is no choice, as for an
 * order whose buyer chose the courier.
 */
export type ShipsubsChoice = Omit<ShipsubsCourier, keyof ShipsubsService> & ShipsubsService;

export const NO_CHOICE: ShipsubsChoice = {};

/** The same by its code. One that comes without any, as an own courier's may, is itself alone. */
export const isSameService = (one: ShipsubsService, other: ShipsubsService) =>
  one === other ||
  (Boolean(one.courier_service_code) && one.courier_service_code === other.courier_service_code);

export const chooseService = (
  courier: ShipsubsCourier,
  service: ShipsubsService,
): ShipsubsChoice => ({ ...courier, ...service });
