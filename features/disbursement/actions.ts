import type { Thunk } from '../../core/state/appState';
import { GET_XENDIT_BANK_ACCOUNT } from '../../core/state/payoutBanks';
import { lacksSuccess } from '../../core/state/refusals';
import { failureText, send } from '../../core/state/send';
import { FINANCES } from '../../services/finances';
import { ensureSellerAccount } from '../account/actions';
import {
  CheckPasswordUseCase,
  SaveBankAccountUseCase,
  ValidateBankAccountUseCase,
} from './accountUseCases';
import { DisbursementUseCase } from './disbursementUseCase';
import { selectPayoutBanks } from './selectors';

/**
 * Loads the banks that income can be paid to, one request at a time. The orders' slice takes them
 * over too.
 */
export const getXenditBankList = () =>
  send(GET_XENDIT_BANK_ACCOUNT, () => FINANCES.getXenditBankAccount(), {
    once: true,
    refused: lacksSuccess,
    success: ({ data }) => (Array.isArray(data) ? data : []),
    failure: failureText,
  });

/**
 * Loads what the sheets of `useAuthorisation` show, the banks and where codes go to, as far as it
 * isn't there: an earlier load may have failed.
 */
export const prepareAuthorisation = (): Thunk => (dispatch, getState) => {
  if (selectPayoutBanks(getState()).xenditBankList.length === 0) void dispatch(getXenditBankList());
  dispatch(ensureSellerAccount());
};

/** What `useAuthorisation` asks for; the screens put others in place of one or two. */
export const AUTHORISATION_REQUESTS = {
  checkAccount: ValidateBankAccountUseCase.execute,
  checkPassword: CheckPasswordUseCase.execute,
  requestCode: DisbursementUseCase.postRequestOtp,
  verifyCode: DisbursementUseCase.postVerifyOtp,
  saveAccount: SaveBankAccountUseCase.execute,
};

export { RESET_STATE as resetState } from '../../core/state/sharedActions';
export { RESET_BANK as resetBank } from './actionTypes';
export * from './accountUseCases';
export * from './disbursementUseCase';
export { UI_WORDING } from './wording';
