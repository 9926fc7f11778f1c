export { TransactionFeeDetail } from './TransactionFeeDetailScreen';
export { ManagemetFee } from './ManagementFeeScreen';
export { TransactionFee } from './TransactionFeeScreen';
