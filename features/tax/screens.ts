export { TaxDeductible } from './information/TaxDeductibleScreen';
export { TaxTerms } from './information/TaxTermsScreen';
export { SearchTaxInvoice } from './search/SearchTaxInvoiceScreen';
export { TaxInvoice } from './screen/TaxInvoiceScreen';
