/*
 * Drives the order list through the whole app against a simulated market, checking both what is on
 * screen and which requests were sent. The cases cover competing searches and a fresh visit, the
 * notice about buyers, and paging. Delays and refusals are set up before the step that triggers
 * the request they apply to.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';

const ORDERS = '/seller/fulfillment/esign/orders';
/**
 * A query that finds nothing gives an empty array here instead of throwing, which the check after
 * the refusal relies on.
 */
const shown = () => screen.queryAllByText(/^INV-/).map(({ children }) => children[0]);

const reachEnd = () => screen.getByTestId('esign-orders').props.onEndReached();

test('of several searches for an order the newest wins, and none outlives its visit', async () => {
  const app = await openApp('esign-list', { signedIn: true, from: 'help' });
  await app.waitFor('INV-0009');
  const asked = () => app.market.control.requests(ORDERS).map(({ query }) => query);
  expect(asked()).toEqual([{ page: '1' }]);

  await app.press('Cari');
  // The first search is held for 600 ms and the next is typed after 300, so the older answer is
  // still due when the newer keyword is set.
  app.market.control.route({ method: 'GET', path: ORDERS, delayMs: 600, times: 1 });
  await app.type('Cari Nomor INV', 'INV-0016');
  await settle(300);
  await app.type('Cari Nomor INV', 'INV-0063');
  await settle(1500);
  expect(asked().slice(1)).toEqual([
    { keyword: 'INV-0016', page: '1' },
    // The emptied field.
    { page: '1' },
    { keyword: 'INV-0063', page: '1' },
  ]);
  expect(shown()).toEqual(['INV-0063']);

  // Opened again, the list begins without what was found.
  await act(async () => nav.goBack());
  // Refusing the first load of the new visit leaves only stored rows to be shown, so an empty list
  // proves that INV-0063 was dropped.
  app.market.control.route({ method: 'GET', path: ORDERS, refuse: 'Sedang dipelihara', times: 1 });
  await app.open('esign-list');
  await app.waitFor('Sedang dipelihara');
  expect(shown()).toEqual([]);
  await app.press('Coba Lagi');
  await app.waitFor('INV-0009');
});

test('the list of orders names the buyers who take part until the seller closes the notice', async () => {
  const app = await openApp('esign-list', {
    signedIn: true,
    // A push message may hand over anything.
    params: { dataPrivyId: { nama: 7, privy_id: null } },
  });
  await app.press('daftar BUMN berikut.');
  await app.waitFor('PT Energi Khatulistiwa (Persero)');
  await app.press('Tutup');
  await settle(500);
  await app.press('Tutup info');
  // Longer than the 500 ms that onPressClose waits before it fetches the profile again.
  await settle(800);
  expect(app.sees('daftar BUMN berikut.')).toBe(false);
  await app.press('Tidak melihat transaksimu disini?');
  await app.waitFor(/minimal Rp5\.000\.000\./);
});

test('a further page of the list joins the first, whose cards stay as they are', async () => {
  const app = await openApp('esign-list', { signedIn: true });
  await app.waitFor('INV-0009');
  const rerendered = await rerendersOf(async () => {
    reachEnd();
    reachEnd();
    await settle(300);
  });
  // Ten cards are on screen but only five renders are counted: those of the second page. Reaching
  // the end twice asked for page 2 once.
  expect(rerendered.filter((name) => name === 'CardEsign')).toHaveLength(5);
  expect(shown()).toHaveLength(10);
  const pages = app.market.control.requests(ORDERS).map(({ query }) => query.page);
  expect(pages).toEqual(['1', '2']);
});
