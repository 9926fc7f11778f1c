/*
 * Loads the list of sales page by page and the details of a single sale. Both thunks go the same
 * way: register with a guard, dispatch `start`, ask the marketplace, drop the reply if a newer
 * load has begun, then store the result or the error. The outcome is also returned, so a caller
 * can react without reading the state.
 */
import type { Thunk } from '../../../core/state/appState';
import { beginPage } from '../../../core/state/furtherPage';
import { loadGuard } from '../../../core/state/loadGuard';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask, OUTDATED, type Outcome } from '../../../core/state/send';
import { getErrorMessage } from '../../../foundation/errors';
import type { Paginator } from '../../../services/http/reply';
import { OFFLINE } from '../../../services/offline';
import type { OfflineOrderDetail, OfflineOrderList } from '../../../services/types/offline';
import type { Query } from '../../../services/types/shared';
import { GET_DETAIL_ORDER_OFFLINE, GET_ORDER_OFFLINE } from './actionTypes';
import { wentWrong } from './sendWithCallbacks';
import type { SaleListMode } from './types';

/**
 * One guard for each kind of load, shared by all calls. With a common one, opening a sale would
 * make a running load of the list outdated.
 */
const list = loadGuard();
const details = loadGuard();

/** Loads one page of the sales: the query's own, unless the mode names another. */
export const getSellerOrderOffline =
  (query: Query, mode: SaleListMode): Thunk<Promise<Outcome<OfflineOrderList>>> =>
  async (dispatch, getState) => {
    const { paginator } = getState().vornaKasir;
    // The page is worked out from the paginator as it was before this load.
    const nextPage = Number(pageFor(mode, query.page, paginator));
    const begun = beginPage(list, {
      isMore: mode === 'nextpage' || mode === 'loadmore',
      isAgain: mode === 'again',
      first: nextPage,
      last: {
        page: paginator?.page,
        nextPage,
        // Only in the mode "loadmore" the rows of the pages before stay.
        itemCount: mode === 'loadmore' ? paginator?.itemCount : undefined,
      },
    });
    // Leaves before `start` is dispatched, so a load that may not begin doesn't touch the state.
    if (!begun) return OUTDATED;
    const { isLatest, load } = begun;
    dispatch(GET_ORDER_OFFLINE.start({ loadType: mode }));
    // `page` comes after the query and replaces the query's own page.
    const call = (page: number) => OFFLINE.getOrderOffline({ ...query, page });
    const outcome = await ask(() => load(call), lacksSuccess);
    // Checked before any result is stored: a slow reply to an older query would otherwise
    // overwrite the rows of a newer one.
    if (!isLatest() || outcome.end === 'outdated') return OUTDATED;
    if (outcome.ok) {
      // A successful reply without data is stored as an empty object.
      const payload = outcome.reply.data ?? {};
      dispatch(GET_ORDER_OFFLINE.success({ payload, loadType: mode }));
    } else if (wentWrong(outcome) || outcome.code === 400 || outcome.code === 500) {
      // Codes 400 and 500 are stored as failures even where `wentWrong` doesn't count them; for
      // details, `wentWrong` alone decides.
      dispatch(GET_ORDER_OFFLINE.failure(getErrorMessage(outcome.cause)));
    }
    return outcome;
  };

/**
 * With a paginator at page 2 of 7, "init" and "first" give 1, "nextpage" 3, "prevpage" 1 and
 * "lastpage" 7. The other modes, "loadmore" among them, keep the page asked for, which is also the
 * fallback for "prevpage" and "lastpage" when the paginator names none.
 */
function pageFor(mode: SaleListMode, asked: unknown, paginator: Paginator | null) {
  const { prevPage, nextPage, pageCount } = paginator ?? {};
  if (mode === 'init' || mode === 'first') return 1;
  if (mode === 'nextpage') return nextPage;
  if (mode === 'prevpage') return prevPage ?? asked;
  return mode === 'lastpage' ? (pageCount ?? asked) : asked;
}

/** Loads the lines of one sale, for `selectLinesOf`. */
export const getDetailOrderOffline =
  (invoice_number: string): Thunk<Promise<Outcome<OfflineOrderDetail>>> =>
  async (dispatch) => {
    // From here on, replies to details asked for earlier are outdated, so the sale opened last
    // wins.
    const isLatest = details.begin();
    dispatch(GET_DETAIL_ORDER_OFFLINE.start());
    const outcome = await ask(() => OFFLINE.getDetailOffline(invoice_number), lacksSuccess);
    if (!isLatest() || outcome.end === 'outdated') return OUTDATED;
    if (outcome.ok) {
      // A reply that doesn't name its order is that of the one asked for.
      const { data } = outcome.reply;
      // The lines are looked up by sale, so the stored details need an invoice number in every
      // case.
      const named = { ...data, invoice_number: data?.invoice_number ?? invoice_number };
      dispatch(GET_DETAIL_ORDER_OFFLINE.success(named));
    } else if (wentWrong(outcome)) {
      dispatch(GET_DETAIL_ORDER_OFFLINE.failure(getErrorMessage(outcome.cause)));
    }
    return outcome;
  };
