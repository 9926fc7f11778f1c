import type { Booked } from '../booking.ts';
import type { PlanName } from './plans.ts';
import type { Fund } from './statuses.ts';
import type {
  OrderFiles,
  OrderProduct,
  Shipment,
  TransactionLog,
  TransactionOrder,
} from './types.ts';

type OrderLine = OrderProduct & { product_id: string };

/** An order with what only the server knows of it. */
export type Order = Omit<TransactionOrder, 'products'> & {
  invoice_number: string;
  sales_order_number: string;
  purchase_order_number: string;
  createdAt: string;
  updatedAt: string;
  status: { id: number; name: string; slug: string };
  status_id: number;
  buyer_name: string;
  products: OrderLine[];
  files: OrderFiles;
  shipment: Shipment;
  shipping_cost: number;
  price_grandtotal: number;
  price_total_buyer: number;
  seller_trx_fee: { seller_gain: number; seller_trx_fee: number };
  /** The seed's name for it. */
  plan?: PlanName;
  /** When the income came into the balance. */
  earnedAt?: string;
  /** When the marketplace cancels it, unless the seller acts. */
  deadline?: string;
  /** The payout that the income went with. */
  payout_id?: string;
  /** What the shipment subscription knows of it. */
  booking?: {
    /** The seller was last shown prices with the promotion's discount. */
    sawDiscount?: boolean;
    /** Which a seller may do once. */
    wasCanceled?: boolean;
    /** It is booked as soon as the money comes. */
    payment?: { booked: Booked; method: string; expires: string };
    /** Where the parcel has been on its way, newest first. */
    places?: { note: string; updated_at: string }[];
  };
  /** Newest first. */
  logs: TransactionLog[];
  /** Where the income is; not yet anywhere when left out. */
  fund?: Fund;
};
