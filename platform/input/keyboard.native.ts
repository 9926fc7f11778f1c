import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

export function onKeyboardHide(hidden: () => void) {
  const listener = Keyboard.addListener('keyboardDidHide', hidden);
  return () => listener.remove();
}

function watch(changed: () => void) {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', changed),
    Keyboard.addListener('keyboardDidHide', changed),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}

export const useKeyboardShown = () => useSyncExternalStore(watch, () => Keyboard.isVisible());
