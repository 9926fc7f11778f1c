import type { AppState } from '../../core/state/appState';
import type { CompletionDraft } from './types';

export const selectDraftStatus = (state: AppState) => state.complete.draftStatus;
export const selectIsSuccessComplete = (state: AppState) => state.complete.isSuccessComplete;

/** What the seller has entered since he last handed the data in; empty until then. */
export const selectDraft = (state: AppState) => state.core.data as CompletionDraft;
