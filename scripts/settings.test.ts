import { wholeAddresses } from './settings';

test('a phone gets whole addresses of the stand-in marketplace, also those of the legal partners', () => {
  const settings = wholeAddresses('http://127.0.0.1:4000');
  expect(settings).toMatchObject({
    EXPO_PUBLIC_BASE_URL: 'http://127.0.0.1:4000/api',
    EXPO_PUBLIC_MAP_TILES_URL: 'http://127.0.0.1:4000/files/tiles/{z}/{x}/{y}.png',
  });
  // What the developer sets in a file of his own must not be covered.
  expect(settings).not.toHaveProperty('EXPO_PUBLIC_SUPPORT_EMAIL');
  const partners: { url: string }[] = JSON.parse(settings.EXPO_PUBLIC_LEGAL_PARTNERS ?? '');
  expect(partners.map(({ url }) => new URL(url).port)).toEqual(['4000', '4000', '4000']);
});
