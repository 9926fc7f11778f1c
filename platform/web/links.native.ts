/*
 * Hands addresses that pass `ALLOWED` to the phone's `Linking` and reports the links that reach
 * the app.
 */
import { Linking } from 'react-native';
import { ALLOWED, mailAddress, type Links } from './links.types';

export const links: Links = {
  async open(url) {
    if (!ALLOWED.test(url)) return false;
    try {
      await Linking.openURL(url);
      return true;
    } catch {
      // A rejected opening becomes false, so callers need no catch.
      return false;
    }
  },
  mail: (address, options) => links.open(mailAddress(address, options?.subject)),
  initial: async () => (await Linking.getInitialURL()) ?? null,
  onLink(follow) {
    const subscription = Linking.addEventListener('url', ({ url }) => follow(url));
    return () => subscription.remove();
  },
};
