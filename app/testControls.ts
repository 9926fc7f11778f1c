import { nav, navigationRef } from '../core/navigation/navigation';
import { LOGIN_STATE } from '../core/session/actions';
import type { AppStore } from '../core/state/storeReference';
import { isTestBuild } from '../platform/app/config';
import { privateRoute } from './routes';

/** What browser tests reach from the page. The real app has none of it. */
export function offerTestControls(store: AppStore) {
  if (!isTestBuild) return;
  const testControls = {
    signIn: (token: string) => void store.dispatch(LOGIN_STATE.SUCCESS({ token })),
    screen: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined),
    /** The keys of all that a signed-in seller can open. */
    screens: () => Object.keys(privateRoute),
    /** For a screen that another feature will lead to, or that is far away. */
    open: nav.navigate,
  };
  Object.assign(globalThis, { testControls });
}
