export { FundDisbursement } from './FundDisbursementScreen';
