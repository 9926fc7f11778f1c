import type { OrderViewProps } from '../view.types';

/** "Upload Bukti Kirim", "Upload Bukti Penerimaan" or "Lacak". */
export function DeliveryFooter(_props: OrderViewProps) {
  return null;
}
