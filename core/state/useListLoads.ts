import { useEffect, useEffectEvent, useState } from 'react';
import { showSnackbar } from '../../foundation/notices';
import type { ApiResponse } from '../../services/http/reply';
import { useOnNews } from '../navigation/useOnFocus';
import { loadGuard, type IsLatest } from './loadGuard';
import type { Outcome } from './send';

/** The first page of a search, the same again, or the page behind those that are there. */
export type ListLoad = 'init' | 'pulldown' | 'loadmore';

type Loads<Data> = {
  /** Names what the rows are searched by: another text loads other rows. */
  search: string;
  isOff?: boolean;
  /** Rows of an earlier load show until the first page is there. */
  hasOlderRows?: boolean;
  load: (kind: ListLoad) => Promise<Outcome<Data>>;
  /** Given each answer that still counts. */
  take?: (reply: ApiResponse<Data>, kind: ListLoad) => void;
};

type Progress = { search?: string; isShown?: boolean; running?: ListLoad; failure?: string };

const NOT_BEGUN: Progress = {};

/** When a list loads, and what there is to say of it. The rows themselves are kept elsewhere. */
export function useListLoads<Data>(loads: Loads<Data>) {
  const { search, isOff = false, hasOlderRows = false, load, take } = loads;
  const [guard] = useState(loadGuard);
  const [latest, setProgress] = useState(NOT_BEGUN);
  // Nothing of an earlier search counts.
  const { isShown = false, running, failure } = latest.search === search ? latest : NOT_BEGUN;

  async function run(kind: ListLoad, isLatest: IsLatest) {
    const outcome = await load(kind);
    // Another load has taken its place, or the seller who asked has signed out.
    if (!isLatest() || outcome.end === 'outdated') return;
    if (outcome.ok) {
      take?.(outcome.reply, kind);
      setProgress({ search, isShown: true });
      return;
    }
    // Rows that stay would be taken for what was asked for.
    if (kind === 'pulldown' || (kind === 'init' && hasOlderRows)) {
      showSnackbar({ text: outcome.message, isMinor: true });
    }
    setProgress({ search, isShown, failure: kind === 'pulldown' ? undefined : outcome.message });
  }

  const begin = useEffectEvent((_search: string) => run('init', guard.begin()));
  useEffect(() => {
    if (isOff) return undefined;
    const start = async () => begin(search);
    void start();
    return guard.end;
  }, [search, isOff, guard]);

  const start = (kind: ListLoad) => {
    const isLatest = kind === 'loadmore' ? guard.beginMore() : guard.begin();
    if (!isLatest) return undefined;
    setProgress({ search, isShown, running: kind });
    // Who has to know when it has ended, however that is, can await it.
    return run(kind, isLatest);
  };
  const again = () => start(isShown ? 'pulldown' : 'init');
  useOnNews(() => {
    if (!isOff) void again();
  });
  const more = () => start('loadmore');
  return {
    isShown,
    isLoading: !isOff && !isShown && failure === undefined,
    isRefreshing: running === 'pulldown',
    isLoadingMore: running === 'loadmore',
    failure,
    onRefresh: again,
    onEndReached: more,
    /** Repeats what failed. */
    onRetry: isShown ? more : again,
  };
}
