import type { OrderViewProps } from '../view.types';

/** "Informasi Pembeli"; `SlowPaymentNote` belongs under the way of paying. */
export function BuyerSection(_props: OrderViewProps) {
  return null;
}
