/** The part of a browser's page that is seen: a keyboard and a zoom make it smaller. */
export const viewport = () => globalThis.window?.visualViewport;

export function watchViewport(changed: () => void) {
  const seen = viewport();
  seen?.addEventListener('resize', changed);
  return () => seen?.removeEventListener('resize', changed);
}

/** How much of the page's lower end the on-screen keyboard covers. Zooming in shrinks the seen part, too. */
export function coveredHeight(): number {
  const seen = viewport();
  if (!seen || seen.scale > 1) return 0;
  return Math.max(0, Math.round(window.innerHeight - seen.height));
}
