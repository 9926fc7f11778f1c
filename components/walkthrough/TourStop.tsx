import { createContext, use, useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type HostInstance } from 'react-native';
import { scrollIntoView } from '../../platform/input/scrollIntoView';
import { TooltipWalkthrough, type TooltipWalkthroughProps } from './TooltipWalkthrough';

/** The one bubble that explains a part of the screen now; `at` names the `TourStop` there. */
export const ShownBubble = createContext<(TooltipWalkthroughProps & { at: string }) | undefined>(
  undefined,
);

const WAY = 500;

type TourStopProps = {
  at: string;
  /** How long the bubble waits before it shows, in ms. */
  pause?: number;
  children: ReactNode;
};

/** A part of the screen that a bubble may explain, once it has come into view. */
export function TourStop({ at, pause = WAY, children }: TourStopProps) {
  const bubble = use(ShownBubble);
  const place = useRef<HostInstance>(null);
  const [isThere, setThere] = useState(false);
  const isNext = bubble?.at === at;
  useEffect(() => {
    if (!isNext) return undefined;
    if (place.current) scrollIntoView(place.current);
    const timer = setTimeout(() => setThere(true), pause);
    return () => {
      clearTimeout(timer);
      setThere(false);
    };
  }, [isNext, pause]);
  return (
    <View ref={place} collapsable={false}>
      <TooltipWalkthrough {...(isNext ? bubble : undefined)} visible={isNext && isThere}>
        {children}
      </TooltipWalkthrough>
    </View>
  );
}
