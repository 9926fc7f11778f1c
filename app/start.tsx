import { LogBox } from 'react-native';
import type { AppStore } from '../core/state/storeReference';
import { noop } from '../foundation/values';
import { answerPageKeys } from '../platform/input/pageKeys';
import { push } from '../platform/push/push';
import { limitIdleWait } from '../platform/timing/idleWait';
import { keepHiddenLayout } from '../platform/views/hiddenLayout';
import { splash } from '../platform/views/splash';
import { answerBrowserBack } from '../platform/web/browserBack';
import { prepareClients } from '../services/http/api';
import { Root } from './Root';
import { backAnswers } from './navigation/browserBack';
import { onFirestoreNotificaiton } from './push/notices';
import { createStore } from './store/store';
import { offerTestControls } from './testControls';

/** Builds the app's one store and returns the view that runs on it. */
export function start() {
  // Screens hand each other callbacks, which the navigation kit warns of each time.
  LogBox.ignoreAllLogs();
  splash.keep();
  answerPageKeys();
  answerBrowserBack(backAnswers);
  keepHiddenLayout();
  limitIdleWait();
  const { store, restore } = createStore();
  // Beside the first rendering. One that fails is tried again there.
  restore().catch(noop);
  prepareClients(() => install(store));
  // Also while no window shows: only the system's tray may be used there.
  push.onBackground(onFirestoreNotificaiton);
  offerTestControls(store);
  return function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
    // The system may start the app only to deliver a message: then there is no window.
    return isHeadless ? null : <Root store={store} restore={restore} />;
  };
}

const install = async (store: AppStore) =>
  (await import('./interceptors')).installInterceptors(store);
