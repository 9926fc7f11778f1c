import {
  getErrStatusCode,
  getRefusal,
  isRequestError,
  isServerSilent,
  setErrorMessage,
} from '../../foundation/errors';
import { UserError } from '../../platform/userError';
import type { ApiResponse } from '../../services/http/reply';
import { reportError } from '../reporting/crash';

/** How a request ended, for what the caller does next: done, or one of the four ends of a failure. */
export type Outcome<Data = unknown> = Done<Data> | Failure;

type Done<Data> = {
  ok: true;
  reply: ApiResponse<Data>;
  end?: undefined;
  isUnsure?: undefined;
  isAway?: true;
};

export type Failure = {
  ok: false;
  /**
   * - `refused`: the marketplace said no, or nothing was sent.
   * - `unanswered`: no answer came, or a fault of the server: nobody knows whether it was done.
   * - `heldBack`: not sent, as the same change is still under way.
   * - `outdated`: another load has taken its place, or its session is gone: there is nothing to tell.
   */
  end: 'refused' | 'unanswered' | 'heldBack' | 'outdated';
  /** The user's text. */
  message: string;
  code?: number | string;
  /** The refusing reply, or the error: for callbacks that carry it, and what only it can tell. */
  cause?: unknown;
  /** The seller had left the screen, and has read the end where he is now: see `makeSure`. */
  isAway?: true;
  /** It may have been done, or was done with other entries: the message says what to look for. */
  isUnsure?: true;
};

export const OUTDATED = {
  ok: false,
  end: 'outdated',
  message: '',
} as const satisfies Failure;

/** Whether the marketplace has said yes or no; without an answer the seller keeps what he entered. */
export const isAnswered = ({ end }: Outcome) => end === undefined || end === 'refused';

/** Whether it was tried and not done: dialogs that say so are wrong for what is held back or unsure. */
export const hasFailed = ({ end, isUnsure }: Failure) => end !== 'heldBack' && !isUnsure;

/**
 * What the seller reads of a failure: the marketplace's own reason, or the app's for what it held back
 * or isn't sure of. `text`, written for this change, stands in where there is none.
 */
export function reasonOr(failure: Failure, text: string): string {
  const { cause, end, message } = failure;
  if (!hasFailed(failure) || cause instanceof UserError) return message || text;
  return (end === 'refused' && getRefusal(cause).message) || text;
}

/** The failure that a reply is. One without an envelope, as a gateway's page, is no answer. */
export function refusal(reply: ApiResponse): Failure {
  const end = reply.meta ? 'refused' : 'unanswered';
  return { ok: false, end, message: setErrorMessage(reply), code: reply.meta?.code, cause: reply };
}

/** A failure with a text of the app's own: nothing was sent. */
export function refusedWith(message: string): Failure {
  return { ok: false, end: 'refused', message, cause: new UserError(message) };
}

/**
 * The failure that an error is. Those of the connection and the server speak to the user; any other
 * is a fault of the app, which is reported to its developers.
 */
export function failed(error: unknown): Failure {
  const isExpected = isRequestError(error) || error instanceof UserError;
  if (!isExpected) reportError(error);
  const cause = isExpected ? error : new UserError(setErrorMessage(undefined));
  const end = isServerSilent(cause) ? 'unanswered' : 'refused';
  return { ok: false, end, message: setErrorMessage(cause), code: getErrStatusCode(cause), cause };
}

/** What several requests have brought, or the first failure among them. */
export function allOf<Data>(outcomes: readonly Outcome<Data>[]): Outcome<(Data | undefined)[]> {
  const data: (Data | undefined)[] = [];
  for (const outcome of outcomes) {
    if (!outcome.ok) return outcome;
    data.push(outcome.reply.data);
  }
  return { ok: true, reply: { data } };
}
