export { IncomeBalanceDetail } from './IncomeBalanceDetailScreen';
