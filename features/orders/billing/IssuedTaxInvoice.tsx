/*
 * Shows the dialogs that revise or cancel an issued tax invoice, and a loader while a revision's
 * data is on its way. The revision comes with its own view and close function, while the
 * cancellation is a plain task whose flag is written here. Only the cancel dialog is given the
 * host's reload.
 */
import { LoaderComponent } from '../../../components/base/LoaderComponent';
import { ModalTaxCancel } from '../../../components/tax/ModalTaxCancel';
import { ModalTaxRevision } from '../../../components/tax/ModalTaxRevision';
import { useViewStore } from '../../../core/state/viewStore';
import { cancelInvoice, reviseInvoice } from '../../tax/actions';
import type { OrderHost } from '../flows.types';
import type { BillingTasks } from './useBilling';

type IssuedTaxInvoiceProps = Pick<BillingTasks, 'revision' | 'cancellation'> & { host: OrderHost };

/** Corrects or cancels the tax invoice that the marketplace issued for an order. */
export function IssuedTaxInvoice({ revision, cancellation, host }: IssuedTaxInvoiceProps) {
  const { isLoading, isOpen, invoice, taxInvoiceData } = useViewStore(revision.view);
  const canceled = useViewStore(cancellation);
  // Closing the cancel dialog passes just the flag to the store, as its invoice number is still
  // read from the order there.
  return (
    <>
      <LoaderComponent loading={isLoading} />
      <ModalTaxRevision
        visible={isOpen}
        invoiceNumber={invoice}
        taxInvoiceData={taxInvoiceData}
        onRequestClose={revision.close}
        revise={reviseInvoice}
      />
      <ModalTaxCancel
        visible={canceled.isOpen}
        invoiceNumber={canceled.order.invoice_number}
        setModalCancelReason={(isVisible) => cancellation.set({ isOpen: isVisible })}
        cancel={cancelInvoice}
        onRefresh={host.reload}
      />
    </>
  );
}
