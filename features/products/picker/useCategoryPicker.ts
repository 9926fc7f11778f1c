import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import type { CategoryChoice, RouteParams } from '../../../core/navigation/params';
import { categoryPath } from '../../../foundation/lists';
import type { CategoryRow } from '../types';
import { chosenPath } from './paths';
import { useCategoryLevels } from './useCategoryLevels';

type Choice = {
  /** The chosen categories from the first level down. */
  path: readonly CategoryChoice[];
  /** As the form brought it: it counts as whole, whatever lies below. */
  isGiven?: boolean;
  /** The level that the seller looks back at. */
  shown?: number;
};

const NEXT = 'Pilih Kategori';
const SHORTEST_SEARCH = 3;

/** What is chosen, where the choice goes on, and the way back to the form. */
export function useCategoryPicker(params: RouteParams['choose-category']) {
  const { selected = [], prodType, setSelect, setChildSelect, setGrandSelect } = params ?? {};
  const nav = useNav();
  const [text, setText] = useState('');
  const [choice, setChoice] = useState<Choice>(() => ({
    path: chosenPath(selected),
    isGiven: true,
  }));
  const { path, isGiven = false } = choice;
  const levels = useCategoryLevels(
    {
      type_product: prodType?.service?.checked ? 2 : 1,
      keyword: text.length < SHORTEST_SEARCH ? undefined : text,
    },
    path,
  );
  const below = levels[path.length];
  const isWhole = path.length > 0 && (isGiven || !below || below.data?.length === 0);
  const next = isWhole ? [] : [{ text: NEXT, level: path.length }];
  const crumbs = [...path.map(({ label = '' }, level) => ({ text: label, level })), ...next];

  return {
    levels,
    path,
    isWhole,
    level: choice.shown ?? path.length + next.length - 1,
    /** A category may be called as the one above it. */
    crumbs: crumbs.filter(
      (crumb, index) => crumbs.findIndex((other) => other.text === crumb.text) === index,
    ),
    isSearching: text !== '',
    search: setText,
    show: (shown: number) => setChoice({ ...choice, shown }),
    choose(row: CategoryRow, level: number) {
      setChoice({ path: [...path.slice(0, level), row] });
    },
    chooseFound(result: CategoryRow) {
      setChoice({ path: categoryPath(result) });
      setText('');
    },
    save() {
      const [first, second, third] = path;
      if (first) setSelect?.(first);
      if (first && second) setChildSelect?.([first, second]);
      if (first && second && third) setGrandSelect?.([first, second, third]);
      nav.goBack();
    },
  };
}
