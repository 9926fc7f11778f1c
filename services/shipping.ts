import { api, APIARY, type Answer } from './http/api';
import { orderPath, path } from './http/path';
import type { CourierPrices, ShipmentServiceType, ShipsubsOffers } from './types/courierOffers';
import type { Id, Query } from './types/shared';
import type {
  Courier,
  PaymentShipmentDetail,
  PickupAddressBody,
  PickupShipment,
  SelfShipmentSettings,
  ShipmentPaymentBody,
  ShipmentPaymentMethods,
  ShipmentTracking,
  ShipmentUpdate,
} from './types/shipping';

// The marketplace spells some of these paths "subcription" and "proccess".

/** The store's couriers, the couriers of single orders and the parcels under way. */
export const SHIPPING = {
  getShipment: (): Answer<Courier[]> => api.get('/seller/shipment/shipment'),
  putShipment: (body: ShipmentUpdate): Answer => api.put('/seller/shipment/shipment', body),
  getSelfShipment: (): Answer<SelfShipmentSettings> => api.get('/seller/shipment/self-shipment'),
  putSelfShipment: (body: SelfShipmentSettings): Answer =>
    api.put('/seller/shipment/self-shipment', body),
  addShipment: (body: unknown): Answer => api.post('/add-shipping', body, APIARY),

  getPickupShipment: (): Answer<PickupShipment> => api.get('/seller/shipment/pickup-shipment'),
  activatePickupShipment: (pickup: Id, params: { is_active: boolean }): Answer =>
    api.put(path`/seller/shipment/pickup-shipment/activation/${pickup}`, undefined, { params }),
  addPickupShipmentAddress: (pickup: Id, body: PickupAddressBody): Answer =>
    api.put(path`/seller/shipment/pickup-shipment/add-address/${pickup}`, body),
  updatePickupShipmentAddress: (pickup: Id, address: Id, body: PickupAddressBody): Answer =>
    api.put(path`/seller/shipment/pickup-shipment/update-address/${pickup}/${address}`, body),
  primaryPickupShipmentAddress: (pickup: Id, address: Id): Answer =>
    api.put(path`/seller/shipment/pickup-shipment/primary-address/${pickup}/${address}`),

  getShipmentServiceType: (invoice: Id): Answer<ShipmentServiceType[]> =>
    api.get(orderPath(invoice, 'shipment-service-type'), {
      params: { with_self_shipment: true },
    }),
  getShipmentSubscription: (
    invoice: Id,
    params: { service_type_code?: string },
  ): Answer<CourierPrices> => api.get(orderPath(invoice, 'shipment-subcription'), { params }),
  getShipmentSubscriptionCouriers: (invoice: Id): Answer<ShipsubsOffers> =>
    api.get(orderPath(invoice, 'couriers-shipping-subscription')),
  cancelShippingSubscription: (invoice: Id): Answer =>
    api.post(
      path`/seller/fulfillment/shipping-subscription/${invoice}/cancel-shipping-subscription`,
    ),

  getPaymentShipmentList: (): Answer<ShipmentPaymentMethods> =>
    api.get('/transaction/shipping-subcription-payment-list'),
  postPaymentShipment: (invoice: Id, body: ShipmentPaymentBody): Answer =>
    api.post(orderPath(invoice, 'create-payment-shipping-subscription'), body),
  getPaymentShipmentDetail: (invoice: Id): Answer<PaymentShipmentDetail> =>
    api.get(orderPath(invoice, 'payment-shipping-subcription-detail')),

  getShipmentTrackAwb: (invoice: Id, params: Query): Answer<ShipmentTracking> =>
    api.get(orderPath(invoice, 'shipping-history'), { params }),
  /** Asks once for more time; `body` names the present deadline. */
  extendExpiredProcessOrder: (
    invoice: Id,
    body: { expired_order_in_process_date?: string },
  ): Answer =>
    api.post(path`/seller/fulfillment/orders/${invoice}/extend-expired-in-proccess`, body),
};
