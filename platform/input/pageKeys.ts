const ANSWERING = new Set(['checkbox', 'radio', 'switch', 'tab']);

/** What a browser leaves to the page. */
export function answerPageKeys() {
  answerSpaceKey();
  dropStrayEscapes();
}

/** Browsers' own ticks and switches answer to the space key, the toolkit's only to Enter. */
function answerSpaceKey() {
  globalThis.document?.addEventListener('keydown', (event) => {
    const { target, key, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement)) return;
    if (!ANSWERING.has(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!repeat) target.click();
  });
}

/** Sheets close as the key comes up; a press that has closed a file dialog only comes up here. */
function dropStrayEscapes() {
  const page = globalThis.document;
  let isDown = false;
  page?.addEventListener(
    'keydown',
    ({ key }) => {
      isDown = key === 'Escape';
    },
    { capture: true },
  );
  page?.addEventListener(
    'keyup',
    (event) => {
      if (event.key !== 'Escape') return;
      if (!isDown) event.stopImmediatePropagation();
      isDown = false;
    },
    { capture: true },
  );
}
