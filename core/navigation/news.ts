import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { useViewStore, viewStore } from '../state/viewStore';

/** How often messages have led to a screen that was open, by its key. */
const counts = viewStore<Record<string, number>>({});

/** A message has led to the open screen with this key: what it has loaded, it loads again. */
export const tellNews = (key: string) => counts.set({ [key]: (counts.get()[key] ?? 0) + 1 });

/** Changes with each message that leads to the view's screen. */
export function useNews() {
  // What lies outside all screens hears of none.
  const key = use(NavigationRouteContext)?.key ?? '';
  return useViewStore(counts, (all) => all[key] ?? 0);
}
