/*
 * Reduces the answers to the product form's requests into one state: three levels of categories,
 * the seller's survey, and saving or publishing. Each group of cases is registered by its own
 * function, and `levelCases` serves all three levels by writing to the keys that `LEVELS` names.
 * Category and survey requests keep loading flags of their own, so that they don't make the form
 * look as if it were saving.
 */
import { createReducer, isAnyOf, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { LEVELS } from '../../../components/categories/levels';
import { joinRows } from '../../../core/state/joinRows';
import { DONE, FAILED, IDLE, LOADING } from '../../../core/state/requestState';
import { RESET_STATE } from '../../../core/state/sharedActions';
import { setCategoriesData } from '../../../foundation/lists';
import type { ApiResponse, Paginator } from '../../../services/http/reply';
import * as PRODUCT from '../actionTypes';
import type { CategoryRow } from '../types';

/**
 * What the product form asks the marketplace for. `isSuccess`, `isError` and `errorsMessage` speak
 * of the latest request, whichever it was; `isLoading` only of saving and publishing.
 */
const initial = {
  ...IDLE,
  errorsMessage: null as string | null,
  /** The envelope of the last save; its `message` is the seller's text. */
  data: null as ApiResponse['meta'] | null,
  category: [] as CategoryRow[],
  categoryChild: [] as CategoryRow[],
  categoryGrand: [] as CategoryRow[],
  /** Whether the seller has answered the survey: as the marketplace says, and since then. */
  npsStatus: null as boolean | null,
  npsStatusCreated: false,
  /** The product list is to offer the survey. */
  toggleNps: false,
  paginator: null as Paginator | null,
  childPaginator: null as Paginator | null,
  grandPaginator: null as Paginator | null,
  isLoadingCategory: false,
  isLoadingChild: false,
  isLoadingGrand: false,
};

/**
 * `isLoadingNps` is missing from `initial`, so it is undefined until the survey's status is first
 * asked for.
 */
type AddProductState = typeof initial & { isLoadingNps?: boolean };

declare module '../../../core/state/appState' {
  interface AppState {
    addProductReducer: AddProductState;
  }
}

// For requests with a loading flag of their own.
const ASKED = { isSuccess: false, isError: false };
/**
 * Neither this nor `ASKED` touches `errorsMessage`, so an earlier text can outlive a success;
 * `isError` tells whether it counts.
 */
const ANSWERED = { isSuccess: true, isError: false };
const refused = (errorsMessage: string) => ({ isSuccess: false, isError: true, errorsMessage });

export const addProductReducer = createReducer<AddProductState>(initial, (on) => {
  // Categories, paginators and survey flags stay; the request flags and the error text alone are
  // reset.
  on.addCase(RESET_STATE, (state) => ({ ...state, ...IDLE, errorsMessage: null }));

  levelCases(on, PRODUCT.GET_CATEGORY, PRODUCT.GET_CATEGORY_RESET, 0);
  levelCases(on, PRODUCT.GET_CATEGORY_CHILD, PRODUCT.GET_CATEGORY_CHILD_RESET, 1);
  levelCases(on, PRODUCT.GET_CATEGORY_GRAND, PRODUCT.GET_CATEGORY_GRAND_RESET, 2);

  surveyCases(on);
  // This has to come last: Redux Toolkit throws when `addCase` is called after `addMatcher`.
  saveCases(on);
});

type Builder = ActionReducerMapBuilder<AddProductState>;

/** What fits nowhere else: offered only below another category. */
const COLLECTIVE = ['barang-lainnya', 'jasa-lainnya'];

function levelCases(
  on: Builder,
  { start, success, failure }: PRODUCT.CategoryActions,
  reset: { type: string },
  level: 0 | 1 | 2,
) {
  const { rows, paginator, isLoading } = LEVELS[level];
  on.addCase(start, (state) => ({ ...state, ...ASKED, [isLoading]: true }));
  on.addCase(success, (state, { payload, meta }) => {
    // The collective categories are dropped on the first level and kept below it. A category
    // without a slug counts as '' and is kept.
    const offered = payload?.categories?.filter(
      ({ slug = '' }) => level > 0 || !COLLECTIVE.includes(slug),
    );
    // The load's type travels in `meta`, and it decides whether `joinRows` treats the payload as a
    // further page or as a first one.
    const isMore = meta.loadType === 'loadmore';
    return {
      ...state,
      ...ANSWERED,
      [isLoading]: false,
      [rows]: joinRows(state[rows], setCategoriesData(offered), { isMore }),
      [paginator]: payload?.paginator ?? null,
    };
  });
  // Rows and paginator stay as they were, so a failed further page doesn't take away those already
  // loaded.
  on.addCase(failure, (state, { payload }) => ({
    ...state,
    ...refused(payload),
    [isLoading]: false,
  }));
  // Empties the rows alone; the paginator remains until the next success replaces it.
  // `loadCategoryLevel` dispatches this before a first page of the lower levels.
  on.addCase(reset.type, (state) => ({ ...state, [rows]: [] }));
}

function surveyCases(on: Builder) {
  const { GET_NPS_STATUS } = PRODUCT;
  on.addCase(GET_NPS_STATUS.start, (state) => ({ ...state, ...ASKED, isLoadingNps: true }));
  // A missing `status` counts as not answered. Both fields are written, so this answer also
  // replaces what `NPS_STATUS_CREATED` had set.
  on.addCase(GET_NPS_STATUS.success, (state, { payload }) => ({
    ...state,
    ...ANSWERED,
    isLoadingNps: false,
    npsStatus: Boolean(payload.status),
    npsStatusCreated: Boolean(payload.status),
  }));
  on.addCase(GET_NPS_STATUS.failure, (state, { payload }) => ({
    ...state,
    ...refused(payload),
    isLoadingNps: false,
  }));
  on.addCase(PRODUCT.NPS_IN_PRODUCT_SUCCESS, (state) => ({ ...state, toggleNps: true }));
  on.addCase(PRODUCT.RESET_TOGGLE_NPS, (state) => ({ ...state, toggleNps: false }));
  on.addCase(PRODUCT.NPS_STATUS_CREATED, (state) => ({ ...state, npsStatusCreated: true }));
}

function saveCases(on: Builder) {
  const { ADD_PRODUCT, UPDATE_PRODUCT, PUT_PUBLISH_PRODUCT } = PRODUCT;
  on.addMatcher(
    isAnyOf(ADD_PRODUCT.start, UPDATE_PRODUCT.start, PUT_PUBLISH_PRODUCT.start),
    (state) => ({ ...state, ...LOADING }),
  );
  // The three requests share `data`, so it holds the envelope of whichever succeeded last.
  on.addMatcher(
    isAnyOf(ADD_PRODUCT.success, UPDATE_PRODUCT.success, PUT_PUBLISH_PRODUCT.success),
    (state, { payload }) => ({ ...state, ...DONE, data: payload }),
  );
  on.addMatcher(
    isAnyOf(ADD_PRODUCT.failure, UPDATE_PRODUCT.failure, PUT_PUBLISH_PRODUCT.failure),
    (state, { payload }) => ({ ...state, ...FAILED, errorsMessage: payload, toggleNps: false }),
  );
  // A published product matches the success case above as well. Matchers run in the order they
  // were added, so `DONE` and `data` are set first and the survey is offered on top; adding or
  // updating a product doesn't offer it.
  on.addMatcher(PUT_PUBLISH_PRODUCT.success.match, (state) => ({ ...state, toggleNps: true }));
}
