import { createContext, useEffect, useId, useRef, type ReactNode, type RefObject } from 'react';
import { viewLeft, type Shown } from './doublePress';

const ALWAYS: Shown = { at: -Infinity, anywhereMs: 0, samePlaceMs: 0 };

/** The sheet, dialog or screen around a view. */
export const JustShown = createContext<RefObject<Shown>>({ current: ALWAYS });

/** The area for quick presses around a view. */
export const QuickArea = createContext<string | undefined>(undefined);

type QuickPressesProps = {
  /** Of views that come up one after the other, such as a walkthrough's steps: they are one area. */
  name?: 'walkthrough' | 'retry';
  children: ReactNode;
};

/**
 * Around what is made for quick presses, such as "+" and "-": the second one counts, too, if the
 * first was in the same area.
 */
export function QuickPresses({ name, children }: QuickPressesProps) {
  const id = useId();
  return <QuickArea value={name ?? id}>{children}</QuickArea>;
}

type FreshProps = { isOpen?: boolean; children: ReactNode };

/** Around a sheet, dialog or hint: no finger counts in its first moments. */
export const FreshLayer = ({ isOpen = true, children }: FreshProps) => (
  <Fresh isOpen={isOpen} anywhereMs={300} samePlaceMs={0}>
    {children}
  </Fresh>
);

/** Around a screen: for half a second, once it has slid in, no finger counts where the last press was. */
export const FreshScreen = ({ children }: FreshProps) => (
  <Fresh isOpen anywhereMs={0} samePlaceMs={700}>
    {children}
  </Fresh>
);

function Fresh({ isOpen, children, ...unread }: FreshProps & Omit<Shown, 'at'>) {
  const { anywhereMs, samePlaceMs } = unread;
  const shown = useRef<Shown>({ at: Infinity, anywhereMs, samePlaceMs });
  useEffect(() => {
    if (!isOpen) return undefined;
    // The frame after this one has been drawn.
    requestAnimationFrame(() =>
      setTimeout(() => {
        shown.current = { at: performance.now(), anywhereMs, samePlaceMs };
      }),
    );
    return () => {
      // As it fades away, a finger may still find its buttons.
      shown.current = { at: Infinity, anywhereMs, samePlaceMs };
      viewLeft();
    };
  }, [isOpen, anywhereMs, samePlaceMs]);
  return <JustShown value={shown}>{children}</JustShown>;
}
