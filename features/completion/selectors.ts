import type { AppState } from '../../core/state/appState';

export const selectDraftStatus = (state: AppState) => state.complete.draftStatus;
export const selectIsSuccessComplete = (state: AppState) => state.complete.isSuccessComplete;
