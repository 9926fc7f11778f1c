import type { CategoryChoice } from '../../../core/navigation/params';
import { categoryPath } from '../../../foundation/lists';
import { idsOf, namesOf, type CategoryPath } from '../form/categories';
import type { CategoryRow } from '../types';

/** What the form has chosen, a record for each level that there is. */
export function chosenPath(selected: CategoryPath): CategoryChoice[] {
  const { parent, child, last } = idsOf(selected);
  const names = namesOf(selected);
  return [parent, child, last]
    .map((value, level) => ({ value, label: names[level] }))
    .filter(({ value, label }) => value || label);
}

const LONGEST = 35;

/** The names of a result's path, which share one line: those above it make room for its own. */
export function getCategoryParts(result: CategoryRow): string[] {
  const names = categoryPath(result).map(({ name = '' }) => name);
  const own = names.pop() ?? '';
  const above = names.join('').length;
  const room = LONGEST - own.length;
  if (above <= room) return [...names, own];
  const cut = (name: string) => {
    const length = Math.max(0, Math.floor((room * name.length) / above));
    return `${name.slice(0, length)}...`;
  };
  return [...names.map(cut), own];
}
