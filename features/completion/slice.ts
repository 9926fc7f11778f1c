/*
 * Keeps the state of the company data wizard: the check of the licence number, the lookup lists,
 * the sending of the data, the saved drafts and the documents. Each group of cases is registered
 * on one shared builder, so no action type may be added twice. The requests write their failures
 * to the same message, where the latest replaces the one before. The draft status outlives the
 * resets only when the caller passes it along as the payload.
 */
import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { IDLE } from '../../core/state/requestState';
import { LOGOUT_SUCCESS } from '../../core/state/sharedActions';
import {
  CHECK_NIB_STATE,
  COMPLETE,
  COMPLETE_RESET_STATE,
  DOCUMENT,
  DRAFT,
  RESET_LOCAL,
} from './actionTypes';
import { lookupCases, NO_LOOKUPS } from './lookupCases';
import type { CompleteState } from './types';

/**
 * This adds only the type of the key; the reducer has to be mounted under the same name for the
 * selectors to find it.
 */
declare module '../../core/state/appState' {
  interface AppState {
    complete: CompleteState;
  }
}

type Builder = ActionReducerMapBuilder<CompleteState>;

const initial: CompleteState = {
  ...IDLE,
  message: '',
  nib: false,
  data: [],
  ...NO_LOOKUPS,
  isLoadingComplete: false,
  isSuccessComplete: false,
  isErrorComplete: false,
  isLoadingDraft: false,
  isErrorDraft: false,
  isSuccessSaveDraft: false,
  draftStatus: null,
  document: null,
};

function completionCases(on: Builder) {
  // A start raises the loading flag alone: the error flag and message of an earlier try stay until
  // an outcome or a reset.
  on.addCase(COMPLETE.start, (s) => ({ ...s, isLoadingComplete: true }));
  on.addCase(COMPLETE.success, (s) => ({
    ...s,
    isLoadingComplete: false,
    isErrorComplete: false,
    isSuccessComplete: true,
  }));
  on.addCase(COMPLETE.failure, (s, a) => ({
    ...s,
    isLoadingComplete: false,
    isErrorComplete: true,
    message: a.payload,
  }));
  // Clears the outcome of the sending but keeps the lookups and the register's data. A reset
  // without a payload sets the draft status to null.
  on.addCase(COMPLETE.reset, (s, a) => ({
    ...s,
    isLoadingComplete: false,
    isErrorComplete: false,
    isSuccessComplete: false,
    message: '',
    draftStatus: a.payload ?? null,
  }));
}

function draftCases(on: Builder) {
  on.addCase(DRAFT.start, (s) => ({ ...s, isLoadingDraft: true }));
  on.addCase(DRAFT.success, (s, a) => ({
    ...s,
    isLoadingDraft: false,
    isErrorDraft: false,
    isSuccessSaveDraft: true,
    draftStatus: a.payload ?? null,
  }));
  // The draft status stays as the last successful save left it.
  on.addCase(DRAFT.failure, (s, a) => ({
    ...s,
    isLoadingDraft: false,
    isErrorDraft: true,
    isSuccessSaveDraft: false,
    message: a.payload,
  }));
  // The success flag holds the result dialog open, so it has to fall here for the dialog to close.
  on.addCase(DRAFT.closeModal, (s, a) => ({
    ...s,
    isSuccessSaveDraft: false,
    draftStatus: a.payload ?? null,
  }));
}

export const completeReducer = createReducer(initial, (on) => {
  recordCases(on, CHECK_NIB_STATE, (state: CompleteState) => state, {
    empty: { nib: false },
    // A number that was found without any data still counts as found: nib is true and data an
    // empty object.
    read: (data) => ({ nib: true, data: data ?? {} }),
  });
  lookupCases(on);
  completionCases(on);
  draftCases(on);
  on.addCase(COMPLETE_RESET_STATE, (_, a) => ({ ...initial, draftStatus: a.payload ?? null }));
  on.addCase(RESET_LOCAL, (s, a) => ({
    ...s,
    ...IDLE,
    message: '',
    draftStatus: a.payload ?? null,
  }));
  on.addCase(DOCUMENT.success, (s, a) => ({ ...s, document: a.payload ?? null }));
  on.addCase(DOCUMENT.failure, (s) => ({ ...s, document: null }));
  // What the register knows of one seller's company must not open the next one's wizard.
  on.addCase(LOGOUT_SUCCESS, () => initial);
});
