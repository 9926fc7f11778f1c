import { useEffect } from 'react';
import { navigationRef } from '../../core/navigation/navigation';
import { analyticsLogScreenView, onAnalyticsSignIn } from '../../core/reporting/analytics';
import { crashlyticsLog, onCrashlyticsSignIn, routeLine } from '../../core/reporting/crash';
import { selectUser } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';

function reportScreen() {
  const route = navigationRef.getCurrentRoute();
  if (!route) return;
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
