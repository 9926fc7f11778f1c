import type { LevelRequest } from '../../../components/categories/CategoryFields';
import { loadGuard } from '../../../core/state/loadGuard';
import { withCallback, type Done } from '../../../core/state/withCallback';
import { PRODUCT } from '../../../services/product';
import {
  GET_CATEGORY,
  GET_CATEGORY_CHILD,
  GET_CATEGORY_GRAND,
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
    paginator: ({ addProductReducer }) => addProductReducer.paginator,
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
      paginator: ({ addProductReducer }) => addProductReducer[paginator],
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
export function loadCategoryLevel(level: number, { parentId, keyword, loadType }: LevelRequest) {
  const query = keyword ? { keyword } : {};
  if (level === 0) return getCategories(query, loadType);
  return (level === 1 ? getChild : getGrand)(query, parentId, loadType);
}
