/*
 * Keeps users, events and screen views in the page's own list of reports instead of sending them.
 */
import type { Analytics } from './reporting.types';
import { keepReport } from './reports';

export const analytics: Analytics = {
  setUser: async (id) => keepReport('analytics', 'user', { id }),
  event: async (name, params) => keepReport('analytics', name, params),
  screen: async (screenClass, screenName) =>
    keepReport('analytics', 'screen_view', { screenClass, screenName }),
};
