/*
 * Checks who may use the marketplace's control requests, how it takes malformed ones, and how it
 * serves uploaded files. The requests go to the app in memory, with the site in the address
 * standing for the host that a browser would name. One marketplace serves all rows and isn't reset
 * between them.
 */
import { createMarketplace } from './marketplace.ts';

const market = createMarketplace({ control: true });

const control = (path: string, init: RequestInit & { site?: string } = {}) =>
  market.app.request(`${init.site ?? 'http://127.0.0.1:4000'}/control${path}`, init);

// An origin has to match in full: port 8081 on the same machine is refused like a foreign site.
// The last row sends no origin, so there the host name alone decides.
test.each([
  ['a test', {}, 200],
  ['the app’s page', { headers: { origin: 'http://127.0.0.1:4000' } }, 200],
  ['another site', { headers: { origin: 'https://jahat.example' } }, 403],
  ['another server here', { headers: { origin: 'http://127.0.0.1:8081' } }, 403],
  ['a page without an origin', { headers: { origin: 'null' } }, 403],
  ['a site whose name leads here', { site: 'http://jahat.example:4000' }, 403],
])('whether %s may sign in as the seller', async (_, init, status) => {
  const answer = await control('/sign-in', { method: 'POST', ...init });
  expect(answer.status).toBe(status);
  expect('token' in (await answer.json())).toBe(status === 200);
});

// One body isn't JSON at all; the others parse but don't fit their request. The 401 afterwards
// shows that the app still answers, and the empty list that no push was left behind.
test.each([
  ['PUT', '/route', '{"refuse":"Gagal"}'],
  ['PUT', '/route', 'GET /orders'],
  ['POST', '/push', '{}'],
  ['POST', '/reset', '{"seed":"nobody"}'],
  ['POST', '/sign-in', '{"email":"siapa@toko.example"}'],
])('%s %s with %s is refused, and the marketplace goes on', async (method, path, body) => {
  const headers = { 'content-type': 'application/json' };
  expect((await control(path, { method, body, headers })).status).toBe(400);
  expect((await market.app.request('/api/seller/profile')).status).toBe(401);
  expect(market.control.pushesSince(0).messages).toEqual([]);
});

test.each([
  ['a photo', 'image/png', 'image/png', null],
  ['a letter', 'application/pdf', 'application/pdf', 'attachment'],
  ['a page', 'text/html', 'application/octet-stream', 'attachment'],
  ['a drawing, which may hold code', 'image/svg+xml', 'application/octet-stream', 'attachment'],
])('%s that was uploaded is never a page', async (_, type, served, disposition) => {
  // The file is written straight into the state, so the row tests serving alone, whatever an
  // upload would accept.
  market.state.files['uploads/1/x'] = { type, bytes: new ArrayBuffer(1) };
  const { headers } = await market.app.request('/files/uploads/1/x');
  expect(headers.get('content-type')).toBe(served);
  // For the photo null means that the header is absent, so a browser may show it in place; the
  // other types are offered as downloads.
  expect(headers.get('content-disposition')).toBe(disposition);
  expect(headers.get('x-content-type-options')).toBe('nosniff');
});
