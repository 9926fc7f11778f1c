import type { Store } from '@reduxjs/toolkit';
import type { AppState, Dispatch } from './appState';

export type AppStore = Omit<Store<AppState>, 'dispatch'> & { dispatch: Dispatch };

let current: AppStore | undefined;

/** Called once, by the module that builds the store. */
export function bindStore(store: AppStore) {
  current = store;
}

/**
 * The store for code outside the views (requests, push, reporting). The store's own modules
 * import that code, so it can only ask for the store when it runs.
 */
export function appStore(): AppStore {
  if (!current) throw new Error('The store is read before it exists');
  return current;
}
