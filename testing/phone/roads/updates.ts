import { equal } from 'node:assert/strict';
import { later, signIn } from '../hands.ts';
import { ExpoUpdates, restarts } from '../native/app.ts';
import { showApp } from '../native/notifications.ts';

const MINUTE = 60_000;

ExpoUpdates.isEnabled = true;

/** New code of the app starts once the seller has been away for a while, never before his eyes. */
export async function road() {
  await signIn();
  showApp(false);
  await later(5 * MINUTE);
  showApp(true);
  await later(20 * MINUTE);
  equal(restarts.count, 0);
  showApp(false);
  await later(11 * MINUTE);
  equal(restarts.count, 1);
}
