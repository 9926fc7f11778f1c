import { secondsUntil } from './countdowns';
import { toDate, type Moment } from './formatDate';
import { isServiceType } from './orderShipping';
import { STEP } from './orderStatus';

const MINUTES_OF_DAY = 24 * 60;

/** The time that the server leaves a new order before it cancels it. */
type CancelBySystem = {
  deadline_day?: number | null;
  deadline_hours?: number | null;
  deadline_minutes?: number | null;
};

function timeLeft({ deadline_day, deadline_hours, deadline_minutes }: CancelBySystem): string {
  const [days, hours, minutes] = [deadline_day ?? 0, deadline_hours ?? 0, deadline_minutes ?? 0];
  if (days > 0) return `${days} Hari ${hours} Jam`;
  return hours > 0 ? `${hours} Jam ${minutes} Menit` : `${Math.max(0, minutes)} Menit`;
}

function timeLeftUntil(deadline: Moment): string {
  const minutes = Math.floor(secondsUntil(deadline) / 60);
  const hours = Math.floor(minutes / 60);
  if (hours >= 24) return `${Math.floor(hours / 24)} Hari ${hours % 24} Jam`;
  return hours > 0 ? `${hours} Jam` : `${minutes} Menit`;
}

/** What is left until an order is cancelled: of the server's count, or until a "timestamp". */
export function getDeadlineOrder(value: Moment, mode: 'timestamp'): string;
export function getDeadlineOrder(
  value: CancelBySystem | null | undefined,
  mode?: string,
): string | number;
export function getDeadlineOrder(value: Moment | CancelBySystem, mode?: string): string | number {
  if (mode === 'timestamp') return timeLeftUntil(value as Moment);
  return value ? timeLeft(value as CancelBySystem) : 0;
}

/** Orders of 18 to 20 April 2023 were due after the holiday, on the 27th. */
export function getDeadlineOrderEidFitr(orderDate: Moment): string {
  const ordered = toDate(orderDate);
  if (!ordered || ordered < new Date(2023, 3, 18) || ordered > new Date(2023, 3, 20)) return '';
  const minutes = (new Date(2023, 3, 27).getTime() - ordered.getTime()) / 60_000;
  const hours = Math.floor((minutes % MINUTES_OF_DAY) / 60);
  return `${Math.floor(minutes / MINUTES_OF_DAY)} Hari ${hours} Jam`;
}

type OrderInProcess = {
  status?: { id?: number } | null;
  product_type?: string | number | null;
  fulfillment_info?: { expired_order_in_process_date?: string | null } | null;
  shipment?: {
    expired_order_in_process_date?: string | null;
    is_inprogress_payment_shipping_seller?: boolean | null;
  } | null;
};

/** Until when an order in process must be sent. */
export const sendDeadline = (order: OrderInProcess | null | undefined) =>
  (order?.fulfillment_info ?? order?.shipment)?.expired_order_in_process_date;

/** Whether the order shows until when it must be sent; `isSwitchedOn` is the build's toggle. */
export function validateCountdownProcessOrder(
  order: OrderInProcess | null | undefined,
  isSwitchedOn: boolean,
): boolean {
  return (
    isSwitchedOn &&
    order?.status?.id === STEP.IN_PROCESS &&
    !isServiceType(order) &&
    Boolean(sendDeadline(order)) &&
    !order.shipment?.is_inprogress_payment_shipping_seller
  );
}
