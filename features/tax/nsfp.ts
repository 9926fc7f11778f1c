import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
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
import { tell } from './tell';
import type { Callback } from './types';

const counts = loadGuard();
const vouchers = loadGuard();
const searches = loadGuard();

/** Used numbers and none left. Who never entered any isn't out of stock. */
function isOutOfStock(rows: NsfpStatusCount[]): boolean {
  const available = rows.find(({ status }) => status === 'available');
  const used = rows.filter(({ status }) => status !== 'all' && status !== 'available');
  return available?.count === 0 && used.some(({ count = 0 }) => count > 0);
}

/** How many numbers there are in each state. */
export const getStatus = () =>
  send(STATUS, () => TAX.getStatus(), {
    success: ({ data }) => {
      const rows = Array.isArray(data) ? data : [];
      return { data: rows, isOutOfStock: isOutOfStock(rows) };
    },
    failure: WHOLE_REPLY.failure,
    turn: counts.begin(),
  });

export function addNsfp(
  body: Parameters<typeof TAX.addNsfp>[0],
  callback?: Callback,
): Thunk<Promise<void>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(ADD_NFSP, () => TAX.addNsfp(body), { ...WHOLE_REPLY, once: true }),
    );
    if (outcome.ok) void dispatch(getStatus());
    tell(callback, outcome, (data) => ({ message: data?.message }));
  };
}

export function deleteNsfp(id: Id, callback?: Callback): Thunk<Promise<void>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(DELETE_NSFP, () => TAX.deleteNsfp(id), { ...WHOLE_REPLY, once: id }),
    );
    if (outcome.ok) void dispatch(getStatus());
    tell(callback, outcome, () => ({ message: 'NSFP Berhasil Dihapus' }));
  };
}

/** Cancels an order's tax invoice. A voucher in the answer means that the buyer has yet to agree. */
export function cancelNsfp(
  body: { reason: string[] },
  invoice: Id,
  callback?: Callback<string>,
): Thunk<Promise<void>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(CANCEL_NSFP, () => TAX.cancelNsfp(body, invoice), { ...WHOLE_REPLY, once: invoice }),
    );
    const voucher = outcome.ok ? outcome.reply.data?.voucher : undefined;
    if (outcome.ok) void dispatch(getStatus());
    if (voucher) dispatch(VOUCHER.success(voucher));
    tell(callback, outcome, () =>
      voucher ? { data: voucher } : { message: 'E-Faktur Berhasil Dibatalkan' },
    );
  };
}

export function getVoucher(id: Id, callback?: Callback<string>): Thunk<Promise<void>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(VOUCHER, () => TAX.getVoucher(id), {
        success: ({ data }) => data?.voucher,
        failure: WHOLE_REPLY.failure,
        turn: vouchers.begin(),
      }),
    );
    tell(callback, outcome, (data) => ({ data: data?.voucher }));
  };
}

/** Finds the address of an issued invoice's file. */
export function downloadNsfp(id: Id, callback?: Callback<string>): Thunk<Promise<void>> {
  return async (dispatch) => {
    const outcome = await dispatch(send(DOWNLOAD_NSFP, () => TAX.downloadNsfp(id), WHOLE_REPLY));
    tell(callback, outcome, (data) => ({
      message: 'NSFP berhasil diunduh',
      data: data?.file_tax_invoice,
    }));
  };
}

/** Searches the numbers of all states. */
export const searchNsfp = (params: Query) =>
  send(SEARCH, () => TAX.getNsfpList(params), {
    success: ({ data }) => (Array.isArray(data?.nsfpList) ? data.nsfpList : []),
    failure: WHOLE_REPLY.failure,
    turn: searches.begin(),
  });

export const resetSearch = (): Thunk => (dispatch) => {
  searches.end();
  dispatch(SEARCH.reset());
};
