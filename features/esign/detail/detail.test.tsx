/*
 * Drives the document screen inside the whole app, against a sandbox marketplace whose answers the
 * tests can refuse, delay or replace. A test opens the screen, presses buttons within one
 * document's card, lets time pass with `settle` and then checks requests, routes and badges.
 * `links.open` is replaced around each test, so a provider page counts as opened and the calls can
 * be counted.
 */
import { act, screen, userEvent, within } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { changeAppState } from '../../../platform/app/appState';
import { links } from '../../../platform/web/links';
import { signingOf } from '../../../sandbox/areas/esign';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const BASE = '/seller/fulfillment/esign';

let opened: jest.SpyInstance;
beforeEach(() => {
  opened = jest.spyOn(links, 'open').mockResolvedValue(true);
});
// Puts the real method back, so that the next test starts with a new spy and a count of zero.
afterEach(() => opened.mockRestore());

/**
 * A function, so that each use searches the tree as it is at that moment, after any reload.
 */
const invoiceCard = () => within(screen.getByLabelText('Invoice'));
const pressInCard = (name: string) => userEvent.press(invoiceCard().getByRole('button', { name }));
const pressInReport = (name: string) =>
  userEvent.press(within(screen.getByLabelText(/^Berita Acara/)).getByRole('button', { name }));
/**
 * The name has to match in full: "Tanda Tangan" must not also find "Tanda Tangan & Meterai".
 */
const line = (name: string) => screen.getByRole('button', { name });

/**
 * Starts from `help`, so that going back from the documents has a screen to land on.
 */
async function open() {
  const invoice = invoiceOf('receivedTempo');
  const app = await openApp('esign-detail', {
    signedIn: true,
    from: 'help',
    params: { invoice_number: invoice },
  });
  app.market.account().esign.account = { status: 'registered' };
  await app.waitFor('Invoice');
  return { ...app, invoice };
}

test('the documents of an order are signed on the provider’s page, once, and show it when the seller is back', async () => {
  const app = await open();
  const path = `${BASE}/orders/${app.invoice}/doc-signing`;
  // A document with status `not_signed` has two badges, and both begin with "Belum".
  expect(invoiceCard().queryAllByText(/^Belum/)).toHaveLength(2);
  await pressInCard('Aksi');
  await app.press('Tanda Tangan');
  await settle(100);
  expect(app.market.control.requests(path).map(({ body }) => body)).toEqual([
    { sign_type: 'sign', type_doc: 'invoice' },
  ]);
  expect(opened).toHaveBeenCalledTimes(1);

  // The change of state makes the screen load the order again. The fresh document carries
  // `link_sign`, which the next press needs to open the page without posting.
  await act(async () => changeAppState('background'));
  await settle(100);
  // The page that has begun opens again, whatever is chosen.
  await pressInCard('Aksi');
  await app.press('Tanda Tangan');
  await settle(100);
  expect(opened).toHaveBeenCalledTimes(2);
  // The page has opened twice, yet the signing was requested once.
  expect(app.market.control.requests(path)).toHaveLength(1);

  app.market.act.signerFinishesDocument(app.invoice, 'invoice');
  await act(async () => changeAppState('active'));
  await settle(100);
  // With the signature done only the stamp is lacking: one badge is left, and of the three lines
  // only "Meterai" stays enabled.
  expect(invoiceCard().queryAllByText(/^Belum/)).toHaveLength(1);
  await pressInCard('Aksi');
  await settle(400);
  expect(line('Meterai')).toBeEnabled();
  expect(line('Tanda Tangan')).toBeDisabled();
  expect(line('Tanda Tangan & Meterai')).toBeDisabled();
});

test('the documents of an order open signed, and unsigned as the marketplace has them', async () => {
  const app = await open();
  const copy = '/fulfillment/orders/:invoice/get-document';
  // Refuses a single time, so the second press gets the sandbox's own answer: no signed copy, and
  // therefore the preview of the document itself.
  app.market.control.route({ method: 'GET', path: copy, refuse: 'Belum bisa', times: 1 });
  await pressInCard('Lihat');
  await app.waitFor('Belum bisa');
  await pressInCard('Lihat');
  await app.waitForRoute('previewDocument');
  expect(app.route()?.params).toMatchObject({
    link: expect.stringMatching(new RegExp(`/document/invoice/${app.invoice}$`)),
  });
  await act(async () => nav.goBack());
  await settle(500);

  const order = { method: 'GET', path: '/seller/transaction/orders/:invoice' };
  // The report opens only after its order has loaded. A refusal is told, and the seller stays on
  // this screen.
  app.market.control.route({ ...order, refuse: 'Pesanan tidak ditemukan', times: 1 });
  await pressInReport('Lihat');
  await app.waitFor('Pesanan tidak ditemukan');
  await settle(1000);
  expect(app.route()?.name).toBe('esign-detail');

  // The delay is longer than the least wait of 600 ms, so the answer decides. After 1200 ms the
  // report is still closed; after 1800 ms it is open.
  app.market.control.route({ ...order, delayMs: 1500, times: 1 });
  await pressInReport('Lihat');
  await settle(1200);
  expect(app.route()?.name).toBe('esign-detail');
  await settle(600);
  expect(app.route()?.name).toBe('bast');
  // The report shows the order that was loaded last, so the store has to hold this very invoice.
  const { detailTransaction } = app.store.getState().transaction;
  expect(detailTransaction.data.invoice_number).toBe(app.invoice);
  await act(async () => nav.goBack());

  // Once the invoice is signed, the copy has a link, and "Lihat" leads to the file viewer instead
  // of the preview.
  signingOf(app.market.account(), app.invoice, 'invoice').signed = true;
  await settle(500);
  await pressInCard('Lihat');
  await app.waitForRoute('screen-file-viewer');
});

test('the documents of an order open nothing once the seller has left', async () => {
  const app = await open();
  await pressInReport('Lihat');
  // Leaving after 200 ms falls within the least wait of 600 ms, so the opening is still pending.
  // Leaving ends its guard, and nothing may appear in the time that follows.
  await settle(200);
  await act(async () => nav.goBack());
  await settle(1500);
  expect(app.screens()).toEqual(['help']);
});

// Each row gives the document's fields, the badges expected and whether "Aksi" is there. `process`
// with `other` looks up "process other", which has no view, and so ends like `completed` or a
// missing status: no badges and no action.
test.each([
  [{ status: 'waiting_received' }, ['Menunggu Pesanan Diterima'], false],
  [{ status: 'process', sign_type: 'other' }, [], false],
  [{ status: 'completed' }, [], false],
  [{ status: 'process', sign_type: 'stamp' }, ['Belum Materai'], true],
  [{}, [], false],
])(
  'the documents of an order offer what their status allows: %j',
  async (document, badges, hasAction) => {
    const app = await openApp('help', { signedIn: true });
    const files = [{ type_desc: 'Invoice', ...document }];
    app.market.control.route({ method: 'GET', path: `${BASE}/orders/:invoice`, data: { files } });
    await act(async () => nav.navigate('esign-detail', { invoice_number: 'INV-0016' }));
    await app.waitFor('Invoice');
    const card = invoiceCard();
    // The pattern picks out the badges and passes over the title "Invoice".
    const shown = card.queryAllByText(/^(Belum|Menunggu)/).map(({ children }) => children[0]);
    expect(shown).toEqual(badges);
    expect(card.queryByRole('button', { name: 'Aksi' }) !== null).toBe(hasAction);
    // These documents have no `type`. "Lihat" must not take that for the document being opened,
    // although `shown` is undefined too.
    expect(card.getByRole('button', { name: 'Lihat' })).toBeEnabled();
  },
);

test('the documents of an order that can’t be loaded are asked for again', async () => {
  const app = await openApp('help', { signedIn: true });
  const path = `${BASE}/orders/:invoice`;
  // Only the first load is refused, so "Coba Lagi" has to send a second request to bring up the
  // card.
  app.market.control.route({ method: 'GET', path, refuse: 'Sedang dipelihara', times: 1 });
  await act(async () => nav.navigate('esign-detail', { invoice_number: 'INV-0016' }));
  await app.waitFor('Sedang dipelihara');
  await app.press('Coba Lagi');
  await app.waitFor('Invoice');
});
