import type { OrderViewProps } from '../view.types';

/** The status with its deadlines, what it asks of the seller, and the order's history. */
export function StatusSection(_props: OrderViewProps) {
  return null;
}
