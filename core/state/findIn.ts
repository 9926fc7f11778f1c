/**
 * Searches a list for something else. The same again would change nothing, and yet the seller asks
 * for what there is now: that loads the rows again, by `load`.
 */
export function findIn<Search>(
  load: () => void,
  [held, setSearch]: readonly [Search, (next: Search) => void],
  next: Search,
) {
  if (JSON.stringify(next) === JSON.stringify(held)) load();
  else setSearch(next);
}
