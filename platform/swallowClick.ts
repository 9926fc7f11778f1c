const PRESS_AREA = 'button, a, input, textarea, label, [role], [tabindex]';
const DOUBLE_PRESS_MS = 300;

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

/**
 * Keeps the second click of a double press from whatever the first one has brought up under it: a
 * sheet, another screen, the next page of a form.
 */
export function swallowStrayClicks() {
  let last: { area: Element | null; at: number } = { area: null, at: 0 };
  globalThis.document?.addEventListener(
    'click',
    (event) => {
      const area = event.target instanceof Element ? event.target.closest(PRESS_AREA) : null;
      const isDouble = event.detail > 1 && event.timeStamp - last.at < DOUBLE_PRESS_MS;
      if (isDouble && area !== last.area) {
        stop(event);
        // It has marked the word under it.
        getSelection()?.removeAllRanges();
      } else last = { area, at: event.timeStamp };
    },
    { capture: true },
  );
}
