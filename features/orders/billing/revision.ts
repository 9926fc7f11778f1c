/*
 * Loads an issued invoice into a view store and opens the form only once the data is there.
 * Opening and closing share one load guard, so closing also calls off a load under way.
 */
import { loadGuard } from '../../../core/state/loadGuard';
import { viewStore } from '../../../core/state/viewStore';
import type { Id } from '../../../services/types/shared';
import type { TaxInvoiceData } from '../../../services/types/tax';
import { GetTaxInvoice } from '../../tax/actions';
import { showMessage } from '../showMessage';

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
      const outcome = await GetTaxInvoice.execute({ params: invoice });
      // An answer that nobody awaits any more is dropped here, before it can open the form or show
      // a message.
      if (!isAwaited()) return;
      view.set({ isLoading: false });
      if (outcome.ok) view.set({ isOpen: true, taxInvoiceData: outcome.reply.data });
      else if (outcome.end !== 'outdated') showMessage(outcome.message);
    },
    close() {
      loads.end();
      view.set({ isLoading: false, isOpen: false });
    },
  };
}
