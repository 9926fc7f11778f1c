export { DetailTransaction } from './detail/DetailTransactionScreen';
export { TransactionTab } from './list/TransactionTabScreen';
export { ExportHistory } from './reports/ExportHistoryScreen';
export { FormBulkTransaction } from './bulk/form/FormBulkTransactionScreen';
