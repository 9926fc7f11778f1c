import type { UnknownAction } from '@reduxjs/toolkit';
import type { Thunk } from '../../../core/state/appState';
import { dataOf } from '../../../core/state/makeSure';
import type { Outcome } from '../../../core/state/outcome';
import type { ApiResponse } from '../../../services/http/reply';
import { getStatus } from '../nsfp';

// What the tax screens change, each with its true end: see `makeSure`. Their buttons and lists follow
// the store's record of the request, which therefore also loads while something is looked up.

export type Ending<Data = unknown> = Thunk<Promise<Outcome<Data>>>;

export const WHERE = 'Periksa "E-Faktur Pajak"';

type RequestActions<Data> = {
  start: () => UnknownAction;
  success: (reply: ApiResponse<Data>) => UnknownAction;
  failure: (message: string) => UnknownAction;
};

/** What is there right before a change. */
export const storedBefore =
  <Data, Loaded>(
    actions: RequestActions<Data>,
    load: () => Promise<Outcome<Loaded>>,
  ): Thunk<Promise<Loaded | undefined>> =>
  (dispatch) => {
    dispatch(actions.start());
    return dataOf(load());
  };

/** Looks what became of a change, and tells the store as the change's own answer would have. */
export const storedLookUp =
  <Data>(actions: RequestActions<Data>, lookUp: () => Promise<Outcome<Data>>): Ending<Data> =>
  async (dispatch) => {
    dispatch(actions.start());
    const found = await lookUp();
    dispatch(found.ok ? actions.success(found.reply) : actions.failure(''));
    if (found.ok) void dispatch(getStatus());
    return found;
  };
