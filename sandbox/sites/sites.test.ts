/*
 * Checks the web pages that the app opens, by asking the marketplace for them without a browser.
 * The paths come from the app's own link functions, so a link added there is tested without a
 * change here.
 */
import * as outsideLinks from '../../foundation/outsideLinks';
import { links } from '../../platform/web/links';
import { createMarketplace } from '../marketplace.ts';

const market = createMarketplace();
const open = async (path: string, headers?: HeadersInit) =>
  (await market.app.request(path, { headers })).text();

test('every page that the app opens outside has its text, a bar and a footer', async () => {
  // The spy keeps links from opening and records the path each function asked for.
  const opened = jest.spyOn(links, 'open').mockResolvedValue(true);
  const { contactWhatsappCustomText: _, ...pages } = outsideLinks;
  for (const go of Object.values(pages)) go(() => undefined);
  const paths = opened.mock.calls.map(([path]) => path).filter((path) => path.startsWith('/'));
  // Guards the loop: with no paths recorded, it would pass without checking a page.
  expect(paths.length).toBeGreaterThan(5);
  for (const path of paths) {
    const page = await open(`/outside${path}`);
    // This is the heading of the fallback page, so finding it means that the link has no text of
    // its own.
    expect(page).not.toContain('Halaman contoh</h1>');
    expect(page).toMatch(/class="sticky".*<footer>/s);
  }
});

test('only the seller reads the letters of an order', async () => {
  const { orders } = market.account();
  const order = orders[0]?.invoice_number ?? '';
  const path = `/web-seller/document/invoice/${order}`;
  expect(await open(path)).not.toContain(order);
  expect(await open(path, { cookie: `access_token=${market.signIn()}` })).toContain(order);
});

test('a text in an address never becomes a part of the page', async () => {
  const page = await open('/outside/whatsapp/send/?text=<script>alert(1)</script>');
  expect(page).toContain('&lt;script&gt;alert(1)');
});
