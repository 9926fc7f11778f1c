const stop = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

const stopSecond = (event: MouseEvent) => {
  if (event.detail > 1) stop(event);
};

function listen(listener: (event: MouseEvent) => void, ms: number) {
  const page = globalThis.window;
  page?.addEventListener?.('click', listener, { capture: true });
  setTimeout(() => page?.removeEventListener?.('click', listener, { capture: true }), ms);
}

/** Called as a drag ends: a browser still reports a click on what the mouse began and ended over. */
export const swallowClick = () => listen(stop, 0);

/** Keeps the second click of a double press from whatever the first one has brought up. */
export const swallowSecondClick = (ms: number) => listen(stopSecond, ms);
