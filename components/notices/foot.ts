import { useEffect, useSyncExternalStore } from 'react';
import { listeners } from '../../platform/listeners';

const feet = new Set<{ height: number }>();
const watchers = listeners();

/** Keeps the buttons at a page's foot free: notices show above them. */
export function useKeptFoot(height: number) {
  useEffect(() => {
    if (!height) return undefined;
    const foot = { height };
    feet.add(foot);
    watchers.tell();
    return () => {
      feet.delete(foot);
      watchers.tell();
    };
  }, [height]);
}

/** The foot of the page that came last into view. */
export const useFoot = () =>
  useSyncExternalStore(watchers.add, () => [...feet].at(-1)?.height ?? 0);
