import { needed, requestCase, USER_TEXT } from '../../core/state/requestCase';
import { TAX } from '../../services/tax';
import type { Id } from '../../services/types/shared';
import type { TaxInvoiceData } from '../../services/types/tax';

/** Reads the tax invoice of the order with this invoice number. */
export const GetTaxInvoice = {
  execute: requestCase(({ params }: { params: Id }) => TAX.getTaxinvoice(params), {
    ...USER_TEXT,
    success: ({ data }) => [needed(data)],
  }),
};

/** `invoice_number` is the `reference` of the tax invoice that is revised. */
type Revision = { invoice_number: Id; params: TaxInvoiceData };

export const EFakturRevision = {
  execute: requestCase(
    ({ invoice_number, params }: Revision) => TAX.eFakturRevision(invoice_number, params),
    {
      ...USER_TEXT,
      success: () => ['E-faktur behasil direvisi.'],
      once: ({ invoice_number }) => invoice_number,
    },
  ),
};
