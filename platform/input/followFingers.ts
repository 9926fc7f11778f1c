import { beginTouch, cancelTouch, endTouch, forgetTouch, isSecondTouch } from './doublePress';
import { touchStarts } from './touchStarts';

const spotOf = ({ clientX, clientY, timeStamp }: PointerEvent) => ({
  x: clientX,
  y: clientY,
  at: timeStamp,
});

/** Further fingers share the lot of the first; a mouse's clicks are counted by the browser. */
const ofFinger = (tell: (event: PointerEvent) => void) => (event: PointerEvent) => {
  if (event.pointerType === 'mouse') cancelTouch();
  else if (event.isPrimary) tell(event);
};

const beginPress = ofFinger((event) => beginTouch(spotOf(event)));

const FOLLOWED = {
  pointerdown(event: PointerEvent) {
    beginPress(event);
    touchStarts.notify();
  },
  pointerup: ofFinger((event) => endTouch(spotOf(event))),
  pointercancel: ofFinger(cancelTouch),
  click: forgetTouch,
  mousedown: keepFocus,
};

/** By its fingers a double press is known. Returns the call that ends it. */
export function followFingers() {
  const ending = new AbortController();
  for (const [type, follow] of Object.entries(FOLLOWED)) {
    const settings = { capture: true, signal: ending.signal };
    globalThis.document?.addEventListener(type, follow as (event: Event) => void, settings);
  }
  return () => ending.abort();
}

/** A field that has come up under a double press would open the keyboard. */
function keepFocus(event: MouseEvent) {
  const field = event.target instanceof Element && event.target.closest('input, textarea');
  if (field && field !== document.activeElement && isSecondTouch()) event.preventDefault();
}
