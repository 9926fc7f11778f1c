export { LoanAvailable } from './available/LoanAvailableScreen';
export { LoanApply } from './applying/LoanApplyScreen';
export { LoanCompareDetail } from './compare/LoanCompareDetailScreen';
export { LoanCompare } from './compare/LoanCompareScreen';
export { LoanDetail } from './detail/LoanDetailScreen';
export { Loan } from './mine/LoanScreen';
export { LoanAvailableWebview, LoanWebview } from './sites/LoanSites';
