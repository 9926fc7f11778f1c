import type { ActionReducerMapBuilder, Draft, UnknownAction } from '@reduxjs/toolkit';
import type { RequestFailure } from './requestActions';
import { DONE, FAILED, IDLE, LOADING, type FetchStatus } from './requestState';

type Kept = FetchStatus & { message: string };
export type RecordActions<Payload> = {
  start: { type: string };
  success: { (payload: Payload): UnknownAction; type: string };
  failure: { type: string };
  reset?: { type: string };
};
type Options<Payload, Record> = {
  /** What a success puts into the record. */
  read?: (payload: Payload) => Partial<Record>;
  /** What each answer starts from. Left out, the record keeps whatever the answer doesn't name. */
  empty?: Partial<Record>;
  /** A new request empties the record at once, not only its answer. */
  startsEmpty?: boolean;
};

/** The cases of a request that has a record of its own in a slice. */
export function recordCases<State, Payload, Record extends Kept>(
  on: ActionReducerMapBuilder<State>,
  actions: RecordActions<Payload>,
  record: (state: Draft<State>) => Record,
  { read, empty = {}, startsEmpty = false }: Options<Payload, Record> = {},
) {
  on.addCase(actions.start.type, (state) => {
    Object.assign(record(state), startsEmpty ? empty : {}, LOADING);
  });
  on.addCase(actions.success.type, (state, { payload }: UnknownAction & { payload: Payload }) => {
    Object.assign(record(state), empty, DONE, read?.(payload));
  });
  on.addCase(actions.failure.type, (state, { payload }: UnknownAction & Failed) => {
    const message = typeof payload === 'string' ? payload : (payload?.message ?? '');
    Object.assign(record(state), empty, FAILED, { message });
  });
  if (actions.reset) {
    on.addCase(actions.reset.type, (state) => {
      Object.assign(record(state), empty, IDLE, { message: '' });
    });
  }
}

type Failed = { payload?: string | RequestFailure };
