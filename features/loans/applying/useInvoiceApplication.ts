import { useState } from 'react';
import { screenCheck, useNav } from '../../../core/navigation/navigation';
import { useAppDispatch } from '../../../core/state/appState';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { neverRefused } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { showSnackbar } from '../../../foundation/notices';
import { FINANCES } from '../../../services/finances';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { noteApplication } from '../applications';
import { checkNpwp } from './npwp';

/** Leads to a lender's own page, on which the seller applies for a loan against an invoice. */
export function useInvoiceApplication(order: AvailableLoan, lender: Financer) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const [isBusy, setBusy] = useState(false);

  async function open() {
    const isShown = screenCheck();
    const npwp = await dispatch(checkNpwp());
    if (!npwp.ok) return npwp;
    const { invoice_number = '' } = order;
    const page = npwp.form
      ? undefined
      : await ask(
          () => FINANCES.getFinanceLoanApply({ invoice_number, bank_name: lender.slug }),
          // Without an address there is no page, whatever the envelope says.
          neverRefused,
        );
    // A late answer must not cover the screen that the seller has gone to.
    if (!isShown()) return undefined;
    if (!page) nav.navigate('documentForm', npwp.form);
    else if (!page.ok) return page;
    else if (page.reply.data) {
      noteApplication();
      nav.navigate('loan-webview', { uri: page.reply.data });
    } else showSnackbar({ text: 'Pinjaman tidak tersedia.', isError: true });
    return undefined;
  }

  async function apply() {
    setBusy(true);
    const failure = await open();
    if (failure && failure.end !== 'outdated')
      showSnackbar({ text: failure.message, isError: true });
    setBusy(false);
  }

  return {
    isBusy,
    apply: () => void oneAtATime('applyForInvoiceLoan', order.invoice_number ?? true, apply),
  };
}
