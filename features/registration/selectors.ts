import type { AppState } from '../../core/state/appState';

/** The link that arrived before the sign-in; '' when there was none. */
export const selectInitialUrl = (state: AppState) => state.register.initialUrl;
