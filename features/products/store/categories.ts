import type { LevelRequest } from '../../../components/categories/CategoryFields';
import type { Thunk } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import type { Outcome } from '../../../core/state/outcome';
import { withCallback, type Done } from '../../../core/state/withCallback';
import { PRODUCT } from '../../../services/product';
import {
  GET_CATEGORY,
  GET_CATEGORY_CHILD,
  GET_CATEGORY_CHILD_RESET,
  GET_CATEGORY_GRAND,
  GET_CATEGORY_GRAND_RESET,
  type CategoryActions,
} from '../actionTypes';
import type { CategoryQuery, LoadType } from '../types';
import { loadPage } from './loadPage';

const first = loadGuard();

const pageOf = (query: CategoryQuery & { parent_id?: string }) => (page: number) =>
  query.keyword
    ? PRODUCT.getAllCategories({ ...query, page })
    : PRODUCT.getCategories({ ...query, page });

/** Loads the first level of the categories, or with a keyword what fits it on any level. */
export const getCategories = (query: CategoryQuery = {}, loadType: LoadType = 'init') =>
  loadPage(GET_CATEGORY, {
    call: pageOf(query),
    loadType,
    last: ({ addProductReducer }) => addProductReducer.paginator,
    guard: first,
  });

function loadBelow(actions: CategoryActions, paginator: 'childPaginator' | 'grandPaginator') {
  const guard = loadGuard();
  /** Loads what lies below `parent_id`. `onDone` is called for first pages alone. */
  return (
    query: CategoryQuery = {},
    parent_id?: string,
    loadType: LoadType = 'init',
    onDone?: Done,
  ) => {
    const load = loadPage(actions, {
      call: pageOf({ ...query, parent_id }),
      loadType,
      last: ({ addProductReducer }) => addProductReducer[paginator],
      guard,
    });
    return withCallback(load, loadType === 'loadmore' ? undefined : onDone);
  };
}

/** The second level. */
export const getChild = loadBelow(GET_CATEGORY_CHILD, 'childPaginator');
/** The third level. */
export const getGrand = loadBelow(GET_CATEGORY_GRAND, 'grandPaginator');

/** Loads a level, 0 to 2, for the fields of a `CategoryFilter`. */
export function loadCategoryLevel(
  level: number,
  { parentId, keyword, loadType }: LevelRequest,
): Thunk<Promise<Outcome>> {
  const query = keyword ? { keyword } : {};
  if (level === 0) return getCategories(query, loadType);
  const [load, reset] =
    level === 1 ? [getChild, GET_CATEGORY_CHILD_RESET] : [getGrand, GET_CATEGORY_GRAND_RESET];
  return (dispatch) => {
    // Meanwhile nothing may be offered that lies in another category.
    if (loadType === 'init') dispatch(reset());
    return dispatch(load(query, parentId, loadType));
  };
}
