import { useState } from 'react';
import { usePutBulkProcessOrder } from '../../../../components/orders/requests';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { isServerSilent, setErrorMessage } from '../../../../foundation/errors';
import { wait } from '../../../../foundation/wait';
import type { Selection } from './useSelection';

export type BulkResult = {
  kind: 'success' | 'partial' | 'failed';
  /** How many orders were sent in. */
  count: number;
  /** Of a partial failure "2 dari 5", of a whole one the reason. */
  message: string;
};

const BETWEEN = 500;

/** Asks once more, sends the chosen orders, and tells what became of them. */
export function useSubmitBulk(selection: Selection, reload: () => void) {
  const [isAsking, setAsking] = useState(false);
  const [result, setResult] = useState<BulkResult>();
  const { putBulkProcessOrder, putBulkProcessOrderService } = usePutBulkProcessOrder();

  const tell = async (kind: BulkResult['kind'], message = '') => {
    setAsking(false);
    await wait(BETWEEN);
    setResult({ kind, message, count: selection.keys.length });
  };
  async function submit() {
    analyticsLog('terima_pesanan_massal');
    try {
      const { data } = await putBulkProcessOrderService({ invoice_number: [...selection.keys] });
      if (data?.failed) {
        await tell('partial', `${data.failed} dari ${data.success ?? 0}`);
        return;
      }
      selection.clear();
      await tell('success');
      await wait(BETWEEN);
      reload();
    } catch (error) {
      await tell('failed', setErrorMessage(error));
      // Whether the orders have changed nobody knows then.
      if (isServerSilent(error)) reload();
    }
  }
  return {
    isAsking,
    isSending: putBulkProcessOrder.isLoading,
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
