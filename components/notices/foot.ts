import { use, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { listeners } from '../../platform/listeners';
import { OwnLayer } from '../presenter/layers';

/** The buttons at the foot of the page, and of each sheet over it. */
const feet = new Set<{ layer: string | undefined; height: number }>();
const watchers = listeners();

/**
 * For the `onLayout` of the buttons at the foot of a page or sheet: notices show above them. Off
 * while another screen covers them.
 */
export function useKeptFoot(isOff = false) {
  const layer = use(OwnLayer);
  const [measured, setMeasured] = useState(0);
  const height = isOff ? 0 : measured;
  useEffect(() => {
    if (!height) return undefined;
    const foot = { layer, height };
    feet.add(foot);
    watchers.tell();
    return () => {
      feet.delete(foot);
      watchers.tell();
    };
  }, [layer, height]);
  return ({ nativeEvent }: LayoutChangeEvent) => setMeasured(nativeEvent.layout.height);
}

/** How high the buttons are of the page, or of one sheet, that came last into view. */
export const useFoot = (layer: string | undefined) =>
  useSyncExternalStore(
    watchers.add,
    () => [...feet].findLast((foot) => foot.layer === layer)?.height ?? 0,
  );
