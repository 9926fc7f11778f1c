import type { OrderViewProps } from '../view.types';

/** "Pengiriman" or "Ambil di Tempat". */
export function ShipmentSection(_props: OrderViewProps) {
  return null;
}
