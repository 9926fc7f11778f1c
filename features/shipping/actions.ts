import { loadGuard } from '../../core/state/loadGuard';
import { lacksCode200, lacksSuccess, neverRefused } from '../../core/state/refusals';
import { send, WHOLE_REPLY } from '../../core/state/send';
import { RESET } from '../../core/state/sharedActions';
import { getErrorMessage } from '../../foundation/errors';
import type { ApiResponse } from '../../services/http/reply';
import { SHIPPING } from '../../services/shipping';
import type { Courier, SelfShipmentSettings, ShipmentUpdate } from '../../services/types/shipping';
import {
  GET_PICKUP_SHIPMENT,
  GET_PICKUP_SHIPMENT_RESET,
  GET_SELF_SHIPMENT,
  GET_SHIPMENT,
  PUT_SELF_SHIPMENT,
  PUT_SHIPMENT,
} from './actionTypes';
import type { StoreCourier } from './types';

const couriers = loadGuard();
const ownCourier = loadGuard();
const places = loadGuard();

/** The store keeps what arrives, whatever the reply says of itself. */
const AS_IT_COMES = { ...WHOLE_REPLY, refused: neverRefused };

/** Loads the courier companies that the store can offer, and what it offers of them. */
export const getShipment = () =>
  send(GET_SHIPMENT, () => SHIPPING.getShipment(), {
    ...AS_IT_COMES,
    success: withChoices,
    isLatest: couriers.begin(),
  });

function withChoices(reply: ApiResponse<Courier[]>): ApiResponse<StoreCourier[]> | undefined {
  if (!Array.isArray(reply.data)) return undefined;
  return { ...reply, data: reply.data.map(withChoice) };
}

function withChoice(courier: Courier): StoreCourier {
  const chosen = courier.services?.filter(({ is_active }) => is_active) ?? [];
  return {
    ...courier,
    value: chosen.map(({ courier_service_code = '' }) => courier_service_code),
    isColapsed: true,
  };
}

/** Loads the settings of the store's own courier. */
export const getSelfShipment = () =>
  send(GET_SELF_SHIPMENT, () => SHIPPING.getSelfShipment(), {
    ...AS_IT_COMES,
    isLatest: ownCourier.begin(),
  });

/** Loads the places where buyers fetch their goods. */
export const getPickupShipment = () =>
  send(GET_PICKUP_SHIPMENT, () => SHIPPING.getPickupShipment(), {
    ...AS_IT_COMES,
    isLatest: places.begin(),
  });

export const getPickupShipmentReset = GET_PICKUP_SHIPMENT_RESET;

export const putShipment = (body: ShipmentUpdate) =>
  send(PUT_SHIPMENT, () => SHIPPING.putShipment(body), {
    once: true,
    refused: lacksCode200,
    success: WHOLE_REPLY.success,
    failure: (message, cause) => (cause instanceof Error ? message : getErrorMessage(cause)),
  });

export const putSelfShipment = (body: SelfShipmentSettings) =>
  send(PUT_SELF_SHIPMENT, () => SHIPPING.putSelfShipment(body), {
    ...WHOLE_REPLY,
    once: true,
    refused: lacksSuccess,
  });

/** Clears the flags of this slice, and of every other that answers the same name. */
export const reset = RESET;
