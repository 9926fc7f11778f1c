/*
 * Passes the phone's own event for a hidden keyboard on to a callback, until the returned call
 * removes the listener.
 */
import { Keyboard } from 'react-native';

export function onKeyboardHide(hidden: () => void) {
  const listener = Keyboard.addListener('keyboardDidHide', hidden);
  return () => listener.remove();
}
