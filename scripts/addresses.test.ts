/*
 * Checks the settings that a phone gets for one marketplace address, with the legal partners
 * parsed from their JSON text.
 */
import { settingsFor } from './addresses';

test('a phone gets whole addresses of the stand-in marketplace, also those of the legal partners', () => {
  const settings = settingsFor('http://127.0.0.1:4000');
  expect(settings).toMatchObject({
    EXPO_PUBLIC_BASE_URL: 'http://127.0.0.1:4000/api',
    EXPO_PUBLIC_ENV: 'dev',
    EXPO_PUBLIC_WEB_ORIGINS: 'seller.umkm.example,umkm.example',
  });
  // Finds a slash at the start of a value or right after a quote, so a bare path inside a JSON
  // list counts, too.
  expect(Object.values(settings).filter((value) => /(^|")\//.test(value))).toEqual([]);
  const partners: { url: string }[] = JSON.parse(settings.EXPO_PUBLIC_LEGAL_PARTNERS ?? '');
  for (const { url } of partners) expect(new URL(url).port).toBe('4000');
});
