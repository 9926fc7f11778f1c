import { useEffect, useRef } from 'react';

/** Nobody has read a sheet or dialog by then. */
const UNREAD_MS = 300;

let changes = 0;
let unreadUntil = -Infinity;

/**
 * Says that another screen or step of a form shows, or that a sheet or dialog has opened or closed:
 * presses that were on their way to what showed before don't count.
 */
export function viewChanged(isNewLayer = false) {
  changes += 1;
  unreadUntil = performance.now() + (isNewLayer ? UNREAD_MS : 0);
}

/** The same for a form, sheet or card in steps; it gets the step that shows. */
export function useShownStep(step: unknown) {
  const last = useRef(step);
  useEffect(() => {
    if (step !== last.current) viewChanged();
    last.current = step;
  }, [step]);
}

/** Tells one view from the next. */
export const shownView = () => changes;

/** Whether a finger that came down then can't have read what is under it. */
export const isUnread = (began: number) => began < unreadUntil;
