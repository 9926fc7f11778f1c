import { useNav } from '../../../core/navigation/navigation';
import type { TransactionOrder } from '../../../services/types/order';
import { documentPage } from '../documents/documentPage';
import { useSignedCopies } from './useSignedCopies';
import type { OrderOperations } from './view.types';

/** Purchase order, invoice and hand-over report: their signed copies, or the marketplace's pages. */
export function useSignedDocuments({ invoice_number }: TransactionOrder) {
  const nav = useNav();
  const signedCopies = useSignedCopies(invoice_number);

  const getDocument: OrderOperations['getDocument'] = (kind, template = false) => {
    const copy = signedCopies[kind];
    if (copy && !template) return nav.navigate('screen-file-viewer', { params: `https://${copy}` });
    if (kind === 'bast') return nav.navigate('bast');
    const link = documentPage(kind === 'invoice' ? 'invoice' : 'po', invoice_number);
    nav.navigate('previewDocument', { link, title: 'Document' });
  };
  return { signedCopies, getDocument };
}
