/*
 * Lists the trade documents of an order in a fixed sequence and gives each row its way of opening,
 * uploading or fetching a template. documentsOf decides about the rows that depend on the order's
 * progress; the sales order, the draft invoice and the purchase order are always listed. Some rows
 * navigate by themselves, while others go through the operations and flows in the props. A handler
 * left undefined stands for an action the row doesn't offer.
 */
import { useState } from 'react';
import { Illustration } from '../../../../../components/base/Illustration';
import { ModalMain } from '../../../../../components/dialogs/ModalMain';
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { useNav } from '../../../../../core/navigation/navigation';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import { IMAGE_OSS } from '../../../../../foundation/illustrations';
import { DeliveryHint } from '../../../delivery/DeliveryHints';
import { documentPage } from '../../../documents/documentPage';
import type { OrderViewProps } from '../../useOrderDetail';
import type { SignedKind } from '../../useSignedDocuments';
import { ListDocument } from './ListDocument';
import { ServiceProof } from './ServiceProof';
import { documentsOf } from './documentsOf';

/** The rows under "Transaksi". */
export function TransactionDocuments(props: OrderViewProps) {
  const { order, facts } = props;
  const nav = useNav();
  const has = documentsOf(order, facts);
  const openSalesOrder = () => {
    // The screen gets no parameters, unlike the invoice screen below, which is told by its type
    // what to show.
    nav.navigate('detailSo');
    analyticsLog('detail_transaksi_sales_order');
  };
  // Returns a handler rather than navigating, so the call in the markup merely fixes the type; the
  // navigation waits for the press.
  const openInvoice = (type: string) => () => nav.navigate('detailInvoice', { type });
  return (
    <>
      <ListDocument title="Sales Order" onShowPress={openSalesOrder} />
      <ProformaDocument invoice={order.invoice_number} />
      <ServiceProof files={order.document_processing_service} />
      {has.deliveryNote && <DeliveryNote {...props} />}
      <SignedDocument {...props} title="Purchase Order (PO)" kind="purchase_order" />
      {has.invoice && <SignedDocument {...props} title="Invoice" kind="invoice" />}
      {has.paymentInstruction && (
        <ListDocument title="Instruksi Pembayaran" onShowPress={openInvoice('pay_instruction')} />
      )}
      {has.receipt && <DeliveryReceipt {...props} />}
      {has.feeInvoice && (
        <ListDocument title="Invoice Biaya Layanan" onShowPress={openInvoice('pay_services')} />
      )}
      {has.handOverReport && <SignedDocument {...props} title="BAST" kind="bast" />}
    </>
  );
}

/**
 * The kind is both the key into the signed copies and the argument of getDocument, so the two have
 * to use the same names.
 */
type SignedDocumentProps = OrderViewProps & { title: string; kind: SignedKind };

/** Where a signed copy exists, that one is shown; the marketplace's own page is its template. */
function SignedDocument({ title, kind, facts, operations }: SignedDocumentProps) {
  // Without a signed copy the template button is dropped, so the row doesn't offer two ways to one
  // document. The second argument of getDocument is what tells the template request from the
  // ordinary one.
  const isSigned = Boolean(facts.signedCopies[kind]);
  return (
    <ListDocument
      title={title}
      onTemplatePress={isSigned ? () => operations.getDocument(kind, true) : undefined}
      onShowPress={() => operations.getDocument(kind)}
    />
  );
}

function DeliveryNote({ order, operations, flows }: OrderViewProps) {
  // With the flag off, documentsOf lets this row appear only when a file exists and the order
  // waits for pickup, so previewing is then its sole action. With the flag on, the template and
  // the upload are there from the start and the preview joins them once a file is stored.
  const isOpen = FEATURE_FLAG.DELIVERY_DOCUMENT;
  const hasFile = Boolean(order.files?.delivery_document);
  return (
    <ListDocument
      title="Surat Jalan"
      onTemplatePress={isOpen ? operations.goToTemplateDeliveryDoc : undefined}
      onUploadPress={
        isOpen ? () => flows.billing.fileSelect(order, 'delivery_document') : undefined
      }
      onShowPress={hasFile ? operations.goToPreviewDeliveryDoc : undefined}
    />
  );
}

/** The proof that the buyer got what the seller's own courier brought. */
function DeliveryReceipt({ order, flows }: OrderViewProps) {
  const nav = useNav();
  const show = () => {
    const link = documentPage('view', order.invoice_number);
    nav.navigate('previewDocument', { link, withoutNav: true });
  };
  // Exactly one handler is spread into the row: the preview once a receipt is stored, the upload
  // flow before that. A stored receipt can therefore not be replaced from here.
  const action = order.files?.delivery_received
    ? { onShowPress: show }
    : { onUploadPress: () => flows.delivery.open('receipt', order) };
  return (
    <DeliveryHint name="receiptDocument">
      <ListDocument title="Bukti Penerimaan" {...action} />
    </DeliveryHint>
  );
}

/** The bill as it is before the order is paid. */
function ProformaDocument({ invoice }: { invoice?: string }) {
  const nav = useNav();
  // Kept in this component so that opening the dialog redraws this row and not the whole list.
  const [isMissing, setMissing] = useState(false);
  const close = () => setMissing(false);
  const show = () => {
    analyticsLog('detail_transaksi_dokumen_invoice');
    // While the page is switched off the press is still logged, then the dialog takes the place of
    // the preview. The early return keeps navigate from running as well.
    if (!FEATURE_FLAG.WEBVIEW_DOCUMENT) return setMissing(true);
    const link = documentPage('proforma', invoice);
    nav.navigate('previewDocument', { link, title: 'Proforma Invoice', withDownload: true });
  };
  return (
    <>
      <ListDocument title="Draft/Proforma Invoice" onShowPress={show} />
      <ModalMain
        visible={isMissing}
        illustration={<Illustration source={IMAGE_OSS.NotAvailable} height={180} />}
        title="Sedang Dalam Pengembangan"
        description="Silahkan mengunduh melalui website desktop"
        buttonTitle="Saya Mengerti"
        onButtonPress={close}
        onBackdropPress={close}
      />
    </>
  );
}
