import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '../../platform/input/backKey';
import type { BackKeyHandler } from '../../platform/input/backKey.types';

/**
 * What the back key does while this screen is on top; true keeps the screen open. Sheets close by
 * themselves and aren't asked about here.
 */
export function useBackKey(handle: BackKeyHandler) {
  const isOnTop = useIsFocused();
  const press = useEffectEvent(handle);
  useEffect(() => (isOnTop ? onBackKey(() => press()) : undefined), [isOnTop]);
}
