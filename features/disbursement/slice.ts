import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { NO_PAYOUT_BANKS, payoutBankCases, type PayoutBanks } from '../../core/state/payoutBanks';
import { DONE, FAILED, IDLE, LOADING, type FetchStatus } from '../../core/state/requestState';
import { RESET_STATE } from '../../core/state/sharedActions';
import type { Paginator } from '../../services/http/reply';
import type { SellerBankAccount } from '../../services/types/bank';
import { GET_BANK_ACCOUNT, GET_BANK_LIST, PUT_BANK_ACCOUNT, RESET_BANK } from './actionTypes';

type BankOption = { value?: string; label?: string };

/** The flags are those of the account's own requests; `isSuccess` follows the bank names too. */
type FinanceBankState = FetchStatus &
  PayoutBanks & {
    bank: SellerBankAccount | null;
    message: string | null;
    trigger: string | null;
    listBank: BankOption[];
    isLoadingListBank: boolean;
    paginatorListBank: Paginator | null;
    isErrorListbank: boolean;
  };

declare module '../../core/state/appState' {
  interface AppState {
    financeBankReducer: FinanceBankState;
  }
}

const NO_REQUEST = { ...IDLE, message: null, trigger: null };

const initial: FinanceBankState = {
  ...NO_REQUEST,
  ...NO_PAYOUT_BANKS,
  bank: null,
  listBank: [],
  isLoadingListBank: false,
  paginatorListBank: null,
  isErrorListbank: false,
};

export const financeBankReducer = createReducer(initial, (on) => {
  on.addCase(RESET_STATE, (state) => {
    Object.assign(state, NO_REQUEST);
  });
  on.addCase(RESET_BANK, (state) => {
    Object.assign(state, NO_REQUEST, { bank: null });
  });

  on.addCase(GET_BANK_LIST.start, (state) => {
    Object.assign(state, { isLoadingListBank: true, isSuccess: false, isErrorListbank: false });
  });
  on.addCase(GET_BANK_LIST.success, (state, { payload, meta }) => {
    const names = payload?.bank ?? [];
    const options = names.map(({ name }) => ({ value: name, label: name }));
    Object.assign(state, { isLoadingListBank: false, isSuccess: true, isErrorListbank: false });
    state.listBank = meta.loadType === 'loadmore' ? [...state.listBank, ...options] : options;
    state.paginatorListBank = payload?.paginator ?? null;
  });
  on.addCase(GET_BANK_LIST.failure, (state, { payload }) => {
    Object.assign(state, { isLoadingListBank: false, isSuccess: false, isErrorListbank: true });
    state.message = payload;
  });

  payoutBankCases(on);

  on.addMatcher(isAnyOf(GET_BANK_ACCOUNT.start, PUT_BANK_ACCOUNT.start), (state, { type }) => {
    Object.assign(state, LOADING, { trigger: type });
  });
  on.addMatcher(isAnyOf(GET_BANK_ACCOUNT.success, PUT_BANK_ACCOUNT.success), (state, action) => {
    Object.assign(state, DONE, { trigger: action.type, bank: action.payload });
  });
  on.addMatcher(isAnyOf(GET_BANK_ACCOUNT.failure, PUT_BANK_ACCOUNT.failure), (state, action) => {
    Object.assign(state, FAILED, { trigger: action.type, message: action.payload });
  });
});
