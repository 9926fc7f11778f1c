import { createReducer } from '@reduxjs/toolkit';
import { hasMembers } from '../../foundation/values';
import type { AuthPayload, UserData } from '../../services/types/user';
import { DONE, FAILED, LOADING } from '../state/requestState';
import { LOGOUT_SUCCESS } from '../state/sharedActions';
import { dispatcher, LOGIN_STATE, type WalkthroughValue } from './actions';

export type CoreState = {
  count: number;
  /** The data-completion wizard's draft. */
  data: Record<string, unknown>;
  statusSave: boolean;
  statLogin: unknown;
  /** The seller has company data. */
  statComplete: boolean;
  auth: AuthPayload | null;
  /** A new record after every answered profile load: screens wait for that. */
  userData: UserData;
  isLoading: boolean;
  isSuccess?: boolean;
  isError?: boolean;
  message?: string;
  /** Whether Beranda may open its notice for a rejected seller. */
  status_modal: boolean;
  trigger: string | null;
  isNewUser: boolean;
  /** How often each walkthrough was skipped, and other marks of walkthroughs. */
  walkthrough: Record<string, WalkthroughValue>;
  /** Who may offer services. An empty list means everybody. */
  servicesWhitelist: {
    isSuccess: boolean;
    isError: boolean;
    jasaWhitelist: string[];
    message?: string;
  };
};

declare module '../state/appState' {
  interface AppState {
    core: CoreState;
  }
}

const WALKTHROUGH_COUNTERS = [
  'countDashboardSkipped',
  'countAcceptOrderConfirmSkipped',
  'countAcceptOrderSkipped',
  'countSentOrderConfirmSkipped',
  'countSentOrderCourierSkipped',
  'countSentOrderSkipped',
  'countNewOrderSkipped',
  'countShipmentRpmInactiveSkipped',
  'countShipmentRpmActiveSkipped',
  'countNewOrderTrxSkipped',
  'countNewOrderTrxDetailSkipped',
  'countSentOrderTrxSkipped',
  'countSelfMethodSkipped',
  'countSelfSkipped',
  'countSelfCourierNameSkipped',
  'countSelfThirdPartySkipped',
  'countSelfThirdPartyOtherSkipped',
];

const initial: CoreState = {
  count: 0,
  data: {},
  statusSave: false,
  statLogin: false,
  statComplete: false,
  auth: null,
  userData: {},
  isLoading: false,
  status_modal: true,
  trigger: null,
  isNewUser: false,
  walkthrough: Object.fromEntries(WALKTHROUGH_COUNTERS.map((name) => [name, 0])),
  servicesWhitelist: { isSuccess: false, isError: false, jasaWhitelist: [], message: '' },
};

export const coreReducer = createReducer(initial, (on) => {
  on.addCase(dispatcher.changeCount, (s, a) => ({ ...s, count: a.payload }));
  on.addCase(dispatcher.saveToDraft, (s, a) => ({ ...s, data: a.payload, statusSave: true }));
  on.addCase(dispatcher.setLoginStatus, (s, a) => ({
    ...s,
    statLogin: a.payload,
    auth: a.payload as AuthPayload | null,
  }));
  on.addCase(dispatcher.setCompleteData, (s, a) => ({ ...s, statComplete: a.payload }));
  on.addCase(LOGIN_STATE.SUCCESS, (s, a) => ({ ...s, auth: a.payload }));
  on.addCase(LOGOUT_SUCCESS, () => initial);
  on.addCase(dispatcher.profile, (s, a) => ({ ...s, ...LOADING, trigger: a.type }));
  on.addCase(dispatcher.profileSuccess, (s, a) => ({
    ...s,
    ...DONE,
    userData: { ...a.payload },
    statComplete: hasMembers(a.payload?.seller),
    trigger: a.type,
  }));
  on.addCase(dispatcher.profileFailure, (s, a) => ({
    ...s,
    ...FAILED,
    message: a.payload?.message ?? '',
    trigger: a.type,
  }));
  on.addCase(dispatcher.getProfileReset, (s) => ({ ...s, isLoading: false }));
  on.addCase(dispatcher.changeStatusModal, (s, a) => ({ ...s, status_modal: a.payload }));
  on.addCase(dispatcher.setWalkthroughCore, (s, a) => ({
    ...s,
    walkthrough: { ...s.walkthrough, [a.payload.key ?? '']: a.payload.value ?? false },
  }));
  on.addCase(dispatcher.setIsNewUser, (s, a) => ({ ...s, isNewUser: a.payload }));
  on.addCase(dispatcher.getWhitelist, (s) => ({
    ...s,
    servicesWhitelist: { isSuccess: false, isError: false, jasaWhitelist: [] },
  }));
  on.addCase(dispatcher.getWhitelistSuccess, (s, a) => ({
    ...s,
    servicesWhitelist: { isSuccess: true, isError: false, jasaWhitelist: a.payload },
  }));
  on.addCase(dispatcher.getWhitelistFailure, (s, a) => ({
    ...s,
    servicesWhitelist: { isSuccess: false, isError: true, jasaWhitelist: [], message: a.payload },
  }));
});
