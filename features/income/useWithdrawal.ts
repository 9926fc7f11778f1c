import { useState } from 'react';
import { RULES } from '../../components/payout/rules';
import type { PayoutAccount, SavedAccount } from '../../components/payout/types';
import { useAuthorisation } from '../../components/payout/useAuthorisation';
import { usePayoutAccount } from '../../components/payout/usePayoutAccount';
import { getProfile } from '../../core/session/profile';
import { selectUser } from '../../core/session/selectors';
import { answerTo } from '../../core/state/answerTo';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { getErrorMessage, readable } from '../../foundation/errors';
import type { SellerBankAccount } from '../../services/types/bank';
import {
  AUTHORISATION_REQUESTS,
  DisbursementUseCase,
  getXenditBankList,
  UI_WORDING,
} from '../disbursement/actions';
import { selectPayoutBanks } from '../disbursement/selectors';
import type { IncomeFlow } from './types';
import { useContact } from './useContact';

type Balance = {
  amount: number;
  isLoading: boolean;
  failure?: string;
  /** Gives the new amount, nothing when it couldn't be loaded. */
  reload: () => Promise<number | undefined>;
};

/** How a withdrawal or a change of the account has ended. */
type Result = {
  isWithdrawal: boolean;
  title: string;
  /** Why it has failed. */
  message?: string;
  amount?: number;
  account?: Partial<SavedAccount>;
};

const STILL_RUNNING = 'Penarikan sebelumnya masih diproses, silakan coba sesaat lagi ya.';

/** The money goes to the changed account already while the change waits for the admins. */
function destination(account: SellerBankAccount): PayoutAccount {
  const changed = Object.entries(account.changes?.new_data ?? {}).filter(([, value]) => value);
  return { ...account, ...Object.fromEntries(changed) };
}

/** The server said nothing about the withdrawal: the money may be on its way all the same. */
const isUnclear = (status: unknown) => !(Number(status) < 500);

/** Sends the whole balance to the bank; on the way there the account can be changed. */
export function useWithdrawal(balance: Balance) {
  const dispatch = useAppDispatch();
  const banks = useAppSelector(selectPayoutBanks);
  const user = useAppSelector(selectUser);
  const { sellerBankAccountData: bank, ...account } = usePayoutAccount(
    (callbacks) => DisbursementUseCase.getBankAccount(dispatch, callbacks),
    destination,
  );
  const [result, setResult] = useState<Result>();
  const isChange = Boolean(user.seller_bank_is_valid && user.seller_bank_account);

  const flow: IncomeFlow = useAuthorisation({
    rules: RULES.income,
    wording: UI_WORDING,
    requests: AUTHORISATION_REQUESTS,
    banks,
    contact: { phone_number: user.profile?.phone_number, email: user.email },
    withdraw,
    onLeaveAccount: () => openSheet(650),
    onSaved(saved) {
      const title = `Rekening Anda Berhasil ${isChange ? 'Diubah' : 'Ditambah'}!`;
      setResult({ isWithdrawal: false, title, account: saved });
      flow.show('success');
    },
    onSaveFailed(message) {
      const title = `${isChange ? 'Perubahan' : 'Penambahan'} Rekening Gagal`;
      setResult({ isWithdrawal: false, title, message });
      flow.show('failure', 700);
    },
  });

  async function withdraw(access_token: string) {
    const { amount } = balance;
    const answer = await answerTo(DisbursementUseCase.postWithdrawBalance, { access_token });
    if (answer?.ok || (answer && isUnclear(answer.status) && (await isLessThan(amount)))) {
      return () => {
        setResult({ isWithdrawal: true, title: 'Penarikan Diproses!', amount, account: bank });
        flow.show('success', 600);
      };
    }
    if (answer?.status === 400) return () => flow.show('refused', 600);
    const message = answer ? readable(getErrorMessage(answer.cause)) : STILL_RUNNING;
    return () => {
      setResult({ isWithdrawal: true, title: 'Penarikan Gagal', message });
      flow.show('failure', 600);
    };
  }

  async function isLessThan(amount: number) {
    const left = await balance.reload();
    return left !== undefined && left < amount;
  }

  /** The sheet never shows an amount or account from before. */
  function openSheet(pause?: number) {
    flow.show('withdraw', pause);
    void load();
  }
  async function load() {
    void account.reload();
    const left = await balance.reload();
    if (left === 0 && flow.isGoingTo('withdraw')) flow.close();
  }

  return {
    flow,
    contact: useContact(flow),
    result,
    bank,
    isLoading: account.sellerBankAccountDataLoading || balance.isLoading,
    failure: account.failure || balance.failure,
    onRetry: () => void load(),
    onOpenBottomSheetWithdraw: () => openSheet(),
    onPressWithdraw: () => flow.openWithdrawal(600),
    onPressChangeAccount() {
      void dispatch(getXenditBankList());
      const title = bank.account_number ? 'Ubah Rekening' : undefined;
      flow.openAccount({ title, account: bank, pause: 700 });
    },
    /** "Tutup" after a withdrawal; after a change of the account the withdrawal goes on. */
    onPressVerificationSuccess() {
      void dispatch(getProfile());
      if (!result?.isWithdrawal) return openSheet(700);
      flow.close();
      return void load();
    },
    onPressRefundFailed: () => openSheet(700),
  };
}
