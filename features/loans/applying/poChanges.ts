/*
 * Describes the two requests of PO financing as data: what to send, and how to find out afterwards
 * whether it took effect. The agreement has a stored answer to look up. An application has none
 * here, so its order's status is read before sending and compared with a later reading.
 */
import { dataOf, lookFor, type Change } from '../../../core/state/makeSure';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { appStore } from '../../../core/state/storeReference';
import { FINANCES } from '../../../services/finances';
import type { PoApplyRequest } from '../../../services/types/loan';
import { poFinanceApplyLoan } from '../store/loanApply/actions';

/** The seller agrees to the terms of PO financing, once before the first application. */
export const AGREEMENT: Change<unknown> = {
  about: 'terms of PO financing',
  name: 'Persetujuan syarat PO Financing',
  where: 'Buka kembali halaman ini',
  send: () => ask(() => FINANCES.setStatusRegister({ status: true }), lacksSuccess),
  isDone: () => lookFor(ask(FINANCES.getStatusRegister), (stored) => stored?.is_approved),
};

/** An order's application, which gives the order another state. */
export function applicationOf(body: PoApplyRequest): Change<unknown, string> {
  const { inv_number } = body;
  const loadStatus = () =>
    lookFor(
      ask(() => FINANCES.getPoFinanceDetail(inv_number), lacksSuccess),
      (order) => order?.status ?? '-',
    );
  return {
    about: `finance ${inv_number}`,
    name: `Pengajuan pinjaman ${inv_number}`,
    done: 'dikirim',
    where: 'Muat ulang pesanannya',
    entered: body,
    before: () => dataOf(loadStatus()),
    sendOnce: () => appStore().dispatch(poFinanceApplyLoan(body)),
    // Any difference counts, whichever status it is. An order without a status reads as '-', so
    // '-' before and a status now means that the application arrived, while '-' both times means
    // that it didn't.
    find: (before) => lookFor(loadStatus(), (now) => now !== before),
  };
}
