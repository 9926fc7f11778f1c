import { configureStore } from '@reduxjs/toolkit';
import { onSignOut, watchSignOut } from '../../core/session/onSignOut';
import { dropSiteCookies } from '../../core/session/siteCookies';
import { bindStore, type AppStore } from '../../core/state/storeReference';
import { config } from '../../platform/app/config';
import { loadedOnce } from '../../platform/timing/loadedOnce';
import { rootReducer, rootReducerOf } from '../rootReducer';
import { laterSlices } from './laterSlices';
import { persist, withRestoring } from './persistence';

/** Builds the one store of a run and makes it known to the code outside the views. */
export function createStore() {
  const remember = laterSlices((more) => store.replaceReducer(withRestoring(rootReducerOf(more))));
  const store = configureStore({
    reducer: withRestoring(rootReducer),
    // Of the usual ones only that for asynchronous actions: the state keeps dates, files and callbacks.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(remember),
    devTools: false,
  });
  // The other slices come before the first screen that reads them.
  const appStore = store as unknown as AppStore;
  bindStore(appStore);
  watchSignOut(appStore);
  onSignOut(dropSiteCookies);
  const restore = loadedOnce(() => persist(store, config('REDUX_PERSIST_KEY')));
  return { store: appStore, restore };
}
