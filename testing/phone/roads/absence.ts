import { deepEqual } from 'node:assert/strict';
import { isAndroid } from '../device.ts';
import { later, press, signIn } from '../hands.ts';
import { market } from '../market.ts';
import { showApp } from '../native/notifications.ts';
import { namesOf, seen } from '../seen.ts';

const MINUTE = 60_000;

/** What counts down changes by itself. */
const texts = () =>
  new Set([...seen().keys()].flatMap(namesOf).filter((text) => !/\d\d:\d\d|Jam/.test(text)));

/** The phone wakes without a line, which comes two seconds later. */
async function leaveAndReturn() {
  const before = texts();
  const lost = () => {
    const now = texts();
    return [...before].filter((text) => !now.has(text));
  };
  showApp(false);
  await later(10 * MINUTE);
  await market.control.route({ method: 'GET', path: '/*', drop: true });
  showApp(true);
  for (let waited = 0; waited < 2000; waited += 500) {
    await later(500);
    const told = [...texts()].filter((text) => text.includes('Koneksi Anda terputus'));
    deepEqual([lost(), told], [[], []]);
  }
  await market.control.clearRoutes();
  await later(2500);
  deepEqual(lost(), []);
}

/** Comes back after ten minutes to each tab: all that showed stays. */
export async function road() {
  await signIn();
  await later(3000);
  await leaveAndReturn();
  for (const tab of [/^Transaksi/, /^Chat/, 'Akun', ...(isAndroid ? ['Pinjaman'] : [])]) {
    await press(tab);
    await later(2500);
    await leaveAndReturn();
  }
}
