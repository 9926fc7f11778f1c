import { BackHandler } from 'react-native';
import type { BackKeyHandler } from './backKey.types';

/** Calls back when the phone's back key is pressed while no sheet is open; the newest first. */
export function onBackKey(handle: BackKeyHandler) {
  const listener = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => listener.remove();
}
