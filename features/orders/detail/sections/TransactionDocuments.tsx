import type { OrderViewProps } from '../view.types';

/** The rows under "Transaksi". */
export function TransactionDocuments(_props: OrderViewProps) {
  return null;
}
