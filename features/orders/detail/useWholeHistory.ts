import { useEffect, useEffectEvent } from 'react';
import { useRetryNotice } from '../../../components/notices/useRetryNotice';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { payoutOutcome } from '../../../foundation/payoutProblem';
import { after } from '../../../foundation/wait';
import { getTransactionLogs } from '../actions';

const MOMENT = 2000;

/**
 * The order's documents, reasons and payout notice follow from its history. Without it the page says
 * so, and one that the marketplace hasn't brought up to date yet loads once more.
 */
export function useWholeHistory(invoice: string | undefined) {
  const dispatch = useAppDispatch();
  const order = useAppSelector((state) => state.transaction.detailTransaction.data);
  const { isError, isSuccess, data } = useAppSelector((state) => state.transaction.logs);
  const isThere = invoice !== undefined && order.invoice_number === invoice;
  const load = () => dispatch(getTransactionLogs(invoice));

  const notice = isError ? 'Riwayat dan dokumen pesanan belum dapat dimuat.' : undefined;
  useRetryNotice([{ failure: notice, retry: load }], !isThere);

  const { status, disbursement_status: failure } = order;
  const lacksStep = !data.some((step) => step.status?.id === status?.id);
  // The order itself only tells of a failure.
  const newest = payoutOutcome(data);
  const lacksPayout = (newest === 'PROCESSED' ? undefined : newest) !== failure?.code;
  const isBehind = isThere && isSuccess && (lacksStep || lacksPayout);
  const catchUp = useEffectEvent(() => void load());
  useEffect(() => (isBehind ? after(MOMENT, () => catchUp()) : undefined), [isBehind]);
}
