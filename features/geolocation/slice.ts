import { createReducer } from '@reduxjs/toolkit';
import { ADDRESS_COORDINATE_STATUS } from './actions';
import type { AddressCoordinateState } from './types';

declare module '../../core/state/appState' {
  interface AppState {
    addressCoordinate: AddressCoordinateState;
  }
}

const initial: AddressCoordinateState = { value: { latitude: 0, longitude: 0 }, location: null };

export const addressCoordinateReducer = createReducer(initial, (on) => {
  const { SET, RESET, SET_LOCATION } = ADDRESS_COORDINATE_STATUS;
  on.addCase(SET, (state, { payload }) => ({ ...state, value: payload.data }));
  on.addCase(RESET, () => initial);
  on.addCase(SET_LOCATION, (state, { payload }) => ({ ...state, location: payload.data }));
});
