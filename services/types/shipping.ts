import type { SubscriptionSending } from './shipment';

/** A courier company that the store can offer its buyers, with its services. */
export type Courier = {
  courier_code?: string;
  courier_name?: string;
  /** Host and path, without a scheme. */
  logo?: string;
  is_active?: boolean;
  services?: CourierService[];
};

export type CourierService = {
  courier_service_code?: string;
  courier_service_name?: string;
  is_active?: boolean;
};

/** What the store offers from now on: of each company the codes of its services. */
export type ShipmentUpdate = {
  shipments: { courier_code?: string; is_active: boolean; services: string[] }[];
};

/** The seller's own courier. */
export type SelfShipmentSettings = {
  is_active?: boolean;
  isAllAreasIndonesia?: boolean;
  /** Whole rupiah, the same for every order. */
  shipping_cost?: number;
  /** Days. */
  etd_min?: number;
  etd_max?: number;
  /** Kilometres around the seller's point; 0 for all of Indonesia. */
  radius?: number;
};

/** Where buyers fetch their goods themselves. */
export type PickupShipment = { _id?: string; is_active?: boolean; address?: PickupAddress[] };

export type PickupAddress = {
  _id?: string;
  name?: string;
  detail?: string;
  is_primary?: boolean;
  editable?: boolean;
};

export type PickupAddressBody = { name: string; detail: string };

/** How the seller pays for a subscription courier. */
export type ShipmentPaymentMethod = {
  productCode?: string;
  productImage?: string;
  productType?: string;
};

/** By kind: "virtual_account", "e_wallet", "credit_card", "qris", "link_aja". */
export type ShipmentPaymentMethods = Record<string, ShipmentPaymentMethod[] | undefined>;

export type ShipmentPaymentBody = SubscriptionSending & {
  payment_method_code?: string;
  payment_method_type?: string;
};

/** The open payment of an order's subscription courier. */
export type PaymentShipmentDetail = {
  info_bank?: {
    productCode?: string;
    product_image?: string;
    instructions?: { type?: string; text?: string[] }[];
  };
  /** The number of the virtual account. */
  bank_account?: string;
  expired_at?: string;
  total_amount?: number;
  /** The picture of the QRIS code. */
  url?: string;
};

/** Where a sent parcel is; the newest step comes first. */
export type ShipmentTracking = {
  courier_name?: string;
  courier_method?: string;
  awb?: string;
  send_date?: string;
  delivered_date?: string;
  origin?: ParcelEnd;
  destination?: ParcelEnd;
  history?: { note?: string; updated_at?: string }[];
};

type ParcelEnd = { contact_name?: string; address?: string };
