/*
 * Decides whether to ask the seller for new bank details, and shows the dialog for it. The cheap
 * checks come first: the profile, then the time of the last closing on the device; only after
 * those is the bank account fetched. The hook holds the state and the handlers, BankPrompt just
 * draws them, and the prompt queue settles when a due prompt may appear.
 */
import { useState } from 'react';
import { Illustration } from '../../../components/base/Illustration';
import { ModalNotification } from '../../../components/dialogs/ModalNotification';
import { destination } from '../../../components/payout/destination';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { useNav } from '../../../core/navigation/navigation';
import { useOnOpen } from '../../../core/navigation/useOnFocus';
import { selectUser } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { getCachedData, setCachedData } from '../../../foundation/deviceStorage';
import { IMAGE_OSS } from '../../../foundation/illustrations/remote';
import { DisbursementUseCase } from '../../disbursement/actions';

const CLOSED_AT = 'modal-closed-date';
const PAUSE_MS = 12 * 60 * 60 * 1000;

/** Asks for a new bank account where the marketplace can't pay to the old one. */
export function useBankPrompt() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const [isDue, setDue] = useState(false);

  /** The profile calls an account unverified until the admins have looked at its change, too. */
  async function remind() {
    const outcome = await DisbursementUseCase.getBankAccount(dispatch);
    // After a failed request the prompt stays away, as it does while a change waits for the
    // admins.
    setDue(outcome.ok && !destination(outcome.reply.data ?? {}).isWaiting);
  }

  useOnOpen(() => {
    if (!user.seller_bank_account || user.seller_bank_verified) return;
    void getCachedData({
      key: CLOSED_AT,
      // A closing 11 hours ago is too recent, one exactly 12 hours ago is enough. An unreadable
      // time gives NaN, so the comparison is false and nothing is asked.
      onSuccess: (time) => Date.now() - Date.parse(time) >= PAUSE_MS && void remind(),
      // With nothing kept there is no pause to wait out; other failures of the read ask nothing.
      onError: (failure) => failure === 'empty' && void remind(),
    });
  });

  return {
    isVisible: usePromptQueue(isDue),
    close: () => {
      setDue(false);
      void setCachedData({ key: CLOSED_AT, value: new Date() });
    },
    // Going to the form keeps no closing time, so the 12 hours don't begin here.
    change: () => {
      setDue(false);
      nav.navigate('bank');
    },
  };
}

export function BankPrompt({ isVisible, close, change }: ReturnType<typeof useBankPrompt>) {
  return (
    <ModalNotification
      isVisible={isVisible}
      illustration={<Illustration source={IMAGE_OSS.TransactionError} width={400} height={200} />}
      mainText="Perbarui Informasi Nomor Rekening"
      subText="Terdapat pembaruan pada sistem kami, untuk optimasi proses pencairan pendapatan silakan perbarui nomor rekening Anda."
      btnLeftTitle="Tutup"
      onLeftPress={close}
      onClose={close}
      btnRightTitle="Ubah Rekening"
      onRightPress={change}
    />
  );
}
