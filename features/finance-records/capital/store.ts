/*
 * Keeps the company's capital and the state of its latest request in one slice. Loading and saving
 * share the flags, and `trigger` remembers which action came last, which is how `isKnown` and
 * `isLoadFailed` tell a failed load from a failed save. Only a load writes `data`; a successful
 * save therefore starts a load.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Thunk } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { lacksSuccess } from '../../../core/state/refusals';
import { requestActions } from '../../../core/state/requestActions';
import { DONE, FAILED, IDLE, LOADING, type FetchStatus } from '../../../core/state/requestState';
import { failureText, send, type Outcome } from '../../../core/state/send';
import { RESET_STATE } from '../../../core/state/sharedActions';
import { FINANCES } from '../../../services/finances';
import type { CapitalBody, CompanyCapital } from '../../../services/types/companyRecords';

type CapitalState = FetchStatus & {
  data: CompanyCapital | null;
  message: string | null;
  /**
   * The type of the last start, success or failure; null before the first request.
   */
  trigger: string | null;
};

declare module '../../../core/state/appState' {
  interface AppState {
    financeModalReducer: CapitalState;
  }
}

const capitalActions = requestActions<CompanyCapital | null, string>();
const GET_CAPITAL = capitalActions('GET_CAPITAL');
const PUT_CAPITAL = capitalActions('PUT_CAPITAL');

const initial: CapitalState = { ...IDLE, data: null, message: null, trigger: null };

export const capitalReducer = createReducer(initial, (on) => {
  // Clears the flags and the message but leaves `data` and `trigger`. After the dialog is closed,
  // the figures are still there and a failed load still offers its retry.
  on.addCase(RESET_STATE, (state) => {
    Object.assign(state, IDLE, { message: null });
  });
  // Cases have to be added before matchers. On a loaded record both run: this one stores it, the
  // matcher below sets the flags.
  on.addCase(GET_CAPITAL.success, (state, { payload }) => {
    state.data = payload;
  });
  on.addMatcher(isAnyOf(GET_CAPITAL.start, PUT_CAPITAL.start), (state, { type }) => {
    Object.assign(state, LOADING, { trigger: type });
  });
  // A saved change leaves `data` as it was. `isKnown` is false from here until the load that
  // follows has answered, so nothing can be saved on old figures.
  on.addMatcher(isAnyOf(GET_CAPITAL.success, PUT_CAPITAL.success), (state, { type }) => {
    Object.assign(state, DONE, { trigger: type });
  });
  on.addMatcher(isAnyOf(GET_CAPITAL.failure, PUT_CAPITAL.failure), (state, action) => {
    Object.assign(state, FAILED, { trigger: action.type, message: action.payload });
  });
});

/** Whether the last load has answered. Nothing was saved since, or it would have loaded again. */
export const isKnown = ({ trigger }: CapitalState) =>
  trigger === GET_CAPITAL.success.type || trigger === PUT_CAPITAL.failure.type;

export const isLoadFailed = ({ trigger }: CapitalState) => trigger === GET_CAPITAL.failure.type;

/**
 * Shared by load and save. An answer without a record becomes null, which is a valid result and no
 * failure.
 */
const options = {
  // A company may have none yet.
  success: ({ data }: { data?: CompanyCapital | null }) => data ?? null,
  failure: failureText,
  refused: lacksSuccess,
};

const loads = loadGuard();

/**
 * `loads.begin()` runs when this is called, so each load has a check of its own for whether it is
 * still the latest.
 */
export const getCapital = () =>
  send(GET_CAPITAL, FINANCES.getCapital, { ...options, isLatest: loads.begin() });

/** The change waits for the admins, so the record is loaded again. */
export const putCapital =
  (body: CapitalBody): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      send(PUT_CAPITAL, () => FINANCES.putCapital(body), { ...options, once: true }),
    );
    // Not awaited: the caller learns the outcome of the save at once, and a failure of the reload
    // can't turn it into a failed one. Without success nothing is reloaded.
    if (outcome.ok) void dispatch(getCapital());
    return outcome;
  };
