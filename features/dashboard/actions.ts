/*
 * Turns the dashboard's service calls into thunks. Each loader gives `send` an action set, a
 * function that makes the request, and options that say which replies count as refused and what
 * the success and failure actions carry. Only the banner loader does more after its request, as
 * one reply feeds two actions. The open orders are fetched through the loans feature, and the rest
 * are action creators under names for the screens.
 */
import type { Thunk } from '../../core/state/appState';
import { lacksPlainSuccess, lacksSuccess, type RefusalCheck } from '../../core/state/refusals';
import { REPLY_OR_FAILURE, send, WHOLE_REPLY } from '../../core/state/send';
import { PAGINATE_TYPE } from '../../foundation/constants/paging';
import { COMPANY } from '../../services/company';
import { DOCUMENT } from '../../services/document';
import { FINANCES } from '../../services/finances';
import { NOTIFICATION } from '../../services/notification';
import type { Query } from '../../services/types/shared';
import { getFinanceAvailable, getPoFinanceAvailable } from '../loans/actions';
import { DASHBOARD } from './actionTypes';

export { useFundAccess } from './useFundAccess';
export { useNpwpGate } from './useNpwpGate';

/** These take any reply for a success but a plain refusal. */
const isPlainRefusal: RefusalCheck = ({ code, success }) => code === 400 || success === false;

/**
 * `refused` stands after the spread so that it replaces any check that WHOLE_REPLY may have. With
 * code 202 and no `success` field a reply passes; with code 202 and `success: false` it is
 * refused.
 */
const wholeReply = { ...WHOLE_REPLY, refused: isPlainRefusal };

/**
 * The request is passed as a function, so `send` starts it and not this line.
 */
export const getDashboard = (params?: Query) =>
  send(DASHBOARD.GET_DASHBOARD, () => COMPANY.getDashboard(params), wholeReply);
export const getDashboardTopPurchase = (params?: Query) =>
  send(
    DASHBOARD.GET_DASHBOARD_TOP_PURCHASE,
    () => COMPANY.getDashboardTopPurchase(params),
    wholeReply,
  );
export const getDashboardTotalTransaction = (params?: Query) =>
  send(
    DASHBOARD.GET_DASHBOARD_TOTAL_TRANSACTION,
    () => COMPANY.getDashboardTotalTransaction(params),
    wholeReply,
  );
export const getLastNotification = () =>
  send(DASHBOARD.GET_LAST_NOTIFICATION, () => NOTIFICATION.getLastNotification(), wholeReply);

export function getCmsBanner(): Thunk<Promise<void>> {
  return async (dispatch) => {
    // The outcome is awaited because the flag read below is in the raw reply only; the success
    // payload holds nothing but the banners.
    const outcome = await dispatch(
      send(DASHBOARD.GET_CMS_BANNER, () => COMPANY.getCmsBanner(), {
        refused: lacksPlainSuccess,
        // A reply without banners gives an empty object, so the payload is never null or
        // undefined.
        success: ({ data }) => data?.banners ?? {},
        failure: (message) => message,
      }),
    );
    // After a failure the flag action is not sent, which leaves the flag as it last was.
    if (!outcome.ok) return;
    const isActive = outcome.reply.data?.right_banner_is_active ?? false;
    dispatch(DASHBOARD.RIGHT_CMS_BANNER_ACTIVE(isActive));
  };
}

export const getCountUnreadNotif = () =>
  send(DASHBOARD.GET_COUNT_UNREAD_NOTIF, () => NOTIFICATION.getCountUnreadNotif(), {
    refused: lacksSuccess,
    // A reply without a total counts as zero unread.
    success: ({ data }) => data?.total ?? 0,
    failure: (message) => message,
  });

/** For the records that have flags of their own. */
const ownRecord = { ...REPLY_OR_FAILURE, refused: lacksPlainSuccess };

export const getCheckDocument = () =>
  send(DASHBOARD.GET_CHECK_DOCUMENT, () => DOCUMENT.getCheckDocument(), ownRecord);
export const getSummaryFinancing = () =>
  send(DASHBOARD.GET_SUMMARY_FINANCING, () => FINANCES.getSummaryFinancing(), ownRecord);
export const getLoanEvaluation = () =>
  send(DASHBOARD.GET_LOAN_EVALUATION, () => FINANCES.getLoanEvaluation(), ownRecord);
export const getRatingSeller = () =>
  send(DASHBOARD.GET_RATING_SELLER, () => FINANCES.getRatingSeller(), ownRecord);
export const getSummaryRating = () =>
  send(DASHBOARD.GET_SUMMARY_RATING, () => FINANCES.getSummaryRating(), ownRecord);

/** As many as Beranda shows of the orders that are open for financing. */
const OPEN_FOR_FINANCING = { limit: 3, status: 'is_null' };

/**
 * Purchase orders and invoices share one query for three entries and differ only in the loans
 * thunk that gets it.
 */
export const getOpenPurchaseOrders = () =>
  getPoFinanceAvailable(OPEN_FOR_FINANCING, PAGINATE_TYPE.RESET);
export const getOpenInvoices = () => getFinanceAvailable(OPEN_FOR_FINANCING, PAGINATE_TYPE.RESET);

/**
 * This is the shared RESET itself, so whatever else in the store listens for it is reset too.
 */
export const reset = DASHBOARD.RESET;
export const setWalkthroughDashboard = (key?: string, value?: boolean | null) =>
  DASHBOARD.SET_WALKTHROUGH_DASHBOARD({ key, value });
/** The tax number that a gate asked for was saved. */
export const setNpwpUpdate = DASHBOARD.UPDATE_NPWP_SUCCESS;
export const resetNpwpUpdate = DASHBOARD.RESET_UPDATE_NPWP;
