import { nanoid } from '@reduxjs/toolkit';
import { getErrorMessage } from '../../foundation/errors';
import { noop } from '../../foundation/values';
import { UserError } from '../../platform/userError';
import type { Answer } from '../../services/http/client';
import type { ApiResponse } from '../../services/http/reply';
import { oneAtATime, type Subject } from './oneAtATime';
import { failed, type Outcome } from './outcome';
import { ask } from './send';
import { lacksSuccess } from './verdict';

/** Either `onSuccess` or `onError` is called, once, and `onComplete` after it. */
type Callbacks<Success extends unknown[], Failure extends unknown[]> = {
  onSuccess: (...values: Success) => void;
  onError: (...values: Failure) => void;
  /** Also when the session has ended meanwhile, which leaves nothing else to tell. */
  onComplete?: () => void;
};

type Meta = NonNullable<ApiResponse['meta']>;

type Reading<Data, Success extends unknown[], Failure extends unknown[], Input> = {
  /** What the callbacks are given. */
  success: (reply: ApiResponse<Data>) => [...Success];
  refused: (meta: Meta) => [...Failure];
  failed: (error: unknown) => [...Failure];
  /** What it is about, for which it runs once at a time: for all that changes something. */
  once?: (input: Input) => Subject;
};

/**
 * Makes a request that answers its caller instead of the store, for hooks that keep their state to
 * themselves.
 *
 *     const getVoucher = requestCase(({ params }: { params: Id }) => VOUCHER.get(params), {
 *       success: ({ data }) => [needed(data)],
 *       ...USER_TEXT,
 *     });
 */
export function requestCase<
  Data,
  Success extends unknown[],
  Failure extends unknown[],
  Input extends object = object,
>(call: (input: Input) => Answer<Data>, reading: Reading<Data, Success, Failure, Input>) {
  type Asked = Input & Callbacks<Success, Failure>;
  const id = nanoid();

  /** The callback to run, not yet run: one that throws is no failed request. */
  function callbackOf(outcome: Outcome<Data>, input: Asked): () => void {
    if (outcome.ok) {
      try {
        const values = reading.success(outcome.reply);
        return () => input.onSuccess(...values);
      } catch (error) {
        return callbackOf(failed(error), input);
      }
    }
    const { cause, isOutdated } = outcome;
    if (isOutdated) return noop;
    const isError = cause instanceof Error;
    const reason = isError
      ? reading.failed(cause)
      : reading.refused((cause as ApiResponse).meta ?? {});
    return () => input.onError(...reason);
  }

  return async (input: Asked): Promise<void> => {
    await oneAtATime(id, reading.once?.(input), async () => {
      const outcome = await ask(() => call(input), lacksSuccess);
      try {
        callbackOf(outcome, input)();
      } finally {
        input.onComplete?.();
      }
    });
  };
}

/** `onError` is given the text for the user. */
export const USER_TEXT = {
  refused: (meta: Meta): [string] => [getErrorMessage(meta)],
  failed: (error: unknown): [string] => [getErrorMessage(error)],
};

/** A success that lacks what it was asked for has failed. */
export function needed<Value>(value: Value | null | undefined): Value {
  if (value === null || value === undefined) throw new UserError('Something went wrong');
  return value;
}
