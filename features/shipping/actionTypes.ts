/*
 * Defines the actions that carry the results of the shipping requests to the store. The type
 * argument states what a reply's data holds; both PUTs leave it unknown, and the reset is a plain
 * action without payload.
 */
import { createAction } from '@reduxjs/toolkit';
import { replyActions } from '../../core/state/requestActions';
import type { PickupShipment, SelfShipmentSettings } from '../../services/types/shipping';
import type { StoreCourier } from './types';

export const GET_SHIPMENT = replyActions<StoreCourier[]>()('GET_SHIPMENT');
export const PUT_SHIPMENT = replyActions<unknown>()('PUT_SHIPMENT');
export const GET_SELF_SHIPMENT = replyActions<SelfShipmentSettings>()('GET_SELF_SHIPMENT');
export const PUT_SELF_SHIPMENT = replyActions<unknown>()('PUT_SELF_SHIPMENT');
export const GET_PICKUP_SHIPMENT = replyActions<PickupShipment>()('GET_PICKUP_SHIPMENT');
export const GET_PICKUP_SHIPMENT_RESET = createAction('GET_PICKUP_SHIPMENT_RESET');
