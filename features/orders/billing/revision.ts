import { answerTo } from '../../../core/state/answerTo';
import { loadGuard } from '../../../core/state/loadGuard';
import { viewStore } from '../../../core/state/viewStore';
import { getErrorMessage } from '../../../foundation/errors';
import type { Id } from '../../../services/types/shared';
import type { TaxInvoiceData } from '../../../services/types/tax';
import { GetTaxInvoice } from '../../tax/actions';
import { tell } from '../tell';

/** Loads a tax invoice that the marketplace issued, for the seller to correct. */
export function createRevision() {
  const loads = loadGuard();
  const view = viewStore({
    isLoading: false,
    isOpen: false,
    invoice: undefined as Id,
    taxInvoiceData: {} as TaxInvoiceData,
  });
  return {
    view,
    async open(invoice: Id) {
      const isAwaited = loads.begin();
      view.set({ isLoading: true, invoice });
      const answer = await answerTo(GetTaxInvoice.execute, invoice);
      if (!isAwaited()) return;
      view.set({ isLoading: false });
      if (answer?.ok) view.set({ isOpen: true, taxInvoiceData: answer.values[0] });
      else if (answer) tell(getErrorMessage(answer.cause));
    },
    close() {
      loads.end();
      view.set({ isLoading: false, isOpen: false });
    },
  };
}
