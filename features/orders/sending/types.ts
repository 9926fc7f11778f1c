import type { ShipsubsChoice } from '../../../components/shipping/choice';
import type { TransactionOrder } from '../../../services/types/order';

/** The screen that sends orders: the order list or the order detail. */
export type SendingHost = {
  name: 'list' | 'detail';
  /** Loads its orders, or its order, anew. Called after each change. */
  reload: () => void;
};

/**
 * What `useSending(host)` returns. The screen mounts it once, draws `<SendingSheets {...sheets} />`
 * beside its page and starts it with an order.
 */
export type Sending<Sheets = unknown> = {
  /** "Kirim Pesanan": from the seller's address to the courier. */
  start: (order: TransactionOrder) => void;
  /** "Pilih Kurir Baru", after a shipment was cancelled. */
  chooseCourier: (order: TransactionOrder) => void;
  sheets: Sheets;
};

export type DeliveryType = 'pickup' | 'dropoff';

/** The pick-up sheet: how the courier gets the parcel. */
export type FormThirdPartyProps = {
  detail?: TransactionOrder;
  /** The subscription courier; without one the buyer's courier fetches the parcel. */
  dataShippingSubs?: ShipsubsChoice;
  open: boolean;
  isTempo: boolean;
  /** What the buyer paid for shipping. */
  shippingCost: number;
  /** The order has been sent. */
  callback: () => void;
  /** In place of sending, for a tempo order that the seller sends by subscription. */
  onNext: (deliveryType: DeliveryType) => void;
  onBack: () => void;
  onClose: () => void;
  onError: (message: string, code: number | string | undefined) => void;
};
