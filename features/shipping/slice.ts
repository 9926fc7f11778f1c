/*
 * Keeps the couriers, the own courier and the pickup places, with the flags of their requests.
 * Redux Toolkit runs the case of an action first and the matchers after it, so each request sets
 * its own flags and the shared `isError`, `message` and `trigger` follow for the four requests in
 * `REQUESTS`. The places stay out of that and keep a record of their own.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { idleRecord } from '../../core/state/requestState';
import { RESET } from '../../core/state/sharedActions';
import type { PickupShipment, SelfShipmentSettings } from '../../services/types/shipping';
import {
  GET_PICKUP_SHIPMENT,
  GET_PICKUP_SHIPMENT_RESET,
  GET_SELF_SHIPMENT,
  GET_SHIPMENT,
  PUT_SELF_SHIPMENT,
  PUT_SHIPMENT,
} from './actionTypes';
import type { StoreCourier } from './types';

/**
 * Kept apart from the data so that `RESET` can spread it over the state: flags fall back, while
 * couriers, own courier and places remain. A new flag belongs here if it is to be reset.
 */
const NOTHING_RUNS = {
  /** The couriers are on their way. */
  isLoading: false,
  isSuccess: false,
  /** Of couriers and own courier together, whether loaded or saved. */
  isError: false,
  isLoadingUpdateShipment: false,
  isSuccessUpdateShipment: false,
  isLoadingUpdateSelfShipment: false,
  isSuccessUpdateSelfShipment: false,
  message: '',
  trigger: '',
};

/** How the store lets its goods be sent. */
const initial = {
  ...NOTHING_RUNS,
  courier: [] as StoreCourier[],
  selfData: {} as SelfShipmentSettings,
  pickup: idleRecord<PickupShipment>({}),
};

/**
 * This adds to the type alone; the reducer still has to be mounted under `shipment`.
 */
declare module '../../core/state/appState' {
  interface AppState {
    shipment: typeof initial;
  }
}

const REQUESTS = [GET_SHIPMENT, GET_SELF_SHIPMENT, PUT_SHIPMENT, PUT_SELF_SHIPMENT] as const;
/**
 * Taking the first one off changes nothing at run time: a request added to `REQUESTS` joins all
 * three matchers.
 */
const [first, ...others] = REQUESTS;
const started = isAnyOf(first.start, ...others.map(({ start }) => start));
const succeeded = isAnyOf(first.success, ...others.map(({ success }) => success));
const failed = isAnyOf(first.failure, ...others.map(({ failure }) => failure));

export const shipmentReducer = createReducer(initial, (on) => {
  on.addCase(RESET, (state) => ({ ...state, ...NOTHING_RUNS }));

  on.addCase(GET_SHIPMENT.start, (state) => {
    state.isLoading = true;
  });
  on.addCase(GET_SHIPMENT.success, (state, { payload }) => {
    Object.assign(state, { isLoading: false, isSuccess: true, courier: payload.data });
  });
  on.addCase(GET_SHIPMENT.failure, (state) => {
    state.isLoading = false;
  });
  on.addCase(GET_SELF_SHIPMENT.success, (state, { payload }) => {
    // A reply without data empties the own courier, whereas the places below keep what they had.
    Object.assign(state, { isSuccess: true, selfData: payload.data ?? {} });
  });

  on.addCase(PUT_SHIPMENT.start, (state) => {
    state.isLoadingUpdateShipment = true;
  });
  on.addCase(PUT_SHIPMENT.success, (state) => {
    // `courier` keeps the list from before the save until it is loaded again. The success flag
    // stays up, through later failures too, until `RESET`.
    Object.assign(state, { isLoadingUpdateShipment: false, isSuccessUpdateShipment: true });
  });
  on.addCase(PUT_SHIPMENT.failure, (state) => {
    state.isLoadingUpdateShipment = false;
  });
  on.addCase(PUT_SELF_SHIPMENT.start, (state) => {
    state.isLoadingUpdateSelfShipment = true;
  });
  on.addCase(PUT_SELF_SHIPMENT.success, (state) => {
    Object.assign(state, { isLoadingUpdateSelfShipment: false, isSuccessUpdateSelfShipment: true });
  });
  on.addCase(PUT_SELF_SHIPMENT.failure, (state) => {
    state.isLoadingUpdateSelfShipment = false;
  });

  // The places have flags of their own; an earlier answer's flag stays beside the newer one's.
  on.addCase(GET_PICKUP_SHIPMENT.start, ({ pickup }) => {
    pickup.isLoading = true;
  });
  on.addCase(GET_PICKUP_SHIPMENT.success, ({ pickup }, { payload }) => {
    // The screen empties it as it opens. A refusal, which brings none, says nothing of the places.
    const data = payload.data ?? pickup.data;
    Object.assign(pickup, { isLoading: false, isSuccess: true, data });
  });
  on.addCase(GET_PICKUP_SHIPMENT.failure, ({ pickup }, { payload }) => {
    Object.assign(pickup, { isLoading: false, isError: true, message: payload });
  });
  on.addCase(GET_PICKUP_SHIPMENT_RESET, (state) => {
    // Data and both answer flags go together. Later writes go to Immer's drafts, so the shared
    // `initial.pickup` stays as it was.
    state.pickup = initial.pickup;
  });

  on.addMatcher(started, (state, { type }) => {
    state.trigger = type;
  });
  on.addMatcher(succeeded, (state, { type, payload }) => {
    // The latest answer wins: if the couriers fail and the own courier then arrives, `isError` is
    // false again.
    Object.assign(state, { isError: false, message: payload.meta?.message ?? '', trigger: type });
  });
  on.addMatcher(failed, (state, { type, payload }) => {
    // A failure's payload is the message itself; a success carries it in `meta`.
    Object.assign(state, { isError: true, message: payload, trigger: type });
  });
});
