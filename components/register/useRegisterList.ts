import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnLoss, useOnNews } from '../../core/navigation/useOnFocus';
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
  const { select, selectRows } = register;
  const rows = useAppSelector(selectRows);
  const isOwn = useAppSelector((state) => !hasTabs || select(state).rowsTab === tab);
  const isBusy = useAppSelector((state) => select(state).isLoading);
  const loadType = useAppSelector((state) => select(state).loadType);
  const hasMore = useAppSelector((state) => Boolean(select(state).paginator?.nextPage));
  const [isPulling, setPulling] = useState(false);
  const shown = isOwn ? rows : undefined;
  const hasRows = Boolean(shown?.length);
  const { run, failure, isFirst, isEmptied, leaveEmpty } = useLoads(register, tab, hasRows);

  const ofTab = { ...query, ...(tab > 0 && { approval_status: tab }) };
  // The seller may change tabs while a deletion runs.
  const latestOfTab = useLatest(ofTab);
  const isOpen = useIsMounted();
  const reload = (kind?: Reload) => {
    // Its answer would take the rows of the tab in view, as the seller has opened the list again.
    if (!isOpen()) return;
    if (kind === 'plain') void run();
    else if (kind) void run(kind === 'tab' ? latestOfTab() : {}, 'init');
  };

  const loadedTab = useRef<ApprovalTab>(undefined);
  const begin = useEffectEvent(async (opened: ApprovalTab, _search?: string) => {
    // A search within the tab replaces its rows without hiding them.
    const type = loadedTab.current === opened ? undefined : 'init';
    loadedTab.current = opened;
    await run(ofTab, type);
  });
  useOnLoss(isOwn || isEmptied, isBusy || isFirst || failure !== undefined, () => reload('tab'));
  useOnNews(() => reload('tab'));
  const search = JSON.stringify(query);
  useEffect(() => void begin(tab, search), [tab, search]);

  const pull = async () => {
    setPulling(true);
    await run(ofTab, pulls ?? 'init');
    setPulling(false);
  };
  const more = () => {
    if (!isBusy) void run(ofTab, 'loadmore');
  };
  const list: ListRecord<Row> = {
    data: guest && tab === 0 && shown && hasRows ? [...shown, guest] : shown,
    isLoading: isFirst && !hasRows,
    isRefreshing: isPulling,
    isLoadingMore: isBusy && loadType === 'loadmore',
    hasMore: hasPages && hasMore,
    // Rows that are there stay; only a further page has room for a message below them.
    failure: hasRows && loadType !== 'loadmore' ? undefined : failure,
    onRefresh: () => void pull(),
    onEndReached: more,
    onRetry: hasRows ? more : () => reload('tab'),
  };
  const isHidden = isFirst || (isBusy && (covers === 'all' || loadType === 'init'));
  return {
    list,
    reload,
    leaveEmpty,
    /** Nothing loaded for this tab: neither rows nor the answer that there are none. */
    isBlank: !shown,
    isCovered: covers !== undefined && isHidden,
  };
}

/** The loads of a register's list. What is said of them concerns the tab in view. */
function useLoads<Row extends Entry>(
  { load }: RegisterOptions<Row>['register'],
  tab: ApprovalTab,
  hasRows: boolean,
) {
  const dispatch = useAppDispatch();
  const [failure, setFailure] = useState<string>();
  const [answered, setAnswered] = useState<ApprovalTab>();
  /** The filtered tab that stays empty until it loads again: a change has loaded all records. */
  const [emptied, setEmptied] = useState<ApprovalTab>();
  // The seller may change tabs while a load runs.
  const latestTab = useLatest(tab);
  const [guard] = useState(loadGuard);

  async function run(asked?: ApprovalQuery, type?: LoadType) {
    const isLatest = guard.begin();
    setFailure(undefined);
    setEmptied((asked?.approval_status ?? 0) === latestTab() ? undefined : latestTab());
    const outcome = await dispatch(load(asked, type));
    if (!isLatest()) return;
    setAnswered(latestTab());
    if (outcome.ok || outcome.end === 'outdated') return;
    setFailure(outcome.message);
    if (hasRows && type !== 'loadmore') showSnackbar({ text: outcome.message, isMinor: true });
  }

  return {
    run,
    failure,
    /** The tab has just opened. */
    isFirst: answered !== tab,
    isEmptied: emptied === tab,
    /** The form that has just closed loads all records. */
    leaveEmpty: () => setEmptied(tab),
  };
}
