import type { OrderViewProps } from '../view.types';

/** "Tolak Pesanan" and "Terima Pesanan". */
export function NewOrderFooter(_props: OrderViewProps) {
  return null;
}
