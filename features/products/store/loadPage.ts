import type { UnknownAction } from '@reduxjs/toolkit';
import type { AppState, Thunk } from '../../../core/state/appState';
import { furtherPage } from '../../../core/state/furtherPage';
import type { LoadGuard } from '../../../core/state/loadGuard';
import { lacksSuccess } from '../../../core/state/refusals';
import { failureText, OUTDATED, send, type Outcome } from '../../../core/state/send';
import type { Answer } from '../../../services/http/api';
import type { Paginator } from '../../../services/http/reply';
import type { LoadType } from '../types';

type PageActions<Page> = {
  start: () => UnknownAction;
  success: (page: Page, loadType: LoadType) => UnknownAction;
  failure: (message: string) => UnknownAction;
};

type Request<Page> = {
  call: (page: number) => Answer<Page>;
  loadType: LoadType;
  /** Of the page that was loaded last. */
  paginator: (state: AppState) => Paginator | null;
  guard: LoadGuard;
};

/**
 * Loads a page that its slice puts into the list. The newest first page wins, and one further page
 * loads at a time.
 */
export function loadPage<Page extends object>(
  { start, success, failure }: PageActions<Page>,
  { call, loadType, paginator, guard }: Request<Page>,
): Thunk<Promise<Outcome<Page>>> {
  return async (dispatch, getState) => {
    const isMore = loadType === 'loadmore';
    const { nextPage, itemCount } = paginator(getState()) ?? {};
    const page = isMore ? nextPage : 1;
    const isLatest = page && (isMore ? guard.beginMore() : guard.begin());
    if (!isLatest) return OUTDATED;
    return dispatch(
      send(
        { start, success: (answer: Page) => success(answer, loadType), failure },
        () => furtherPage(call, page, itemCount),
        {
          isLatest,
          refused: lacksSuccess,
          // A list without rows may come without anything.
          success: ({ data }) => data ?? ({} as Page),
          failure: failureText,
        },
      ),
    );
  };
}
