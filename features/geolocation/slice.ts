/*
 * Keeps the chosen point in the store, starting from and resetting to 0/0. A new point replaces
 * the held one completely, so no old address remains beside new coordinates.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ADDRESS_COORDINATE_STATUS } from './actions';
import type { AddressCoordinateState } from './types';

/**
 * Merges this slice's key into the shared state type, so selectors know it.
 */
declare module '../../core/state/appState' {
  interface AppState {
    addressCoordinate: AddressCoordinateState;
  }
}

const initial: AddressCoordinateState = { value: { latitude: 0, longitude: 0 } };

export const addressCoordinateReducer = createReducer(initial, (on) => {
  const { SET, RESET } = ADDRESS_COORDINATE_STATUS;
  on.addCase(SET, (_, { payload }) => ({ value: payload.data }));
  on.addCase(RESET, () => initial);
});
