const ANSWERING = new Set(['checkbox', 'radio', 'switch', 'tab']);

/** Browsers' own ticks and switches answer to the space key, the toolkit's only to Enter. */
export function answerSpaceKey() {
  globalThis.document?.addEventListener('keydown', (event) => {
    const { target, key, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement)) return;
    if (!ANSWERING.has(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!repeat) target.click();
  });
}
