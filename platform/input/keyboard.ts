import { useSyncExternalStore } from 'react';
import { coveredHeight, viewport, watchViewport } from '../views/viewport';

/** A keyboard takes far more of the page than an address bar does. */
const KEYBOARD = 150;

/** Calls back when the on-screen keyboard goes; returns the call that ends it. */
export function onKeyboardHide(hidden: () => void) {
  let height = viewport()?.height ?? 0;
  return watchViewport(() => {
    const next = viewport()?.height ?? 0;
    if (next - height > KEYBOARD) hidden();
    height = next;
  });
}

/** Whether the on-screen keyboard covers a part of the screen. */
export const useKeyboardShown = () =>
  useSyncExternalStore(
    watchViewport,
    () => coveredHeight() > KEYBOARD,
    () => false,
  );
