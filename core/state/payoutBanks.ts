import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { PayoutChannel } from '../../services/types/bank';
import { requestActions } from './requestActions';

export const GET_XENDIT_BANK_ACCOUNT = requestActions<PayoutChannel[], string>()(
  'GET_XENDIT_BANK_ACCOUNT',
);

/** The banks that income can be paid to. The orders' slice and the bank account's both keep them. */
export const NO_PAYOUT_BANKS = {
  xenditBankList: [] as PayoutChannel[],
  xenditBankListStatus: false,
  xenditBankListLoading: false,
  xenditBankListMessage: '',
};

export type PayoutBanks = typeof NO_PAYOUT_BANKS;

/** The banks stay until newer ones are there. */
export function payoutBankCases<State extends PayoutBanks>(on: ActionReducerMapBuilder<State>) {
  const put = (state: Draft<State>, change: Partial<PayoutBanks>) => {
    const { xenditBankList } = state;
    Object.assign(state, NO_PAYOUT_BANKS, { xenditBankList }, change);
  };
  on.addCase(GET_XENDIT_BANK_ACCOUNT.start, (state) => put(state, { xenditBankListLoading: true }));
  on.addCase(GET_XENDIT_BANK_ACCOUNT.success, (state, { payload }) =>
    put(state, { xenditBankList: payload, xenditBankListStatus: true }),
  );
  on.addCase(GET_XENDIT_BANK_ACCOUNT.failure, (state, { payload }) =>
    put(state, { xenditBankListMessage: payload }),
  );
}
