export { LoanCompareDetail } from './compare/LoanCompareDetailScreen';
export { LoanCompare } from './compare/LoanCompareScreen';
export { LoanDetail } from './detail/LoanDetailScreen';
export { LoanAvailableWebview, LoanWebview } from './sites/LoanSites';
