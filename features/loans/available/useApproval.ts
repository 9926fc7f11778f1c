import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { wait } from '../../../foundation/wait';
import {
  getStatusInvoiceFinance,
  getStatusPoFinance,
  setStatusModalPo,
} from '../store/loanAvailable/actions';
import { documentStatus } from './gate';

export type Kind = 'invoice' | 'po';

const PAUSE = 500;

/**
 * Says once that a kind of financing is open to the seller. `kind` is the one in view; what
 * was raised for one kind stays about it while the seller turns to the other.
 */
export function useApproval(kind: Kind) {
  const dispatch = useAppDispatch();
  const po = useAppSelector(({ loanAvailable }) => loanAvailable.documentPo);
  const invoice = useAppSelector(({ loanAvailable }) => loanAvailable.documentInvoice);
  const [raised, setRaised] = useState<Kind>();
  const [isBusy, setBusy] = useState(false);
  const isLoading = po.isLoading || invoice.isLoading;

  const check = (about: Kind) => {
    const { data, isError } = about === 'po' ? po : invoice;
    // What was known before may have been answered since.
    if (isError) return;
    if (documentStatus(data) !== 'completed' || !data.show_popup_completed) return;
    setTimeout(() => setRaised((already) => already ?? about), PAUSE);
  };
  const checkInView = useEffectEvent((..._documents: unknown[]) => check(kind));
  useEffect(() => {
    if (!isLoading) checkInView(po, invoice);
  }, [isLoading, po, invoice]);

  const confirm = async () => {
    setBusy(true);
    const outcome = await dispatch(setStatusModalPo(raised));
    if (outcome.end === 'outdated') return;
    if (outcome.ok) await wait(PAUSE);
    // After a failure the next check brings it back.
    setBusy(false);
    setRaised(undefined);
    if (!outcome.ok) return;
    void dispatch(raised === 'po' ? getStatusPoFinance() : getStatusInvoiceFinance());
  };
  return { raised, isBusy, confirm: () => void confirm(), check };
}
