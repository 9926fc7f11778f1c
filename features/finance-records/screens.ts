export { Finance } from './FinanceScreen';
export { FormFinanceBalance } from './balance/BalanceFormScreen';
export { FinanceBalance } from './balance/BalancesScreen';
export { FinanceModal } from './capital/CapitalScreen';
export { FormFinanceSPT } from './annualTax/AnnualTaxFormScreen';
export { FinanceSPT } from './annualTax/AnnualTaxesScreen';
