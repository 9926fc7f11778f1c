export { DetailTransaction } from './detail/DetailTransactionScreen';
