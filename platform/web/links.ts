import { ALLOWED, mailAddress, type Links } from './links.types';
import { openPage } from './openedPages';

const followers = new Set<(url: string) => boolean>();

/** The link that opens the app in a test without a page. */
export const browserLink: { opened: string | null } = { opened: null };

/**
 * The address as the page was loaded: the app has put its own in its place since. Its paths are the
 * app's, whatever the site's name.
 */
const pageAddress = () =>
  performance
    .getEntriesByType?.('navigation')[0]
    ?.name.replace(`${window.location.origin}/`, 'vornaseller://') ?? null;

export const links: Links = {
  async open(url) {
    // A page can't tell whether another app is there, so it says no.
    if (!ALLOWED.test(url) || /^whatsapp:/i.test(url)) return false;
    // What the app has a screen for opens there, as on a phone.
    if ([...followers].some((follow) => follow(url)) || /^vornaseller:/i.test(url)) return true;
    if (/^http/i.test(url)) openPage(url);
    else window.location.assign(url);
    return true;
  },
  mail: (address, options) => links.open(mailAddress(address, options?.subject)),
  initial: async () => browserLink.opened ?? pageAddress(),
  onLink(follow) {
    followers.add(follow);
    return () => {
      followers.delete(follow);
    };
  },
};
