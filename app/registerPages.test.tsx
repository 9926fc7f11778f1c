/*
 * Opens the seller's record lists in the running app and checks what they show and request when
 * loads fail, deletions are refused or go through, forms report back and answers come late. A
 * table of cases feeds the first three tests: one walks through the whole table, two take the
 * routes that can be filtered by approval. `market.control` both steers the marketplace's answers
 * and records the requests, so a check of requests clears the record just before the step it
 * measures. The last tests cover single situations: a message that outlives a tab change, an order
 * opened during a deletion, and how much is drawn again.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { nav, setCurrentParams } from '../core/navigation/navigation';
import type { RouteKey } from '../core/navigation/params';
import { shareholders } from '../features/registers/shareholders/store';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices';
import { registers } from '../sandbox/seed/registers';
import { invoiceOf } from '../testing/invoiceOf';
import { openApp } from '../testing/openApp';
import { rerendersOf } from '../testing/rerenders';
import { settle } from '../testing/time';

type Case = {
  path: string;
  /** A text of its first card. */
  card: string;
  /** What leads from the card to "Hapus". */
  opens: 'Pilihan' | 'Lihat Detail' | 'Lihat Data';
  deleted: string;
  /** Beranda has loaded it before: what is there stays. */
  isKnown?: boolean;
  /** Said after a return from the form, unless the form itself tells. */
  added?: string;
};

/**
 * The key is the route to open and also the title of the test; `path` is what follows /seller/ in
 * the requests of that list. A route without an `added` text skips the step about its form.
 */
const LISTS: { [Key in RouteKey]?: Case } = {
  companyShareHolder: {
    path: 'shareholders',
    card: 'Budi Santoso',
    opens: 'Pilihan',
    deleted: 'Data berhasil dihapus',
    added: 'Pemegang saham telah ditambahkan',
  },
  companySdm: {
    path: 'human-resource',
    card: 'Rina Kusuma',
    opens: 'Lihat Detail',
    deleted: 'SDM telah dihapus.',
    added: 'SDM telah ditambahkan.',
  },
  jobExp: {
    path: 'work-experience',
    card: 'Pengadaan Meja Sekolah',
    opens: 'Lihat Detail',
    deleted: 'Pengalaman pekerjaan telah dihapus.',
    added: 'Pengalaman pekerjaan telah ditambahkan.',
  },
  tools: {
    path: 'machine-equipment',
    card: 'Mesin Potong Kayu',
    opens: 'Pilihan',
    deleted: 'Mesin & peralatan telah dihapus.',
    added: 'Mesin & peralatan telah ditambahkan.',
  },
  neraca: {
    path: 'balance-sheet',
    card: 'Rp850.000.000',
    opens: 'Pilihan',
    deleted: 'Neraca telah  dihapus.',
    added: 'Neraca telah ditambahkan.',
  },
  spt: {
    path: 'annual-tax',
    card: '0123456789',
    opens: 'Lihat Data',
    deleted: 'SPT pajak tahunan telah  dihapus.',
    added: 'SPT pajak tahunan telah ditambahkan.',
  },
  document: {
    path: 'documents',
    card: '3174052304780001',
    opens: 'Lihat Detail',
    deleted: 'Dokumen berhasil dihapus',
    isKnown: true,
  },
};

test.each(Object.entries(LISTS))('%s fails, deletes and hears of its form', async (route, list) => {
  const { path, card, opens, deleted, added, isKnown = false } = list;
  const address = `/seller/${path}`;
  const app = await openApp('companySetting', { signedIn: true });
  const { control } = app.market;
  // Set before the page opens and without `times`, so the loads of this list keep failing until
  // the routes are cleared.
  control.route({ method: 'GET', path: address, drop: true });
  await app.open(route as RouteKey);
  // A list that is already known keeps its cards and only tells of the lost connection. One that
  // was never loaded has nothing to show, says so, and needs "Coba Lagi" once the connection is
  // back.
  await app.waitFor(isKnown ? /Koneksi Anda terputus/ : 'Data belum dapat dimuat');
  control.clearRoutes();
  if (!isKnown) await app.press('Coba Lagi');
  await app.waitFor(card);

  await app.press(opens);
  await app.press('Hapus');
  // `times: 1` uses the rule up on the first "Yakin". The same steps repeated below then reach the
  // marketplace and delete the record.
  control.route({ method: 'DELETE', path: `${address}/:id`, refuse: 'Tidak boleh', times: 1 });
  await app.press('Yakin');
  await app.waitFor('Tidak boleh');
  // A refusal has to close the question too and leave the card in place, as the second attempt
  // starts from that card.
  await app.waitUntilGone('Yakin');
  await app.waitFor(card);
  await app.press(opens);
  await app.press('Hapus');
  // Cleared with the question already open, so that what is recorded comes from confirming alone.
  control.clearRequests();
  await app.press('Yakin');
  await app.waitFor(deleted);
  // A deletion is followed by exactly one fresh load of the list, in that order.
  expect(control.requests().map(({ method }) => method)).toEqual(['DELETE', 'GET']);

  // The same status comes twice on purpose: a page that reacted only to a changed value would stay
  // silent the second time. Setting the parameter stands for the return from the form.
  for (const status of added ? ['add', 'add'] : []) {
    await act(async () => setCurrentParams({ status }));
    await app.waitFor(added ?? '');
    await app.press('Tutup');
    await app.waitUntilGone(added ?? '');
  }

  const account = app.market.account();
  // Replaces the records on the marketplace's side while the app still holds the old ones. The
  // page opened next has to show the empty text, not the cards it had before.
  Object.assign(account, { documents: [], registers: registers() });
  await app.press('Kembali');
  await app.open(route as RouteKey);
  // All documents that there could be are listed.
  if (path === 'documents') await app.press('Direview');
  await app.waitFor(
    path === 'documents' ? 'Belum ada data yang direview.' : 'Belum ada data apapun.',
  );
});

/**
 * `as const` keeps the names as literal types, so that each can open a route and index `LISTS`.
 */
const VERIFIED = ['companyShareHolder', 'companySdm', 'neraca', 'spt', 'document'] as const;

test.each(VERIFIED)(
  '%s: a filtered tab keeps its records after a deletion and a form',
  async (route) => {
    const { path, opens = 'Pilihan' } = LISTS[route] ?? {};
    const app = await openApp('about', { signedIn: true });
    const { control, account } = app.market;
    // One page of them.
    account().registers.human_resources.length = 3;
    await app.open(route);
    // Counts the cards by the button each of them carries, whatever their texts are.
    const cards = () => screen.queryAllByRole('button', { name: opens }).length;
    await app.press('Disetujui');
    await settle(500);
    const count = cards();
    // The load that opened the tab is left out, so the check at the end sees only what the
    // deletions and the form caused.
    control.clearRequests();
    const remove = async () => {
      await app.press(opens);
      await app.press('Hapus');
      await app.press('Yakin');
      await app.waitUntilGone('Yakin');
      await settle(1000);
    };
    control.route({
      method: 'DELETE',
      path: `/seller/${path}/:id`,
      refuse: 'Tidak boleh',
      times: 1,
    });
    // The first attempt uses up the refusal and leaves the count alone; the second goes through
    // and takes one card away.
    await remove();
    expect(cards()).toBe(count);
    await remove();
    expect(cards()).toBe(count - 1);
    await act(async () => setCurrentParams({ status: 'edit' }));
    await settle(1000);
    expect(cards()).toBe(count - 1);
    const asked = control.requests(`/seller/${path}`).filter(({ method }) => method === 'GET');
    // Exactly three loads have followed, and all of them carry the filter of the tab. One without
    // it would mix in records of another approval status.
    expect(asked.map(({ query }) => query.approval_status)).toEqual(['2', '2', '2']);
  },
);

test.each(VERIFIED)(
  '%s: a late answer for the tab left behind covers nothing of the one in view',
  async (route) => {
    const { path, card } = LISTS[route] ?? {};
    const app = await openApp(route, { signedIn: true });
    await app.waitFor(card ?? '');
    // The rule fits one request. The load for "Direview" takes it and waits a second, while the
    // one for "Semua" that comes next is not delayed.
    const late = { method: 'GET', path: `/seller/${path}`, delayMs: 1000, times: 1 };
    app.market.control.route(late);
    await app.press('Direview');
    await app.press('Semua');
    // The first look is after 500 ms, with the late answer still under way, the second after 2000
    // ms in total, when it has arrived. Neither time may the card be gone or a loading sign be
    // shown.
    for (const ms of [500, 1500]) {
      await settle(ms);
      expect(app.sees(card ?? '')).toBe(true);
      expect(screen.queryAllByLabelText('Memuat')).toHaveLength(0);
    }
  },
);

test('"Tutup" on what a deletion says loads the tab that shows by then', async () => {
  const app = await openApp('companyShareHolder', { signedIn: true });
  await app.press('Pilihan');
  await app.press('Hapus');
  await app.press('Yakin');
  await app.waitFor('Data berhasil dihapus');
  await app.press('Disetujui');
  await settle(100);
  // The tab's own load is over by now, so only what "Tutup" causes is recorded.
  app.market.control.clearRequests();
  await app.press('Tutup');
  await settle(100);
  const asked = app.market.control.requests('/seller/shareholders');
  // One request, with the filter of the tab in view. A query without the filter would have come
  // from the tab that showed when the record was deleted.
  expect(asked.map(({ query }) => query)).toEqual([{ page: '1', approval_status: '2' }]);
});

test('an order that is opened while a machine is deleted keeps its detail', async () => {
  const app = await openApp('tools', { signedIn: true, seen: ORDER_NOTICES });
  // With three seconds of delay the deletion is answered after the order's detail has come, which
  // is the order of events under test.
  app.market.control.route({ method: 'DELETE', path: '*', delayMs: 3000 });
  await app.press('Pilihan');
  await app.press('Hapus');
  await app.press('Yakin');
  const transaction_id = invoiceOf('newTempo');
  await act(async () => nav.navigate('detailTransaction', { transaction_id }));
  // Read anew on each call, because the store replaces its state objects instead of changing them.
  const order = () => app.store.getState().transaction.detailTransaction.data;
  await waitFor(() => expect(order().invoice_number).toBe(transaction_id));
  await app.waitFor('Mesin & peralatan telah dihapus.');
  // Checked again after the deletion has been told: handling its answer must not empty the state
  // of the order.
  expect(order().invoice_number).toBe(transaction_id);
});

/**
 * Keeps one entry for each time a card was drawn, so the length is the number of drawings, not of
 * different cards.
 */
const cards = (names: string[]) => names.filter((name) => name === 'RegisterCard');

test('of a list one changed record is drawn anew, of a form the field typed into', async () => {
  const app = await openApp('companyShareHolder', { signedIn: true });
  await app.waitFor('Budi Santoso');
  expect(cards(await rerendersOf(() => app.press('Direview')))).toHaveLength(1);
  await app.press('Semua');
  await app.waitFor('Budi Santoso');
  // Changes the record on the marketplace only. The reload brings the whole list again, yet just
  // the card with the new percentage may be drawn.
  const [budi] = app.market.account().registers.shareholders;
  Object.assign(budi ?? {}, { percentage: 61 });
  const drawn = await rerendersOf(async () => {
    await app.store.dispatch(shareholders.load({}, 'pulldown'));
  });
  expect(app.sees('61%')).toBe(true);
  expect(cards(drawn)).toHaveLength(1);

  await app.press('Tambah Pemegang Saham');
  await app.waitForRoute('formCompanyShareHolder');
  // Typed before measuring, so that whatever happens only on the first input into an empty field
  // is not counted.
  await app.type('Nama Pemegang Saham', 'Ani');
  const typed = await rerendersOf(() => app.type('Nama Pemegang Saham', 'Ani Wijaya'));
  // Typing redraws one `FormMain` and no `RadioField`; a second entry would mean that other fields
  // are drawn with each letter.
  expect(typed.filter((name) => ['FormMain', 'RadioField'].includes(name))).toEqual(['FormMain']);
});
