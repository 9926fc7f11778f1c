export { SearchTaxInvoice } from './search/SearchTaxInvoiceScreen';
export { TaxInvoice } from './screen/TaxInvoiceScreen';
