/** At the latest then, however busy the app is. */
const LONGEST_MS = 5000;

/** Waits until nothing more urgent is to be done: the first screen shows and can be used. */
export const untilIdle = () =>
  new Promise<void>((resolve) => {
    const { requestIdleCallback } = globalThis;
    if (requestIdleCallback) requestIdleCallback(() => resolve(), { timeout: LONGEST_MS });
    else setTimeout(resolve, 0);
  });
