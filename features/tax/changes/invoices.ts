import { lookFor, makeSure } from '../../../core/state/makeSure';
import { refusedWith, type Outcome } from '../../../core/state/outcome';
import { ask } from '../../../core/state/send';
import { TAX } from '../../../services/tax';
import type { Id } from '../../../services/types/shared';
import type { TaxInvoiceData } from '../../../services/types/tax';
import { CANCEL_NSFP } from '../actionTypes';
import { cancelNsfp } from '../nsfp';
import { EFakturRevision } from '../useCases';
import { storedLookUp, WHERE, type Ending } from './storedLookUp';

type Voucher = { voucher?: string };

/** The order whose number came into this state last, as its tax invoice was changed just now. */
const lastIn = (status: string, invoice: Id) =>
  lookFor(
    ask(() => TAX.getNsfpList({ status, page: 1, limit: 1, nsfp_updated_at: 'desc' })),
    (page) => page?.nsfpList?.find(({ efaktur }) => efaktur?.invoice_number === invoice),
  );

async function wasCanceled(invoice: Id, isConfirmed: boolean): Promise<Outcome<Voucher>> {
  const canceled = await lastIn('canceled', invoice);
  if (canceled.ok) return { ok: true, reply: {} };
  if (canceled.end !== 'refused' || isConfirmed) return canceled;
  const pending = await lastIn('pending_canceled', invoice);
  if (!pending.ok) return pending;
  const answer = await ask(() => TAX.getVoucher(pending.reply.data?._id));
  // Without its voucher it would pass for canceled.
  const hasVoucher = answer.ok && Boolean(answer.reply.data?.voucher);
  return hasVoucher ? answer : { ...refusedWith(''), end: 'unanswered' };
}

/** Cancels an order's tax invoice; without reasons it confirms what the buyer has agreed to. */
export const cancelInvoice =
  (reason: string[], invoice: Id): Ending<Voucher> =>
  (dispatch) =>
    makeSure({
      about: `cancel tax invoice ${invoice}`,
      name: `E-Faktur ${invoice}`,
      done: 'dibatalkan',
      where: WHERE,
      send: () => dispatch(cancelNsfp({ reason }, invoice)),
      lookUp: () =>
        dispatch(storedLookUp(CANCEL_NSFP, () => wasCanceled(invoice, reason.length === 0))),
    });

/** `reference` is the key under which the tax invoice is revised. */
export const reviseInvoice =
  (revision: TaxInvoiceData, invoice: Id): Ending =>
  () =>
    makeSure({
      about: `revise tax invoice ${invoice}`,
      name: `Revisi E-Faktur ${invoice}`,
      where: 'Periksa "Revisi Faktur Pajak"',
      send: () => EFakturRevision.execute({ invoice_number: revision.reference, params: revision }),
      lookUp: () =>
        lookFor(
          ask(() => TAX.getTaxinvoice(invoice)),
          (stored) =>
            stored !== undefined &&
            Object.entries(revision).every(
              ([key, value]) => String(stored[key as keyof TaxInvoiceData]) === String(value),
            ),
        ),
    });
