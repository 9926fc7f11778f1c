/*
 * Sends the entered account with the token of the checked code and turns the outcome into a
 * function that calls the host. The caller runs that function after it has checked its step and
 * cleared the entries, so nothing is shown from in here. `makeSure` gets both the request and a
 * way to look up whether the account is already stored.
 */
import { lookFor, makeSure } from '../../core/state/makeSure';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { readable } from '../../foundation/errors';
import { tidy } from '../../foundation/text';
import { noop } from '../../foundation/values';
import { wait } from '../../foundation/wait';
import { DISBURSEMENT } from '../../services/disbursement';
import { destination, lacksAccount } from './destination';
import type { SheetSteps } from './sheetSteps';

/** Saves what was entered and checked; returns the function that shows how it went. */
export async function saveAccount(
  { state, host }: SheetSteps,
  access_token: string,
  isAwaited: () => boolean,
): Promise<() => void> {
  // A typed holder's name wins over the one from the gateway.
  const { bank, checked, accountNameHolderInput, checkAccountNumber } = state.get();
  const saved = {
    bank_name: bank.channel_name ?? '',
    account_name: tidy(accountNameHolderInput) || (checked?.account_holder_name ?? ''),
    account_number: checkAccountNumber,
    bank_code: bank.channel_code ?? '',
  };
  const params = { ...saved, branch_name: '-', bank: saved.bank_name, access_token };
  const { requests, rules } = host();
  const outcome = await makeSure({
    about: 'bank account',
    name: `Rekening ${saved.bank_name} ${saved.account_number}`,
    where: 'Periksa rekening Anda di halaman "Bank"',
    isAwaited,
    send: () => requests.saveAccount({ params }),
    async isDone() {
      const loaded = await ask(DISBURSEMENT.getBankAccount, lacksSuccess);
      // A missing account is returned as it is, since there is nothing to compare.
      if (lacksAccount(loaded)) return loaded;
      // `destination` puts a waiting change before the stored data: with number 111 stored and 222
      // waiting, a saved 222 matches.
      return lookFor(Promise.resolve(loaded), (stored) => {
        const { account_name, account_number, bank_code } = destination(stored ?? {});
        const isSame = account_number === saved.account_number && bank_code === saved.bank_code;
        return isSame && account_name === saved.account_name;
      });
    },
  });
  if (outcome.end === 'outdated') return noop;
  if (!outcome.ok) {
    const message = readable(outcome.message);
    return () => host().onSaveFailed({ ...outcome, message });
  }
  // The loader stays during this pause, since the caller shows the result only once this returns.
  await wait(rules.savedPause);
  return () => host().onSaved(saved);
}
