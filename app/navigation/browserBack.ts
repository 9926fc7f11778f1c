import { hasLayer, pressLayer, watchLayers } from '../../components/presenter/layers';
import { goingBack, reopenLeft } from '../../core/navigation/leftScreens';
import { nav, navigationRef } from '../../core/navigation/navigation';
import { onSignOut } from '../../core/session/onSignOut';
import { pressEscapeKey } from '../../platform/input/escapeKey';
import type { BackAnswers } from '../../platform/web/browserBack.types';

type Stack = { routes: readonly { state?: object }[]; history?: readonly unknown[] };

/** How many times the screens can go back. Tabs keep a history of their own. */
const stepsIn = ({ routes, history = routes }: Stack): number =>
  routes.reduce(
    (steps, { state }) => steps + (state ? stepsIn(state as Stack) : 0),
    history.length - 1,
  );

function closeScreen() {
  if (pressEscapeKey()) return true;
  // A screen that a link opened has the way to the tabs in its title bar only.
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  nav.goBack();
  return true;
}

/** What the browser's back button finds to close. */
export const backAnswers: BackAnswers = {
  steps() {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return (state ? stepsIn(state) : 0) + (hasLayer() ? 1 : 0);
  },
  onChange(callback) {
    watchLayers(callback);
    navigationRef.addListener('state', callback);
  },
  onSignOut,
  pressLayer,
  goBack: () => goingBack(closeScreen),
  goForward: reopenLeft,
};
