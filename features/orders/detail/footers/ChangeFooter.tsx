import type { OrderViewProps } from '../view.types';

/** Answers the buyer's wish for a change. */
export function ChangeFooter(_props: OrderViewProps) {
  return null;
}
