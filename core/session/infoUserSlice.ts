import { createReducer } from '@reduxjs/toolkit';
import { SET_INFO_USER_DATA, type InfoUserState } from './actions';

declare module '../state/appState' {
  interface AppState {
    infoUser: InfoUserState;
  }
}

const initial: InfoUserState = {
  hasPostpaid: false,
  hasRejectedDocument: false,
  hasProcessDocument: false,
  hasSuspendUser: false,
};

export const infoUserReducer = createReducer(initial, (on) => {
  on.addCase(SET_INFO_USER_DATA, (s, a) => ({ ...s, [a.payload.key]: a.payload.value }));
});
