import type { FinancingDocumentStatus, PoFinancingAccess } from '../../../services/types/loan';

/** What a kind of financing shows: its orders, or what the seller still lacks for them. */
export type Gate = 'orders' | 'documents' | 'documentsInReview' | 'access' | 'accessInReview';

export const documentStatus = (documents: FinancingDocumentStatus) =>
  documents.status_document_po_financing ?? documents.status_document_invoice_financing;

export function documentGate(status: ReturnType<typeof documentStatus>): Gate | undefined {
  if (status === 'completed') return 'orders';
  if (status === 'in_review') return 'documentsInReview';
  return status === 'incomplete' || status === 'expired' ? 'documents' : undefined;
}

/** A seller who may finance purchase orders only needs the documents. */
export function accessGate({ allowed, status }: PoFinancingAccess): Gate | 'none' | undefined {
  if (allowed) return undefined;
  if (!status || status.code === 'reject') return 'access';
  return status.code === 'inprogress' ? 'accessInReview' : 'none';
}
