import type { OrderViewProps } from '../view.types';

/** The rows under "Pajak". */
export function TaxDocuments(_props: OrderViewProps) {
  return null;
}
