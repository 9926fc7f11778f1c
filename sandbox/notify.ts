import { nowText } from './clock.ts';
import type { PushMessage } from './control.ts';
import type { Marketplace } from './marketplace.ts';
import type { Account } from './seed/account.types.ts';
import type { NotificationItem } from './seed/types.ts';

type Notice = Omit<NotificationItem, 'id' | 'createdAt' | 'hasRead'> & {
  title: string;
  /** What the app reads when the seller taps the phone's message. */
  data?: Record<string, string>;
};

/** Puts a notice into the seller's notification centre, and on the phones that are signed in. */
export function notify(market: Marketplace, account: Account, { data, ...notice }: Notice) {
  const entry = { id: crypto.randomUUID(), createdAt: nowText(), hasRead: false, url: null };
  account.notifications.unshift({ type: 'update', label: 'info', ...entry, ...notice });
  push(market, account, { notification: { title: notice.title, body: notice.description }, data });
}

/** On the phones that are signed in, and nowhere else. */
export function push(market: Marketplace, account: Account, message: PushMessage) {
  const isSignedIn = Object.values(market.state.sessions).includes(account.user.email);
  if (isSignedIn) market.control.push(message, account.devices);
}

/** A notice that leads to a screen; without a text of its own it is an answer of the admins. */
export const announce = (
  market: Marketplace,
  account: Account,
  title: string,
  route_mobile: string,
  description = 'Admin telah memeriksa data yang Anda kirim.',
) => notify(market, account, { title, description, data: { route_mobile } });
