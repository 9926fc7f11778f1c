import { nanoid } from '@reduxjs/toolkit';
import { getErrorMessage } from '../../foundation/errors';
import { noop } from '../../foundation/values';
import { UserError } from '../../platform/userError';
import type { Answer } from '../../services/http/api';
import type { ApiResponse } from '../../services/http/reply';
import { oneAtATime, type Subject } from './oneAtATime';
import { failed, type Outcome } from './outcome';
import { lacksSuccess } from './refusals';
import { ask } from './send';

/** Either `onSuccess` or `onError` is called, once, and `onComplete` after it. */
type Callbacks<Success extends unknown[], Failure extends unknown[]> = {
  onSuccess?: (...values: Success) => void;
  onError?: (...values: Failure) => void;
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
 * themselves: by callbacks, and with the outcome, whose text is the one that `onError` is given.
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

  /** The outcome, and its callback not yet run: one that throws is no failed request. */
  function read(outcome: Outcome<Data>, input: Asked): [Outcome<Data>, () => void] {
    if (outcome.ok) {
      try {
        const values = reading.success(outcome.reply);
        return [outcome, () => input.onSuccess?.(...values)];
      } catch (error) {
        return read({ ...failed(error), end: 'unanswered' }, input);
      }
    }
    const { cause, end } = outcome;
    if (end === 'outdated') return [outcome, noop];
    const isError = cause instanceof Error;
    const reason = isError
      ? reading.failed(cause)
      : reading.refused((cause as ApiResponse).meta ?? {});
    const message = reason.find((text) => typeof text === 'string') ?? outcome.message;
    return [{ ...outcome, message }, () => input.onError?.(...reason)];
  }

  return async (input: Asked): Promise<Outcome<Data>> => {
    let isSent = false;
    const outcome = await oneAtATime(id, reading.once?.(input), async () => {
      isSent = true;
      const [ended, callback] = read(await ask(() => call(input), lacksSuccess), input);
      try {
        callback();
      } finally {
        input.onComplete?.();
      }
      return ended;
    });
    if (!isSent) read(outcome, input)[1]();
    return outcome;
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
