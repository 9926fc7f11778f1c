import type { OrderViewProps } from '../view.types';

/** What the order's status asks of the seller, and its history. */
export function StatusSection(_props: OrderViewProps) {
  return null;
}
