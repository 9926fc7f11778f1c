import { useState } from 'react';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import type { Billing, DocumentKind, OrderHost, TaxFileKind, TaxKind } from '../flows.types';
import type { BillingSheetsProps } from './BillingSheets';
import { createRevision } from './revision';
import { createTask } from './task';

const createTasks = () => ({
  picking: createTask<DocumentKind | undefined>(undefined),
  taxInvoice: createTask<TaxKind>('ppn'),
  deletion: createTask<TaxFileKind>('ppn'),
  cancellation: createTask(undefined),
  revision: createRevision(),
});

export type BillingTasks = ReturnType<typeof createTasks>;

/** Bills, tax invoices and the other documents of orders. */
export function useBilling(host: OrderHost): Billing<BillingSheetsProps> {
  const [tasks] = useState(createTasks);
  const { picking, taxInvoice, deletion, cancellation, revision } = tasks;
  useOnLeave(() => {
    for (const task of [picking, taxInvoice, deletion]) task.set({ isOpen: false });
    revision.close();
  });
  return {
    fileSelect: (order, kind) => picking.set({ isOpen: true, order, kind }),
    uploadTax: (order, kind) => taxInvoice.set({ isOpen: true, order, kind }),
    deleteDocumentTax: (order, kind) => deletion.set({ isOpen: true, order, kind }),
    getTaxInvoice: (invoice) => void revision.open(invoice),
    cancelTaxInvoice: (order) => cancellation.set({ isOpen: true, order }),
    sheets: { tasks, host },
  };
}
