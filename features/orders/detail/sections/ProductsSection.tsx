import type { OrderViewProps } from '../view.types';

/** "Ringkasan Pesanan". */
export function ProductsSection(_props: OrderViewProps) {
  return null;
}
