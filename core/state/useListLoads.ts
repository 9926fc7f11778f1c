import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showSnackbar } from '../../foundation/notices';
import { noop } from '../../foundation/values';
import type { ApiResponse } from '../../services/http/reply';
import { useOnNews } from '../navigation/useOnFocus';
import { tryPicturesAgain } from './failedPictures';
import type { ListLoad, ListRecord } from './listRecord';
import { loadGuard, type IsLatest } from './loadGuard';
import type { Outcome } from './send';
import { useIsMounted } from './useIsMounted';
import { useLatest } from './useLatest';

type Loads<Data> = {
  /** Names what the rows are searched by: another text loads other rows. */
  search: string;
  isOff?: boolean;
  /** Somebody else loads the same rows: what is asked for meanwhile follows. */
  isHeld?: boolean;
  /** How many rows there are, and whether a further page. */
  length: number;
  hasMore: boolean;
  /** Rows of an earlier load show until the new ones are there. */
  hasOlderRows: boolean;
  load: (kind: ListLoad, isWanted: () => boolean) => Promise<Outcome<Data>>;
  /** Given each answer that still counts. */
  take?: (reply: ApiResponse<Data>, kind: ListLoad) => void;
};

type Progress = { search?: string; isShown?: boolean; running?: ListLoad; failure?: string };

const NOT_BEGUN: Progress = {};

/** When a list loads, and what there is to say of it. The rows themselves are kept elsewhere. */
export function useListLoads<Data>(loads: Loads<Data>) {
  const { search, isOff = false, isHeld = false, length, hasOlderRows, load, take } = loads;
  const [guard] = useState(loadGuard);
  const [latest, setProgress] = useState(NOT_BEGUN);
  // Nothing of an earlier search counts.
  const { isShown = false, running, failure } = latest.search === search ? latest : NOT_BEGUN;
  const isOpen = useIsMounted();
  /** Takes down the message that the rows are old. */
  const hideFailure = useRef(noop);
  /** The rows whose end is in view: `FlatList` says so once for each length. */
  const [endOf, setEndOf] = useState<string>();
  const rows = `${length} of ${search}`;
  if (endOf !== undefined && endOf !== rows) setEndOf(undefined);

  async function run(kind: ListLoad, isLatest: IsLatest) {
    const isMore = kind === 'loadmore';
    if (!isMore) hideFailure.current();
    const outcome = await load(kind, guard.watch());
    // Another load has taken its place, or the seller who asked has signed out.
    if (!isLatest() || outcome.end === 'outdated') return;
    if (outcome.ok) {
      if (!isMore) tryPicturesAgain();
      take?.(outcome.reply, kind);
      setProgress({ search, isShown: true });
      // Somebody else loads the slice's rows.
      if (isMore && !outcome.reply.data) setEndOf(undefined);
      return;
    }
    // Rows that stay would be taken for what was asked for.
    if (!isMore && (isShown || hasOlderRows)) {
      hideFailure.current = showSnackbar({ text: outcome.message, isMinor: true });
    }
    setProgress({ search, isShown, failure: isShown && !isMore ? undefined : outcome.message });
  }

  const [due, setDue] = useState<ListLoad>();
  const begin = useEffectEvent((_search: string) => {
    // Rows of an earlier search have no place to keep.
    const first = hasOlderRows && latest === NOT_BEGUN ? 'again' : 'init';
    if (isHeld) return setDue(first);
    // Rows that show again, as the seller has gone back to their search, wait with their next page.
    setProgress((now) => (now.search === search ? { ...now, running: first } : now));
    void run(first, guard.begin());
  });
  useEffect(() => {
    if (isOff) return undefined;
    // Here and below a load sets state as it begins. The linter refuses that in an effect, but doesn't
    // look into async functions, which run at once up to their first `await`.
    const start = async () => begin(search);
    void start();
    return () => {
      guard.end();
      hideFailure.current();
    };
  }, [search, isOff, guard]);

  const start = (wanted: ListLoad) => {
    if (isOff || !isOpen()) return undefined;
    const isOfRows = isShown || (hasOlderRows && wanted !== 'loadmore');
    const kind = isOfRows ? wanted : 'init';
    if (isHeld) {
      setDue(kind);
      return undefined;
    }
    const isLatest = kind === 'loadmore' ? guard.beginMore() : guard.begin();
    if (!isLatest) return undefined;
    setProgress({ search, isShown, running: kind });
    // Who has to know when it has ended, however that is, can await it.
    return run(kind, isLatest);
  };
  const hasMore = isShown && loads.hasMore;
  const isNextDue = hasMore && endOf === rows && !running && failure === undefined;
  const next = isHeld ? undefined : (due ?? (isNextDue ? 'loadmore' : undefined));
  const follow = useEffectEvent((kind: ListLoad) => {
    setDue(undefined);
    void start(kind);
  });
  useEffect(() => {
    const loadNext = async (kind: ListLoad) => follow(kind);
    if (next) void loadNext(next);
  }, [next]);

  // A message may keep these long after their render: they load what shows by then.
  const latestStart = useLatest(start);
  const reload = () => latestStart()('again');
  useOnNews(() => void reload());
  return {
    search,
    isShown,
    isLoading: !isOff && !isShown && failure === undefined,
    isRefreshing: running === 'pulldown',
    isLoadingMore: running === 'loadmore',
    hasMore,
    failure,
    onRefresh: () => latestStart()('pulldown'),
    reload,
    onEndReached: () => {
      if (isShown || hasOlderRows) setEndOf(rows);
    },
    /** Repeats what failed. */
    onRetry: () => latestStart()('loadmore'),
  } satisfies Omit<ListRecord<unknown>, 'data'> & { isShown: boolean };
}
