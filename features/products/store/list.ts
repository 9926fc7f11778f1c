import type { Thunk } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { lacksSuccess } from '../../../core/state/refusals';
import { failureText, send, type Outcome } from '../../../core/state/send';
import type { Done } from '../../../core/state/withCallback';
import { PRODUCT } from '../../../services/product';
import type { Id, Query } from '../../../services/types/shared';
import { GET_PRODUCT, GET_SUMMARY_PRODUCT } from '../actionTypes';
import type { LoadType } from '../types';
import { loadPage } from './loadPage';

const products = loadGuard();
const summaries = loadGuard();

/** Loads a page of the seller's products into the store. */
export const getProduct = (query: Query = {}, loadType: LoadType = 'init') =>
  loadPage(GET_PRODUCT, {
    call: (page) => PRODUCT.getListProduct({ ...query, page }),
    loadType,
    last: ({ productReducer }) => productReducer.paginator,
    guard: products,
  });

/** Deletes a product and empties the store's list. `onDone` follows, however it ended. */
export function prodDelete(id: Id, onDone?: Done): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const { start, success, failure } = GET_PRODUCT;
    const outcome = await dispatch(
      send({ start, success: () => success(null), failure }, () => PRODUCT.deleteProduct(id), {
        once: id,
        refused: lacksSuccess,
        success: ({ data }) => data ?? null,
        failure: failureText,
      }),
    );
    onDone?.(true);
    return outcome;
  };
}

/** Loads the list's tabs with their counts. */
export const getSummaryProduct = () =>
  send(GET_SUMMARY_PRODUCT, () => PRODUCT.productSummary(), {
    isLatest: summaries.begin(),
    refused: lacksSuccess,
    // Without any tab there would be nothing to show and nothing to wait for.
    success: (reply) => (reply.data?.length ? reply : undefined),
    failure: failureText,
  });
