import type { UnknownAction } from '@reduxjs/toolkit';
import { getErrorMessage } from '../../foundation/errors';
import { wait } from '../../foundation/wait';
import type { Answer } from '../../services/http/api';
import { bodyOf, type ApiResponse } from '../../services/http/reply';
import { reportError } from '../reporting/crash';
import type { Thunk } from './appState';
import type { IsLatest } from './loadGuard';
import { withNextPage } from './nextPage';
import { oneAtATime, type Subject } from './oneAtATime';
import { failed, OUTDATED, refusal, type Failure as Ended, type Outcome } from './outcome';
import { isRefused, type RefusalCheck } from './refusals';
import type { RequestFailure } from './requestActions';
import { sessionCheck } from './sessionCheck';
import { isWorthAnotherTry } from './wakingLine';
import { withoutNulls } from './withoutNulls';

export { OUTDATED, type Outcome } from './outcome';

export type SendActions<Success, Failure = RequestFailure> = {
  start(): UnknownAction;
  success(payload: Success): UnknownAction;
  failure(payload: Failure): UnknownAction;
};

type Options = {
  /** Which replies are refusals; `isRefused` when left out. */
  refused?: RefusalCheck;
  /**
   * From a `loadGuard`: an outdated reply changes nothing, and its caller has nothing to tell. Left out,
   * each caller gets his answer, and the store keeps the newest.
   */
  isLatest?: IsLatest;
  /** What it is about, for which it runs once at a time: for all that changes something. */
  once?: Subject;
  /** So many ms later, for a sheet that closes first: never sent if the session ends meanwhile. */
  pause?: number;
};

export type Payloads<Data, Success, Failure> = {
  /** What the success action carries. `undefined`: the reply lacks it, which is a failure. */
  success: (reply: ApiResponse<Data>) => Success | undefined;
  failure: (message: string, cause: unknown, end: Ended['end']) => Failure;
};

/** The success action carries the whole reply, the failure action the user's text. */
export const WHOLE_REPLY = {
  success: <Data>(reply: ApiResponse<Data>) => reply,
  failure: (message: string) => message,
};

/** What most failure actions carry. */
export const asFailure = (message: string): RequestFailure => ({ message });

/** The same for failure actions that carry a record. */
export const REPLY_OR_FAILURE = { success: WHOLE_REPLY.success, failure: asFailure };

/** Both actions carry the text to show. */
export const TEXT_ONLY = {
  success: (reply: ApiResponse) => reply.meta?.message ?? '',
  failure: WHOLE_REPLY.failure,
};

/** The text of a failure as the sign-in area reads it. */
export const failureText = (_message: string, cause: unknown) => getErrorMessage(cause);

let begun = 0;
/** For each kind of request the newest that has brought something. */
const newest = new Map<string, number>();

/**
 * Runs one request and reports it to the store: start, then success with the reply's `data`, or
 * failure with the user's text. It never throws: callers continue with the outcome.
 */
export function send<Data>(
  actions: SendActions<Data>,
  call: () => Answer<Data>,
  options?: Options,
): Thunk<Promise<Outcome<Data>>>;
export function send<Data, Success, Failure>(
  actions: SendActions<Success, Failure>,
  call: () => Answer<Data>,
  options: Options & Payloads<Data, Success, Failure>,
): Thunk<Promise<Outcome<Data>>>;
export function send<Data>(
  actions: SendActions<unknown, unknown>,
  call: () => Answer<Data>,
  options: Options & Partial<Payloads<Data, unknown, unknown>> = {},
): Thunk<Promise<Outcome<Data>>> {
  const {
    once,
    pause = 0,
    isLatest,
    refused = isRefused,
    success = (reply) => reply.data ?? undefined,
    failure = asFailure,
  } = options;
  return (dispatch, getState) => {
    const { type } = actions.start();

    /** Whether the store has taken it. A subscriber that throws undoes nothing. */
    function tell(create: () => UnknownAction): boolean {
      const before = getState();
      const dispatched = attempt(() => dispatch(create()));
      return dispatched !== undefined || getState() !== before;
    }

    async function run(): Promise<Outcome<Data>> {
      const isSameSession = sessionCheck();
      if (pause > 0) await wait(pause);
      if (!isSameSession()) return OUTDATED;
      const mine = ++begun;
      tell(actions.start);
      const answer = await ask(call, refused);
      const isCurrent = isLatest?.() ?? true;
      if (!isCurrent || answer.end === 'outdated') return OUTDATED;
      const isOvertaken = !once && !isLatest && mine < (newest.get(type) ?? 0);
      const report = isOvertaken ? () => true : tell;
      if (answer.ok) {
        const payload = attempt(() => success(answer.reply));
        if (payload !== undefined && report(() => actions.success(payload))) {
          if (!isOvertaken) newest.set(type, mine);
          return answer;
        }
      }
      const outcome = answer.ok ? unusable(answer.reply) : answer;
      const { message, cause, end } = outcome;
      // One that can't read this cause gets by without any.
      const payload =
        attempt(() => failure(message, cause, end)) ?? failure(message, undefined, end);
      report(() => actions.failure(payload));
      return { ...outcome, message: textIn(payload) ?? message };
    }
    return oneAtATime(type, once, run);
  };
}

/** What `read` gives; nothing, and a report, when it throws. */
function attempt<Value>(read: () => Value): Value | undefined {
  try {
    return read();
  } catch (error) {
    reportError(error);
    return undefined;
  }
}

/** A success that lacks its data comes with the message of one. */
const unusable = (reply: ApiResponse): Ended => ({
  ...refusal(reply.meta?.success ? {} : reply),
  end: 'unanswered',
});

/** The text that a failure action carries, by itself or in its record. */
function textIn(payload: unknown): string | undefined {
  const text = (payload as RequestFailure | null | undefined)?.message ?? payload;
  return typeof text === 'string' ? text : undefined;
}

/**
 * Calls the marketplace: the one place that does. Flows whose actions don't follow the request one
 * by one, and views that keep its answer to themselves, use it as it is. It never throws, and an
 * answer counts only for the session that asked.
 */
export async function ask<Data>(
  call: () => Answer<Data>,
  refused: RefusalCheck = isRefused,
): Promise<Outcome<Data>> {
  const isSameSession = sessionCheck();
  let outcome = await answerOf(call, refused);
  while (!outcome.ok && (await isWorthAnotherTry(outcome.cause)) && isSameSession()) {
    outcome = await answerOf(call, refused);
  }
  return isSameSession() ? outcome : OUTDATED;
}

async function answerOf<Data>(
  call: () => Answer<Data>,
  refused: RefusalCheck,
): Promise<Outcome<Data>> {
  try {
    const reply: ApiResponse<Data> = withoutNulls(bodyOf(await call()) || {});
    if (refused(reply.meta ?? {})) return refusal(reply);
    return {
      ok: true,
      reply: 'data' in reply ? { ...reply, data: withNextPage(reply.data) } : reply,
    };
  } catch (error) {
    return failed(error);
  }
}
