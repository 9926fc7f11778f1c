const PATIENCE_MS = 5000;

/** Waits for what comes unasked, on the real clock: a test of the chat's database has no screen. */
export async function until(isSo: () => boolean) {
  const end = Date.now() + PATIENCE_MS;
  while (!isSo()) {
    if (Date.now() > end) throw new Error('It has never come about');
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}
