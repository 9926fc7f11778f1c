import type { OrderViewProps } from '../view.types';

/** "Dokumen": both lists under one toggle. */
export function DocumentsSection(_props: OrderViewProps) {
  return null;
}
