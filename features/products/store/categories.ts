import type { LevelRequest } from '../../../components/categories/CategoryFields';
import { loadGuard } from '../../../core/state/loadGuard';
import { telling, type Done } from '../../../core/state/telling';
import { PRODUCT } from '../../../services/product';
import { GET_CATEGORY, GET_CATEGORY_CHILD, GET_CATEGORY_GRAND } from '../actionTypes';
import type { CategoryQuery, LoadType } from '../types';
import { loadPage } from './loadPage';

const first = loadGuard();
const child = loadGuard();
const grand = loadGuard();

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

/** Loads the second level, below `parent_id`. `onDone` hears only of first pages. */
export function getChild(
  query: CategoryQuery = {},
  parent_id?: string,
  loadType: LoadType = 'init',
  onDone?: Done,
) {
  const load = loadPage(GET_CATEGORY_CHILD, {
    call: pageOf({ ...query, parent_id }),
    loadType,
    paginator: ({ addProductReducer }) => addProductReducer.childPaginator,
    guard: child,
  });
  return telling(load, loadType === 'loadmore' ? undefined : onDone);
}

/** Loads the third level, below `parent_id`, as `getChild` does the second. */
export function getGrand(
  query: CategoryQuery = {},
  parent_id?: string,
  loadType: LoadType = 'init',
  onDone?: Done,
) {
  const load = loadPage(GET_CATEGORY_GRAND, {
    call: pageOf({ ...query, parent_id }),
    loadType,
    paginator: ({ addProductReducer }) => addProductReducer.grandPaginator,
    guard: grand,
  });
  return telling(load, loadType === 'loadmore' ? undefined : onDone);
}

/** Loads a level, 0 to 2, for the fields of a `CategoryFilter`. */
export function loadCategoryLevel(level: number, { parentId, keyword, loadType }: LevelRequest) {
  const query = keyword ? { keyword } : {};
  if (level === 0) return getCategories(query, loadType);
  return (level === 1 ? getChild : getGrand)(query, parentId, loadType);
}
