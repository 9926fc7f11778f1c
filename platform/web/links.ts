import { expo } from '../../app.json';
import { config } from '../app/config';
import { listeners } from '../listeners';
import { ALLOWED, mailAddress, type Links } from './links.types';
import { openPage } from './openedPages';

const ownLinks = listeners<[url: string]>();

/** The link that opens the app in a test without a page. */
export const browserLink: { opened: string | null } = { opened: null };

/** The address as the page was loaded: the app has put its own in its place since. */
const pageAddress = () => performance.getEntriesByType?.('navigation')[0]?.name ?? null;

/** Addresses that the phone, too, opens in the app: its own, and pages that it shows itself. */
function isOwn(url: string): boolean {
  if (/^vornaseller:/i.test(url)) return true;
  if (!URL.canParse(url)) return false;
  const { host, pathname } = new URL(url);
  return (
    config('WEB_ORIGINS').split(',').includes(host) &&
    expo.extra.linkedPaths.some((path) => pathname.startsWith(path))
  );
}

export const links: Links = {
  async open(url) {
    // A page can't tell whether another app is there, so it says no.
    if (!ALLOWED.test(url) || /^whatsapp:/i.test(url)) return false;
    if (isOwn(url)) ownLinks.notify(url);
    else if (/^http/i.test(url)) openPage(url);
    else window.location.assign(url);
    return true;
  },
  mail: (address, options) => links.open(mailAddress(address, options?.subject)),
  initial: async () => browserLink.opened ?? pageAddress(),
  onLink: ownLinks.add,
};
