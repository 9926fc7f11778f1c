import { useSyncExternalStore } from 'react';
import { Keyboard, TextInput, type HostInstance } from 'react-native';
import { os } from '../app/os';
import { keepInView } from './scrollIntoView';
import { touchStarts } from './touchStarts';

const fieldInUse = () => TextInput.State.currentlyFocusedInput();

/** Keeps the keyboard's field in view. Returns the call that ends it. */
export function followKeyboard() {
  // Android's own pages scroll to the field.
  if (os === 'android') return undefined;
  // The seller may have scrolled away from it, as he has touched the page since.
  let released: HostInstance | null | undefined;
  const endTouches = touchStarts.add(() => {
    released = Keyboard.isVisible() ? fieldInUse() : undefined;
  });
  // An iPhone also tells of each other keyboard that takes the place of the first.
  const listener = Keyboard.addListener('keyboardDidShow', () => {
    const field = fieldInUse();
    if (field && field !== released) keepInView(field);
  });
  return () => {
    endTouches();
    listener.remove();
  };
}

export function onKeyboardHide(hidden: () => void) {
  const listener = Keyboard.addListener('keyboardDidHide', hidden);
  return () => listener.remove();
}

/** Dragging the content puts the keyboard away. */
export const dismissMode = 'on-drag' as const;

function watch(changed: () => void) {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', changed),
    Keyboard.addListener('keyboardDidHide', changed),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}

export const useKeyboardShown = () => useSyncExternalStore(watch, () => Keyboard.isVisible());
