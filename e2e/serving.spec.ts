/*
 * Checks the response headers that govern caching, compression and framing, using plain requests
 * without opening a page.
 */
import { expect, test } from './app.ts';

test('a browser keeps the app’s compressed files and asks for its page anew', async ({
  shop,
  request,
}) => {
  const page = await request.get(shop.url);
  expect(page.headers()['cache-control']).toBe('no-cache');
  const scripts = [...(await page.text()).matchAll(/src="([^"]+\.js)"/g)].map(([, src]) => src);
  // Without a script found, the loop below would check nothing and still pass.
  expect(scripts).not.toEqual([]);
  for (const src of scripts) {
    const script = await request.get(`${shop.url}${src}`);
    // Scripts may be kept for good, whereas the page naming them is revalidated each time.
    expect(script.headers()).toMatchObject({
      'content-encoding': 'br',
      'cache-control': expect.stringContaining('immutable'),
    });
  }
});

test('no other site may frame the app, and the pages that it opens take its scripts', async ({
  shop,
  request,
}) => {
  const policyOf = async (path: string) =>
    (await request.get(shop.url + path)).headers()['content-security-policy'];
  for (const path of ['/', '/register', '/index.html']) {
    expect(await policyOf(path)).toContain("frame-ancestors 'self'");
  }
  // This page carries no policy header at all, unlike the app's own paths above.
  expect(await policyOf('/buyer/biaya-transaksi-penjual')).toBeUndefined();
});
