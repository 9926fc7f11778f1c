/*
 * Builds the two delivery rows of the document list by deciding which handlers each row gets. A
 * handler left undefined means that its button is not drawn, so the conditions here control what
 * the seller can do.
 */
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { useNav } from '../../../../../core/navigation/navigation';
import { DeliveryHint } from '../../../delivery/DeliveryHint';
import { documentPage } from '../../../documents/documentPage';
import type { OrderViewProps } from '../../view.types';
import { ListDocument } from './ListDocument';

/**
 * The flag governs the template and the upload, while viewing depends only on the file. A stored
 * file therefore stays viewable with the flag off, and without either the row is just a title.
 */
export function DeliveryNote({ order, operations }: OrderViewProps) {
  const isOpen = FEATURE_FLAG.DELIVERY_DOCUMENT;
  const hasFile = Boolean(order.files?.delivery_document);
  return (
    <ListDocument
      title="Surat Jalan"
      onTemplatePress={isOpen ? operations.goToTemplateDeliveryDoc : undefined}
      onUploadPress={isOpen ? () => operations.fileSelect('delivery_document') : undefined}
      onShowPress={hasFile ? operations.goToPreviewDeliveryDoc : undefined}
    />
  );
}

/** The proof that the buyer got what the seller's own courier brought. */
export function DeliveryReceipt({ order, operations }: OrderViewProps) {
  const nav = useNav();
  const show = () => {
    const link = documentPage('view', order.invoice_number);
    nav.navigate('previewDocument', { link, withoutNav: true });
  };
  // Exactly one action is offered: viewing once a receipt exists, uploading before that. A stored
  // receipt thus cannot be replaced from this row.
  const action = order.files?.delivery_received
    ? { onShowPress: show }
    : { onUploadPress: () => operations.openDelivery('receipt') };
  return (
    <DeliveryHint name="receiptDocument">
      <ListDocument title="Bukti Penerimaan" {...action} />
    </DeliveryHint>
  );
}
