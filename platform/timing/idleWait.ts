const LONGEST_MS = 100;

/**
 * The toolkit's lists see that their end is reached only when the browser has nothing else to do. A
 * slow phone may be busy for many seconds: the list would seem to be over.
 */
export function limitIdleWait() {
  const page = globalThis.window;
  const wait = page?.requestIdleCallback?.bind(page);
  if (!wait) return;
  page.requestIdleCallback = (run, options) => wait(run, { timeout: LONGEST_MS, ...options });
}
