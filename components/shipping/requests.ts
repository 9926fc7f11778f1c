import { useGetService } from '../../core/state/useGetService';
import { useSendService } from '../../core/state/useSendService';
import type { Answer } from '../../services/http/client';
import { SHIPPING } from '../../services/shipping';
import type { Id } from '../../services/types/shared';

/** A view's request under three names: `x` is its state, `xService` sends, `xReset` starts over. */
type Named<Name extends string, State, Service, Reset> = Record<Name, State> &
  Record<`${Name}Service`, Service> &
  Record<`${Name}Reset`, Reset>;

const named = <Name extends string, State, Service, Reset>(
  name: Name,
  request: { state: State; service: Service; reset: Reset },
) =>
  ({
    [name]: request.state,
    [`${name}Service`]: request.service,
    [`${name}Reset`]: request.reset,
  }) as Named<Name, State, Service, Reset>;

/** Changes the order or record that the first argument names, once at a time. */
function useChange<Name extends string, Args extends [Id, ...unknown[]], Data>(
  name: Name,
  call: (...args: Args) => Answer<Data>,
) {
  const { state, service, reset } = useSendService<Data>();
  const send = (...args: Args) => service(() => call(...args), args[0]);
  return named(name, { state, service: send, reset });
}

function useLoad<Name extends string, Args extends unknown[], Data>(
  name: Name,
  call: (...args: Args) => Answer<Data>,
) {
  return named(name, useGetService(call));
}

export const useActivatePickupShipment = () =>
  useChange('activatePickupShipment', SHIPPING.activatePickupShipment);
export const useAddPickupShipmentAddress = () =>
  useChange('addPickupShipmentAddress', SHIPPING.addPickupShipmentAddress);
export const useUpdatePickupShipmentAddress = () =>
  useChange('updatePickupShipmentAddress', SHIPPING.updatePickupShipmentAddress);
/** Its names lack the P of "Pickup". */
export const usePrimaryPickupShipmentAddress = () =>
  useChange('primaryickupShipmentAddress', SHIPPING.primaryPickupShipmentAddress);
export const usePostPaymentShipment = () =>
  useChange('postPaymentShipment', SHIPPING.postPaymentShipment);
export const useCancelShippingSubscription = () =>
  useChange('cancelShippingSubscription', SHIPPING.cancelShippingSubscription);
export const useExtendProcessOrder = () =>
  useChange('extendProcessOrder', SHIPPING.extendExpiredProcessOrder);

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
