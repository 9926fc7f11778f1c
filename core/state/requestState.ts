import { STATUS_FETCH, type FetchStatus } from '../../foundation/constants/fetchStatus';

export type { FetchStatus };

/** What a slice spreads into its record as its request goes on. */
export const IDLE: FetchStatus = { isLoading: false, isSuccess: false, isError: false };
export const LOADING: FetchStatus = STATUS_FETCH.LOADING;
export const DONE: FetchStatus = STATUS_FETCH.SUCCESS;
export const FAILED: FetchStatus = STATUS_FETCH.ERROR;
/** A failure that leaves what an earlier success said. */
export const FAILED_SINCE = { isLoading: false, isError: true } as const;

/** A request whose answer is kept in a slice. */
export type RequestRecord<Data> = FetchStatus & { message: string; data: Data };

export function idleRecord<Data>(data: Data): RequestRecord<Data> {
  return { ...IDLE, message: '', data };
}
