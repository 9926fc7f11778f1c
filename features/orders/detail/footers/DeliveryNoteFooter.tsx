import type { OrderViewProps } from '../view.types';

/** "Unggah Surat Jalan". */
export function DeliveryNoteFooter(_props: OrderViewProps) {
  return null;
}
