/*
 * Works out which actions the row for the PPN invoice offers from the order's status and from who
 * made the invoice, then leaves the drawing to TaxDocument. An action that isn't allowed is passed
 * as undefined, which removes its button.
 */
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import type { OrderViewProps } from '../../view.types';
import { TaxDocument } from './TaxDocument';

const DONE = 11;
/** The buyer counts on the tax invoice by now. */
const SETTLED = [20, 24];

/** "Faktur Pajak PPN". One that the marketplace made is revised or canceled, not deleted. */
export function TaxInvoice({ order, facts, operations }: OrderViewProps) {
  const { isEFaktur, isPrepaidOrder, taxType } = facts;
  // An order without a status counts as 0, which matches none of the ids above, so nothing is
  // locked.
  const status = order.status?.id ?? 0;
  // With status 20 a marketplace invoice can be neither removed nor revised, while an uploaded one
  // can still be deleted. With status 11 a prepaid order locks both kinds against removal.
  const isFixed = (status === DONE && isPrepaidOrder) || (isEFaktur && SETTLED.includes(status));
  const canRevise = isEFaktur && FEATURE_FLAG.EFAKTUR_REVISION && !SETTLED.includes(status);
  const revise = () => {
    operations.getTaxInvoice(order.invoice_number);
    analyticsLog('revisi_faktur_pajak');
  };
  const remove = () =>
    isEFaktur ? operations.cancelTaxInvoice() : operations.deleteDocumentTax(taxType);
  return (
    <TaxDocument
      title="Faktur Pajak PPN"
      kind="ppn"
      file={order.files?.ppn}
      onUpload={() => operations.uploadTax(taxType)}
      onRevise={canRevise ? revise : undefined}
      onDelete={isFixed ? undefined : remove}
    />
  );
}
