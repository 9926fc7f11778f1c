import { useState } from 'react';
import { loadOrder } from '../../../../components/orders/changeOrder';
import { isPast, stepOf } from '../../../../components/orders/doneChecks';
import { usePutBulkProcessOrder } from '../../../../components/orders/requests';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { lookFor } from '../../../../core/state/makeSure';
import { allOf, hasFailed, OUTDATED } from '../../../../core/state/outcome';
import { useChange } from '../../../../core/state/useChange';
import { useOnDoubt } from '../../../../core/state/useOnDoubt';
import { NEW_ORDER, STEP } from '../../../../foundation/orderStatus';
import { wait } from '../../../../foundation/wait';
import type { BulkType } from '../texts';
import type { Selection } from './useSelection';

export type BulkResult = {
  kind: 'success' | 'partial' | 'failed' | 'unsure';
  /** How many orders were sent in. */
  count: number;
  /** Of a partial failure "2 dari 5", of the others the reason. */
  message: string;
};

const BETWEEN = 500;

const ACTIONS = {
  'accept-order': { done: 'diterima', from: NEW_ORDER, to: STEP.IN_PROCESS },
  'sent-order': { done: 'dikirim', from: [STEP.IN_PROCESS], to: STEP.READY },
};

type Lists = {
  /** Loads the screen's own list again. */
  reloadOwn: () => void;
  /** For the lists below it. */
  onChanged: () => void;
};

/** Asks once more, sends the chosen orders, and shows what became of them. */
export function useSubmitBulk(
  type: BulkType,
  selection: Selection,
  { reloadOwn, onChanged }: Lists,
) {
  const [isAsking, setAsking] = useState(false);
  const [result, setResult] = useState<BulkResult>();
  const { putBulkProcessOrderSend } = usePutBulkProcessOrder();
  const { isBusy, change } = useChange();
  const { done, from, to } = ACTIONS[type];

  useOnDoubt(reloadOwn);
  const reload = () => {
    reloadOwn();
    onChanged();
  };
  const showResult = async (kind: BulkResult['kind'], message = '') => {
    setAsking(false);
    await wait(BETWEEN);
    setResult({ kind, message, count: selection.keys.length });
  };
  async function submit() {
    analyticsLog('terima_pesanan_massal');
    const invoices = [...selection.keys];
    const load = () => Promise.all(invoices.map(loadOrder));
    /** How many the last look has found done. */
    let seen = 0;
    const outcome = await change({
      about: `${type} ${invoices.join()}`,
      name: `${invoices.length} pesanan`,
      done,
      where: 'Periksa daftar pesanan',
      async sendOnce() {
        const orders = await load();
        if (orders.some(({ end }) => end === 'outdated')) return OUTDATED;
        // The marketplace would take those that are there already one step further.
        const left = invoices.filter((_, at) => {
          const order = orders[at];
          return !order?.ok || stepOf(order.reply.data ?? {}) !== to;
        });
        if (left.length === 0) return { ok: true, reply: {} };
        const answer = await putBulkProcessOrderSend({ invoice_number: left });
        // Not all have failed, as a refusal reads.
        return answer.end === 'refused' && left.length < invoices.length
          ? { ok: true, reply: { data: { failed: left.length } } }
          : answer;
      },
      isDone: () =>
        lookFor(load().then(allOf), (orders = []) => {
          const success = orders.filter((order = {}) => isPast(from, order)).length;
          const failed = orders.length - success;
          // The marketplace may be taking one after the other.
          const isOver = failed === 0 || (success > 0 && success === seen);
          seen = success;
          return isOver && { failed };
        }),
    });
    if (outcome.end === 'outdated') return;
    if (outcome.isAway) return reload();
    if (!outcome.ok) return showResult(hasFailed(outcome) ? 'failed' : 'unsure', outcome.message);
    const { failed } = outcome.reply.data ?? {};
    if (failed) {
      // Here all that was chosen stays listed for the seller to look at.
      onChanged();
      return showResult('partial', `${failed} dari ${invoices.length}`);
    }
    selection.clear();
    await showResult('success');
    await wait(BETWEEN);
    reload();
  }
  return {
    isAsking,
    isSending: isBusy,
    result,
    ask: () => setAsking(true),
    cancel() {
      setAsking(false);
      analyticsLog('terima_pesanan_massal_batal');
    },
    submit: () => void submit(),
    close: () => setResult(undefined),
  };
}
