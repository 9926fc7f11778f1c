import { use } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { pressCounts } from './doublePress';
import { JustShown, QuickArea } from './pressPlaces';

type Press = (event: GestureResponderEvent) => void;

/** For all that can be pressed: calls back unless it is the second half of a double press. */
export function usePress(onPress: Press | null | undefined): Press {
  const shown = use(JustShown);
  const area = use(QuickArea);
  return (event) => {
    if (pressCounts(event, shown.current, area)) onPress?.(event);
    // Else a browser would still follow a link.
    else event.preventDefault();
  };
}
