/*
 * Narrows the phone's app states to the three of `AppActivity`, both when asked and at each
 * change.
 */
import { AppState } from 'react-native';
import type { AppActivity, AppStateWatch } from './appState.types';

/**
 * Null or any other status counts as 'active'.
 */
const known = (status: string | null | undefined): AppActivity =>
  status === 'background' || status === 'inactive' ? status : 'active';

export const appState: AppStateWatch = {
  now: () => known(AppState.currentState),
  onChange(callback) {
    const subscription = AppState.addEventListener('change', (status) => callback(known(status)));
    return () => subscription.remove();
  },
};
