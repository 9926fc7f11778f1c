/*
 * Holds the state of the e-Faktur feature: one record for each request, the chosen sorting and the
 * list of admitted sellers. recordCases wires the plain requests, each to its own part of the
 * state, while sorting and the admission list have cases written out because they keep earlier
 * values through a reload or a failure. Screens read the result through selectors.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { IDLE, idleRecord } from '../../core/state/requestState';
import type { NsfpStatusCount, NsfpStatusGroup, Sertel } from '../../services/types/tax';
import * as TAX from './actionTypes';
import { DEFAULT_FILTER } from './sorting';
import type { SellerNpwp } from './types';

const NO_ANSWER = { ...IDLE, message: '' };
/**
 * prevIndex is the last sorting that loaded; index may be ahead of it while a request runs.
 */
const NO_SORTING = { index: -1, prevIndex: -1, isLoading: false };

/** Electronic tax invoices (e-Faktur) and their serial numbers (NSFP). */
const initial = {
  addNsfp: NO_ANSWER,
  deleteNsfp: NO_ANSWER,
  cancelNsfp: NO_ANSWER,
  deactivate: NO_ANSWER,
  download: NO_ANSWER,
  /** The certificate that signs the invoices. */
  sertel: idleRecord<Sertel>({}),
  status: { ...idleRecord<NsfpStatusCount[]>([]), isOutOfStock: false },
  npwp: idleRecord<SellerNpwp>({}),
  /** The code with which the buyer agrees to a cancellation. */
  voucher: idleRecord(''),
  search: idleRecord<NsfpStatusGroup[]>([]),
  /** The number list's sorting, by its place in `filterList`; -1 for none. */
  filterNsfp: NO_SORTING,
  filterList: DEFAULT_FILTER,
  /** The sellers who may use e-Faktur; "all" means everybody. */
  whitelist_efaktur: { isSuccess: false, isError: false, message: '', data: [] as string[] },
};

/**
 * Merges `tax` into the shared state type, so selectors can read it without the core importing
 * this feature. It affects types alone: the reducer has to be mounted under the same key.
 */
declare module '../../core/state/appState' {
  interface AppState {
    tax: typeof initial;
  }
}

export const taxReducer = createReducer(initial, (on) => {
  // For the five requests that store no data; they pass no `read`.
  const afresh = { empty: NO_ANSWER, startsEmpty: true };
  recordCases(on, TAX.ADD_NFSP, (state) => state.addNsfp, afresh);
  recordCases(on, TAX.DELETE_NSFP, (state) => state.deleteNsfp, afresh);
  recordCases(on, TAX.CANCEL_NSFP, (state) => state.cancelNsfp, afresh);
  recordCases(on, TAX.DEACTIVATE, (state) => state.deactivate, afresh);
  recordCases(on, TAX.DOWNLOAD_NSFP, (state) => state.download, afresh);
  // The payload itself is the data here, as it is for the search; the certificate and the tax
  // number unwrap a `data` field.
  recordCases(on, TAX.VOUCHER, (state) => state.voucher, {
    empty: initial.voucher,
    startsEmpty: true,
    read: (data) => ({ data }),
  });
  recordCases(on, TAX.SEARCH, (state) => state.search, {
    empty: initial.search,
    startsEmpty: true,
    read: (data) => ({ data }),
  });

  // An answer without data becomes an empty object, so the certificate card can read its fields
  // without a check.
  recordCases(on, TAX.SERTEL, (state) => state.sertel, {
    read: ({ data }) => ({ data: data ?? {}, message: '' }),
  });
  on.addCase(TAX.SERTEL_RESET, (state) => {
    state.sertel = initial.sertel;
  });
  recordCases(on, TAX.NPWP, (state) => state.npwp, {
    read: ({ data }) => ({ data: data ?? {} }),
  });
  recordCases(on, TAX.STATUS, (state) => state.status, {
    read: ({ data, isOutOfStock }) => ({ data, isOutOfStock }),
  });
  // Clears the alert's flag and leaves the counts, which the tabs still show.
  on.addCase(TAX.NSFP_STOCK_RESET, ({ status }) => {
    status.isOutOfStock = false;
  });

  // With sorting 2 loaded, choosing 0 gives index 0 and prevIndex 2. Success moves prevIndex to 0;
  // failure puts index back to 2, or to -1 if nothing had been sorted before.
  on.addCase(TAX.FILTER.start, ({ filterNsfp }, { payload }) => {
    Object.assign(filterNsfp, { index: payload, isLoading: true });
  });
  on.addCase(TAX.FILTER.success, ({ filterNsfp }) => {
    Object.assign(filterNsfp, { prevIndex: filterNsfp.index, isLoading: false });
  });
  on.addCase(TAX.FILTER.failure, ({ filterNsfp }) => {
    Object.assign(filterNsfp, { index: filterNsfp.prevIndex, isLoading: false });
  });
  on.addCase(TAX.FILTER.reset, (state) => {
    state.filterNsfp = NO_SORTING;
  });
  on.addCase(TAX.FILTER_LIST, (state, { payload }) => {
    state.filterList = payload;
  });

  // Start and failure leave `data` alone, so sellers already admitted stay so during a reload.
  // Before the first success the list is empty and admits nobody.
  on.addCase(TAX.WHITELIST_EFAKTUR.start, ({ whitelist_efaktur }) => {
    Object.assign(whitelist_efaktur, { isSuccess: false, isError: false });
  });
  on.addCase(TAX.WHITELIST_EFAKTUR.success, (state, { payload }) => {
    state.whitelist_efaktur = { isSuccess: true, isError: false, message: '', data: payload };
  });
  on.addCase(TAX.WHITELIST_EFAKTUR.failure, ({ whitelist_efaktur }, { payload }) => {
    Object.assign(whitelist_efaktur, { isSuccess: false, isError: true, message: payload });
  });
});
