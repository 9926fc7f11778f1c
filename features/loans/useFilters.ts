import { useState } from 'react';

/** What a list is filtered by, as one record. It is replaced only when a value is another one. */
export function useFilters<Filters extends object>(start: Filters) {
  const [filters, setFilters] = useState(start);
  const change = (part: Partial<Filters>) =>
    setFilters((now) => {
      const next = { ...now, ...part };
      const names = Object.keys(part) as (keyof Filters)[];
      return names.every((name) => Object.is(next[name], now[name])) ? now : next;
    });
  return { filters, change };
}
