import { use, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { listeners } from '../../platform/listeners';
import { OwnLayer } from '../presenter/layers';

/** The buttons at the foot of the page, and of each sheet over it. */
const feet = new Set<{ layer: string | undefined; height: number }>();
const subscribers = listeners();

/** Notices show above what lies at the foot of a page or sheet, so high. */
export function useFootHeight(height: number) {
  const layer = use(OwnLayer);
  useEffect(() => {
    if (!height) return undefined;
    const foot = { layer, height };
    feet.add(foot);
    subscribers.notify();
    return () => {
      feet.delete(foot);
      subscribers.notify();
    };
  }, [layer, height]);
}

type KeptFoot = {
  /** While another screen covers them. */
  isOff?: boolean;
  /** What lies between them and the lower edge. */
  beneath?: number;
};

/** For the `onLayout` of the buttons at the foot of a page or sheet. */
export function useKeptFoot({ isOff = false, beneath = 0 }: KeptFoot = {}) {
  const [measured, setMeasured] = useState(0);
  useFootHeight(isOff || !measured ? 0 : measured + beneath);
  return ({ nativeEvent }: LayoutChangeEvent) => setMeasured(nativeEvent.layout.height);
}

/** How high the buttons reach on the page, or in one sheet. */
export const useFoot = (layer: string | undefined) =>
  useSyncExternalStore(subscribers.add, () =>
    Math.max(0, ...[...feet].filter((foot) => foot.layer === layer).map(({ height }) => height)),
  );
