/*
 * Checks which addresses may leave the app, how its own links reach a listener, and that chat text
 * stays inside its parameter. A fake window.open records addresses in `opened`.
 */
import { links } from '../platform/web/links';
import { contactWhatsappCustomText } from './outsideLinks';
import { wait } from './wait';

const opened: string[] = [];
// Emptied in place, because the list is shared by the tests.
beforeEach(() => {
  opened.length = 0;
  // A tab opens empty and gets its address then.
  const location = { replace: (url: string) => opened.push(url) };
  window.open = () => ({ location }) as unknown as Window;
});

test('only harmless addresses open', async () => {
  const refused = [
    'javascript:alert(1)',
    'file:///etc/passwd',
    'intent://x',
    '/path',
    ' https://a',
  ];
  for (const url of refused) expect(await links.open(url)).toBe(false);
  expect(await links.open('https://a.example')).toBe(true);
  expect(opened).toEqual(['https://a.example']);
});

test('the app gets its own links', async () => {
  const urls: string[] = [];
  // push returns the new length, so the listener answers true.
  const stop = links.onLink((url) => urls.push(url) > 0);
  await links.open('vornaseller://register');
  stop();
  await links.open('vornaseller://order');
  expect(urls).toEqual(['vornaseller://register']);
});

test('a message can’t change the number that it goes to', async () => {
  contactWhatsappCustomText('Halo Admin & tim&phone=1');
  // The chat opens without a promise to await; this lets its pending steps run first.
  await wait(0);
  expect(opened[0]).toContain('text=Halo Admin %26 tim%26phone%3D1&type=phone_number');
});
