/*
 * Renders the sheets that deal with an order's bill and its tax documents. Each sheet follows a
 * store of its own in the tasks: the store says whether it is open and for which order, and
 * closing writes the flag back. The host stands for the screen beneath, which is reloaded after a
 * change and whose name, list or detail, alters some behaviour. The sheets don't talk to each
 * other, so a new one needs only its own store.
 */
import { LoaderComponent } from '../../../components/base/LoaderComponent';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { ModalTaxCancel } from '../../../components/tax/ModalTaxCancel';
import { ModalTaxRevision } from '../../../components/tax/ModalTaxRevision';
import { ModalFileTrx } from '../../../components/upload/ModalFileTrx';
import { useViewStore } from '../../../core/state/viewStore';
import type { TransactionOrder } from '../../../services/types/order';
import { cancelInvoice, reviseInvoice } from '../../tax/actions';
import type { DocumentKind, OrderHost } from '../flows.types';
import { DeleteDocument } from './DeleteDocument';
import { TaxInvoiceUpload } from './TaxInvoiceUpload';
import type { BillingTasks, TaskStore } from './useBilling';
import { useDocumentPicker } from './useDocumentPicker';

type BillingSheetsProps = {
  tasks: BillingTasks;
  host: OrderHost;
  /**
   * Takes the order itself and not just its number, as the cancel sheet passes on the one it was
   * opened for.
   */
  openChat: (order: TransactionOrder) => void;
};

/**
 * The sheets are mounted all the time and show themselves when their store says so; a condition
 * around them here would drop the state they keep.
 */
export function BillingSheets({ tasks, host, openChat }: BillingSheetsProps) {
  return (
    <>
      <DocumentPicker task={tasks.picking} host={host} />
      <TaxInvoiceUpload task={tasks.taxInvoice} host={host} />
      <DeleteDocument task={tasks.deletion} host={host} />
      <IssuedTaxInvoice {...tasks} host={host} openChat={openChat} />
    </>
  );
}

/**
 * The kind may be undefined here, so code that reads it has to allow for a picker without one.
 */
type DocumentPickerProps = { task: TaskStore<DocumentKind | undefined>; host: OrderHost };

/** Takes a document of an order, and asks before a delivery note replaces another one. */
function DocumentPicker({ task, host }: DocumentPickerProps) {
  // Only the flag is read here; the hook below gets the whole store and works out the request and
  // the pending question.
  const isOpen = useViewStore(task, (state) => state.isOpen);
  const picker = useDocumentPicker(task, host);
  // Photos and other documents both end in picker.take, but what comes as a photo is passed on
  // only if it is a list, and otherwise as null. A failed read reloads the detail and does nothing
  // on the list. In the question, closing drops the picked note and confirming sends it.
  return (
    <>
      <ModalFileTrx
        open={isOpen}
        onSwipeComplete={() => task.set({ isOpen: false })}
        isBill
        data={picker.request}
        onRefresh={host.reload}
        onFailureRead={host.name === 'detail' ? host.reload : undefined}
        onSelectFile={(photos) => picker.take(Array.isArray(photos) ? photos : null)}
        onSelectDocument={picker.take}
      />
      <ModalSuccess
        opened={picker.isReplacing}
        setOpened={picker.dropNote}
        from="register"
        title="Ganti Surat Jalan?"
        desc="Surat Jalan sudah ada. Menggantinya akan menimpa isinya saat ini."
        showCancelBtn
        btnCancelText="Nanti Saja"
        btnText="Konfirmasi"
        onPress={picker.replaceNote}
      />
    </>
  );
}

/**
 * Swaps the tasks for the two it needs, so the caller can spread all tasks and pass the other
 * props along unchanged.
 */
type IssuedTaxInvoiceProps = Pick<BillingTasks, 'revision' | 'cancellation'> &
  Omit<BillingSheetsProps, 'tasks'>;

/** Corrects or cancels the tax invoice that the marketplace issued for an order. */
function IssuedTaxInvoice(props: IssuedTaxInvoiceProps) {
  const { revision, cancellation, host, openChat } = props;
  // A revision keeps its state in a view of its own, with the invoice's data and a loading flag,
  // and brings its own close. A cancellation is a plain task, which is why its flag is set
  // directly below.
  const { isLoading, isOpen, invoice, taxInvoiceData } = useViewStore(revision.view);
  const canceled = useViewStore(cancellation);
  // The chat is opened for the same order whose invoice number the cancel sheet shows, since both
  // are read from one state.
  return (
    <>
      <LoaderComponent loading={isLoading} />
      <ModalTaxRevision
        visible={isOpen}
        invoiceNumber={invoice}
        taxInvoiceData={taxInvoiceData}
        onRequestClose={revision.close}
        revise={reviseInvoice}
        onRefresh={host.reload}
      />
      <ModalTaxCancel
        visible={canceled.isOpen}
        invoiceNumber={canceled.order.invoice_number}
        setModalCancelReason={(isVisible) => cancellation.set({ isOpen: isVisible })}
        cancel={cancelInvoice}
        onContact={() => openChat(canceled.order)}
        onRefresh={host.reload}
      />
    </>
  );
}
