import type { UnknownAction } from '@reduxjs/toolkit';
import type { Thunk } from '../../../core/state/appState';
import { makeSure, type Change } from '../../../core/state/makeSure';
import type { Outcome } from '../../../core/state/outcome';
import type { ApiResponse } from '../../../services/http/reply';
import { getStatus } from '../nsfp';

// What the tax screens change, each with its true end: see `makeSure`. Their buttons and lists follow
// the store's record of the request, which therefore loads until that end is known.

export type Ending<Data = unknown> = Thunk<Promise<Outcome<Data>>>;

export const WHERE = 'Periksa "E-Faktur Pajak"';

type RequestActions<Data> = {
  start: () => UnknownAction;
  success: (reply: ApiResponse<Data>) => UnknownAction;
  failure: (message: string) => UnknownAction;
};

/** Makes a change whose request the store has a record of. */
export const makeStored =
  <Data, Before = undefined>(
    actions: RequestActions<Data>,
    change: Change<Data, Before>,
  ): Ending<Data> =>
  async (dispatch) => {
    dispatch(actions.start());
    const outcome = await makeSure(change);
    const hasEnded = outcome.end === 'refused' || outcome.end === 'unanswered';
    if (hasEnded) dispatch(actions.failure(outcome.message));
    return outcome;
  };

/**
 * Looks what became of such a change. The record ends with it only when it is found: else the next
 * look follows, or the change's own end.
 */
export const storedLookUp =
  <Data>(actions: RequestActions<Data>, lookUp: () => Promise<Outcome<Data>>): Ending<Data> =>
  async (dispatch) => {
    dispatch(actions.start());
    const found = await lookUp();
    if (found.ok) {
      dispatch(actions.success(found.reply));
      void dispatch(getStatus());
    }
    return found;
  };
