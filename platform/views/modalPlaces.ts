import { listeners } from '../listeners';

/** What a modal is over: the page, or another modal by its id. */
export type Place = { over: string; isOpen: boolean };

/** Modals that should show, in their order, and those that the system shows or is still closing. */
let wanted: readonly Place[] = [];
let shown: readonly { place: Place }[] = [];
const watchers = listeners();

export const watchPlaces = watchers.add;

/** Both return the call that ends it. */
export function want(place: Place) {
  wanted = [...wanted, place];
  watchers.notify();
  return () => {
    wanted = wanted.filter((other) => other !== place);
    watchers.notify();
  };
}

export function show(place: Place) {
  // It may show again before the last time is over.
  const time = { place };
  shown = [...shown, time];
  watchers.notify();
  return () => {
    shown = shown.filter((other) => other !== time);
    watchers.notify();
  };
}

export const isCovered = (id: string) => shown.some(({ place }) => place.over === id);

export const isNext = (place: Place) =>
  !isCovered(place.over) && wanted.find(({ over }) => over === place.over) === place;

export const isAnyLeaving = () => shown.some(({ place }) => !place.isOpen);
