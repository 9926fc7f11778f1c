/*
 * Loads what the dashboard shows, on focus and on refresh, and keeps the little that lives outside
 * the store. The page's requests are dispatched together; the hook learns only that the whole set
 * has ended, which it counts in `loads`. The income balance takes its own way, through a use case
 * with callbacks into local state. Access to purchase order financing is asked for apart from
 * both, because it needs a seller id that may come later than the page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { useOnArrival, useOnFocus, useOnOpen } from '../../core/navigation/useOnFocus';
import { analyticsPageView } from '../../core/reporting/analytics';
import { getProfile } from '../../core/session/profile';
import { selectSeller } from '../../core/session/selectors';
import { getTNCStatus } from '../../core/session/terms';
import { useAppDispatch, useAppSelector, type Thunk } from '../../core/state/appState';
import { tryPicturesAgain } from '../../core/state/failedPictures';
import { loadGuard } from '../../core/state/loadGuard';
import { os } from '../../platform/app/os';
import { getSellerAccount } from '../account/actions';
import { GetIncomeBalanceUseCase } from '../disbursement/actions';
import { getDocumentList } from '../documents/actions';
import { getAllowedPoFinancing } from '../loans/actions';
import { getTransactionSummary } from '../orders/actions';
import { setInitialUrl } from '../registration/actions';
import { getEfakturWhitelist } from '../tax/actions';
import {
  getCheckDocument,
  getCmsBanner,
  getCountUnreadNotif,
  getDashboard,
  getLastNotification,
  getLoanEvaluation,
  getOpenInvoices,
  getOpenPurchaseOrders,
  getRatingSeller,
  getSummaryFinancing,
  getSummaryRating,
} from './actions';

/**
 * Called by the e-Faktur whitelist request; in `useHome` only `true` counts.
 */
type OnWhitelist = (isLoaded: boolean) => void;

/** Everything that the page and its prompts show. No request waits for another. */
const loadPage = (onWhitelist: OnWhitelist): Thunk<unknown>[] => [
  getCountUnreadNotif(),
  getTNCStatus(),
  ...(FEATURE_FLAG.API_GET_DASHBOARD ? [getDashboard({})] : []),
  getSellerAccount(),
  getLastNotification(),
  getCmsBanner(),
  getDocumentList({}, 'init'),
  getProfile(),
  getTransactionSummary(),
  getCheckDocument(),
  getRatingSeller(),
  getSummaryRating(),
  getEfakturWhitelist(onWhitelist),
  ...(os === 'android' ? loadFinancing() : []),
];

/**
 * Only Android asks for these. `loadPage` may stand above this constant because it reads it when
 * called, not when the module loads.
 */
const loadFinancing = (): Thunk<unknown>[] => [
  getSummaryFinancing(),
  getOpenPurchaseOrders(),
  getOpenInvoices(),
  getLoanEvaluation(),
];

/** Keeps the dashboard's records current. */
export function useHome() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  // A counter instead of a flag, so a second successful load is a change too: 0, 1, 2.
  const [whitelistLoads, setWhitelistLoads] = useState(0);
  const { loadBalance, ...balance } = useIncomeBalance();
  const [refreshing, setRefreshing] = useState(false);
  const [loads, setLoads] = useState(0);

  // Requests keep the callback of the render that started them, so the count is raised from its
  // current value, not from the one seen then.
  const onWhitelist = (isLoaded: boolean) => {
    if (isLoaded) setWhitelistLoads((count) => count + 1);
  };

  useOnOpen(() => {
    // A link from before the sign-in was followed on the way here: it counts once.
    dispatch(setInitialUrl(''));
    void analyticsPageView('Visit_Seller', { Platform: 'Mobile', status: 'Sudah login' });
  });

  // Runs once per reload, after its slowest request. `allSettled` waits for the failed ones too,
  // so one failure doesn't keep the pictures from being tried again.
  const onEnd = () => {
    setLoads((count) => count + 1);
    tryPicturesAgain();
  };
  const reload = () => {
    const ends = loadPage(onWhitelist).map((request) => dispatch(request));
    void Promise.allSettled(ends).then(onEnd);
  };
  useOnFocus(() => {
    reload();
    void loadBalance();
  });

  // Right after the company's data were handed in the profile comes later than the page.
  const mayFinance = isFocused && sellerId && os === 'android';
  // Does nothing without focus, a seller id or Android, so `refresh` may call it at any time.
  const loadAccess = () => {
    if (mayFinance) void dispatch(getAllowedPoFinancing());
  };
  useOnArrival(loadAccess, mayFinance);

  // The refresh indicator follows the balance alone; the page's requests may still be running when
  // it goes.
  const refresh = async () => {
    setRefreshing(true);
    reload();
    loadAccess();
    await loadBalance();
    setRefreshing(false);
  };
  return {
    balance: { ...balance, reload: () => void loadBalance() },
    /** How often the page's requests have ended, however they ended. */
    loads,
    reload,
    refreshing,
    refresh: () => void refresh(),
    whitelistLoads,
  };
}

/**
 * `amount` is undefined until a first success, and a reply without a balance counts as 0. A
 * failure sets only the flag, so the last amount stays.
 */
function useIncomeBalance() {
  const [amount, setAmount] = useState<number>();
  const [hasFailed, setFailed] = useState(false);
  // Passed as the initializer, so one guard is made and kept across renders. A new one per render
  // couldn't tell an older load from a newer one.
  const [loads] = useState(loadGuard);
  const loadBalance = () => {
    const isLatest = loads.begin();
    return GetIncomeBalanceUseCase.execute({
      onSuccess(income) {
        // An older reply that comes in after a newer load has begun must not replace the amount.
        if (!isLatest()) return;
        setFailed(false);
        setAmount(income.balance ?? 0);
      },
      onError: () => setFailed(true),
    });
  };
  return { amount, setAmount, hasFailed, loadBalance };
}
