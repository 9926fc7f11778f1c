import type { OrderViewProps } from '../view.types';

/** "Kirim Pesanan" with what belongs to it: payment, cancellation, more time. */
export function SendFooter(_props: OrderViewProps) {
  return null;
}
