/*
 * Sends the requests about products: lists and details, creating and changing, categories,
 * favourites and the survey. New and changed products go as forms through `sendForm`, which reads
 * the files first and fails if the session changes meanwhile; the others go through `api`.
 */
import type { Form } from '../platform/files/form';
import { UserError } from '../platform/userError';
import { api, sendForm, type Answer } from './http/api';
import { bearer, PAGED, WEB } from './http/headers';
import { path } from './http/path';
import type {
  CategoryRecommendation,
  ProductCategories,
  ProductDetail,
  ProductList,
  ProductSummaryEntry,
} from './types/product';
import type { Id, Query } from './types/shared';

type Survey = { rating?: number; reason?: unknown; suggestion?: string };

/**
 * Names no content type, as the client must add it together with the form's boundary.
 */
const PRODUCT_FORM = { headers: { ...WEB.headers, Accept: 'application/json' } };

export const PRODUCT = {
  // The list alone is written with a capital V.
  getListProduct: (params?: Query): Answer<ProductList> =>
    api.get('/V2/seller/product', { ...PAGED, params }),
  productSummary: (): Answer<ProductSummaryEntry[]> => api.get('/seller/product/summary', WEB),
  getDetail: (id: Id): Answer<ProductDetail> => api.get(path`/v2/seller/product/detail/${id}`, WEB),
  addProducts: (form: Form): Answer => sendForm('post', '/v2/seller/product', form, PRODUCT_FORM),
  updateProduct: (id: Id, form: Form): Answer =>
    sendForm('patch', path`/v2/seller/product/${id}`, form, PRODUCT_FORM),
  productPublish: (id: Id, body: { publish: boolean; unpublish_reason?: string }): Answer =>
    api.put(path`/seller/product/publish/${id}`, body),
  deleteProduct: (id: Id): Answer => api.delete(path`/seller/product/${id}`),

  /** One level of the categories, always by 20. */
  getCategories: (params?: Query): Answer<ProductCategories> =>
    api.get('/category', { ...PAGED, params: { ...params, limit: 20 } }),
  // Unlike in `getCategories`, the caller's own `limit` is kept.
  getAllCategories: (params?: Query): Answer<ProductCategories> =>
    api.get('/category/all', { ...PAGED, params }),
  /** Suggests categories for a product's name; `kind` is "1" for goods, "2" for services. */
  recommendedCat: async (
    name: string,
    kind: string,
    token?: string,
  ): Answer<CategoryRecommendation[]> => {
    // Keeps runs of unaccented letters and digits and drops what lies between: "Kopi  Gayo, 250!"
    // becomes "Kopi Gayo 250" once joined by single spaces.
    const words = name.match(/[A-Za-z0-9]+/g);
    // `match` gives null, not an empty list, when nothing fits. As the function is async, the
    // throw reaches the caller as a rejected promise, and no request goes out.
    if (!words) throw new UserError('Nama produk harus memuat huruf atau angka.');
    // `?type=` belongs to the template's fixed text, so it stays a query while both values are
    // escaped.
    return api.get(path`/category/recommended/${words.join(' ')}/?type=${kind}`, bearer(token));
  },
  checkBadwords: (body: { keyword: string[] }, token?: string): Answer =>
    api.post('/recommendation/bad-words/checker', body, bearer(token)),

  getFavoriteList: (params?: Query): Answer<ProductList> =>
    api.get('/products-favorite', { ...PAGED, params }),
  /** Adds the product to the favourites, or takes it off them. */
  setFavorite: (body: { product_id: Id }): Answer => api.post('/products-favorite', body, PAGED),

  getNpsStatusInfo: (token?: string): Answer<{ status?: boolean }> =>
    api.get('/seller/product/get-nps', bearer(token)),
  createNPS: (body: Survey, token?: string): Answer<{ status?: boolean }> =>
    api.post('/seller/product/create-nps', body, bearer(token)),
};
