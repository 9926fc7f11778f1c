import { blockedPages } from './blockedPages';
import { browserPage } from './browserPage';

/** A second press within this time is part of a double press. */
const DOUBLE_PRESS_MS = 1000;

let last = { address: '', at: -Infinity };

/**
 * Opens a page beside the app. Browsers allow that for some seconds after a press: later, as after a
 * slow request, the seller is asked for another one.
 */
export function openPage(address: string) {
  const now = Date.now();
  if (address === last.address && now - last.at < DOUBLE_PRESS_MS) return;
  last = { address, at: now };
  if (!browserPage.openTab(address)) blockedPages.notify(address);
}
