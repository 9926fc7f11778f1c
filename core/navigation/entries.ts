import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

const screens = new Set<string>();

/**
 * While the seller has something entered on this screen, a message about another record leaves it
 * open and opens on top, as it always does over a form. A screen without it turns to the other record.
 */
export function useEntries(hasEntries: boolean) {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!hasEntries || !key) return undefined;
    screens.add(key);
    return () => void screens.delete(key);
  }, [hasEntries, key]);
}

/** Whether the seller has something entered on the screen with this key. */
export const holdsEntries = (key: string) => screens.has(key);
