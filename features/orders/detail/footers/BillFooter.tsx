import type { OrderViewProps } from '../view.types';

/** "Kirim Tagihan" or "Unggah Faktur Pajak". */
export function BillFooter(_props: OrderViewProps) {
  return null;
}
