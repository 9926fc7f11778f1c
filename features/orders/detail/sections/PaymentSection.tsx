import type { OrderViewProps } from '../view.types';

/** "Pembayaran": how the money divides. */
export function PaymentSection(_props: OrderViewProps) {
  return null;
}
