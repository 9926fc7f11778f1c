import { analyticsResponeAPI } from '../../core/reporting/analytics';
import { logoutUser } from '../../core/session/signIn';
import type { Dispatch } from '../../core/state/appState';
import { needed, requestCase, USER_TEXT } from '../../core/state/requestCase';
import { OUTDATED } from '../../core/state/send';
import { sessionCheck } from '../../core/state/sessionCheck';
import { getErrorMessage, getErrStatusCode } from '../../foundation/errors';
import { DISBURSEMENT } from '../../services/disbursement';
import type { ProtectedProcess } from '../../services/types/bank';

type With<Params> = { params: Params };

const textAndStatus = (cause: unknown): [string, number | string] => [
  getErrorMessage(cause),
  getErrStatusCode(cause),
];
const TEXT_AND_STATUS = { refused: textAndStatus, failed: textAndStatus };

const textAndFalse = (cause: unknown): [string, false] => [getErrorMessage(cause), false];

let latest: { balance: number; isSameSession: () => boolean } | undefined;

export const GetIncomeBalanceUseCase = {
  execute: requestCase(() => DISBURSEMENT.getIncomeBalance(), {
    success: ({ data }) => {
      const balance = needed(data?.balance);
      latest = { balance, isSameSession: sessionCheck() };
      return [{ balance }, true];
    },
    refused: textAndFalse,
    failed: textAndFalse,
  }),
  /** What the last answer said, whichever screen asked: nearer to the truth than none. */
  latest: () => (latest?.isSameSession() ? latest.balance : undefined),
};

const trackBankAccount = (code: unknown, cause: unknown) =>
  analyticsResponeAPI('Detail_Bank_Account', code, getErrorMessage(cause));

async function askBankAccount() {
  try {
    const response = await DISBURSEMENT.getBankAccount();
    trackBankAccount(response.data.meta?.code, response.data);
    return response;
  } catch (error) {
    trackBankAccount(getErrStatusCode(error), error);
    throw error;
  }
}

const readBankAccount = requestCase(askBankAccount, {
  success: ({ data }) => [data ?? {}],
  refused: (meta): [unknown] => [getErrorMessage(meta)],
  failed: (error) => [error],
});

/** The payout service no longer knows this session's seller. */
const isUnknownSeller = (failure: unknown) =>
  getErrStatusCode(failure) === 400 && getErrorMessage(failure) === 'Ref_id not valid.';

export const DisbursementUseCase = {
  async getBankAccount(dispatch: Dispatch, callbacks: Parameters<typeof readBankAccount>[0] = {}) {
    let isSignedOut = false;
    const outcome = await readBankAccount({
      ...callbacks,
      onError(failure) {
        isSignedOut = isUnknownSeller(failure);
        if (isSignedOut) dispatch(logoutUser());
        else callbacks.onError?.(failure);
      },
    });
    return isSignedOut ? OUTDATED : outcome;
  },

  getSellerIncomeInfo: requestCase(() => DISBURSEMENT.getSellerIncomeInfo(), {
    ...USER_TEXT,
    success: ({ data }) => [data ?? {}],
  }),

  postRequestOtp: requestCase(
    ({ params }: With<{ send_via: 'WA' | 'EMAIL'; process_type: ProtectedProcess }>) =>
      DISBURSEMENT.postRequestOtp(params),
    {
      ...TEXT_AND_STATUS,
      success: ({ data }) => [data ?? {}],
      // A slow code by WhatsApp mustn't hold up the one by e-mail that the seller chose then.
      once: ({ params }) => params.send_via,
    },
  ),
  postVerifyOtp: requestCase(
    ({ params }: With<{ otp: string; process_type: ProtectedProcess; access_token: true }>) =>
      DISBURSEMENT.postVerifyOtp(params),
    {
      ...USER_TEXT,
      success: ({ data }) => [needed(data?.access_token)],
      once: ({ params }) => params.otp,
    },
  ),
  postWithdrawBalance: requestCase(
    ({ params }: With<{ access_token: string }>) => DISBURSEMENT.postWithdrawalBalance(params),
    { ...TEXT_AND_STATUS, success: ({ data }) => [data], once: () => true },
  ),
};
