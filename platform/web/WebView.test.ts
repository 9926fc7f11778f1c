/*
 * Checks which addresses count as a site's own, and how cookie lines are written.
 */
import { cookieLines, isOnSite } from './WebView.types';

test.each([
  ['https://umkm.example/surat?id=1', true],
  ['https://umkm.example.id/surat', false],
  ['http://umkm.example/surat', false],
  ['javascript:alert(1)', false],
  ['https://[surat', false],
])('%s belongs to the site: %s', (address, isOurs) => {
  // The site's closing slash doesn't matter, as only origins are compared.
  expect(isOnSite(address, 'https://umkm.example/')).toBe(isOurs);
});

// Spaces and semicolons drop out of the value, too.
test('a cookie never leaves a site with https in the clear', () => {
  const values = { token: 'a b;c' };
  expect(cookieLines({ site: 'https://umkm.example', values })).toEqual([
    'token=abc; path=/; secure',
  ]);
});
