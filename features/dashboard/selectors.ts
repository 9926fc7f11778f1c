/*
 * Reads single fields of the dashboard state for the screens. Each selector returns the stored
 * value itself, without a copy or a default, so its result changes only when the reducer replaces
 * that field.
 */
import type { AppState } from '../../core/state/appState';

export const selectIsDashboardLoading = (state: AppState) => state.dashboard.isLoading;
export const selectDashboardData = (state: AppState) => state.dashboard.data;
export const selectLastNotification = (state: AppState) => state.dashboard.notification;
/**
 * Null and 0 differ here: a reader has to handle the time before the first count.
 */
export const selectNotifCount = (state: AppState) => state.dashboard.notifCount;
export const selectTerms = (state: AppState) => state.dashboard.tnc;
/**
 * Both banner lists are null before the first success and arrays after it, even if the answer has
 * none.
 */
export const selectLeftBanners = (state: AppState) => state.dashboard.cmsLeftBanner;
export const selectRightBanners = (state: AppState) => state.dashboard.cmsRightBanner;
export const selectDashboardWalkthrough = (state: AppState) => state.dashboard.walkthrough;
export const selectIsNpwpUpdated = (state: AppState) => state.dashboard.isNpwpUpdated;
export const selectFinancingDocuments = (state: AppState) => state.dashboard.document;
export const selectSummaryFinancing = (state: AppState) => state.dashboard.summaryFinancing;
export const selectLoanEvaluation = (state: AppState) => state.dashboard.evaluationLoan;
export const selectSellerRating = (state: AppState) => state.dashboard.ratingSeller;
export const selectSummaryRating = (state: AppState) => state.dashboard.summaryRating;
