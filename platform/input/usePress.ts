import { use } from 'react';
import { pressCounts, type PressEvent } from './doublePress';
import { JustShown, QuickArea } from './pressPlaces';

/** For all that can be pressed: calls back unless it is the second half of a double press. */
export function usePress<Event extends PressEvent>(
  onPress: ((event: Event) => void) | null | undefined,
): (event: Event) => void {
  const shown = use(JustShown);
  const area = use(QuickArea);
  return (event) => {
    if (pressCounts(event, shown.current, area)) onPress?.(event);
    // Else a browser would still follow a link.
    else event.preventDefault();
  };
}
