import { useEffect, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { listeners } from '../../platform/listeners';
import type { Panel } from './placeNotices';

/** The panel of each sheet and dialog that shows. */
const panels = new Map<string, Panel>();
const subscribers = listeners();

/** For the `onLayout` of a sheet's or dialog's panel: notices show above it. */
export function useKeptPanel(layer: string, isCentred = false) {
  useEffect(
    () => () => {
      panels.delete(layer);
      subscribers.notify();
    },
    [layer],
  );
  return ({ nativeEvent }: LayoutChangeEvent) => {
    panels.set(layer, { height: nativeEvent.layout.height, isCentred });
    subscribers.notify();
  };
}

export const usePanel = (layer = '') =>
  useSyncExternalStore(subscribers.add, () => panels.get(layer));
