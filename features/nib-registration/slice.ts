/*
 * Holds the state of the seller's licence application: the application itself, the two paged lists
 * for the form's pickers, and the progress of sending. The shared helpers recordCases and
 * pagedListCases handle the course of each request. Resets are taken out of the action groups
 * first and handled here, because each clears its part in its own way.
 */
import { createReducer } from '@reduxjs/toolkit';
import { emptyPagedList, pagedListCases, type PagedList } from '../../core/state/pagedList';
import { recordCases } from '../../core/state/recordCases';
import { idleRecord, type RequestRecord } from '../../core/state/requestState';
import type { KbliEntry, NibRegion, NibSubmission } from '../../services/types/nib';
import * as NIB from './actionTypes';

type RegisterNibState = {
  /** The seller's application; empty until there is one. */
  nib: RequestRecord<NibSubmission>;
  /** What the form's pickers offer. */
  address: PagedList<NibRegion>;
  kbli: PagedList<KbliEntry>;
  /**
   * Nothing is kept from the answer to a sending; only the progress of the request counts.
   */
  create: RequestRecord<Record<string, never>>;
  update: RequestRecord<Record<string, never>>;
};

/**
 * Merges this slice into the shared AppState type, which is what lets selectors read
 * state.registerNib.
 */
declare module '../../core/state/appState' {
  interface AppState {
    registerNib: RegisterNibState;
  }
}

const initial: RegisterNibState = {
  nib: idleRecord({}),
  address: emptyPagedList(),
  kbli: emptyPagedList(),
  create: idleRecord({}),
  update: idleRecord({}),
};

export const registerNibReducer = createReducer(initial, (on) => {
  const { reset: resetNib, ...nib } = NIB.GET_REGISTER_NIB_STATUS;
  // A seller without an application may get null. One that he has sent in stays.
  recordCases(on, nib, (state) => state.nib, { read: ({ data }) => (data ? { data } : {}) });
  on.addCase(resetNib, (state) => {
    // Immer copies before it writes, so initial.nib stays untouched and can serve for every later
    // reset.
    state.nib = initial.nib;
  });

  const { reset: resetAddress, ...address } = NIB.GET_REGISTER_NIB_ADDRESS_STATUS;
  pagedListCases(
    on,
    address,
    (state) => state.address,
    ({ nibAddress }) => nibAddress,
  );
  on.addCase(resetAddress, (state) => {
    // Overwrites only the keys that idleRecord brings; whatever else the paged list holds stays as
    // it was.
    Object.assign(state.address, idleRecord([]));
  });

  const { reset: resetKbli, ...kbli } = NIB.GET_REGISTER_NIB_KBLI_STATUS;
  pagedListCases(
    on,
    kbli,
    (state) => state.kbli,
    ({ nibKbli }) => nibKbli,
  );
  on.addCase(resetKbli, (state) => {
    Object.assign(state.kbli, idleRecord([]));
  });

  recordCases(on, NIB.POST_REGISTER_NIB_STATUS, (state) => state.create);
  recordCases(on, NIB.UPDATE_REGISTER_NIB_STATUS, (state) => state.update);
});
