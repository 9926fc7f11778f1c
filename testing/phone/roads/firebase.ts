/*
 * Signs in with a remote configuration in place and checks what the app passes on: the seller's id
 * to analytics and crash reports, a screen view, and a messaging token to the marketplace.
 */
import { deepEqual, ok } from 'node:assert/strict';
import { isAndroid } from '../device.ts';
import { later, press, seeNo, signIn } from '../hands.ts';
import { market } from '../market.ts';
import { firebase } from '../native/firebase.ts';

firebase.values = { network_log: 'closed' };

/**
 * Drops the kind and keeps the rest, so an entry ['crash user', id] becomes [id].
 */
const sent = (what: string) =>
  firebase.sent.filter(([kind]) => kind === what).map(([, ...details]) => details);

/** As in a release: the remote configuration holds, and each service knows the seller. */
export async function road() {
  await signIn();
  await seeNo(/^netlog$/i);
  await press('Akun');
  await later(1000);
  const { user } = await market.account();
  deepEqual(sent('analytics user').at(-1), [user._id]);
  deepEqual(sent('crash user').at(-1), [user._id]);
  ok(sent('event').some(([name]) => name === 'screen_view'));
  const [device] = await market.control.requests('/global/device');
  deepEqual(device?.body.device, isAndroid ? 'device-token' : 'messaging-token');
}
