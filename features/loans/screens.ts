export { LoanDetail } from './detail/LoanDetailScreen';
export { LoanAvailableWebview, LoanWebview } from './sites/LoanSites';
