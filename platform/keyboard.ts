import { useSyncExternalStore } from 'react';

/** A keyboard takes far more of the page than an address bar does. */
const KEYBOARD = 150;

/** Calls back when the on-screen keyboard goes; returns the call that ends it. */
export function onKeyboardHide(hidden: () => void) {
  const viewport = globalThis.window?.visualViewport;
  let height = viewport?.height ?? 0;
  const resized = () => {
    const next = viewport?.height ?? 0;
    if (next - height > KEYBOARD) hidden();
    height = next;
  };
  viewport?.addEventListener('resize', resized);
  return () => viewport?.removeEventListener('resize', resized);
}

function watch(changed: () => void) {
  const viewport = globalThis.window?.visualViewport;
  viewport?.addEventListener('resize', changed);
  return () => viewport?.removeEventListener('resize', changed);
}

function isShown() {
  const height = globalThis.window?.visualViewport?.height;
  return height !== undefined && window.innerHeight - height > KEYBOARD;
}

/** Whether the on-screen keyboard covers a part of the screen. */
export const useKeyboardShown = () => useSyncExternalStore(watch, isShown, () => false);
