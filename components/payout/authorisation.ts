import { reportError } from '../../core/reporting/crash';
import { accountSteps } from './accountSteps';
import { codeSteps } from './codeSteps';
import { passwordSteps } from './passwordSteps';
import { saveAccount } from './saveAccount';
import { createSheetSteps, isWithdrawal } from './sheetSteps';
import type { Authorisation } from './types';

/**
 * Guards the seller's money: an account is saved after its check, the password and a code, a
 * balance withdrawn after one of the last two. Each pass through the sheets sends one of both at most.
 */
export function createAuthorisation(openProfile: () => void) {
  const steps = createSheetSteps();
  const { state, show, from } = steps;

  function close() {
    steps.reset();
    show(undefined);
  }

  function leaveAccount() {
    close();
    steps.host().onLeaveAccount?.();
  }

  /** The loader covers the screen until the result is there, so that nothing starts twice. */
  async function finish(token: string) {
    show('busy');
    const isCurrent = steps.stepCheck();
    const work = isWithdrawal(state.get())
      ? steps.host().withdraw?.(token, isCurrent)
      : saveAccount(steps, token, isCurrent);
    const showResult = await work?.catch(reportError);
    if (!isCurrent()) return;
    steps.reset();
    showResult?.();
    if (steps.isGoingTo('busy')) show(undefined);
  }

  const open: Pick<Authorisation<string>, 'openAccount' | 'openWithdrawal'> = {
    openAccount({ title = steps.host().wording.bottomSheetTitle, account = {}, pause } = {}) {
      const { bank_name, bank_code, account_number = '' } = account;
      steps.reset({
        process: 'UPDATE_BANK_ACCOUNT',
        bottomSheetTitle: title,
        bank: { channel_name: bank_name, channel_code: bank_code },
        checkAccountNumber: account_number,
      });
      show('account', pause);
    },
    openWithdrawal(pause) {
      steps.reset({ process: 'WITHDRAW_SELLER_INCOME_BALANCE' });
      show('method', pause);
    },
  };

  return {
    ...open,
    steps,
    show,
    close,
    sheets: {
      ...accountSteps(steps),
      ...passwordSteps(steps, finish),
      ...codeSteps(steps, finish),
      onCloseBottomSheet: leaveAccount,
      onPressBackButton: from('password', () =>
        isWithdrawal(state.get()) ? leaveAccount() : show('account', 500),
      ),
      onPressPassword: from('method', () => show('password', 700)),
      onPressCloseVerification: from('method', close),
      onPressChangeNumber: from('code', () => show('leave', 700)),
      onPressBackConfirmation: from('leave', () => show('code', 700)),
      onPressNavigate: from('leave', () => {
        close();
        steps.later(600, openProfile);
      }),
    },
  };
}
