/*
 * Holds the dashboard's state and the reducer that changes it. Some requests share the flags,
 * `message` and `trigger` at the top level, so one of them can overwrite what another has set. Six
 * others each have a record of their own, wired by `replyCases`, and don't disturb one another.
 * Apart from those, single cases keep the banners, walkthroughs and the tax number flag.
 */
import { createReducer, type ActionReducerMapBuilder, type Draft } from '@reduxjs/toolkit';
import { recordCases, type RecordActions } from '../../core/state/recordCases';
import {
  DONE,
  FAILED,
  FAILED_SINCE,
  IDLE,
  idleRecord,
  LOADING,
  type RequestRecord,
} from '../../core/state/requestState';
import { markFailure, markStart, markSuccess } from '../../core/state/triggerRecord';
import type { ApiResponse } from '../../services/http/reply';
import type {
  DashboardBanner,
  LoanEvaluation,
  SellerRating,
  SummaryFinancing,
  SummaryRating,
} from '../../services/types/dashboard';
import type { DocumentCheck } from '../../services/types/document';
import type { TncStatus } from '../../services/types/terms';
import { DASHBOARD } from './actionTypes';

const initial = {
  // The flags, `message` and `trigger` are shared: they are of the request that ended last.
  ...IDLE,
  message: '',
  trigger: '',
  data: null as unknown,
  notification: null as unknown,
  notificationMessage: '',
  /** Unread notifications; null until they are first counted. */
  notifCount: null as number | null,
  tnc: idleRecord<TncStatus>({}),
  cmsLeftBanner: null as DashboardBanner[] | null,
  cmsRightBanner: null as DashboardBanner[] | null,
  rightCmsBannerActive: false,
  /** Which walkthroughs show or are done, until the app restarts. Other keys may be added. */
  walkthrough: {
    notifDashboard: false,
    newOrderTab: false,
    newOrderDashboard: false,
    acceptOrderConfirm: false,
    sentOrderConfirm: false,
    sentOrderCourier: false,
    acceptOrder: false,
    sentOrder: false,
    shipmentRpmInactive: false,
    shipmentRpmActive: false,
  } as Record<string, boolean>,
  /** The tax number was given through a gate that asked for it, and the profile lacks it yet. */
  isNpwpUpdated: false,
  document: idleRecord<DocumentCheck>({}),
  summaryFinancing: idleRecord<SummaryFinancing>({}),
  evaluationLoan: idleRecord<LoanEvaluation>({}),
  ratingSeller: idleRecord<SellerRating>({}),
  summaryRating: idleRecord<SummaryRating>({}),
};

/**
 * The type is taken from the initial value, so the casts above are what allows null fields to be
 * filled later.
 */
export type DashboardState = typeof initial;

/**
 * Merges `dashboard` into the app's state type from here, so the core needs no import from this
 * feature.
 */
declare module '../../core/state/appState' {
  interface AppState {
    dashboard: DashboardState;
  }
}

/** The cases of a record whose readers look into its data without asking. */
function replyCases<Data extends object>(
  on: ActionReducerMapBuilder<DashboardState>,
  { reset, ...actions }: Required<RecordActions<ApiResponse<Data>>>,
  record: (state: Draft<DashboardState>) => RequestRecord<object>,
) {
  // An answer with missing or null data is stored as an empty object, so readers can look up a
  // field without checking the record first.
  recordCases(on, actions, record, { read: ({ data }) => ({ data: data ?? {} }) });
  // `reset` is split off above and handled here. `Object.assign` changes the draft in place, and
  // `void` discards its result, because an Immer reducer may not both change the draft and return
  // another value.
  on.addCase(reset.type, (state) => void Object.assign(record(state), idleRecord({})));
}

const { GET_DASHBOARD, GET_LAST_NOTIFICATION, GET_CMS_BANNER, GET_COUNT_UNREAD_NOTIF } = DASHBOARD;

export const dashboardReducer = createReducer(initial, (on) => {
  // Clears only the shared flags and texts; loaded data, banners, walkthroughs and the separate
  // records stay.
  on.addCase(DASHBOARD.RESET, (s) => ({ ...s, ...IDLE, message: '', trigger: '' }));
  on.addCase(GET_DASHBOARD.start, markStart);
  on.addCase(GET_DASHBOARD.success, (s, action) => {
    markSuccess(s, action);
    s.data = action.payload.data;
  });
  on.addCase(GET_DASHBOARD.failure, markFailure);

  on.addCase(GET_LAST_NOTIFICATION.start, markStart);
  // An answer without a message sets an empty text, so the one from an earlier request doesn't
  // linger.
  on.addCase(GET_LAST_NOTIFICATION.success, (s, { type, payload }) => ({
    ...s,
    ...DONE,
    trigger: type,
    notification: payload.data,
    notificationMessage: payload.meta?.message ?? '',
  }));
  // The failure text goes into `notificationMessage`, not `message`, and the last notification is
  // kept.
  on.addCase(GET_LAST_NOTIFICATION.failure, (s, { type, payload }) => ({
    ...s,
    ...FAILED_SINCE,
    trigger: type,
    notificationMessage: payload,
  }));

  on.addCase(GET_CMS_BANNER.start, (s) => ({ ...s, isLoading: true }));
  // A missing side becomes an empty list, which tells "answered, none" from the null of "not
  // answered yet". The shared success flag isn't touched.
  on.addCase(GET_CMS_BANNER.success, (s, { payload }) => ({
    ...s,
    isLoading: false,
    cmsLeftBanner: payload.left_banner ?? [],
    cmsRightBanner: payload.right_banner ?? [],
  }));
  on.addCase(GET_CMS_BANNER.failure, (s, a) => ({ ...s, ...FAILED_SINCE, message: a.payload }));
  on.addCase(DASHBOARD.RIGHT_CMS_BANNER_ACTIVE, (s, a) => ({
    ...s,
    rightCmsBannerActive: a.payload,
  }));

  on.addCase(GET_COUNT_UNREAD_NOTIF.start, (s) => ({ ...s, ...LOADING }));
  // Only a success changes the count: while a new one loads or after it fails, the old number
  // stays.
  on.addCase(GET_COUNT_UNREAD_NOTIF.success, (s, a) => ({ ...s, ...DONE, notifCount: a.payload }));
  on.addCase(GET_COUNT_UNREAD_NOTIF.failure, (s, a) => ({ ...s, ...FAILED, message: a.payload }));

  // Each call hands over a function that finds the record in the draft, so the same cases serve
  // six fields.
  replyCases(on, DASHBOARD.GET_TNC_STATUS, (s) => s.tnc);
  replyCases(on, DASHBOARD.GET_CHECK_DOCUMENT, (s) => s.document);
  replyCases(on, DASHBOARD.GET_SUMMARY_FINANCING, (s) => s.summaryFinancing);
  replyCases(on, DASHBOARD.GET_LOAN_EVALUATION, (s) => s.evaluationLoan);
  replyCases(on, DASHBOARD.GET_RATING_SELLER, (s) => s.ratingSeller);
  replyCases(on, DASHBOARD.GET_SUMMARY_RATING, (s) => s.summaryRating);

  // Changes one key and copies the rest, so `{ key: 'acceptOrder', value: true }` leaves the other
  // walkthroughs alone. A payload without a value stores false.
  on.addCase(DASHBOARD.SET_WALKTHROUGH_DASHBOARD, (s, { payload: { key = '', value } }) => ({
    ...s,
    walkthrough: { ...s.walkthrough, [key]: value ?? false },
  }));
  // The flag stays set until `RESET_UPDATE_NPWP`; the general `RESET` above doesn't clear it.
  on.addCase(DASHBOARD.UPDATE_NPWP_SUCCESS, (s) => ({ ...s, isNpwpUpdated: true }));
  on.addCase(DASHBOARD.RESET_UPDATE_NPWP, (s) => ({ ...s, isNpwpUpdated: false }));
});
