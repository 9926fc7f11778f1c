/*
 * Builds the set of action creators that the dashboard's thunks and setters hand out. Entries made
 * by `replyActions`, `requestActions` or `recordActions` serve a whole request and go to `send` in
 * actions.ts, while the single `createAction` entries set or reset one thing. RESET and the terms
 * status come from shared modules instead of being made here, so a dispatch from elsewhere reaches
 * the same listeners.
 */
import { createAction } from '@reduxjs/toolkit';
import { GET_TNC_STATUS, GET_TNC_STATUS_RESET } from '../../core/session/terms';
import { recordActions, replyActions, requestActions } from '../../core/state/requestActions';
import { RESET } from '../../core/state/sharedActions';
import type { ApiResponse } from '../../services/http/reply';
import type {
  CmsBanner,
  LoanEvaluation,
  SellerRating,
  SummaryFinancing,
  SummaryRating,
} from '../../services/types/dashboard';
import type { DocumentCheck } from '../../services/types/document';

/**
 * Reducers tell actions apart by these strings, so each has to stay unique in the store. In the
 * two entries that spread `requestActions`, `failure` must come after the spread: there its string
 * payload wins over a creator of the same name.
 */
export const DASHBOARD = {
  RESET,
  GET_DASHBOARD: replyActions()('GET_DASHBOARD'),
  GET_DASHBOARD_TOP_PURCHASE: replyActions()('GET_DASHBOARD_TOP_PURCHASE'),
  GET_DASHBOARD_TOTAL_TRANSACTION: replyActions()('GET_DASHBOARD_TOTAL_TRANSACTION'),
  GET_LAST_NOTIFICATION: replyActions()('GET_LAST_NOTIFICATION'),
  GET_CMS_BANNER: {
    ...requestActions<NonNullable<CmsBanner['banners']>>()('GET_CMS_BANNER'),
    failure: createAction<string>('GET_CMS_BANNER_FAIL'),
  },
  RIGHT_CMS_BANNER_ACTIVE: createAction<boolean>('RIGHT_CMS_BANNER_ACTIVE'),
  GET_COUNT_UNREAD_NOTIF: {
    ...requestActions<number>()('GET_COUNT_UNREAD_NOTIF'),
    failure: createAction<string>('GET_COUNT_UNREAD_NOTIF_FAILED'),
  },
  GET_TNC_STATUS: { ...GET_TNC_STATUS, reset: GET_TNC_STATUS_RESET },
  GET_CHECK_DOCUMENT: recordActions<ApiResponse<DocumentCheck>>()('GET_CHECK_DOCUMENT'),
  GET_SUMMARY_FINANCING: recordActions<ApiResponse<SummaryFinancing>>()('GET_SUMMARY_FINANCING'),
  GET_RATING_SELLER: recordActions<ApiResponse<SellerRating>>()('GET_RATING_SELLER'),
  GET_SUMMARY_RATING: recordActions<ApiResponse<SummaryRating>>()('GET_SUMMARY_RATING'),
  GET_LOAN_EVALUATION: recordActions<ApiResponse<LoanEvaluation>>()('GET_LOAN_EVALUATION'),
  SET_WALKTHROUGH_DASHBOARD: createAction<{ key?: string; value?: boolean | null }>(
    'SET_WALKTHROUGH_DASHBOARD',
  ),
  UPDATE_NPWP_SUCCESS: createAction('UPDATE_NPWP_SUCCESS'),
  RESET_UPDATE_NPWP: createAction('RESET_UPDATE_NPWP'),
};
