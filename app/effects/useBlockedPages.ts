import { useEffect } from 'react';
import { showSnackbar } from '../../foundation/notices';
import { noop } from '../../foundation/values';
import { blockedPages } from '../../platform/web/blockedPages';

const SHOWN_MS = 15_000;

/** Offers what the browser has blocked as a link: it wants a press for each page. */
export function useBlockedPages() {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let hide = noop;
    const stop = blockedPages.add((address) => {
      clearTimeout(timer);
      hide();
      hide = showSnackbar({
        text: 'Browser memblokir halaman baru.',
        duration: 'indefinite',
        action: { text: 'Buka Halaman', address },
      });
      timer = setTimeout(hide, SHOWN_MS);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
}
