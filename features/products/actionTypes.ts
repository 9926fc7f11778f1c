/*
 * Defines the actions by which the product screens, their requests and the store speak to each
 * other. Most come in sets made by a helper from a single name; a set that needs another shape
 * spreads the helper's result and then replaces one member. The resets and the survey signals are
 * single actions without a payload.
 */
import { createAction } from '@reduxjs/toolkit';
import { replyActions, requestActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type {
  ProductCategories,
  ProductDetail,
  ProductList,
  ProductSummaryEntry,
} from '../../services/types/product';
import type { LoadType } from './types';

/** Requests whose answer is a page; "loadmore" puts it behind the rows that are there. */
function pageActions<Page>() {
  // Two calls, because TypeScript cannot infer Name while Page is given by hand. The own success
  // comes after the spread, or the general one would win. It carries loadType in meta, which
  // leaves the payload as the page itself, or null.
  return <Name extends string>(name: Name) => ({
    ...requestActions<Page, string>()(name),
    success: createAction(`${name}_SUCCESS`, (page: Page | null, loadType?: LoadType) => ({
      payload: page,
      meta: { loadType },
    })),
  });
}

type ReplyMeta = NonNullable<ApiResponse['meta']>;
/**
 * Saving answers with the reply's meta, so the three requests built from this share one payload
 * type.
 */
const saveActions = requestActions<ReplyMeta, string>();

export const GET_PRODUCT = pageActions<ProductList>()('GET_PRODUCT');
export const GET_SUMMARY_PRODUCT = replyActions<ProductSummaryEntry[]>()('GET_SUMMARY_PRODUCT');
/**
 * The failure is replaced by one whose payload is a plain string; it must stay below the spread.
 */
export const CREATE_NPS = {
  ...requestActions<boolean>()('CREATE_NPS'),
  failure: createAction<string>('CREATE_NPS_FAILED'),
};

export const ADD_PRODUCT = saveActions('ADD_PRODUCT');
export const UPDATE_PRODUCT = saveActions('UPDATE_PRODUCT');
export const PUT_PUBLISH_PRODUCT = saveActions('PUT_PUBLISH_PRODUCT');

export const GET_DETAIL_PRODUCT = requestActions<ProductDetail, string>()('GET_DETAIL_PRODUCT');

/**
 * One maker for the three category levels gives their sets a common type, CategoryActions, so the
 * same code can serve each of them.
 */
const categoryActions = pageActions<ProductCategories>();
export type CategoryActions = ReturnType<typeof categoryActions>;
export const GET_CATEGORY = categoryActions('GET_CATEGORY');
export const GET_CATEGORY_RESET = createAction('GET_CATEGORY_RESET');
export const GET_CATEGORY_CHILD = categoryActions('GET_CATEGORY_CHILD');
export const GET_CATEGORY_CHILD_RESET = createAction('GET_CATEGORY_CHILD_RESET');
export const GET_CATEGORY_GRAND = categoryActions('GET_CATEGORY_GRAND');
export const GET_CATEGORY_GRAND_RESET = createAction('GET_CATEGORY_GRAND_RESET');

export const GET_NPS_STATUS = {
  ...requestActions<{ status?: boolean }>()('GET_NPS_STATUS'),
  failure: createAction<string>('GET_NPS_STATUS_FAILED'),
};
export const NPS_IN_PRODUCT_SUCCESS = createAction('NPS_IN_PRODUCT_SUCCESS');
export const RESET_TOGGLE_NPS = createAction('RESET_TOGGLE_NPS');
export const NPS_STATUS_CREATED = createAction('NPS_STATUS_CREATED');
