/*
 * Wraps a part of the screen and shows the current bubble on it when the bubble's `at` names this
 * stop. It scrolls there first and shows the bubble after a pause.
 */
import { use, useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type HostInstance } from 'react-native';
import { TooltipWalkthrough } from '../../../components/walkthrough/TooltipWalkthrough';
import { scrollIntoView } from '../../../platform/scrollIntoView';
import type { Stop } from './tours';
import { ShownBubble } from './useShipmentTours';

/**
 * Milliseconds that the scrolling gets before the bubble opens.
 */
const WAY = 500;

/** A part of the screen that a bubble may explain, once it has come into view. */
export function TourStop({ at, children }: { at: Stop; children: ReactNode }) {
  const bubble = use(ShownBubble);
  const place = useRef<HostInstance>(null);
  const [isThere, setThere] = useState(false);
  const isNext = bubble?.at === at;
  useEffect(() => {
    if (!isNext) return undefined;
    if (place.current) scrollIntoView(place.current);
    const timer = setTimeout(() => setThere(true), WAY);
    // Resets the stop too, so a later return waits for the scrolling again.
    return () => {
      clearTimeout(timer);
      setThere(false);
    };
  }, [isNext]);
  // `collapsable={false}` keeps the native view, which the ref needs for scrolling.
  return (
    <View ref={place} collapsable={false}>
      <TooltipWalkthrough {...(isNext ? bubble : undefined)} visible={isNext && isThere}>
        {children}
      </TooltipWalkthrough>
    </View>
  );
}
