export { Bast } from './BastScreen';
export { DetailSo } from './DetailSoScreen';
export { DetailStatusTransaction } from './DetailStatusTransactionScreen';
export { SendBill } from './SendBillScreen';
export { DetailChange } from './change/DetailChangeScreen';
export { DetailInvoice } from './invoice/DetailInvoiceScreen';
