import type { ListRecord } from './listRecord';

/**
 * Searches a list for something else. The same again would change nothing, and yet the seller asks
 * for what there is now: that loads the rows again.
 */
export function findIn<Search>(
  list: Pick<ListRecord<never>, 'onRefresh'>,
  [held, setSearch]: readonly [Search, (next: Search) => void],
  next: Search,
) {
  if (JSON.stringify(next) === JSON.stringify(held)) list.onRefresh();
  else setSearch(next);
}
