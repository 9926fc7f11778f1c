/** The seller accepts an order, or rejects it with a reason. */
export type OrderAnswer = { process: boolean; reject_reason?: string };

type DeliveryType = 'dropoff' | 'pickup' | '';

/** With the booked courier, or with the waybill that the seller typed. */
export type OrderSending = {
  seller_delivery_type: DeliveryType;
  shipping_awb?: string;
  transportation_type?: string;
};

export type SubscriptionSending = {
  seller_delivery_type: DeliveryType;
  courier_code?: string;
  courier_name?: string;
  courier_service_code?: string;
  courier_service_name?: string;
  transportation_type?: string;
};

/** Who delivered the goods, or who received them. */
export type CourierPerson = { name: string; phone: string; date: string; time: string };

export type ShippingHistoryEntry = { status?: string; note?: string };
