/*
 * Opens the tax invoice page for a certificate and the document form for the rest, where 'edit' is
 * passed only if the item already has data.
 */
import { useNav } from '../../core/navigation/navigation';
import { hasMembers } from '../../foundation/values';
import { isCertificate, type ListedDocument } from './certificate';

/** Leads to where a document is given or changed. */
export function useChangeDocument() {
  const nav = useNav();
  return (item: ListedDocument) => {
    if (isCertificate(item)) nav.navigate('tax-invoice');
    else {
      const action = hasMembers(item.data) ? { action: 'edit' } : {};
      nav.navigate('documentForm', { document_type: item.type, item, ...action });
    }
  };
}
