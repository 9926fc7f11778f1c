/** The part of a browser's page that is seen: a keyboard and a zoom make it smaller. */
const viewport = () => globalThis.window?.visualViewport;

export function watchViewport(changed: () => void) {
  const seen = viewport();
  seen?.addEventListener('resize', changed);
  return () => seen?.removeEventListener('resize', changed);
}

/** Its measures, as they are without a zoom. */
export function seenPart() {
  const { width = 0, height = 0, scale = 1 } = viewport() ?? {};
  return {
    width: Math.round(width * scale),
    height: Math.round(height * scale),
    isZoomed: scale > 1,
  };
}

/** How much of the page's lower end the on-screen keyboard covers, where it doesn't end above it. */
export const coveredHeight = () =>
  viewport() ? Math.max(0, document.documentElement.clientHeight - seenPart().height) : 0;
