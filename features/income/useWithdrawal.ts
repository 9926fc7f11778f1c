import { useState } from 'react';
import { RULES } from '../../components/payout/rules';
import type { SavedAccount } from '../../components/payout/types';
import { useAuthorisation } from '../../components/payout/useAuthorisation';
import { usePayoutAccount } from '../../components/payout/usePayoutAccount';
import { getProfile } from '../../core/session/profile';
import { selectUser } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { hasFailed, reasonOr, type Failure } from '../../core/state/outcome';
import { readable } from '../../foundation/errors';
import { noop } from '../../foundation/values';
import { ensureSellerAccount } from '../account/actions';
import { selectLacksPassword } from '../account/selectors';
import {
  AUTHORISATION_REQUESTS,
  DisbursementUseCase,
  getXenditBankList,
  prepareAuthorisation,
  UI_WORDING,
} from '../disbursement/actions';
import { selectPayoutBanks } from '../disbursement/selectors';
import type { IncomeFlow } from './types';
import { useContact } from './useContact';
import { withdrawBalance } from './withdrawBalance';

type Balance = {
  amount: number;
  isLoading: boolean;
  failure?: string;
  /** Gives the new amount, nothing when it couldn't be loaded. */
  reload: () => Promise<number | undefined>;
  reloadHistory: () => void;
};

/** How a withdrawal or a change of the account has ended. */
type Result = {
  isWithdrawal: boolean;
  title: string;
  /** Why it has failed. */
  message?: string;
  isUnsure?: boolean;
  amount?: number;
  account?: Partial<SavedAccount>;
};

const STILL_RUNNING = 'Penarikan sebelumnya masih diproses, silakan coba sesaat lagi ya.';

/** How a withdrawal has failed, as far as that is known. */
const failureOf = ({ end, message, isUnsure }: Failure): Result => ({
  isWithdrawal: true,
  title: isUnsure ? 'Penarikan Belum Dipastikan' : 'Penarikan Gagal',
  message: end === 'heldBack' ? STILL_RUNNING : readable(message),
  isUnsure,
});

/** Sends the whole balance to the bank; on the way there the account can be changed. */
export function useWithdrawal(balance: Balance) {
  const dispatch = useAppDispatch();
  const banks = useAppSelector(selectPayoutBanks);
  const user = useAppSelector(selectUser);
  const { account: bank = {}, ...account } = usePayoutAccount(() =>
    DisbursementUseCase.getBankAccount(dispatch),
  );
  const [result, setResult] = useState<Result>();
  const isChange = Boolean(bank.account_number);

  const flow: IncomeFlow = useAuthorisation({
    rules: RULES.income,
    wording: UI_WORDING,
    requests: AUTHORISATION_REQUESTS,
    banks,
    loadBanks: () => void dispatch(getXenditBankList()),
    lacksPassword: useAppSelector(selectLacksPassword),
    contact: { phone_number: user.profile?.phone_number, email: user.email },
    withdraw,
    onLeaveAccount: () => openSheet(650),
    onSaved(saved) {
      account.know(saved);
      const title = `Rekening Anda Berhasil ${isChange ? 'Diubah' : 'Ditambah'}!`;
      showResult('success', { isWithdrawal: false, title, account: saved });
    },
    onSaveFailed(failure) {
      const end = hasFailed(failure) ? 'Gagal' : 'Belum Dipastikan';
      const title = `${isChange ? 'Perubahan' : 'Penambahan'} Rekening ${end}`;
      showResult('failure', { isWithdrawal: false, title, message: failure.message }, 700);
    },
  });

  function showResult(sheet: 'success' | 'failure' | 'refused', next: Result, pause?: number) {
    setResult(next);
    flow.show(sheet, pause);
  }

  async function withdraw(access_token: string, isAwaited: () => boolean) {
    const { amount } = balance;
    const outcome = await withdrawBalance(amount, access_token, isAwaited);
    if (outcome.ok) balance.reloadHistory();
    if (outcome.isAway) void balance.reload();
    if (outcome.isAway || outcome.end === 'outdated') return noop;
    if (outcome.ok) {
      // An order may have been paid since the balance was loaded, or the account changed elsewhere.
      const { amount: sent = amount, bank_account: account = bank } = outcome.reply.data ?? {};
      const title = 'Penarikan Diproses!';
      const done = { isWithdrawal: true, title, amount: sent, account };
      return () => showResult('success', done, 600);
    }
    if (outcome.code === 400) {
      const message = reasonOr(outcome, UI_WORDING.withdrawFailedDesc);
      return () => showResult('refused', { ...failureOf(outcome), message }, 600);
    }
    return () => showResult('failure', failureOf(outcome), 600);
  }

  /** The sheet never shows an amount or account from before. */
  function openSheet(pause?: number) {
    dispatch(ensureSellerAccount());
    flow.show('withdraw', pause);
    void load();
  }
  async function load() {
    void account.reload();
    const left = await balance.reload();
    if (left === 0 && flow.isGoingTo('withdraw')) flow.close();
  }

  /** From a result either back to the page, or to the withdrawal that is still to be done. */
  function leaveResult(isOver = false) {
    if (!isOver) return openSheet(700);
    flow.close();
    void load();
  }

  return {
    flow,
    contact: useContact(flow),
    result,
    bank,
    isLoading: account.isLoading || balance.isLoading,
    failure: account.failure || balance.failure,
    onRetry: () => void load(),
    onOpenBottomSheetWithdraw: () => openSheet(),
    onPressWithdraw: () => flow.openWithdrawal(600),
    onPressChangeAccount() {
      dispatch(prepareAuthorisation());
      const title = isChange ? 'Ubah Rekening' : undefined;
      flow.openAccount({ title, account: bank, pause: 700 });
    },
    /** "Tutup" after a withdrawal; after a change of the account the withdrawal goes on. */
    onPressVerificationSuccess() {
      void dispatch(getProfile());
      leaveResult(result?.isWithdrawal);
    },
    onPressRefundFailed() {
      // Nobody knows whether the money is on its way: the seller looks at the history.
      if (result?.isUnsure) balance.reloadHistory();
      leaveResult(result?.isUnsure);
    },
  };
}
