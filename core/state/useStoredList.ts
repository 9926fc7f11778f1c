import type { ListLoad, ListRecord } from './listRecord';
import { OUTDATED, type Outcome } from './send';
import { useListLoads } from './useListLoads';

type StoredList<Row> = {
  rows: readonly Row[] | undefined;
  hasMore: boolean;
  /** Filters and keyword: other values load again, and nothing of the old ones shows. */
  query?: object;
  /** What an earlier visit has loaded shows until the first page is there again. */
  keepsRows?: boolean;
  /** The slice's rows load, maybe for another screen: nothing is loaded beside that, but after it. */
  isHeld?: boolean;
  /**
   * The list stays empty without it. What else a view keeps of a load, it keeps only if `isWanted`
   * says afterwards that no newer one has begun.
   */
  load: ((type: ListLoad, isWanted: () => boolean) => Promise<Outcome>) | undefined;
};

/**
 * What `useList` gives, for rows that a slice keeps because other screens read or change them:
 *
 *     const { data, hasNextPage, nextPage } = useAppSelector(selectLoans);
 *     const loans = useStoredList({
 *       rows: data,
 *       hasMore: hasNextPage,
 *       query: { keyword },
 *       load: (kind) => dispatch(getLoans({ keyword }, kind)),
 *     });
 */
export function useStoredList<Row>(list: StoredList<Row>): ListRecord<Row> {
  const { rows, hasMore, query = {}, keepsRows = false, isHeld, load } = list;
  const { isShown, ...progress } = useListLoads({
    search: JSON.stringify(query),
    isOff: !load,
    isHeld,
    length: rows?.length ?? 0,
    hasMore,
    hasOlderRows: keepsRows && Boolean(rows?.length),
    load: async (type, isWanted) => {
      if (!load) return OUTDATED;
      const outcome = await load(type, isWanted);
      // Somebody else has loaded the slice's rows since, which then are the newest.
      return outcome.end === 'outdated' ? { ok: true, reply: {} } : outcome;
    },
  });
  return {
    ...progress,
    data: isShown || keepsRows ? rows : undefined,
  };
}
