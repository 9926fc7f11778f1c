import type { OrderViewProps } from '../view.types';

/** Courier and waybill, with "Lacak" or "Ubah AWB". */
export function CourierRows(_props: OrderViewProps) {
  return null;
}
