import { useEffect } from 'react';
import { navigationRef } from '../../core/navigation/navigation';
import { analyticsLogScreenView, onAnalyticsSignIn } from '../../core/reporting/analytics';
import { crashlyticsLog, onCrashlyticsSignIn, routeLine } from '../../core/reporting/crash';
import { selectUser } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { tabRoute } from '../routes';

/** These hold screens, and count as none: for a moment they are open without the one inside. */
const HOLDERS = new Set(['drawer', ...Object.keys(tabRoute)]);

let reported: ReturnType<typeof navigationRef.getCurrentRoute>;

/** The navigation kit tells of a change in several steps. */
function reportScreen() {
  const route = navigationRef.getCurrentRoute();
  if (!route || HOLDERS.has(route.name)) return;
  if (route.key === reported?.key && route.params === reported.params) return;
  reported = route;
  crashlyticsLog(routeLine(route));
  void analyticsLogScreenView(route.name, route.name);
}

/** Tells the reporting services who uses the app and which screens open. */
export function useReporting() {
  const user = useAppSelector(selectUser);
  useEffect(() => {
    void onCrashlyticsSignIn(user);
    void onAnalyticsSignIn(user);
  }, [user]);
  useEffect(() => navigationRef.addListener('state', reportScreen), []);
}
