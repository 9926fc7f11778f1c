/*
 * Builds the thunks that read, change and search serial numbers, each tied to the action type
 * under which the store follows its request. Changes go through `counted`, which loads the counts
 * again after a success, and `withResult` serves the optional callbacks. Counts, vouchers and
 * searches may be asked for again while an earlier request still runs, so there only the latest
 * answer may count.
 */
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import type { Outcome } from '../../core/state/outcome';
import { send, WHOLE_REPLY } from '../../core/state/send';
import { TAX } from '../../services/tax';
import type { Id, Query } from '../../services/types/shared';
import type { NsfpStatusCount } from '../../services/types/tax';
import {
  ADD_NFSP,
  CANCEL_NSFP,
  DELETE_NSFP,
  DOWNLOAD_NSFP,
  SEARCH,
  STATUS,
  VOUCHER,
} from './actionTypes';
import type { Callback } from './types';
import { withResult } from './withResult';

/**
 * Each kind has its own guard, as a new search mustn't outdate a running load of the counts.
 * `begin` runs when the thunk is made, not when it is dispatched, so make one only to dispatch it
 * at once.
 */
const counts = loadGuard();
const vouchers = loadGuard();
const searches = loadGuard();

/** Used numbers and none left. Who never entered any isn't out of stock. */
function isOutOfStock(rows: NsfpStatusCount[]): boolean {
  // With 0 available and 3 used the result is true; with 0 everywhere it is false. It is false,
  // too, when there is no `available` row, since an undefined count isn't 0.
  const available = rows.find(({ status }) => status === 'available');
  const used = rows.filter(({ status }) => status !== 'all' && status !== 'available');
  return available?.count === 0 && used.some(({ count = 0 }) => count > 0);
}

/** How many numbers there are in each state. */
export const getStatus = () =>
  send(STATUS, () => TAX.getStatus(), {
    // Anything but an array counts as no rows, and so never as out of stock.
    success: ({ data }) => {
      const rows = Array.isArray(data) ? data : [];
      return { data: rows, isOutOfStock: isOutOfStock(rows) };
    },
    failure: WHOLE_REPLY.failure,
    isLatest: counts.begin(),
  });

type Request<Data> = Thunk<Promise<Outcome<Data>>>;

/** The counts follow each change of the numbers. */
const counted =
  <Data>(request: Request<Data>): Request<Data> =>
  async (dispatch) => {
    // The counts aren't waited for: the caller gets the change's outcome at once, and a failure to
    // load them doesn't alter it.
    const outcome = await dispatch(request);
    if (outcome.ok) void dispatch(getStatus());
    return outcome;
  };

export function addNsfp(body: Parameters<typeof TAX.addNsfp>[0], callback?: Callback) {
  // Other numbers may follow while these are still on their way.
  const once = `${body.nsfp[0]?.serial_number} ${body.nsfp.length}`;
  // The key joins the first number and how many there are, so one number and a range that starts
  // with it are different requests.
  const request = send(ADD_NFSP, () => TAX.addNsfp(body), { ...WHOLE_REPLY, once });
  return withResult(counted(request), callback, (data) => ({ message: data?.message }));
}

export const deleteNsfp = (id: Id, callback?: Callback) =>
  withResult(
    counted(send(DELETE_NSFP, () => TAX.deleteNsfp(id), { ...WHOLE_REPLY, once: id })),
    callback,
    () => ({ message: 'NSFP Berhasil Dihapus' }),
  );

/** Cancels an order's tax invoice. A voucher in the answer means that the buyer has yet to agree. */
export function cancelNsfp(body: { reason: string[] }, invoice: Id, callback?: Callback<string>) {
  const call = () => TAX.cancelNsfp(body, invoice);
  const cancel = counted(send(CANCEL_NSFP, call, { ...WHOLE_REPLY, once: invoice }));
  // Stores the voucher where `getVoucher` puts its own, before `withResult` gets the outcome.
  // After a failure, or without a voucher, nothing is stored; the outcome is passed on unchanged
  // either way.
  const keepVoucher: typeof cancel = async (dispatch) => {
    const outcome = await dispatch(cancel);
    const voucher = outcome.ok && outcome.reply.data?.voucher;
    if (voucher) dispatch(VOUCHER.success(voucher));
    return outcome;
  };
  // The callback gets either the voucher or the message of a finished cancellation, never both.
  return withResult(keepVoucher, callback, (data) =>
    data?.voucher ? { data: data.voucher } : { message: 'E-Faktur Berhasil Dibatalkan' },
  );
}

export const getVoucher = (id: Id, callback?: Callback<string>) =>
  withResult(
    send(VOUCHER, () => TAX.getVoucher(id), {
      // The store keeps the bare voucher, while the callback below picks it from the reply's data
      // again.
      success: ({ data }) => data?.voucher,
      failure: WHOLE_REPLY.failure,
      isLatest: vouchers.begin(),
    }),
    callback,
    (data) => ({ data: data?.voucher }),
  );

/** Finds the address of an issued invoice's file. */
export const downloadNsfp = (id: Id, callback?: Callback<string>) =>
  withResult(
    send(DOWNLOAD_NSFP, () => TAX.downloadNsfp(id), WHOLE_REPLY),
    callback,
    (data) => ({ message: 'NSFP berhasil diunduh', data: data?.file_tax_invoice }),
  );

/** Searches the numbers of all states. */
export const searchNsfp = (params: Query) =>
  send(SEARCH, () => TAX.getNsfpList(params), {
    success: ({ data }) => (Array.isArray(data?.nsfpList) ? data.nsfpList : []),
    failure: WHOLE_REPLY.failure,
    isLatest: searches.begin(),
  });

export const resetSearch = (): Thunk => (dispatch) => {
  // The guard ends first, so that an answer still on its way can't fill the results again after
  // the reset.
  searches.end();
  dispatch(SEARCH.reset());
};
