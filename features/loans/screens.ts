export { LoanAvailableWebview, LoanWebview } from './sites/LoanSites';
