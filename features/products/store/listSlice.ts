/*
 * Holds the seller's product list, the tabs above it and the sending of the survey. `getProduct`
 * and `prodDelete` both drive the list through the `GET_PRODUCT` actions, while the tabs have a
 * record of their own. `createNps` and `findSurvey` report here that a survey was taken.
 */
import { createReducer } from '@reduxjs/toolkit';
import { joinRows } from '../../../core/state/joinRows';
import { recordCases } from '../../../core/state/recordCases';
import { DONE, FAILED, IDLE, idleRecord, LOADING } from '../../../core/state/requestState';
import { RESET_STATE } from '../../../core/state/sharedActions';
import type { Paginator } from '../../../services/http/reply';
import type { ProductListItem, ProductSummaryEntry } from '../../../services/types/product';
import { CREATE_NPS, GET_PRODUCT, GET_SUMMARY_PRODUCT } from '../actionTypes';

const initial = {
  ...IDLE,
  data: [] as ProductListItem[],
  message: '',
  paginator: null as Paginator | null,
  /** The list's tabs with their counts. */
  summary: idleRecord<ProductSummaryEntry[]>([]),
  isLoadingNps: null as boolean | null,
  npsCreated: null as boolean | null,
  /** Whether the last survey was taken, for its screen to say so. */
  modalNpsSuccess: null as boolean | null,
};

declare module '../../../core/state/appState' {
  interface AppState {
    productReducer: typeof initial;
  }
}

export const productReducer = createReducer(initial, (on) => {
  // Unlike in `addProductReducer`, everything goes: rows, tabs and survey flags.
  on.addCase(RESET_STATE, () => initial);

  const { start, success, failure } = GET_PRODUCT;
  on.addCase(start, (state) => ({ ...state, ...LOADING }));
  // `prodDelete` succeeds with a null payload, which counts as no products and clears the
  // paginator.
  on.addCase(success, (state, { payload, meta }) => {
    const isMore = meta.loadType === 'loadmore';
    return {
      ...state,
      ...DONE,
      data: [...joinRows(state.data, payload?.products ?? [], { isMore })],
      paginator: payload?.paginator ?? null,
    };
  });
  on.addCase(failure, (state, { payload }) => ({ ...state, ...FAILED, message: payload }));

  // The selector hands over `summary` alone, so the cases for the tabs work on that record instead
  // of the list's own fields. Missing data reads as no tabs.
  recordCases(on, GET_SUMMARY_PRODUCT, ({ summary }) => summary, {
    read: ({ data, meta }) => ({ data: data ?? [], message: meta?.message ?? '' }),
  });

  // The survey has its own loading flag and shares the others with the list.
  on.addCase(CREATE_NPS.start, (state) => {
    // The draft is changed in place and nothing is returned: Immer accepts either a changed draft
    // or a new state from a reducer, not both.
    Object.assign(state, { isLoadingNps: true, isSuccess: false, isError: false });
  });
  // `findSurvey` can also lead here, so a success need not follow directly on a start.
  on.addCase(CREATE_NPS.success, (state, { payload }) => {
    Object.assign(state, { isLoadingNps: false, isSuccess: true, isError: false });
    Object.assign(state, { npsCreated: payload, modalNpsSuccess: true });
  });
  on.addCase(CREATE_NPS.failure, (state, { payload }) => {
    Object.assign(state, { isLoadingNps: false, isSuccess: false, isError: true });
    Object.assign(state, { npsCreated: null, modalNpsSuccess: false, errorsMessage: payload });
  });
});
