import { reportError } from '../../core/reporting/crash';
import { getErrorMessage, getRefusal, handleNetworkError, readable } from '../../foundation/errors';
import { accountSteps } from './accountSteps';
import { codeSteps } from './codeSteps';
import { createRun } from './run';
import { saveAccount } from './saveAccount';
import type { Authorisation, AuthorisationSheet } from './types';

const WITHDRAWAL = 'WITHDRAW_SELLER_INCOME_BALANCE';

/**
 * Guards the seller's money: an account is saved after its check, the password and a code, a
 * balance withdrawn after one of the last two. Each run sends one of both at most.
 */
export function createAuthorisation(openProfile: () => void) {
  const run = createRun();
  const { state, show } = run;
  const isWithdrawal = () => state.get().process === WITHDRAWAL;

  const codes = codeSteps(run, (token) => void finish(token));

  function close() {
    run.reset();
    show(undefined);
  }

  /** The token that a right password gives; else the text for the user. */
  async function checkPassword() {
    const { password, process } = state.get();
    const params = { password, process_type: process };
    const outcome = await run.host().requests.checkPassword({ params });
    if (outcome.ok) {
      await codes.forgetOldCodes();
      return { ok: true as const, token: outcome.reply.data?.accessToken ?? '' };
    }
    const { wording, rules } = run.host();
    const { code } = getRefusal(outcome.cause);
    if (rules.passwordTimeout && outcome.code === 504) {
      return { ok: false as const, message: rules.passwordTimeout, isInput: true, code };
    }
    const isInput = code === wording.inputCode;
    // An empty text of the marketplace would leave the seller without a word.
    const text = readable(outcome.message || getErrorMessage(outcome.cause));
    return {
      ok: false as const,
      message: isInput && !password ? 'Password Tidak Boleh Kosong' : text,
      isInput: isInput || text === wording.passwordDoNotMatch,
      code,
    };
  }

  async function confirmPassword() {
    if (state.get().checkPasswordLoading) return;
    const isCurrent = run.turn();
    state.set({ checkPasswordLoading: true, checkPasswordMessage: '' });
    const answer = await checkPassword();
    if (!isCurrent()) return;
    state.set({ checkPasswordLoading: false, isBannerShown: false });
    if (!answer.ok) {
      state.set({ checkPasswordMessage: answer.message });
      if (answer.isInput) return;
      state.set({ snackbarMessage: handleNetworkError(answer.code) ?? '', isBannerShown: true });
    } else if (isWithdrawal()) {
      await finish(answer.token);
    } else {
      show('method', 700);
    }
  }

  async function sendCodeAgain() {
    const { verificationType: channel, isResending } = state.get();
    if (isResending) return;
    if (run.host().rules.resendChecksPassword) {
      const isCurrent = run.turn();
      state.set({ isResending: true, verificationError: '' });
      const answer = await checkPassword();
      if (!isCurrent()) return;
      state.set({ isResending: false });
      if (!answer.ok) return state.set({ verificationError: answer.message });
    }
    await codes.request(channel);
  }

  /** The loader covers the screen until the result is there, so that nothing starts twice. */
  async function finish(token: string) {
    show('busy');
    const isCurrent = run.turn();
    const work = isWithdrawal()
      ? run.host().withdraw?.(token, isCurrent)
      : saveAccount(run, token, isCurrent);
    const tell = await work?.catch(reportError);
    if (!isCurrent()) return;
    run.reset();
    tell?.();
    if (run.isGoingTo('busy')) show(undefined);
  }

  const open: Pick<Authorisation<string>, 'openAccount' | 'openWithdrawal'> = {
    openAccount({ title = run.host().wording.bottomSheetTitle, account = {}, pause } = {}) {
      const { bank_name, bank_code, account_number = '' } = account;
      run.reset({
        process: 'UPDATE_BANK_ACCOUNT',
        bottomSheetTitle: title,
        bank: { channel_name: bank_name, channel_code: bank_code },
        checkAccountNumber: account_number,
      });
      show('account', pause);
    },
    openWithdrawal(pause) {
      run.reset({ process: WITHDRAWAL });
      show('method', pause);
    },
  };

  function leaveAccount() {
    close();
    run.host().onLeaveAccount?.();
  }

  /** A second quick press on a sheet that is already leaving does nothing. */
  const from = (sheet: AuthorisationSheet, act: () => void) => () => {
    if (run.isAt(sheet)) act();
  };

  return {
    ...open,
    run,
    show,
    close,
    sheets: {
      ...accountSteps(run),
      ...codes,
      onCloseBottomSheet: leaveAccount,
      onChangePassword: (password: string) => state.set({ password }),
      onPressConfirmAndRefund: from('password', () => void confirmPassword()),
      onPressBackButton: from('password', () =>
        isWithdrawal() ? leaveAccount() : show('account', 500),
      ),
      onPressPassword: from('method', () => show('password', 700)),
      onPressCloseVerification: from('method', close),
      onReRequestOTP: from('code', () => void sendCodeAgain()),
      onPressChangeNumber: from('code', () => show('leave', 700)),
      onPressBackConfirmation: from('leave', () => show('code', 700)),
      onPressNavigate: from('leave', () => {
        close();
        run.later(600, openProfile);
      }),
    },
  };
}
