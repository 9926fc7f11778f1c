import { useEffect, useState } from 'react';
import { Illustration } from '../../../../components/base/Illustration';
import { ModalNotification } from '../../../../components/dialogs/ModalNotification';
import { usePromptQueue } from '../../../../components/presenter/promptQueue';
import { useAppSelector } from '../../../../core/state/appState';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
import type { OrderFlows } from '../../useOrderFlows';
import {
  accountProblem,
  canShowNotification,
  rememberClosing,
  type AccountProblem,
} from './accountNotice';

type AccountNoticeProps = {
  payout: OrderFlows['payout'];
  /** Shows the orders whose income waits. */
  onDetail: () => void;
};

const AFTER_NOTICE = 500;

/** Income can't be paid out: the seller has no bank account, or a wrong one. */
export function AccountNotice({ payout, onDetail }: AccountNoticeProps) {
  const { problem, close } = useAccountProblem(payout);
  const mayShow = usePromptQueue(problem !== undefined);
  const putAway = () => {
    rememberClosing();
    close();
  };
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

/** Judged with each summary of the orders, and when the account has loaded. */
function useAccountProblem({ account }: OrderFlows['payout']) {
  const { data, isSuccess } = useAppSelector((state) => state.transaction.summary);
  const [problem, setProblem] = useState<AccountProblem>();
  useEffect(() => {
    if (!account || !isSuccess) return undefined;
    let isCurrent = true;
    const judge = async () => {
      const isAllowed = await canShowNotification();
      if (isCurrent) setProblem(isAllowed ? accountProblem(account, data) : undefined);
    };
    void judge();
    return () => {
      isCurrent = false;
    };
  }, [account, data, isSuccess]);
  return { problem, close: () => setProblem(undefined) };
}
