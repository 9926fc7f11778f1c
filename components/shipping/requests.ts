/*
 * Gives each shipping call a hook of its own, registered under a name. That name also prefixes
 * what the hook returns: 'postPaymentShipment' yields the record `postPaymentShipment` and the
 * function `postPaymentShipmentService`. Calls that change something go through `useRequest`,
 * which adds the id they act on; calls that read go straight to `useLoad`.
 */
import { useNamedChange, useNamedLoad as useLoad } from '../../core/state/namedRequests';
import type { Answer } from '../../services/http/api';
import { SHIPPING } from '../../services/shipping';
import type { Id } from '../../services/types/shared';

/**
 * Picks the id that tells one change from another. Two payments for the same invoice with
 * different methods give the same id, so the second is refused while the first is running.
 */
const first = (...[id]: [Id, ...unknown[]]) => id;

/**
 * `Args` has to begin with an `Id`, or `first` would have nothing to pick. `Name` stays a literal
 * type so that the returned members can be typed from it.
 */
const useRequest = <Name extends string, Args extends [Id, ...unknown[]], Data>(
  name: Name,
  call: (...args: Args) => Answer<Data>,
) => useNamedChange(name, call, first);

export const useActivatePickupShipment = () =>
  useRequest('activatePickupShipment', SHIPPING.activatePickupShipment);
export const useAddPickupShipmentAddress = () =>
  useRequest('addPickupShipmentAddress', SHIPPING.addPickupShipmentAddress);
export const useUpdatePickupShipmentAddress = () =>
  useRequest('updatePickupShipmentAddress', SHIPPING.updatePickupShipmentAddress);
/** Its names lack the P of "Pickup". */
export const usePrimaryPickupShipmentAddress = () =>
  useRequest('primaryickupShipmentAddress', SHIPPING.primaryPickupShipmentAddress);
export const usePostPaymentShipment = () =>
  useRequest('postPaymentShipment', SHIPPING.postPaymentShipment);
export const useCancelShippingSubscription = () =>
  useRequest('cancelShippingSubscription', SHIPPING.cancelShippingSubscription);
/**
 * The name is shorter than that of the call, so callers find the members under
 * `extendProcessOrder`.
 */
export const useExtendProcessOrder = () =>
  useRequest('extendProcessOrder', SHIPPING.extendExpiredProcessOrder);

export const useGetShipmentServiceType = () =>
  useLoad('getShipmentServiceType', SHIPPING.getShipmentServiceType);
export const useGetShipmentSubscription = () =>
  useLoad('getShipmentSubscription', SHIPPING.getShipmentSubscription);
export const useGetShipmentSubscriptionCouriers = () =>
  useLoad('getShipmentSubscriptionCouriers', SHIPPING.getShipmentSubscriptionCouriers);
export const useGetPaymentShipmentList = () =>
  useLoad('getPaymentShipmentList', SHIPPING.getPaymentShipmentList);
export const useGetPaymentShipmentDetail = () =>
  useLoad('getPaymentShipmentDetail', SHIPPING.getPaymentShipmentDetail);
