import { createAction } from '@reduxjs/toolkit';

/** Names that several slices answer, so that one dispatch updates them all. */
export const RESET = createAction('RESET');
export const RESET_STATE = createAction('RESET_STATE');
export const SET_APPROVAL_STATUS = createAction<number>('SET_APPROVAL_STATUS');
export const LOGOUT = createAction('LOGOUT');
export const LOGOUT_SUCCESS = createAction('LOGOUT_SUCCESS');
