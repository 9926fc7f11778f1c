import type { TransactionOrder } from '../../../services/types/order';
import { unbuilt } from '../unbuilt';
import type { DetailFacts, OrderOperations } from './view.types';

/** Purchase order, invoice and hand-over report: their signed copies, or the marketplace's pages. */
export function useSignedDocuments(_order: TransactionOrder): {
  signedCopies: DetailFacts['signedCopies'];
  getDocument: OrderOperations['getDocument'];
} {
  return { signedCopies: {}, getDocument: unbuilt('Dokumen Pesanan') };
}
