import { configureStore } from '@reduxjs/toolkit';
import { onSignOut, watchSignOut } from '../../core/session/onSignOut';
import { dropSiteCookies } from '../../core/session/siteCookies';
import { bindStore, type AppStore } from '../../core/state/storeReference';
import { config } from '../../platform/config';
import { rootReducer } from '../rootReducer';
import { persist, withRestoring } from './persistence';

/** Builds the one store of a run and makes it known to the code outside the views. */
export function createStore() {
  const store = configureStore({
    reducer: withRestoring(rootReducer),
    // Only the middleware for asynchronous actions: the state keeps dates, files and callbacks.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
    devTools: false,
  });
  const appStore: AppStore = store;
  bindStore(appStore);
  watchSignOut(appStore);
  onSignOut(dropSiteCookies);
  return { store: appStore, restored: persist(store, config('REDUX_PERSIST_KEY')) };
}
