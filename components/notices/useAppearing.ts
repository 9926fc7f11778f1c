import { useEffect } from 'react';
import { Animated } from 'react-native';
import { runsNatively } from '../../platform/views/motion';

/** Fades a notice in. One that moves to another sheet meanwhile goes on from where it was. */
export function useAppearing(appear: Animated.Value) {
  useEffect(() => {
    Animated.timing(appear, { toValue: 1, duration: 200, useNativeDriver: runsNatively }).start();
  }, [appear]);
}
