import { ALLOWED, mailAddress, type Links } from './links.types';

const listeners = new Set<(url: string) => void>();

export const links: Links = {
  async open(url) {
    // A page can't tell whether another app is there, so it says no.
    if (!ALLOWED.test(url) || /^whatsapp:/i.test(url)) return false;
    // As on the phone, the app's own links come back to it.
    if (/^vornaseller:/i.test(url)) for (const hear of listeners) hear(url);
    else if (/^http/i.test(url)) window.open(url, '_blank', 'noopener');
    else window.location.assign(url);
    return true;
  },
  mail: (address, options) => links.open(mailAddress(address, options?.subject)),
  initial: async () => (typeof location === 'undefined' ? null : location.href),
  onLink(hear) {
    listeners.add(hear);
    return () => {
      listeners.delete(hear);
    };
  },
};
