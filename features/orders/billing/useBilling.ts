import type { Billing, OrderHost } from '../flows.types';
import { unbuilt } from '../unbuilt';

/** Bills, tax invoices and the other documents of orders. */
export function useBilling(_host: OrderHost): Billing {
  return {
    fileSelect: unbuilt('Unggah Dokumen'),
    uploadTax: unbuilt('Unggah Faktur Pajak'),
    deleteDocumentTax: unbuilt('Hapus Dokumen'),
    getTaxInvoice: unbuilt('Revisi Faktur Pajak'),
    cancelTaxInvoice: unbuilt('Batalkan Faktur'),
    sheets: {},
  };
}
