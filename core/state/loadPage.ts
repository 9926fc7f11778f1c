import type { Answer } from '../../services/http/api';
import type { ApiResponse, Paginator } from '../../services/http/reply';
import type { AppState, Thunk } from './appState';
import { beginPage } from './furtherPage';
import type { LoadGuard } from './loadGuard';
import { lacksSuccess, type RefusalCheck } from './refusals';
import { failureText, OUTDATED, send, type Outcome, type Payloads, type SendActions } from './send';

export type PageLoad<Data> = {
  call: (page: number) => Answer<Data>;
  /** The page behind those that are there; else the list begins anew, at `first` or page 1. */
  isMore: boolean;
  /** Anew with all pages that are there. */
  isAgain?: boolean;
  first?: number;
  /** Of the page that was loaded last. */
  last: (state: AppState) => Paginator | null | undefined;
  guard: LoadGuard;
  refused?: RefusalCheck;
};

/** Loads a page that its slice puts into the list: all lists of the store go by it. */
export const loadPage =
  <Data extends { paginator?: Paginator | null }, Success, Failure>(
    actions: SendActions<Success, Failure>,
    request: PageLoad<Data> & Payloads<Data, Success, Failure>,
  ): Thunk<Promise<Outcome<Data>>> =>
  async (dispatch, getState) => {
    const { call, isMore, isAgain, first, last, guard, ...options } = request;
    const begun = beginPage(guard, { isMore, isAgain, first, last: last(getState()) });
    if (!begun) return OUTDATED;
    const { isLatest, load } = begun;
    return dispatch(send(actions, () => load(call), { ...options, isLatest }));
  };

/** For lists that may come without rows, and then without anything. */
export const MAY_BE_EMPTY = {
  refused: lacksSuccess,
  success: <Data>({ data }: ApiResponse<Data>) => data ?? ({} as Data),
  failure: failureText,
};
