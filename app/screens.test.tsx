/*
 * Opens each tab and each signed-in screen while the marketplace gives poor answers, and expects
 * neither a reported error nor the page that says a screen failed. Requests go through a replaced
 * `request`, which lets one of three bad servers answer the reads under /api and passes everything
 * else on.
 */
import { act } from '@testing-library/react-native';
import { navigationRef } from '../core/navigation/navigation';
import { screenCode } from '../core/navigation/screenCode';
import { reports } from '../platform/reporting/reports';
import { openApp } from '../testing/openApp';
import { settle } from '../testing/time';
import { privateRoute, tabRoute } from './routes';

type Body = { meta?: unknown; data?: unknown };

const SUCCESS = { code: 200, success: true };
const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** A record, or each of a list, with null for what lies deeper. */
function withoutDepth(data: unknown): unknown {
  // A list keeps its length and each of its records is thinned out in the same way.
  if (Array.isArray(data)) return data.map(withoutDepth);
  if (!isRecord(data)) return data;
  const fields = Object.entries(data ?? {});
  // For example { id: 1, shop: { name: 'A' }, tags: [] } becomes { id: 1, shop: null, tags: null
  // }: lists count as records here, so even an empty one turns into null.
  return Object.fromEntries(fields.map(([key, value]) => [key, isRecord(value) ? null : value]));
}

/**
 * The usual answer comes as a function, so a server that does not need it never asks for it.
 */
type Answer = (usual: () => Promise<Body>) => Response | Promise<Response>;

const SERVERS: [string, Answer][] = [
  ['fails', () => new Response('<h1>Bad Gateway</h1>', { status: 502 })],
  ['has nothing to tell', () => Response.json({ meta: SUCCESS, data: {} })],
  [
    'has null for the records and lists in its answers',
    async (usual) => {
      const { meta, data } = await usual();
      return Response.json({ meta, data: withoutDepth(data) });
    },
  ],
];

test.each(SERVERS)('every screen opens while the marketplace %s', async (_, answer) => {
  const { market, sees } = await openApp('about', { signedIn: true });
  const usual = market.app.request;
  market.app.request = (input, init) => {
    const request = input instanceof Request ? input : new Request(String(input), init);
    const { pathname } = new URL(request.url);
    if (request.method !== 'GET' || !pathname.startsWith('/api')) return usual(request);
    // Opened without parameters, a screen may ask for a record without an id.
    const hasId = !/\/(\/|$)/.test(pathname);
    // A path with an empty part, such as /api/orders//items or /api/orders/, has no id; its usual
    // answer is then a success without data.
    return answer(async () => (hasId ? (await usual(request)).json() : { meta: SUCCESS }));
  };
  const tabs = Object.keys(tabRoute).map((screen) => ({ name: 'drawer', params: { screen } }));
  const screens = Object.keys(privateRoute).map((name) => ({ name, params: undefined }));
  const failed: unknown[] = [];
  for (const route of [...tabs, ...screens]) {
    // The array is shared and emptied in place, so that what it holds afterwards belongs to this
    // screen.
    reports.length = 0;
    await screenCode.load(route.name);
    // `about` lies below, so a screen that goes back at once has somewhere to go.
    await act(async () => navigationRef.reset({ routes: [{ name: 'about' }, route], index: 1 }));
    // What its first answers lead to comes after them.
    for (const ms of [300, 300]) await settle(ms);
    const errors = reports.filter(({ to, name }) => to === 'errors' && name === 'report');
    if (errors.length > 0 || sees('Halaman ini gagal ditampilkan')) failed.push([route, errors]);
  }
  // Failures are collected and compared at the end, so one run names every screen that broke, with
  // its errors.
  expect(failed).toEqual([]);
});
