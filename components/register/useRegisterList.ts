import { useRef, useState } from 'react';
import { useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import type { LoadType } from '../../core/state/approvalList';
import type { ListLoad, ListRecord } from '../../core/state/listRecord';
import { useStoredList } from '../../core/state/useStoredList';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import type { Entry, RegisterOptions } from './register.types';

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
  const shown = isOwn ? rows : undefined;
  const [answered, setAnswered] = useState<ApprovalTab>();
  /** Whether a change makes the list load again, and not a return or a message. */
  const hasChanged = useRef(false);

  function typeOf(kind: ListLoad): LoadType | undefined {
    if (kind === 'loadmore') return kind;
    if (kind === 'pulldown') return pulls;
    // Rows that are covered meanwhile have no place to keep. Only a change covers them.
    if (kind === 'again') return covers && hasChanged.current ? 'init' : kind;
    // A search within the tab replaces its rows without hiding them.
    return answered === tab ? undefined : kind;
  }
  const list = useStoredList({
    rows: shown,
    hasMore: hasPages && hasMore,
    query: { tab, ...query },
    keepsRows: true,
    load: async (kind, isWanted) => {
      const type = typeOf(kind);
      hasChanged.current = false;
      const asked = { ...query, ...(tab > 0 && { approval_status: tab }) };
      const outcome = await dispatch(load(asked, type));
      if (isWanted()) setAnswered(tab);
      return outcome;
    },
  });
  const reload = () => {
    hasChanged.current = true;
    list.reload();
  };
  const isFirst = answered !== tab;
  const isPending = isBusy || isFirst || list.failure !== undefined;
  useOnLoss(isOwn, isPending, reload);
  const isAgain = loadType === 'again';
  const isHidden = isFirst || (isBusy && !isAgain && (covers === 'all' || loadType === 'init'));
  return {
    list: {
      ...list,
      data: guest && tab === 0 && shown?.length ? [...shown, guest] : shown,
      // As early as the slice says so: the rows stay beside what covers them.
      isLoadingMore: isBusy && loadType === 'loadmore',
    } satisfies ListRecord<Row>,
    reload,
    /** Nothing loaded for this tab: neither rows nor the answer that there are none. */
    isBlank: !shown,
    isCovered: covers !== undefined && isHidden,
  };
}
