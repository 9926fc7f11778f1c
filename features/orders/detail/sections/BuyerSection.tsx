import type { OrderViewProps } from '../view.types';

/** "Informasi Pembeli". */
export function BuyerSection(_props: OrderViewProps) {
  return null;
}
