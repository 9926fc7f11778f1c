import type { BackKeyHandler } from './backKey.types';

let handlers: readonly { handle: BackKeyHandler }[] = [];

/** Calls back when Escape is pressed while no sheet is open; the newest first. */
export function onEscapeKey(handle: BackKeyHandler) {
  const own = { handle };
  handlers = [own, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== own);
  };
}

/** What the key itself does. Tests call it. */
export const pressEscapeKey = () => handlers.some(({ handle }) => handle());

// Sheets listen for the same key on the document and keep it from coming here.
globalThis.window?.addEventListener?.('keyup', ({ key, isComposing }) => {
  if (key === 'Escape' && !isComposing) pressEscapeKey();
});
