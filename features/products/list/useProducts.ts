import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Category } from '../../../components/categories/CategoryFields';
import { findIn } from '../../../core/state/findIn';
import { lacksSuccess } from '../../../core/state/refusals';
import { useList } from '../../../core/state/useList';
import { PRODUCT } from '../../../services/product';
import { productChanges } from '../productChanges';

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
  const find = (next: Search) => findIn(list.onRefresh, [search, setSearch], next);

  const seen = useRef(reloads);
  const reload = useEffectEvent(() => findIn(list.reload, [search, setSearch], ALL));
  useEffect(() => {
    if (seen.current !== reloads) reload();
    seen.current = reloads;
  }, [reloads]);

  // It comes by itself: what the seller searches by stays.
  const loadSaved = useEffectEvent(list.reload);
  useEffect(() => productChanges.add(() => loadSaved()), []);

  return { list: { ...list, onRefresh: () => find(ALL) }, find };
}

const NONE: Category[] = [];

const idsOf = (path: readonly Category[]) =>
  path.flatMap(({ value }) => value ?? []).join(',') || undefined;

/** What the seller filters by. Categories count once they are applied, the type at once. */
export function useProductFilter() {
  const [isOpen, setOpen] = useState(false);
  const [applied, setApplied] = useState(NONE);
  const [path, setPath] = useState(NONE);
  const [type, setType] = useState<1 | 2>();
  return {
    isOpen,
    applied,
    path,
    setPath,
    type,
    setType,
    /** As the list's request takes it. */
    query: { product_type: type, category: idsOf(applied) },
    open: () => setOpen(true),
    close: () => setOpen(false),
    reset() {
      setPath(NONE);
      setType(undefined);
    },
    dismiss() {
      setPath(applied);
      setType(undefined);
      setOpen(false);
    },
    /** Gives the new query. */
    apply() {
      setApplied(path);
      setOpen(false);
      return { product_type: type, category: idsOf(path) };
    },
  };
}
