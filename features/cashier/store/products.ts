/*
 * Loads the pages of the picker and of the favourites, and turns favourite marks. Both lists come
 * from one factory: the guard says whether a page may be asked for and whether its answer is still
 * the latest, and the answer then reaches `vornaKasir` as a success or a failure. The paginator
 * stored there is where the next load starts from. A mark is sent first and changed in the store
 * after a status of 200, so a failed press leaves the rows as they were.
 */
import type { Thunk } from '../../../core/state/appState';
import { beginPage } from '../../../core/state/furtherPage';
import { loadGuard } from '../../../core/state/loadGuard';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { refusedWith } from '../../../core/state/outcome';
import { neverRefused } from '../../../core/state/refusals';
import { ask, OUTDATED, type Outcome } from '../../../core/state/send';
import { getErrorMessage } from '../../../foundation/errors';
import { PRODUCT } from '../../../services/product';
import type { ProductList } from '../../../services/types/product';
import type { Query } from '../../../services/types/shared';
import * as KASIR from './actionTypes';
import type { ProductLoad } from './types';

/**
 * Loads a page of one of the pickers. Any answer that holds products counts, whatever its envelope says.
 */
const productList = (
  actions: typeof KASIR.GET_LIST_PILIH_PRODUK | typeof KASIR.GET_FAVORITE_PRODUK,
  call: (query: Query) => ReturnType<typeof PRODUCT.getListProduct>,
  last: 'paginatorPilihProduk' | 'paginatorFavProduk',
) => {
  // Made once per list and kept between calls, so a load of the favourites doesn't outdate one of
  // the picker.
  const guard = loadGuard();
  return (query: Query, loadType: ProductLoad): Thunk<Promise<Outcome<ProductList>>> =>
    async (dispatch, getState) => {
      const isMore = loadType === 'next';
      const isAgain = loadType === 'again';
      const begun = beginPage(guard, { isMore, isAgain, last: getState().vornaKasir[last] });
      if (!begun) return OUTDATED;
      const { isLatest, load } = begun;
      // The other load types leave `isLoading` alone while they run, so the rows that show can
      // stay.
      if (loadType === 'init') dispatch(actions.start());
      const outcome = await ask(() => load((page) => call({ ...query, page })), neverRefused);
      // Has to come after the wait: a newer load may have begun meanwhile, and these rows would
      // replace its own.
      if (!isLatest() || outcome.end === 'outdated') return OUTDATED;
      const payload = outcome.ok ? outcome.reply.data : undefined;
      // An empty array is a success with no rows; an answer without `products` goes on to the
      // failure below, and the caller gets a refusal.
      if (Array.isArray(payload?.products)) {
        dispatch(actions.success({ payload, loadType }));
        return outcome;
      }
      const cause = outcome.ok ? outcome.reply : outcome.cause;
      const message = getErrorMessage(cause);
      dispatch(actions.failure(message));
      return outcome.ok ? refusedWith(message) : { ...outcome, message };
    };
};

/** The picker's list. */
export const getListPilihProduct = productList(
  KASIR.GET_LIST_PILIH_PRODUK,
  PRODUCT.getListProduct,
  'paginatorPilihProduk',
);
export const getListFavoriteProduct = productList(
  KASIR.GET_FAVORITE_PRODUK,
  PRODUCT.getFavoriteList,
  'paginatorFavProduk',
);

/**
 * Turns a product's favourite mark. In the mode "fav" the favourites lose the product, else the
 * picker's row gets the opposite of the mark it has now, also when a reload has come in between.
 */
export const setFavoriteProduct =
  (body: { product_id: string }, mode?: 'fav'): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    oneAtATime('setFavoriteProduct', body.product_id, async () => {
      const { listPilihProduk } = getState().vornaKasir;
      // Looked up before the request, so the new mark is the opposite of the one that was pressed.
      // Pressed at false it becomes true, even if a reload has brought true by then; a product
      // that isn't in the list becomes true as well.
      const pressed = listPilihProduk.find(({ _id }) => _id === body.product_id);
      let status = 0;
      const call = async () => {
        const answer = await PRODUCT.setFavorite(body);
        ({ status } = answer);
        return answer;
      };
      const outcome = await ask(call, neverRefused);
      if (!outcome.ok || status !== 200) return;
      if (mode === 'fav') dispatch(KASIR.DELETE_FAVORITE_PRODUK(body));
      else dispatch(KASIR.SET_FAVORITE_PRODUK({ ...body, is_favorite: !pressed?.is_favorite }));
    });
