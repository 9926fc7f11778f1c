import type { PendingChanges } from './shared';

type AccountValues = {
  account_name?: string;
  account_number?: string;
  bank_name?: string;
  bank_code?: string;
};

/** Where the marketplace pays the seller's income. */
export type SellerBankAccount = AccountValues & {
  /** False when the account is known to be wrong. */
  is_valid?: boolean;
  approval_status?: unknown;
  changes?: PendingChanges<AccountValues> | null;
};

export type SellerBankAccountBody = {
  bank_name: string;
  branch_name: string;
  account_name: string;
  account_number: string;
  bank: string;
  bank_code: string;
  access_token: string;
};

/** A bank that the payout gateway serves. */
export type PayoutChannel = { channel_name?: string; channel_code?: string };

export type BankAccountCheck = {
  /** "PENDING" while the bank hasn't answered. */
  status?: 'COMPLETED' | 'PENDING' | (string & {});
  bank_account_number?: string;
  result?: { is_found?: boolean; account_holder_name?: string };
};

/** What a password or a one-time code is asked for. */
export type ProtectedProcess = 'UPDATE_BANK_ACCOUNT' | 'WITHDRAW_SELLER_INCOME_BALANCE';

export type PasswordCheck = { accessToken?: string };
