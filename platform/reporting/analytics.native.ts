/*
 * Passes users, events and screen views on to Firebase Analytics; a screen view goes out as an
 * event named screen_view.
 */
import { getAnalytics, logEvent, setUserId } from '@react-native-firebase/analytics';
import type { Analytics } from './reporting.types';

export const analytics: Analytics = {
  setUser: (id) => setUserId(getAnalytics(), id),
  event: async (name, params) => logEvent(getAnalytics(), name, params),
  screen: async (screenClass, screenName) =>
    logEvent(getAnalytics(), 'screen_view', { screen_class: screenClass, screen_name: screenName }),
};
