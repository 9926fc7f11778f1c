import type { ShipsubsCourier, ShipsubsService } from '../../services/types/courierOffers';

/**
 * The service that the seller chose, laid over its courier. An empty record is no choice, as for an
 * order whose buyer chose the courier.
 */
export type ShipsubsChoice = Omit<ShipsubsCourier, keyof ShipsubsService> & ShipsubsService;

export const NO_CHOICE: ShipsubsChoice = {};

export const chooseService = (
  courier: ShipsubsCourier,
  service: ShipsubsService,
): ShipsubsChoice => ({ ...courier, ...service });
