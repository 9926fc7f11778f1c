import { isAxiosError } from 'axios';
import { getErrStatusCode, setErrorMessage } from '../../foundation/errors';
import { UserError } from '../../platform/userError';
import type { ApiResponse } from '../../services/http/reply';
import { reportError } from '../reporting/crash';

/** How a request ended, for what the caller does next. */
export type Outcome<Data = unknown> =
  | { ok: true; reply: ApiResponse<Data>; isOutdated?: undefined }
  | Failure;

export type Failure = {
  ok: false;
  /** The user's text. */
  message: string;
  code?: number | string;
  /** The refusing reply, or the error. */
  cause?: unknown;
  /** Another load has taken its place, or its session is gone: there is nothing to tell the user. */
  isOutdated?: boolean;
};

export const OUTDATED = { ok: false, message: '', isOutdated: true } as const satisfies Failure;

/** The failure that a reply is. */
export function refusal(reply: ApiResponse): Failure {
  return { ok: false, message: setErrorMessage(reply), code: reply.meta?.code, cause: reply };
}

/**
 * The failure that an error is. Those of the connection and the server speak to the user; any other
 * is a fault of the app, which its developers must hear of.
 */
export function failed(error: unknown): Failure {
  const isExpected = isAxiosError(error) || error instanceof UserError;
  if (!isExpected) reportError(error);
  const cause = isExpected ? error : new UserError(setErrorMessage(undefined));
  return { ok: false, message: setErrorMessage(cause), code: getErrStatusCode(cause), cause };
}
