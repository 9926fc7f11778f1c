const isHidden = (target: unknown) =>
  target instanceof Element && target.getClientRects().length === 0;

function swallow(event: Event) {
  if (isHidden(event.target)) event.stopImmediatePropagation();
}

/**
 * A phone leaves covered screens their size and place. A browser tells them that they have none any
 * more, upon which a long list shows nothing when the seller comes back to it.
 */
export function keepHiddenLayout() {
  const page = globalThis.window;
  if (!page?.ResizeObserver) return;
  const covered = new WeakSet<Element>();
  page.ResizeObserver = class extends page.ResizeObserver {
    constructor(onResize: ResizeObserverCallback) {
      super((entries, observer) => {
        const seen = entries.filter(({ target }) => !isHidden(target));
        for (const { target } of entries) if (isHidden(target)) covered.add(target);
        if (seen.length > 0) onResize(seen, observer);
        for (const { target } of seen) {
          // The toolkit may have looked for its place while it was covered.
          const isBack = covered.delete(target);
          if (isBack && target.scrollTop > 0) target.dispatchEvent(new Event('scroll'));
        }
      });
    }
  };
  page.addEventListener('scroll', swallow, { capture: true });
}
