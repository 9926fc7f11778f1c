const stop = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

/** Called as a drag ends: a browser still reports a click on what the mouse began and ended over. */
export function swallowClick() {
  const page = globalThis.window;
  page?.addEventListener?.('click', stop, { capture: true });
  setTimeout(() => page?.removeEventListener?.('click', stop, { capture: true }), 0);
}
