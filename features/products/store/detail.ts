import { loadGuard } from '../../../core/state/loadGuard';
import { lacksSuccess } from '../../../core/state/refusals';
import { failureText, send } from '../../../core/state/send';
import { PRODUCT } from '../../../services/product';
import type { Id } from '../../../services/types/shared';
import { GET_DETAIL_PRODUCT } from '../actionTypes';

const details = loadGuard();

/** Loads a product for its own screen, which keeps the one asked for last. */
export const detailProduct = (id: Id) =>
  send(GET_DETAIL_PRODUCT, () => PRODUCT.getDetail(id), {
    isLatest: details.begin(),
    refused: lacksSuccess,
    success: ({ data }) => data ?? undefined,
    failure: failureText,
  });
