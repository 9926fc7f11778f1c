/*
 * Sends new, changed and published products, each with its own actions but with the same reading
 * of the reply. A product is turned into its form inside the function given to `send`, and
 * `withCallback` ties the caller's `onDone` to the request.
 */
import { lacksSuccess } from '../../../core/state/refusals';
import { send, TEXT_ONLY } from '../../../core/state/send';
import { withCallback, type Done } from '../../../core/state/withCallback';
import type { ApiResponse } from '../../../services/http/reply';
import { PRODUCT } from '../../../services/product';
import { ADD_PRODUCT, PUT_PUBLISH_PRODUCT, UPDATE_PRODUCT } from '../actionTypes';
import type { ProductSubmission } from '../types';
import { changedProductForm, newProductForm } from './productForm';

/** The envelope holds the text to show after the save. */
const ENVELOPE = {
  refused: lacksSuccess,
  // This becomes the success payload, which `addProductReducer` keeps as `data`.
  success: ({ meta }: ApiResponse) => meta,
  failure: TEXT_ONLY.failure,
};

export const addProduct = (product: ProductSubmission, onDone?: Done) =>
  withCallback(
    send(ADD_PRODUCT, () => PRODUCT.addProducts(newProductForm(product)), {
      ...ENVELOPE,
      // Another product may follow while the answer to this one is still on its way.
      once: product.prodName,
    }),
    onDone,
  );

/**
 * Keyed by id rather than by name, since a changed product already has one.
 */
export const update = (id: string, product: ProductSubmission, onDone?: Done) =>
  withCallback(
    send(UPDATE_PRODUCT, () => PRODUCT.updateProduct(id, changedProductForm(product)), {
      ...ENVELOPE,
      once: id,
    }),
    onDone,
  );

/**
 * Taken from the service's own signature, so a change of its body shows up here as a type error.
 */
type Publication = Parameters<typeof PRODUCT.productPublish>[1];

export const putPublishProduct = (id: string, body: Publication, onDone?: Done) =>
  withCallback(
    send(PUT_PUBLISH_PRODUCT, () => PRODUCT.productPublish(id, body), { ...ENVELOPE, once: id }),
    onDone,
  );
