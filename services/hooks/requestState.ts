import { useState, type Dispatch, type SetStateAction } from 'react';
import { STATUS_FETCH } from '../../foundation/constants/fetchStatus';
import { setErrorMessage } from '../../foundation/errors';
import type { Answer } from '../http/client';
import type { ApiResponse } from '../http/reply';

type NoData = Record<string, never>;

/** One request as a view sees it. `data` is an empty record until an answer has brought some. */
export type RequestState<Data = unknown> = {
  isLoading: boolean;
  isSuccess: boolean;
  isError: boolean;
  /** Why the last request failed. */
  message: string;
  data: Data | NoData;
};

const PHASE = {
  idle: { isLoading: false, isSuccess: false, isError: false },
  pending: STATUS_FETCH.LOADING,
  successed: STATUS_FETCH.SUCCESS,
  failed: STATUS_FETCH.ERROR,
};

const INITIAL: RequestState<never> = { ...PHASE.idle, message: '', data: {} };

type ResetKind = 'loading' | 'data';

/** "loading" keeps the data, "data" keeps all but the data, anything else starts over. */
export function resetStatusHook<State extends RequestState>(
  initial: State,
  current: State,
  kind?: string,
): State {
  if (kind === 'loading') return { ...current, ...PHASE.idle, message: '' };
  if (kind === 'data') return { ...current, data: {} };
  return initial;
}

type Failure = { reason: unknown; message: string };
type Outcome<Data> =
  | { body: ApiResponse<Data>; failure?: undefined }
  | { body?: undefined; failure: Failure };

/** Sends one request and keeps its state. It never rejects: each hook has its own way to tell. */
export function useRequestState<Data>() {
  const [state, setState] = useState<RequestState<Data>>(INITIAL);
  return {
    state,
    run: (call: () => Answer<Data>, textOf?: (error: unknown) => string) =>
      run(call, setState, textOf),
    reset: (kind?: ResetKind) => setState(resetStatusHook(INITIAL, state, kind)),
  };
}

async function run<Data>(
  call: () => Answer<Data>,
  setState: Dispatch<SetStateAction<RequestState<Data>>>,
  textOf = setErrorMessage,
): Promise<Outcome<Data>> {
  const change = (more: Partial<RequestState<Data>>) => setState((now) => ({ ...now, ...more }));
  const fail = (reason: unknown, message: string) => {
    change({ ...PHASE.failed, message });
    return { failure: { reason, message } };
  };

  change(PHASE.pending);
  try {
    const { data: body } = await call();
    if (!body.meta?.success) return fail(body, body.meta?.message ?? '');
    change({ ...PHASE.successed, data: body.data ?? {} });
    return { body };
  } catch (error) {
    return fail(error, textOf(error));
  }
}
