import { createAction } from '@reduxjs/toolkit';
import type { ApiResponse } from '../../services/http/reply';

export type RequestFailure = { message?: string; errors?: unknown };

/**
 * The three actions of one request, named X, X_SUCCESS and X_FAILURE. Action names are global
 * texts that several slices may answer: declare each once.
 *
 *     export const getVouchers = requestActions<Voucher[]>()('GET_VOUCHERS');
 */
export function requestActions<Data = unknown, Failure = RequestFailure, Start = undefined>() {
  return <Name extends string>(name: Name) => ({
    start: createAction<Start | undefined, Name>(name),
    success: createAction<Data, `${Name}_SUCCESS`>(`${name}_SUCCESS`),
    failure: createAction<Failure, `${Name}_FAILURE`>(`${name}_FAILURE`),
  });
}

/** The same with X_RESET, for a request whose record `recordCases` or `pagedListCases` keep. */
export function recordActions<Data = unknown, Failure = RequestFailure, Start = undefined>() {
  return <Name extends string>(name: Name) => ({
    ...requestActions<Data, Failure, Start>()(name),
    reset: createAction<void, `${Name}_RESET`>(`${name}_RESET`),
  });
}

/** For requests with the payloads of `WHOLE_REPLY`: the whole reply, or the user's text. */
export const replyActions = <Data>() => requestActions<ApiResponse<Data>, string>();
