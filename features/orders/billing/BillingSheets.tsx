import type { OrderHost } from '../flows.types';
import { DeleteDocument } from './DeleteDocument';
import { DocumentPicker } from './DocumentPicker';
import { IssuedTaxInvoice } from './IssuedTaxInvoice';
import { TaxInvoiceUpload } from './TaxInvoiceUpload';
import type { BillingTasks } from './useBilling';

export function BillingSheets({ tasks, host }: { tasks: BillingTasks; host: OrderHost }) {
  return (
    <>
      <DocumentPicker task={tasks.picking} host={host} />
      <TaxInvoiceUpload task={tasks.taxInvoice} host={host} />
      <DeleteDocument task={tasks.deletion} host={host} />
      <IssuedTaxInvoice {...tasks} host={host} />
    </>
  );
}
