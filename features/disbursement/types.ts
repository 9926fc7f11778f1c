import type { PayoutBanks } from '../../core/state/payoutBanks';
import type { FetchStatus } from '../../core/state/requestState';
import type { Paginator } from '../../services/http/reply';
import type { SellerBankAccount } from '../../services/types/bank';

type BankOption = { value?: string; label?: string };

/** The flags are those of the account's own requests; `isSuccess` follows the bank names too. */
export type FinanceBankState = FetchStatus &
  PayoutBanks & {
    bank: SellerBankAccount | null;
    message: string | null;
    trigger: string | null;
    listBank: BankOption[];
    isLoadingListBank: boolean;
    paginatorListBank: Paginator | null;
    isErrorListbank: boolean;
  };
