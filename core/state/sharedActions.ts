import { createAction } from '@reduxjs/toolkit';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import type { Shareholder } from '../../services/types/companyRecords';
import { replyActions, requestActions } from './requestActions';

/** Names that several slices answer, so that one dispatch updates them all. */
export const RESET = createAction('RESET');
export const RESET_STATE = createAction('RESET_STATE');
export const SET_APPROVAL_STATUS = createAction<ApprovalTab>('SET_APPROVAL_STATUS');
export const LOGOUT = createAction('LOGOUT');
export const LOGOUT_SUCCESS = createAction('LOGOUT_SUCCESS');

/** The shareholder register's; the documents' slice follows them too. */
export const GET_SHARE_HOLDER = replyActions<Shareholder>()('GET_SHARE_HOLDER');
export const PUT_SHARE_HOLDER = requestActions<string, string>()('PUT_SHARE_HOLDER');
