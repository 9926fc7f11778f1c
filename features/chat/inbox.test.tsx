import { screen } from '@testing-library/react-native';
import { openApp } from '../../testing/openApp';
import { redrawsOf } from '../../testing/redraws';
import { settle } from '../../testing/time';

const openInbox = () => openApp('drawer', { signedIn: true, params: { screen: 'Chat' } });

test('a row tells who has written what, and a press marks it read', async () => {
  const app = await openInbox();
  await app.waitFor('Selamat pagi, apakah bisa dikirim hari ini?');
  expect(app.sees('Hari ini')).toBe(true);
  await app.waitFor('1');
  await app.press(/Selamat pagi/);
  await app.waitForRoute('inbox-chat');
  expect(app.route()?.params).toMatchObject({ item: { userId: ['seller-majujaya', 'buyer-rina'] } });
  await settle(500);
  expect(app.sees('1')).toBe(false);
});
