import { useId, useState } from 'react';
import { getRefusal } from '../../foundation/errors';
import type { Answer } from '../../services/http/api';
import { oneAtATime, type Subject } from './oneAtATime';
import { lacksSuccess } from './refusals';
import { DONE, FAILED, IDLE, LOADING, type RequestRecord } from './requestState';
import { ask, type Outcome } from './send';

/** One request as a view sees it. `data` is an empty record until an answer has brought some. */
export type RequestState<Data = unknown> = RequestRecord<Data | Record<string, never>>;

type TextOf = (message: string, cause: unknown) => string;
const plainText: TextOf = (message) => message;

const INITIAL: RequestState<never> = { ...IDLE, message: '', data: {} };

type ResetKind = 'loading' | 'data';

/** "loading" keeps the data, "data" keeps all but the data, anything else starts over. */
export function resetStatusHook<State extends RequestState>(
  initial: State,
  current: State,
  kind?: string,
): State {
  if (kind === 'loading') return { ...current, ...IDLE, message: '' };
  if (kind === 'data') return { ...current, data: {} };
  return initial;
}

/** Sends requests for one view and keeps the state of the last one. */
export function useViewRequest<Data>(textOf: TextOf = plainText) {
  const id = useId();
  const [state, setState] = useState<RequestState<Data>>(INITIAL);
  const change = (more: Partial<RequestState<Data>>) => setState((now) => ({ ...now, ...more }));

  async function request(call: () => Answer<Data>): Promise<Outcome<Data>> {
    change(LOADING);
    const outcome = await ask(call, lacksSuccess);
    if (outcome.ok) {
      change({ ...DONE, data: outcome.reply.data ?? {} });
      return outcome;
    }
    if (outcome.end === 'outdated') {
      setState(INITIAL);
      return outcome;
    }
    const message = textOf(outcome.message, outcome.cause);
    // A record that is gone isn't merely old.
    const isGone = getRefusal(outcome.cause).code === 404;
    change({ ...FAILED, message, ...(isGone && { data: {} }) });
    return { ...outcome, message };
  }

  const run = (call: () => Answer<Data>, once?: Subject): Promise<Outcome<Data>> =>
    oneAtATime(id, once, () => request(call));

  return {
    state,
    run,
    reset: (kind?: ResetKind) => setState(resetStatusHook(INITIAL, state, kind)),
  };
}
