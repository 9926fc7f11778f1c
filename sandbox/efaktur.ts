import { nowText } from './clock.ts';
import type { Order } from './seed/order.types.ts';
import type { NsfpRecord, TaxInvoiceData } from './seed/types.ts';

/** A serial number with what only the server knows of it. */
export type Nsfp = NsfpRecord & {
  /** When the tax office issued it. */
  issuance_date?: string;
  updated_at?: string;
  /** What the seller has corrected in its tax invoice. */
  revision?: TaxInvoiceData;
};

export function change(record: Nsfp, values: Partial<Nsfp>) {
  Object.assign(record, values, { updated_at: nowText() });
}

/** The detail and the list each read how the automatic tax invoice went at a place of their own. */
export function tellOrder(order: Order, { status, error_message, efaktur }: NsfpRecord) {
  const isCanceled = status === 'canceled';
  const log = isCanceled ? efaktur?.cancellation_reason : error_message;
  const outcome = { status: isCanceled ? 'canceled' : 'otomatis', ...(log && { log }) };
  order.meta = { efaktur: outcome };
  order.shipment = { ...order.shipment, efaktur: outcome };
}
