import type { AppState } from '../../core/state/appState';
import type { CompletionDraft } from './types';

export const selectDraftStatus = (state: AppState) => state.complete.draftStatus;
export const selectIsSuccessComplete = (state: AppState) => state.complete.isSuccessComplete;

const NOTHING: CompletionDraft = {};

/**
 * What the seller has entered since he last handed the data in; empty until then. A first draft has been
 * handed in once the marketplace has a company: on another device, or by a version that kept it.
 */
export const selectDraft = ({ core }: AppState): CompletionDraft =>
  core.statComplete && !core.isCorrection ? NOTHING : core.data;
