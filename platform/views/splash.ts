/** The page's own first sight, from `public/index.html`. */
export const splash = {
  keep: () => undefined,
  hide: () => globalThis.document?.getElementById?.('start')?.remove(),
};
