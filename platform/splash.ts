/** A browser shows its empty page until the first view is there. */
export const splash = { keep: () => undefined, hide: () => undefined };
