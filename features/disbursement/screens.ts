export { FinanceBank } from './FinanceBankScreen';
