// What the marketplace's shipment subscription offers for one order. Prices are whole rupiah.

/** A courier company with the services that can carry the order. */
export type ShipsubsCourier = {
  /** "pos" is the postal courier, "other" a company that is shown by its name alone. */
  courier_code?: string;
  courier_name?: string;
  /** With or without a scheme. */
  logo?: string;
  lowest_price?: number;
  lowest_price_before_discount?: number;
  services?: ShipsubsService[];
};

export type ShipsubsService = ShipmentServiceType & {
  courier_service_code?: string;
  courier_service_name?: string;
  price?: number;
  price_before_discount?: number;
  /** What the buyer paid for shipping, less `price`: above 0 the seller keeps it. */
  price_gap?: number;
};

export type ShipsubsOffers = {
  shipments?: ShipsubsCourier[];
  /** What the buyer paid for shipping. */
  shipping_cost?: number;
};

export type ShipmentServiceType = {
  /** "self" is the seller's own courier. */
  service_type_code?: string;
  service_type_name?: string;
  /** How long it takes. */
  service_type_desc?: string;
};

/** The couriers that offer one service type. */
export type CourierPrices = { shipments?: CourierPrice[]; shipping_cost?: number };

export type CourierPrice = Pick<ShipsubsCourier, 'courier_code' | 'courier_name' | 'logo'> &
  Pick<ShipsubsService, 'price' | 'price_gap'>;
