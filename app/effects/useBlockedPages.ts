import { useEffect } from 'react';
import { hideSnackbar, showSnackbar } from '../../foundation/notices';
import { blockedPages } from '../../platform/web/blockedPages';

const TEXT = 'Browser memblokir halaman baru.';
const SHOWN_MS = 15_000;

/** Offers to open what the browser has blocked: it wants a press for each page. */
export function useBlockedPages() {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = blockedPages.add((open) => {
      clearTimeout(timer);
      timer = setTimeout(() => hideSnackbar(TEXT), SHOWN_MS);
      showSnackbar({
        text: TEXT,
        duration: 'indefinite',
        action: { text: 'Buka Halaman', onPress: open },
      });
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
}
