import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Category } from '../../../components/categories/CategoryFields';
import { findIn } from '../../../core/state/findIn';
import { lacksSuccess } from '../../../core/state/refusals';
import { useList } from '../../../core/state/useList';
import { PRODUCT } from '../../../services/product';
import { productChanges } from '../productChanges';

/** The type and the categories that the seller filters by, from the first level down. */
export type ProductFilter = { type?: 1 | 2; path: readonly Category[] };

export const NO_FILTER: ProductFilter = { path: [] };

const idsOf = (path: ProductFilter['path']) =>
  path.flatMap(({ value }) => value ?? []).join(',') || undefined;

/**
 * The products of a tab. Word, type and categories are one search, which stays until the seller
 * changes it: also when `reloads` changes, which brings what there is now.
 */
export function useProducts(status: number | undefined, reloads: number) {
  const [search, setSearch] = useState({ ...NO_FILTER, keyword: '' });
  const { keyword, type, path } = search;
  const list = useList({
    load: PRODUCT.getListProduct,
    query: { keyword: keyword || undefined, product_type: type, category: idsOf(path), status },
    rows: ({ products }) => products,
    refused: lacksSuccess,
  });

  const reload = useEffectEvent(list.reload);
  const seen = useRef(reloads);
  useEffect(() => {
    if (seen.current !== reloads) reload();
    seen.current = reloads;
  }, [reloads]);
  useEffect(() => productChanges.add(() => reload()), []);

  return {
    list,
    search,
    isSearched: Boolean(keyword || type || path.length > 0),
    find: (next: Partial<typeof search>) =>
      findIn(list.onRefresh, [search, setSearch], { ...search, ...next }),
  };
}
