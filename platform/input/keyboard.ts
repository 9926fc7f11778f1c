import { useSyncExternalStore } from 'react';
import { listeners } from '../listeners';
import { coveredHeight, seenPart, watchViewport } from '../views/viewport';
import { touchStarts } from './touchStarts';

/** A keyboard takes far more of the page than an address bar does. */
const KEYBOARD = 150;

/** By then a keyboard is gone whose field was left. */
const GOING_MS = 1000;

/** How high the page is without a keyboard, by its width: a turned phone has another. */
const wholeHeights = new Map<number, number>();

let isShown = false;
let width = 0;
/** The field from which the seller may have scrolled away, as he has touched the page since. */
let released: Element | null = null;

const changes = listeners();
const hides = listeners();

/** Only a screen that is touched has a keyboard, and only a field opens it. */
function fieldInUse() {
  const field = document.activeElement?.closest('input, textarea, iframe') ?? null;
  return matchMedia('(any-pointer: coarse)').matches ? field : null;
}

/**
 * Some browsers cover the page with the keyboard. Others end the page above it, as they also do in
 * half a screen or a smaller window.
 */
function follow() {
  const seen = seenPart();
  const known = wholeHeights.get(seen.width) ?? 0;
  const whole = fieldInUse() ? Math.max(known, seen.height) : seen.height;
  wholeHeights.set(seen.width, whole);

  const wasShown = isShown;
  const isTurned = width !== seen.width;
  width = seen.width;
  isShown = Math.max(coveredHeight(), whole - seen.height) > KEYBOARD;
  if (isShown !== wasShown) changes.notify();
  if (wasShown && !isShown && !isTurned) hides.notify();
  // The pages have their new height then.
  requestAnimationFrame(settle);
}

/** Before it tells of the keyboard, a browser may have moved the whole page up to show the field. */
function settle() {
  const field = isShown ? fieldInUse() : null;
  if (field !== released) field?.scrollIntoView({ block: 'nearest' });
  if (!seenPart().isZoomed) window.scrollTo(0, 0);
}

const checkLeft = () => {
  if (isShown && !fieldInUse()) follow();
};

/** A window that got lower without a keyboard doesn't grow again as its field is left. */
function watchLeaving() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const ending = new AbortController();
  const leave = () => {
    clearTimeout(timer);
    timer = setTimeout(checkLeft, GOING_MS);
  };
  document.addEventListener('focusout', leave, { signal: ending.signal });
  return () => {
    clearTimeout(timer);
    ending.abort();
  };
}

/** Knows of the on-screen keyboard and keeps its field in view. Returns the call that ends it. */
export function followKeyboard() {
  if (!seenPart().height) return undefined;
  follow();
  const ends = [
    watchViewport(follow),
    watchLeaving(),
    touchStarts.add(() => {
      released = isShown ? fieldInUse() : null;
    }),
  ];
  return () => ends.forEach((end) => end());
}

/** Calls back when the on-screen keyboard goes; returns the call that ends it. */
export const onKeyboardHide = hides.add;

/** In a browser any scrolling would count as a drag, also the one that brings the field into view. */
export const dismissMode = 'none' as const;

/** Whether the on-screen keyboard takes a part of the screen. */
export const useKeyboardShown = () =>
  useSyncExternalStore(
    changes.add,
    () => isShown,
    () => false,
  );
