import { useState } from 'react';
import { billOf } from '../../../components/orders/billOf';
import { changeOrder } from '../../../components/orders/changeOrder';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { viewStore, type ViewStore } from '../../../core/state/viewStore';
import type { TransactionOrder } from '../../../services/types/order';
import type { Id } from '../../../services/types/shared';
import type { TaxInvoiceData } from '../../../services/types/tax';
import { GetTaxInvoice } from '../../tax/actions';
import { patchSendInvoice } from '../actions';
import type { DocumentKind, OrderHost, TaxFileKind, TaxKind } from '../flows.types';
import { conclude, showMessage } from '../showMessage';

/** What one sheet is about: another order takes its place only by opening the sheet again. */
type Task<Kind> = { isOpen: boolean; order: TransactionOrder; kind: Kind };

export type TaskStore<Kind> = ViewStore<Task<Kind>>;

const createTask = <Kind>(kind: Kind): TaskStore<Kind> =>
  viewStore<Task<Kind>>({ isOpen: false, order: {}, kind });

const createTasks = () => ({
  picking: createTask<DocumentKind | undefined>(undefined),
  taxInvoice: createTask<TaxKind>('ppn'),
  deletion: createTask<TaxFileKind>('ppn'),
  cancellation: createTask(undefined),
  revision: createRevision(),
});

export type BillingTasks = ReturnType<typeof createTasks>;

/** Bills, tax invoices and the other documents of orders. */
export function useBilling(host: OrderHost) {
  const [tasks] = useState(createTasks);
  const { picking, taxInvoice, deletion, cancellation, revision } = tasks;
  useOnLeave(revision.leave);
  const dispatch = useAppDispatch();

  /** Without a document. */
  async function sendBill(order: TransactionOrder) {
    const outcome = await changeOrder({
      order,
      ...billOf([]),
      sendOnce: () => dispatch(patchSendInvoice([], order.invoice_number)),
    });
    await conclude(host, order, outcome, 'Berhasil mengirim tagihan.');
  }
  return {
    sendBill: (order: TransactionOrder) => void sendBill(order),
    /** Asks for a file and sends it: of this kind, or without one the bill or the delivery note. */
    fileSelect: (order: TransactionOrder, kind?: DocumentKind) =>
      picking.set({ isOpen: true, order, kind }),
    /** Asks for the tax invoice and its date. */
    uploadTax: (order: TransactionOrder, kind: TaxKind) =>
      taxInvoice.set({ isOpen: true, order, kind }),
    deleteDocumentTax: (order: TransactionOrder, kind: TaxFileKind) =>
      deletion.set({ isOpen: true, order, kind }),
    /** Loads the automatic tax invoice, to revise it. */
    getTaxInvoice: (invoice: Id) => void revision.open(invoice),
    cancelTaxInvoice: (order: TransactionOrder) => cancellation.set({ isOpen: true, order }),
    sheets: { tasks, host },
  };
}

/** Loads a tax invoice that the marketplace issued, for the seller to correct. */
function createRevision() {
  const loads = loadGuard();
  const view = viewStore({
    isLoading: false,
    isOpen: false,
    invoice: undefined as Id,
    taxInvoiceData: {} as TaxInvoiceData,
  });
  const close = () => {
    loads.end();
    view.set({ isLoading: false, isOpen: false });
  };
  return {
    view,
    close,
    /** Over another screen nothing opens. What the seller corrects waits for his return. */
    leave: () => view.get().isLoading && close(),
    async open(invoice: Id) {
      const isAwaited = loads.begin();
      view.set({ isLoading: true, invoice });
      const outcome = await GetTaxInvoice.execute({ params: invoice });
      if (!isAwaited()) return;
      view.set({ isLoading: false });
      if (outcome.ok) view.set({ isOpen: true, taxInvoiceData: outcome.reply.data });
      else if (outcome.end !== 'outdated') showMessage(outcome.message);
    },
  };
}
