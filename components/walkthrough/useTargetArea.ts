import { useEffect, useState, type RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { measureInFrame } from '../../platform/views/frame';
import type { Area } from './placeBubble';

const LOOK_MS = 100;

const isSame = (a: Area | undefined, b: Area) =>
  a?.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;

/**
 * Where the view is. It is looked up again and again: pages scroll to a step
 * while its bubble already shows, and sheets slide in with their target.
 */
export function useTargetArea(target: RefObject<HostInstance | null>) {
  const [area, setArea] = useState<Area>();
  useEffect(() => {
    const look = () => {
      if (!target.current) return;
      measureInFrame(target.current, (x, y, width, height) => {
        const now = { x, y, width, height };
        setArea((last) => (isSame(last, now) ? last : now));
      });
    };
    look();
    const timer = setInterval(look, LOOK_MS);
    return () => clearInterval(timer);
  }, [target]);
  return area;
}
