import type { TransactionOrder } from '../../../services/types/order';

export type { ScreenOfOrders as SendingHost } from '../flows.types';

/**
 * What `useSending(host)` returns. The screen mounts it once, renders `<SendingSheets {...sheets}
 * />` beside its page and starts it with an order. It also shows how the sending ended: the screen
 * leaves "PUT_SEND_ORDER" and "PUT_SEND_ORDER_SHIPPING_SUBS" to it.
 */
export type Sending<Sheets = unknown> = {
  /** "Kirim Pesanan": from the seller's address to the courier. Not for service orders. */
  start: (order: TransactionOrder) => void;
  /** "Pilih Kurir Baru", after a shipment was cancelled. */
  chooseCourier: (order: TransactionOrder) => void;
  sheets: Sheets;
};

export type DeliveryType = 'pickup' | 'dropoff';
