/*
 * Drives the whole app against a simulated marketplace to test how the product form behaves over
 * time: what re-renders, when requests go out, and what remains after saving, failing or leaving.
 * Each test opens an app of its own, and most go through `openNew` to reach an empty form. Answers
 * are bent with `market.control.route`, and waiting is done with `settle`, in milliseconds.
 */
import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '../../../core/navigation/navigation';
import { setWalkthroughCore } from '../../../core/session/profile';
import { fileOf, openDevice } from '../../../testing/device';
import { fillInProduct, PRODUCT_NAME } from '../../../testing/fillInProduct';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';

/**
 * Has to match a product that the simulated account already holds, as the last test looks it up by
 * this name.
 */
const SHIRT = 'Kemeja Batik Lengan Panjang';
const BAD_WORDS = '/recommendation/bad-words/checker';
const DETAIL = { method: 'GET', path: '/v2/seller/product/detail/:id' };
const CREATION = { method: 'POST', path: '/v2/seller/product' };

/**
 * Without an id the form opens for a new product, with one for the stored product.
 */
const show = (id?: string) => act(async () => navigationRef.navigate('addProduct', { id }));
const value = (name: string) => screen.getByLabelText(name).props.value;

async function open() {
  const app = await openApp('gateProduct', { signedIn: true });
  // Marks the pre-order hint as seen before any form opens, so its bubble can't appear in the
  // middle of a test.
  app.store.dispatch(setWalkthroughCore('preOrder', true));
  return app;
}

async function openNew() {
  const app = await open();
  await show();
  await app.waitFor('Nama Produk');
  return app;
}

test('a letter typed into the name renders no other section again', async () => {
  const app = await openNew();
  // Lets the loads of the opening form finish first; their renders would otherwise be counted as
  // caused by the typing.
  await settle(1000);
  const rerendered = await rerendersOf(() => app.type('Nama Produk', 'Kopi'));
  expect(rerendered).toContain('SectionInfoProduct');
  // The pattern keeps the sections, the media fields and the buttons. Equality with a single name
  // means that a render of price, stock or shipment fails the test.
  expect(rerendered.filter((name) => /^(Section\w|MediaFields|FormButtons)/.test(name))).toEqual([
    'SectionInfoProduct',
  ]);
});

test('a pause in typing sends one request of each kind', async () => {
  const app = await openNew();
  const asked = () =>
    app.market.control
      .requests()
      .map(({ path }) => path)
      .filter((path) => path === BAD_WORDS || path.startsWith('/category/recommended'));
  for (const text of ['Kopi ', 'Kopi Arabika', PRODUCT_NAME]) await app.type('Nama Produk', text);
  // After 350 ms nothing has been asked, and 100 ms later just the word check has. The
  // recommendation follows within the next second. Both lists hold one entry per kind, so the two
  // earlier names were never sent.
  await settle(350);
  expect(asked()).toEqual([]);
  await settle(100);
  expect(asked()).toEqual([BAD_WORDS]);
  await settle(1000);
  expect(asked()).toEqual([BAD_WORDS, '/category/recommended/Kopi Arabika 250gr/']);
});

test('a name with a forbidden word says so until it is changed', async () => {
  const app = await openNew();
  await app.type('Nama Produk', 'Kartu judi');
  await app.waitFor(/kata terlarang/);
  await app.type('Nama Produk', 'Kartu remi');
  // Tested without waiting for a new answer: the message has to go with the change itself.
  expect(app.sees(/kata terlarang/)).toBe(false);
});

test('a refused product stays in the form, a saved one makes way for the next', async () => {
  const app = await openNew();
  await fillInProduct(app);
  // `times: 1` refuses the first attempt alone, so the same steps succeed on the second pass of
  // the loop.
  app.market.control.route({ ...CREATION, refuse: 'Coba lagi nanti', times: 1 });
  for (const answer of ['Coba lagi nanti', 'Produk berhasil ditambahkan']) {
    // On the second pass this shows that the refusal left the form filled in.
    expect(value('Nama Produk')).toBe(PRODUCT_NAME);
    await app.press('Simpan & Tambah Baru');
    await app.press('Ya, Sudah Sesuai');
    await app.waitFor(answer);
    await app.press('OK');
    await app.waitUntilGone(answer);
  }
  expect(app.route()?.name).toBe('addProduct');
  expect(app.market.account().products[0]?.name).toBe(PRODUCT_NAME);
  expect(value('Nama Produk')).toBe('');
  expect(value('Stok Unit')).toBe('');
  expect(app.sees('Foto Utama')).toBe(true);
});

test('the second product in a row begins as the first one did', async () => {
  const app = await openNew();
  const { press, waitFor, market } = app;
  // The product with a certificate goes first, so that anything the reset leaves behind would show
  // up in the second.
  for (const hasCertificate of [true, false]) {
    await fillInProduct(app);
    expect(screen.getByRole('checkbox', { name: 'Barang/Jasa Dikenakan PPN' })).toBeChecked();
    if (hasCertificate) {
      // The file has to be on the device before the upload is pressed, since that is when it is
      // picked.
      openDevice([fileOf('tkdn.pdf', 'application/pdf')]);
      await press('Sertifikasi Pihak Ketiga');
      await press('Klik untuk upload dokumen');
      await waitFor('tkdn.pdf');
      await app.type('Nilai TKDN', '42');
    }
    await press('Simpan & Tambah Baru');
    await press('Ya, Sudah Sesuai');
    await press('OK');
  }
  // The account lists the newest product first, hence the reversed names.
  const [second, first] = market.account().products;
  expect(first).toMatchObject({ product_with_ppn: true, tkdn_type: 1 });
  expect(second).toMatchObject({ product_with_ppn: true, tkdn_type: 3, tkdn_ref: '' });
  // Turning back to third-party certification brings the upload into view again, where a
  // certificate kept from the first product would be seen.
  await press('Sertifikasi Pihak Ketiga');
  expect(app.sees('tkdn.pdf')).toBe(false);
});

test.each([{ drop: true }, { status: 429 }])(
  'a name that isn’t checked (%j) is no bad one',
  async (how) => {
    const app = await openNew();
    app.market.control.route({ method: 'POST', path: BAD_WORDS, ...how });
    await app.type('Nama Produk', PRODUCT_NAME);
    await settle(1000);
    // Proves that the check was really attempted; without it, the absence of a message would say
    // nothing. It also rules out a repeated request.
    expect(app.market.control.requests(BAD_WORDS)).toHaveLength(1);
    expect(app.sees(/kata terlarang/)).toBe(false);
  },
);

test('a new form opens empty, however late the product of another one comes', async () => {
  const { market, waitFor, press } = await open();
  const [shirt] = market.account().products;
  // The delay outlasts the visit: the seller leaves and opens a new form while the answer is still
  // on its way. Settling for 2000 ms at the end lets it arrive before the name is tested.
  market.control.route({ ...DETAIL, delayMs: 2000 });
  await show(shirt?._id);
  await act(async () => navigationRef.goBack());
  await press('Tambah Produk');
  await waitFor('Nama Produk');
  await settle(2000);
  expect(value('Nama Produk')).toBe('');
});

test('a product that could not be loaded is asked for again', async () => {
  const { market, waitFor, press } = await open();
  const shirt = market.account().products.find(({ name }) => name === SHIRT);
  // Just the first request is refused, so pressing 'Coba Lagi' has to send a second one to get the
  // product.
  market.control.route({ ...DETAIL, refuse: 'Produk sedang sibuk', times: 1 });
  await show(shirt?._id);
  await waitFor('Produk sedang sibuk');
  await press('Coba Lagi');
  await waitFor('Nama Produk');
  expect(value('Nama Produk')).toBe(SHIRT);
});
