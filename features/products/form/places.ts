import type { HostInstance } from 'react-native';
import { scrollIntoView } from '../../../platform/input/scrollIntoView';

/** Parts of the page that have no field of a form. */
const PLACES = ['category', 'photos', 'price', 'tkdn', 'tax'] as const;

export type Place = (typeof PLACES)[number];
type Mark = { ref: (view: HostInstance | null) => void };

/** Where they are: `<View {...places.marks.tax}>` is what `places.show('tax')` scrolls to. */
export function pagePlaces() {
  const views = new Map<Place, HostInstance | null>();
  const mark = (place: Place): Mark => ({ ref: (view) => void views.set(place, view) });
  return {
    marks: Object.fromEntries(PLACES.map((place) => [place, mark(place)])) as Record<Place, Mark>,
    show(place: Place) {
      const view = views.get(place);
      if (view) scrollIntoView(view);
    },
  };
}

export type Places = ReturnType<typeof pagePlaces>;
