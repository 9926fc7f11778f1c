import type { ActionReducerMapBuilder, Draft, UnknownAction } from '@reduxjs/toolkit';
import type { ApiResponse } from '../../services/http/reply';
import { DONE, FAILED_SINCE, IDLE, type FetchStatus } from './requestState';

/** One set of flags for several requests; `trigger` names the action that touched it last. */
export type TriggerRecord = FetchStatus & { message: string; trigger: string };

export const IDLE_TRIGGER: TriggerRecord = { ...IDLE, message: '', trigger: '' };

/** Carries the marketplace's message, the whole reply, or a failure's text. */
type ReplyAction = { type: string; payload?: string | ApiResponse };

export function markStart(record: TriggerRecord, { type }: ReplyAction) {
  Object.assign(record, { isLoading: true, trigger: type });
}

export function markSuccess(record: TriggerRecord, action: ReplyAction) {
  Object.assign(record, DONE, { trigger: action.type, message: textOf(action) });
}

export function markFailure(record: TriggerRecord, action: ReplyAction) {
  Object.assign(record, FAILED_SINCE, { trigger: action.type, message: textOf(action) });
}

function textOf({ payload }: ReplyAction) {
  return (typeof payload === 'string' ? payload : payload?.meta?.message) ?? '';
}

type Creator = { (payload: never): UnknownAction; type: string };

/** The cases of requests that change nothing but the record they share. */
export function triggerCases<State>(
  on: ActionReducerMapBuilder<State>,
  record: (state: Draft<State>) => TriggerRecord,
  requests: { start: Creator; success: Creator; failure: Creator }[],
) {
  for (const { start, success, failure } of requests) {
    on.addCase(start.type, (state, action: ReplyAction) => markStart(record(state), action));
    on.addCase(success.type, (state, action: ReplyAction) => markSuccess(record(state), action));
    on.addCase(failure.type, (state, action: ReplyAction) => markFailure(record(state), action));
  }
}
