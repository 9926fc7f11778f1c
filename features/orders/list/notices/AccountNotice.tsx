/*
 * Tells the seller in one of two dialogs that income can't be paid out. A loaded summary is
 * checked against the stored time of the last closing and, if that allows a notice, kept in state;
 * the problem is derived from it and the account while rendering, and the prompt queue decides
 * when the dialog appears. Every button clears the kept summary, but only putting the notice away
 * stores the time.
 */
import { useEffect, useState } from 'react';
import { Illustration } from '../../../../components/base/Illustration';
import { ModalNotification } from '../../../../components/dialogs/ModalNotification';
import type { PayoutAccount } from '../../../../components/payout/types';
import { usePromptQueue } from '../../../../components/presenter/promptQueue';
import { useAppSelector } from '../../../../core/state/appState';
import { getCachedData, setCachedData } from '../../../../foundation/deviceStorage';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
import type { TransactionSummary } from '../../../../services/types/order';
import type { OrderFlows } from '../../useOrderFlows';

type AccountNoticeProps = {
  payout: OrderFlows['payout'];
  /** Shows the orders whose income waits. */
  onDetail: () => void;
};

const AFTER_NOTICE = 500;

/** Income can't be paid out: the seller has no bank account, or a wrong one. */
export function AccountNotice({ payout, onDetail }: AccountNoticeProps) {
  const { problem, close } = useAccountProblem(payout);
  // One place in the queue serves both dialogs, as there is at most one problem at a time.
  const mayShow = usePromptQueue(problem !== undefined);
  const putAway = () => {
    rememberClosing();
    close();
  };
  // Stores no closing time, unlike `putAway`: if the problem remains, the next summary can bring
  // the notice back.
  const openAccount = (action: 'add' | 'change') => () => {
    close();
    payout.openAccount(action, AFTER_NOTICE);
  };
  return (
    <>
      <ModalNotification
        isVisible={mayShow && problem === 'missing'}
        illustration={<Illustration source={IMAGE_OSS.TransactionError} height={180} />}
        mainText="Yah, Penarikan Pendapatan Tidak Bisa Diproses"
        subText="Silakan tambahkan no. rekening Anda untuk melakukan penarikan pendapatan"
        isBtnVertical
        onClose={putAway}
        btnLeftTitle="Lihat Detail"
        onLeftPress={() => {
          close();
          onDetail();
        }}
        btnRightTitle="Tambahkan Rekening"
        onRightPress={openAccount('add')}
      />
      <ModalNotification
        isVisible={mayShow && problem === 'wrong'}
        illustration={<Illustration source={IMAGE_OSS.TransactionError} height={180} />}
        mainText="Yah, Rekening Anda Salah "
        subText="Silakan ubah nomor rekening Anda untuk melanjutkan proses penarikan dana pendapatan"
        onClose={putAway}
        btnLeftTitle="Tutup"
        onLeftPress={putAway}
        btnRightTitle="Ubah Rekening"
        onRightPress={openAccount('change')}
      />
    </>
  );
}

/** Judged with each summary of the orders, until the seller has answered. */
function useAccountProblem({ account }: OrderFlows['payout']) {
  const { data, isSuccess } = useAppSelector((state) => state.transaction.summary);
  const [judged, setJudged] = useState<TransactionSummary>();
  useEffect(() => {
    // The earlier judgement stays meanwhile, so a reload doesn't take away an open dialog.
    if (!isSuccess) return undefined;
    // Storage answers later. A new summary or unmounting turns this false, so that a late answer
    // can't replace a newer judgement.
    let isCurrent = true;
    const judge = async () => {
      const isAllowed = await canShowNotification();
      if (isCurrent) setJudged(isAllowed ? data : undefined);
    };
    void judge();
    return () => {
      isCurrent = false;
    };
  }, [data, isSuccess]);
  const problem = judged && account ? accountProblem(account, judged) : undefined;
  return { problem, close: () => setJudged(undefined) };
}

const CLOSED_AT = 'lastNotificationCloseDate';
/** So long a notice that the seller has closed stays away. */
const REST_MS = 12 * 60 * 60 * 1000;

const hasPaidOrders = (summary: TransactionSummary) =>
  summary
    .filter(({ name }) => name === 'Pembayaran')
    .flatMap(({ children = [] }) => children)
    .some(({ name, count = 0 }) => name === 'Pembayaran Terverifikasi' && count > 0);

/** What keeps income from the seller: no account, or a wrong one. */
function accountProblem(account: PayoutAccount, summary: TransactionSummary) {
  // A missing account matters only once there is paid income: a count of 2 under 'Pembayaran
  // Terverifikasi' gives 'missing', 0 gives no problem.
  if (account.not_have) return hasPaidOrders(summary) ? 'missing' : undefined;
  // An account whose validity is unknown raises no notice.
  return account.is_valid === false ? 'wrong' : undefined;
}

/** A clock that was set back doesn't keep the notice away either. */
const canShowNotification = () =>
  new Promise<boolean>((resolve) => {
    void getCachedData({
      key: CLOSED_AT,
      // Closed 3 hours ago is 10,800,000 ms, less than 43,200,000, so the notice stays away. An
      // unreadable date gives NaN, which is never less, so it shows.
      onSuccess: (closedAt) => resolve(!(Math.abs(Date.now() - Date.parse(closedAt)) < REST_MS)),
      onError: () => resolve(true),
    });
  });

const rememberClosing = () => void setCachedData({ key: CLOSED_AT, value: new Date() });
