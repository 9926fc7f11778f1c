import type { Loan } from './loans.ts';
import type {
  PoFinancingAccess,
  ProtectedProcess,
  SellerBankAccount,
  SellerIncome,
} from './types.ts';

/** What an account has to do with money. */
export type Money = {
  bank?: SellerBankAccount;
  /** Payouts of the income balance, newest first. */
  withdrawals: SellerIncome[];
  /** One-time codes: the last one, and how many were sent. */
  codes: Partial<Record<ProtectedProcess, { code: string; count: number }>>;
  /** What a checked password or code opens, once. */
  access: Record<string, ProtectedProcess>;
  loans: Loan[];
  poAccess: PoFinancingAccess;
  /** Has agreed to the terms of purchase-order financing. */
  poTerms: boolean;
};
