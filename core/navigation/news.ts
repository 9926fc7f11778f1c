import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { useViewStore, viewStore } from '../state/viewStore';

/**
 * How often messages have led to a screen that was open, or the seller has come back to it after a
 * long time outside the app, by its key.
 */
const counts = viewStore<Record<string, number>>({});

/** What the open screen with this key has loaded may be old: it loads again. What was typed stays. */
export const tellNews = (key: string) => counts.set({ [key]: (counts.get()[key] ?? 0) + 1 });

/** Changes each time that the view's screen hears of news. */
export function useNews() {
  // What lies outside all screens hears of none.
  const key = use(NavigationRouteContext)?.key ?? '';
  return useViewStore(counts, (all) => all[key] ?? 0);
}
