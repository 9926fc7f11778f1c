import { dataOf, lookFor, makeSure } from '../../../core/state/makeSure';
import { allOf, refusedWith, type Outcome } from '../../../core/state/outcome';
import { ask } from '../../../core/state/send';
import { TAX } from '../../../services/tax';
import type { Id } from '../../../services/types/shared';
import type { NsfpRecord, TaxInvoiceData } from '../../../services/types/tax';
import { CANCEL_NSFP } from '../actionTypes';
import { cancelNsfp } from '../nsfp';
import { EFakturRevision } from '../useCases';
import { makeStored, storedLookUp, WHERE, type Ending } from './storedLookUp';

type Voucher = { voucher?: string };

/** Those changed last, as other phones may cancel some at the same time. */
const LATEST = { page: 1, limit: 50, nsfp_updated_at: 'desc' };

/** The numbers that an order has used: with each new tax invoice it gets another. */
const numbersOf = (invoice: Id) => {
  const pages = ['created', 'canceled', 'pending_canceled'].map((status) =>
    ask(() => TAX.getNsfpList({ status, ...LATEST })),
  );
  return lookFor(Promise.all(pages).then(allOf), (loaded = []) =>
    loaded
      .flatMap((page): readonly NsfpRecord[] => page?.nsfpList ?? [])
      .filter(({ efaktur }) => efaktur?.invoice_number === invoice),
  );
};

async function voucherOf(id: Id): Promise<Outcome<Voucher>> {
  const answer = await ask(() => TAX.getVoucher(id));
  // Without its voucher it would pass for canceled.
  const hasVoucher = answer.ok && Boolean(answer.reply.data?.voucher);
  return hasVoucher ? answer : { ...refusedWith(''), end: 'unanswered' };
}

/** Cancels an order's tax invoice; without reasons it confirms what the buyer has agreed to. */
export const cancelInvoice =
  (reason: string[], invoice: Id): Ending<Voucher> =>
  (dispatch) => {
    const find = async (before: readonly NsfpRecord[]): Promise<Outcome<Voucher>> => {
      const isAsBefore = ({ _id, status }: NsfpRecord) =>
        before.some((known) => known._id === _id && known.status === status);
      // One in force is of this tax invoice, or of the next after it.
      const found = await lookFor(
        numbersOf(invoice),
        (now = []) =>
          !now.some(({ status }) => status === 'created') && now.find((one) => !isAsBefore(one)),
      );
      if (!found.ok) return found;
      const { _id, status } = found.reply.data ?? {};
      return status === 'pending_canceled' ? voucherOf(_id) : { ok: true, reply: {} };
    };
    return dispatch(
      makeStored(CANCEL_NSFP, {
        about: `${reason.length > 0 ? 'ask' : 'confirm'} cancellation of tax invoice ${invoice}`,
        name: `E-Faktur ${invoice}`,
        done: 'dibatalkan',
        where: WHERE,
        entered: reason,
        before: () => dataOf(numbersOf(invoice)),
        sendOnce: () => dispatch(cancelNsfp({ reason }, invoice)),
        find: (before) => dispatch(storedLookUp(CANCEL_NSFP, () => find(before))),
      }),
    );
  };

/** `reference` is the key under which the tax invoice is revised. */
export const reviseInvoice =
  (revision: TaxInvoiceData, invoice: Id): Ending =>
  () =>
    makeSure({
      about: `revise tax invoice ${invoice}`,
      name: `Revisi E-Faktur ${invoice}`,
      where: 'Periksa "Revisi Faktur Pajak"',
      send: () => EFakturRevision.execute({ invoice_number: revision.reference, params: revision }),
      isDone: () =>
        lookFor(
          ask(() => TAX.getTaxinvoice(invoice)),
          (stored) =>
            stored !== undefined &&
            Object.entries(revision).every(
              ([key, value]) => String(stored[key as keyof TaxInvoiceData]) === String(value),
            ),
        ),
    });
