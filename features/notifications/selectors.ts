/*
 * Reads single parts of the notification state. Each selector returns what the store already holds
 * and builds no new object, so a component redraws only when its own part has changed.
 */
import type { AppState } from '../../core/state/appState';

/** The two lists, each with its paging. */
export const selectTransactionNotifs = (state: AppState) => state.notificationCenter.transaction;
export const selectUpdateNotifs = (state: AppState) => state.notificationCenter.update;
export const selectIsNotifLoading = (state: AppState) => state.notificationCenter.isLoading;
export const selectIsNotifError = (state: AppState) => state.notificationCenter.isError;
export const selectNotifMessage = (state: AppState) => state.notificationCenter.message;
/**
 * True after a successful marking of all, until a page is loaded again.
 */
export const selectHasMarkedAll = (state: AppState) => state.notificationCenter.isSuccessMarkAll;
export const selectUnreadTransactions = (state: AppState) => state.notificationCenter.unReadTrx;
export const selectUnreadUpdates = (state: AppState) => state.notificationCenter.unReadUpdate;
