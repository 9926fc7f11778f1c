import { useAppDispatch } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { useChange } from '../../core/state/useChange';
import { rupiah } from '../../foundation/money';
import { saleChanges } from './saleChanges';
import { hasEnded } from './store/lookUps';
import { finishOrderOffline } from './store/sale';
import { SALES_LIST } from './useCreateSale';

/**
 * The seller has the cash of a sale. `finish` says whether the marketplace calls the sale finished;
 * nothing when there is nothing left to show, as the seller has read why it isn't.
 */
export function useFinishSale(invoice_number: string | undefined, total: number | undefined) {
  const dispatch = useAppDispatch();
  const { isBusy, change } = useChange();

  async function finish(): Promise<boolean | undefined> {
    if (!invoice_number) return undefined;
    const outcome = await change({
      about: `finish sale ${invoice_number}`,
      name: `Transaksi ${rupiah(total)}`,
      done: 'diselesaikan',
      where: SALES_LIST,
      send: () => dispatch(finishOrderOffline(invoice_number)),
      isDone: () => hasEnded(invoice_number, 'finished'),
    });
    tellFailure(outcome);
    if (outcome.ok && outcome.isAway) saleChanges.notify();
    if (!outcome.ok || outcome.isAway) return undefined;
    const { meta } = outcome.reply;
    return !meta || meta.message === 'Success';
  }
  return { isBusy, finish };
}
