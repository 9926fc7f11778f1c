import type { RequestRecord } from '../../core/state/requestState';
import type { Courier, PickupShipment, SelfShipmentSettings } from '../../services/types/shipping';

/** A courier company of the store, with what the seller has chosen of it. */
export type StoreCourier = Courier & {
  /** The codes of the chosen services. */
  value: string[];
  /** Its services are folded away. */
  isColapsed: boolean;
};

/** How the store lets its goods be sent. */
export type ShipmentState = {
  /** The couriers are on their way. */
  isLoading: boolean;
  isSuccess: boolean;
  /** Of couriers and own courier together, whether loaded or saved. */
  isError: boolean;
  isLoadingUpdateShipment: boolean;
  isSuccessUpdateShipment: boolean;
  isLoadingUpdateSelfShipment: boolean;
  isSuccessUpdateSelfShipment: boolean;
  message: string;
  trigger: string;
  courier: StoreCourier[];
  selfData: SelfShipmentSettings;
  pickup: RequestRecord<PickupShipment>;
};
