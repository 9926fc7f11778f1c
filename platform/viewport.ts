/** The part of a browser's page that is seen: a keyboard and a zoom make it smaller. */
export const viewport = () => globalThis.window?.visualViewport;

export function watchViewport(changed: () => void) {
  const seen = viewport();
  seen?.addEventListener('resize', changed);
  return () => seen?.removeEventListener('resize', changed);
}
