export { SearchTaxInvoice } from './search/SearchTaxInvoiceScreen';
