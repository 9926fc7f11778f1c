import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import type { ApprovalQuery, LoadType } from '../../core/state/approvalList';
import type { ListRecord } from '../../core/state/listRecord';
import { loadGuard } from '../../core/state/loadGuard';
import { useIsMounted } from '../../core/state/useIsMounted';
import { useLatest } from '../../core/state/useLatest';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import { showSnackbar } from '../../foundation/notices';
import type { Entry, RegisterOptions, Reload } from './register.types';

type Asked<Row extends Entry> = Pick<
  RegisterOptions<Row>,
  'register' | 'hasTabs' | 'hasPages' | 'covers' | 'pulls' | 'query' | 'guest'
>;

/** The rows of the tab in view, and when they load. */
export function useRegisterList<Row extends Entry>(options: Asked<Row>, tab: ApprovalTab) {
  const { register, hasTabs = false, hasPages = true, covers, pulls, query, guest } = options;
  const { select, selectRows, load } = register;
  const dispatch = useAppDispatch();
  const rows = useAppSelector(selectRows);
  const isOwn = useAppSelector((state) => !hasTabs || select(state).rowsTab === tab);
  const isBusy = useAppSelector((state) => select(state).isLoading);
  const loadType = useAppSelector((state) => select(state).loadType);
  const hasMore = useAppSelector((state) => Boolean(select(state).paginator?.nextPage));
  const [failure, setFailure] = useState<string>();
  const [isPulling, setPulling] = useState(false);
  const [answered, setAnswered] = useState<ApprovalTab>();
  /** The filtered tab that stays empty until it loads again: a change has loaded all records. */
  const [emptied, setEmptied] = useState<ApprovalTab>();
  const shown = isOwn ? rows : undefined;
  const ofTab = { ...query, ...(tab > 0 && { approval_status: tab }) };
  // The seller may change tabs while a load or a deletion runs.
  const latest = useLatest({ tab, ofTab });

  const [loads] = useState(loadGuard);
  async function run(asked?: ApprovalQuery, type?: LoadType) {
    const isLatest = loads.begin();
    setFailure(undefined);
    setEmptied((asked?.approval_status ?? 0) === latest().tab ? undefined : latest().tab);
    const outcome = await dispatch(load(asked, type));
    if (!isLatest()) return;
    setAnswered(latest().tab);
    if (outcome.ok || outcome.end === 'outdated') return;
    setFailure(outcome.message);
    if (shown?.length && type !== 'loadmore') showSnackbar({ text: outcome.message });
  }
  const isOpen = useIsMounted();

  const reload = (kind?: Reload) => {
    // Its answer would take the rows of the tab in view, as the seller has opened the list again.
    if (!isOpen()) return;
    if (kind === 'plain') void run();
    else if (kind) void run(kind === 'tab' ? latest().ofTab : {}, 'init');
  };

  const loadedTab = useRef<ApprovalTab>(undefined);
  const begin = useEffectEvent(async (opened: ApprovalTab, _search?: string) => {
    // A search within the tab replaces its rows without hiding them.
    const type = loadedTab.current === opened ? undefined : 'init';
    loadedTab.current = opened;
    await run(ofTab, type);
  });
  /** The tab has just opened. */
  const isFirst = answered !== tab;
  useOnLoss(isOwn || emptied === tab, isBusy || isFirst || failure !== undefined, () =>
    reload('tab'),
  );
  const search = JSON.stringify(query);
  useEffect(() => {
    const start = async () => begin(tab, search);
    void start();
  }, [tab, search]);

  const pull = async (type: LoadType) => {
    setPulling(true);
    await run(ofTab, type);
    setPulling(false);
  };
  const more = () => {
    if (!isBusy) void run(ofTab, 'loadmore');
  };
  const isLoadingMore = isBusy && loadType === 'loadmore';
  const list: ListRecord<Row> = {
    data: guest && tab === 0 && shown?.length ? [...shown, guest] : shown,
    isLoading: isFirst && !shown?.length,
    isRefreshing: isPulling,
    isLoadingMore,
    hasMore: hasPages && hasMore,
    // Rows that are there stay; only a further page has room for a message below them.
    failure: shown?.length && loadType !== 'loadmore' ? undefined : failure,
    onRefresh: () => void pull(pulls ?? 'init'),
    onEndReached: more,
    onRetry: shown?.length ? more : () => reload('tab'),
  };
  return {
    list,
    reload,
    /** The form that has just closed loads all records. */
    leaveEmpty: () => setEmptied(tab),
    /** Nothing loaded for this tab: neither rows nor the answer that there are none. */
    isBlank: !shown,
    isCovered:
      covers !== undefined && (isFirst || (isBusy && (covers === 'all' || loadType === 'init'))),
  };
}
