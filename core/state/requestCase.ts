import { getErrorMessage } from '../../foundation/errors';
import type { Answer } from '../../services/http/client';
import type { ApiResponse } from '../../services/http/reply';
import { lacksSuccess } from './verdict';

/** Either `onSuccess` or `onError` is called, once, and `onComplete` after it. */
type Callbacks<Success extends unknown[], Failure extends unknown[]> = {
  onSuccess: (...values: Success) => void;
  onError: (...values: Failure) => void;
  onComplete?: () => void;
};

type Meta = NonNullable<ApiResponse['meta']>;

/** What the callbacks are given. */
type Reading<Data, Success extends unknown[], Failure extends unknown[]> = {
  success: (reply: ApiResponse<Data>) => [...Success];
  refused: (meta: Meta) => [...Failure];
  failed: (error: unknown) => [...Failure];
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
>(call: (input: Input) => Answer<Data>, reading: Reading<Data, Success, Failure>) {
  /** The callback to run, not yet run: one that throws is no failed request. */
  async function outcome(input: Input & Callbacks<Success, Failure>): Promise<() => void> {
    try {
      const reply = (await call(input)).data ?? {};
      const { meta = {} } = reply;
      if (lacksSuccess(meta)) {
        const failure = reading.refused(meta);
        return () => input.onError(...failure);
      }
      const values = reading.success(reply);
      return () => input.onSuccess(...values);
    } catch (error) {
      const failure = reading.failed(error);
      return () => input.onError(...failure);
    }
  }

  return async (input: Input & Callbacks<Success, Failure>): Promise<void> => {
    const report = await outcome(input);
    try {
      report();
    } finally {
      input.onComplete?.();
    }
  };
}

/** `onError` is given the text for the user. */
export const USER_TEXT = {
  refused: (meta: Meta): [string] => [getErrorMessage(meta)],
  failed: (error: unknown): [string] => [getErrorMessage(error)],
};

/** A success that lacks what it was asked for has failed. */
export function needed<Value>(value: Value | null | undefined): Value {
  if (value === null || value === undefined) throw new Error('Something went wrong');
  return value;
}
