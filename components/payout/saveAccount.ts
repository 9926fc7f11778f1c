import { answerTo } from '../../core/state/answerTo';
import { getErrorMessage, readable } from '../../foundation/errors';
import { wait } from '../../foundation/wait';
import type { Run } from './run';

const STILL_RUNNING = 'Perubahan sebelumnya masih diproses, silakan coba sesaat lagi ya.';

/** Saves what was entered and checked; gives back the call that tells the screen how it went. */
export async function saveAccount(run: Run, access_token: string): Promise<() => void> {
  const { bank, checked, accountNameHolderInput, checkAccountNumber } = run.state.get();
  const saved = {
    bank_name: bank.channel_name ?? '',
    account_name: accountNameHolderInput || (checked?.account_holder_name ?? ''),
    account_number: checkAccountNumber,
  };
  const { requests, rules } = run.host();
  const answer = await answerTo(requests.saveAccount, {
    ...saved,
    branch_name: '-',
    bank: saved.bank_name,
    bank_code: bank.channel_code ?? '',
    access_token,
  });
  if (!answer?.ok) {
    const text = answer ? readable(getErrorMessage(answer.cause)) : STILL_RUNNING;
    return () => run.host().onSaveFailed(text);
  }
  await wait(rules.savedPause);
  return () => run.host().onSaved(saved);
}
