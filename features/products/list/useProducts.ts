import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { findIn } from '../../../core/state/findIn';
import { lacksSuccess } from '../../../core/state/refusals';
import { useList } from '../../../core/state/useList';
import { PRODUCT } from '../../../services/product';

type Search = { keyword?: string; category?: string; product_type?: number };

const ALL: Search = {};

/** The products of a tab. Each change of `reloads` brings all of them again, without any filter. */
export function useProducts(status: number | undefined, reloads: number) {
  const [search, setSearch] = useState(ALL);
  const list = useList({
    load: PRODUCT.getListProduct,
    query: { ...search, status },
    rows: ({ products }) => products,
    refused: lacksSuccess,
  });
  const find = (next: Search) => findIn(list, [search, setSearch], next);

  const seen = useRef(reloads);
  const reload = useEffectEvent(() => find(ALL));
  useEffect(() => {
    if (seen.current !== reloads) reload();
    seen.current = reloads;
  }, [reloads]);

  return { list: { ...list, onRefresh: () => find(ALL) }, find };
}
