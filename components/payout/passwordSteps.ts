/*
 * Checks the typed password with the marketplace and decides what follows. A withdrawal goes
 * straight to `accept` with the token; a change of account drops that token and moves on to the
 * choice of a channel, since the check of the code gives its own. `checkPassword` returns its
 * result and leaves the messages to its caller, so that `codeSteps` can use it before a resend and
 * show the text on its own sheet.
 */
import { getErrorMessage, getRefusal, handleNetworkError, readable } from '../../foundation/errors';
import { forgetOldCodes } from './codeSending';
import { isWithdrawal, type SheetSteps } from './sheetSteps';

/** The token that a right password gives; else the text for the user. */
export async function checkPassword(steps: SheetSteps) {
  const { state, host } = steps;
  const { password, process } = state.get();
  const params = { password, process_type: process };
  const outcome = await host().requests.checkPassword({ params });
  if (outcome.ok) {
    // Awaited so that the counters are reset before the next code is asked for.
    await forgetOldCodes(steps);
    return { ok: true as const, token: outcome.reply.data?.accessToken ?? '' };
  }
  const { wording, rules } = host();
  const { code } = getRefusal(outcome.cause);
  if (rules.passwordTimeout && outcome.code === 504) {
    // `isInput` keeps this message in the sheet: `confirm` then sets no banner.
    return { ok: false as const, message: rules.passwordTimeout, isInput: true, code };
  }
  const isInput = code === wording.inputCode;
  // An empty text of the marketplace would leave the seller without a message.
  const text = readable(outcome.message || getErrorMessage(outcome.cause));
  return {
    ok: false as const,
    message: isInput && !password ? 'Password Tidak Boleh Kosong' : text,
    isInput: isInput || text === wording.passwordDoNotMatch,
    code,
  };
}

/** What the password sheet calls. A right password is enough for a withdrawal: `accept` follows. */
export function passwordSteps(steps: SheetSteps, accept: (token: string) => Promise<void>) {
  const { state } = steps;

  async function confirm() {
    if (state.get().checkPasswordLoading) return;
    const isCurrent = steps.stepCheck();
    state.set({ checkPasswordLoading: true, checkPasswordMessage: '' });
    const answer = await checkPassword(steps);
    // The loading flag needs no clearing here: the `show` that ended this step has done it.
    if (!isCurrent()) return;
    state.set({ checkPasswordLoading: false, snackbarMessage: '' });
    if (!answer.ok) {
      state.set({ checkPasswordMessage: answer.message });
      if (answer.isInput) return;
      state.set({ snackbarMessage: handleNetworkError(answer.code) ?? '' });
    } else if (isWithdrawal(state.get())) {
      await accept(answer.token);
    } else {
      steps.show('method', 700);
    }
  }

  return {
    onChangePassword: (password: string) => state.set({ password }),
    onPressConfirmAndRefund: steps.from('password', () => void confirm()),
  };
}
