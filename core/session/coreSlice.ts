import { createReducer } from '@reduxjs/toolkit';
import { SELLER_STATUS } from '../../foundation/constants/sellerStatus';
import { hasMembers } from '../../foundation/values';
import type { AuthPayload, UserData } from '../../services/types/user';
import { DONE, FAILED, LOADING, type FetchStatus } from '../state/requestState';
import { LOGOUT_SUCCESS } from '../state/sharedActions';
import { dispatcher, LOGIN_STATE, type WalkthroughValue } from './actions';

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

/** Who may offer services. An empty list means everybody. */
type ServicesWhitelist = {
  isSuccess: boolean;
  isError: boolean;
  jasaWhitelist: string[];
  message?: string;
};

const initial = {
  count: 0,
  /** The data-completion wizard's draft. */
  data: {} as Record<string, unknown>,
  /** The draft was begun when the marketplace had the company's data already. */
  isCorrection: false,
  statLogin: false as unknown,
  /** The seller has company data. */
  statComplete: false,
  auth: null as AuthPayload | null,
  /** A new record after every answered profile load: screens wait for that. */
  userData: {} as UserData,
  isLoading: false,
  /** Whether Beranda may open its notice for a rejected seller. */
  status_modal: true,
  /** The admins have approved the company's documents, and the seller hasn't read so. */
  isNewlyApproved: false,
  trigger: null as string | null,
  isNewUser: false,
  /** How often each walkthrough was skipped, and other marks of walkthroughs. */
  walkthrough: Object.fromEntries<WalkthroughValue>(WALKTHROUGH_COUNTERS.map((name) => [name, 0])),
  servicesWhitelist: {
    isSuccess: false,
    isError: false,
    jasaWhitelist: [],
    message: '',
  } as ServicesWhitelist,
};

/** The first profile load adds how the last one ended. */
export type CoreState = typeof initial & Partial<FetchStatus> & { message?: string };

declare module '../state/appState' {
  interface AppState {
    core: CoreState;
  }
}

/** From there an approval is news. */
const WAITING: unknown[] = [SELLER_STATUS.IN_REVIEW, SELLER_STATUS.REJECTED];

export const coreReducer = createReducer<CoreState>(initial, (on) => {
  on.addCase(dispatcher.changeCount, (s, a) => ({ ...s, count: a.payload }));
  on.addCase(dispatcher.saveToDraft, (s, a) => ({
    ...s,
    data: a.payload,
    isCorrection: s.statComplete,
  }));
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
    isNewlyApproved:
      a.payload?.seller?.status === SELLER_STATUS.APPROVED &&
      (s.isNewlyApproved || WAITING.includes(s.userData.seller?.status)),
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
  on.addCase(dispatcher.approvalSeen, (s) => ({ ...s, isNewlyApproved: false }));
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
