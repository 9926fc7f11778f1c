import { createReducer } from '@reduxjs/toolkit';
import { SET_INFO_USER_DATA, type InfoUserState } from './actions';

declare module '../state/appState' {
  interface AppState {
    infoUser: InfoUserState;
  }
}

/** Either mark says that the seller has read about payment on credit: the device's or the profile's. */
export const POSTPAID_READ = { key: 'read-has-postpaid', flagging: 'read_has_postpaid' } as const;

const initial: InfoUserState = {
  hasPostpaid: false,
  hasRejectedDocument: false,
  hasProcessDocument: false,
  hasSuspendUser: false,
};

export const infoUserReducer = createReducer(initial, (on) => {
  on.addCase(SET_INFO_USER_DATA, (s, a) => ({ ...s, [a.payload.key]: a.payload.value }));
});
