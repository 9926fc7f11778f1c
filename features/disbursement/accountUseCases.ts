import { needed, requestCase, USER_TEXT } from '../../core/state/requestCase';
import { DISBURSEMENT } from '../../services/disbursement';
import { PROFILE } from '../../services/profile';
import { TRANSACTION } from '../../services/transaction';
import type { ProtectedProcess, SellerBankAccountBody } from '../../services/types/bank';

type Meta = Parameters<typeof USER_TEXT.refused>[0];
type With<Params> = { params: Params };

/** `onError` is given what was caught, for callers that look at its code too. */
const CAUSE = {
  refused: (meta: Meta): [unknown] => [meta],
  failed: (error: unknown): [unknown] => [error],
};
const TEXT_OR_CAUSE = { ...CAUSE, refused: ({ message }: Meta): [unknown] => [message] };

/** Answers the access token for the process. */
export const CheckPasswordUseCase = {
  execute: requestCase(
    ({ params }: With<{ password: string; process_type: ProtectedProcess }>) =>
      PROFILE.postCheckPassword(params),
    { ...CAUSE, success: ({ data }) => [needed(data?.accessToken)] },
  ),
};

export const ValidatePasswordUseCase = {
  execute: requestCase(
    ({ params }: With<{ password: string }>) => TRANSACTION.postValidationPassword(params),
    { ...CAUSE, success: ({ meta }) => [meta?.message] },
  ),
};

/** Has the payout gateway look the account up. */
export const ValidateBankAccountUseCase = {
  execute: requestCase(
    ({ params }: With<{ account_number: string; channel_code: string }>) =>
      TRANSACTION.postCheckBankAccount(params),
    { ...TEXT_OR_CAUSE, success: ({ data }) => [needed(data)] },
  ),
};

const saveBankAccount = ({ params }: With<SellerBankAccountBody>) =>
  DISBURSEMENT.putSellerBankAccount(params);

export const PutBankAccountUseCase = {
  execute: requestCase(saveBankAccount, {
    ...TEXT_OR_CAUSE,
    success: () => [true],
    once: () => true,
  }),
};

/** The same for callers that show the marketplace's message. */
export const SaveBankAccountUseCase = {
  execute: requestCase(saveBankAccount, {
    ...USER_TEXT,
    success: ({ meta }) => [meta?.message],
    once: () => true,
  }),
};
