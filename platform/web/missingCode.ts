import { within } from '../timing/wait';
import { startAnew } from './otherTabs';

/** So long the server may take to say which files the app has now. */
const PATIENCE_MS = 5000;

const filesOf = (page: Document) =>
  [...page.querySelectorAll('script[src*="/_expo/static/"]')].map((file) =>
    file.getAttribute('src'),
  );

/** Whether the app was updated since this page has loaded: the page that comes now names other files. */
async function isUpdated() {
  if (typeof document === 'undefined') return false;
  const answer = await fetch('/', { cache: 'no-cache' });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  const known = filesOf(document);
  return filesOf(page).some((file) => !known.includes(file));
}

/**
 * To be awaited by every "Coba Lagi" after code that didn't come. After an update of the app its
 * file is gone for good: then the page loads anew, and nothing goes on here.
 */
export async function beforeRetry(): Promise<void> {
  const isOver = await within(PATIENCE_MS, isUpdated(), () => false).catch(() => false);
  if (!isOver) return;
  startAnew();
  await new Promise(() => undefined);
}
