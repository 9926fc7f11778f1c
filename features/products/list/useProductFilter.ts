import { useState } from 'react';
import type { Category } from '../../../components/categories/CategoryFields';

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
