import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch } from '../../../core/state/appState';
import { MODAL_DEFAULT, MODAL_ERROR, MODAL_SUCCESS } from '../../../foundation/constants/modals';
import { wait } from '../../../foundation/wait';
import { cancelOrderOffline, finishOrderOffline } from '../store/sale';

/** Until a sheet has left. */
const PAUSE = 500;

/** How a cash sale ends: it is finished, or cancelled with the seller's password. */
export function useEnding(invoice_number: string | undefined) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const [open, setOpen] = useState<'finish' | 'cancel'>();
  const [isFinishing, setFinishing] = useState(false);
  const [isCancelling, setCancelling] = useState(false);
  const [result, setResult] = useState(MODAL_DEFAULT);

  async function tell(hasWorked: boolean, deed: string) {
    setOpen(undefined);
    await wait(PAUSE);
    setResult(
      hasWorked
        ? MODAL_SUCCESS(`Transaksi berhasil ${deed}`, '')
        : MODAL_ERROR(`Transaksi gagal ${deed}`, ''),
    );
  }
  const hearFinished = (message?: string) => void tell(message === 'Success', 'diselesaikan');
  const hearCancelled = (outcome: 'Success' | 'Failed') =>
    void tell(outcome === 'Success', 'dibatalkan');
  const finish = () => {
    if (!invoice_number) return;
    setFinishing(true);
    void dispatch(finishOrderOffline(invoice_number, hearFinished, setFinishing));
  };
  async function cancel(password: string) {
    if (!invoice_number) return;
    setCancelling(true);
    const body = { invoice_id: invoice_number, password };
    await dispatch(cancelOrderOffline(body, hearCancelled));
    setCancelling(false);
  }
  const closeResult = () => {
    setResult(MODAL_DEFAULT);
    if (result.type === 'success') nav.popTo('vornaKasir');
  };

  return {
    ask: setOpen,
    result: { ...result, onButtonPress: closeResult, onBackdropPress: closeResult },
    finishing: {
      visible: open === 'finish',
      onClose: () => setOpen(undefined),
      handleConfirmation: finish,
      isLoading: isFinishing,
    },
    cancelling: {
      visible: open === 'cancel',
      onClose: () => setOpen(undefined),
      handleConfirmation: (password: string) => void cancel(password),
      isLoading: isCancelling,
    },
  };
}
