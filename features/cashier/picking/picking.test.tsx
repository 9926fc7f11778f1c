/*
 * Drives the picker and the favourites through the running app, from a press to the stored cart.
 * openPicker starts signed in at the picker and adds helpers for searching, for the keywords
 * requested and for the quantities in the cart. The tests check the screen, the store and the
 * requests against each other. settle must outlast the delays, 200 ms for the quantity field's 150
 * and 900 ms for the search's 800, or a check would see the state before the report.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';

const LIST = '/V2/seller/product';

/** The picker, narrowed down to one kind of product. */
async function openPicker(keyword?: string) {
  const app = await openApp('pilihProduk', { signedIn: true });
  // Read anew at each call, so it includes the requests made since the last one.
  const keywords = () => app.market.control.requests(LIST).map(({ query }) => query.keyword);
  const search = async (text: string) => {
    await app.type('Cari nama produk', text);
    await settle(900);
  };
  // Taken from the store, so it proves what was saved and not just what the field shows.
  const cart = () =>
    app.store.getState().vornaKasir.productSelected.map(({ quantity }) => quantity);
  // Product prices read "Rp. 15.000" and the cart's sum "Rp15.000", so this pattern finds cards
  // and never the bar.
  await app.waitFor(/^Rp\. /);
  if (keyword) {
    await app.press('Cari');
    await search(keyword);
  }
  return { ...app, keywords, search, cart };
}

test('a product goes into the cart, no more of it than there is', async () => {
  const app = await openPicker('Kopi Bubuk');
  expect(app.sees('Rp. 15.000') && app.sees('Stock : 5')).toBe(true);
  await app.press('Tambah');
  expect(app.sees('Stock : 4') && app.sees('1 Produk (1 item)') && app.sees('Rp15.000')).toBe(true);

  // 9 is more than the 5 there are, so the field falls back to 5, and 5 times 15.000 makes the sum
  // 75.000.
  await app.type('Jumlah', '9');
  await settle(200);
  expect(screen.getByLabelText('Jumlah')).toHaveDisplayValue('5');
  expect(app.sees('Rp75.000')).toBe(true);
  expect(screen.getByLabelText('Tambah satu')).toBeDisabled();
  await app.press('Kurangi satu');
  expect(app.cart()).toEqual([4]);

  // Clearing also leaves the field, and the blur puts 1 into the cart: parseInt gives NaN for an
  // empty text, and NaN || 1 is 1. The delay alone wouldn't report an empty field.
  await userEvent.clear(screen.getByLabelText('Jumlah'));
  await settle(200);
  expect(app.cart()).toEqual([1]);
  // At one piece minus deletes the entry, so "Tambah" returns and the bar goes.
  await app.press('Kurangi satu');
  expect(app.sees('Tambah') && !app.sees(/item\)/)).toBe(true);
});

test('fewer left than the cart holds read as none', async () => {
  const app = await openPicker('Kopi Bubuk');
  await app.press('Tambah');
  await app.press('Tambah satu');
  // The stock drops to 1 while the cart holds 2. The search after it fetches the rows again, and
  // the card shows 0 instead of -1.
  for (const product of app.market.account().products) product.stock = 1;
  await app.search('Kopi');
  expect(app.sees('Stock : 0')).toBe(true);
});

// 0 is falsy and becomes 1, and -3 is lifted to 1 by Math.max. "1.500" loses its dot, reads as
// 1500 and is cut to 999 like "1500".
test.each([
  ['0', 1],
  ['-3', 1],
  ['1500', 999],
  ['1.500', 999],
])('%s typed for a product that is always there puts %i into the cart', async (typed, quantity) => {
  const app = await openPicker();
  const [card] = app.market.account().products.filter((product) => product.always_ready_stock);
  await app.press('Cari');
  await app.search(card?.name ?? '');
  expect(app.sees('Stok selalu tersedia')).toBe(true);
  await app.press('Tambah');
  // Starting from 2 makes an outcome of 1 a real change and not the quantity left from "Tambah".
  await app.press('Tambah satu');
  await app.type('Jumlah', typed);
  await settle(200);
  expect(app.cart()).toEqual([quantity]);
});

test('a search begins with the third letter, and ends with an empty field', async () => {
  const app = await openPicker();
  // The number of cards without a search, which later steps compare with.
  const count = screen.getAllByText(/^Rp\. /).length;
  await app.press('Cari');
  // Two letters leave the keyword at '', so no request carries them.
  await app.search('ko');
  await app.search('xyz');
  expect(app.sees('Data yang Anda cari tidak ditemukan')).toBe(true);
  // Closing empties the text, and after the rest '' is reported, which makes it the last keyword
  // requested.
  await app.press('Tutup pencarian');
  await settle(900);
  expect(app.keywords()).not.toContain('ko');
  expect(app.keywords().at(-1)).toBe('');
  expect(screen.getAllByText(/^Rp\. /)).toHaveLength(count);

  // The request is dropped, so the search fails with a message while the earlier rows stay on the
  // screen.
  app.market.control.route({ method: 'GET', path: LIST, drop: true });
  await app.press('Cari');
  await app.search('kopi');
  expect(app.sees(/Koneksi Anda terputus/)).toBe(true);
  expect(screen.getAllByText(/^Rp\. /)).toHaveLength(count);
  // The rows of before mustn't pass for what was found: the same text searches again.
  app.market.control.clearRoutes();
  await app.search('kop');
  await app.search('kopi');
  expect(screen.getAllByText(/^Rp\. /).length).toBeLessThan(count);
});

test('"+" renders its own card and the bar again, and nothing else', async () => {
  const app = await openPicker();
  // Pressed before the recording starts: the first piece brings up the bar and renders the page,
  // which the second must not.
  await app.press('Tambah');
  const drawn = await rerendersOf(() => app.press('Tambah satu'));
  expect(drawn).toContain('CartBar');
  expect(drawn.filter((name) => name === 'CardPilihProduk')).toHaveLength(1);
  expect(drawn).not.toContain('PickerPage');
});

test('the favourites share the cart, and a heart takes a product off their list', async () => {
  const app = await openPicker();
  await app.press('Produk favorit');
  await app.waitForRoute('favorite');
  await app.press('Tambah');
  await app.press('Tambah satu');
  expect(app.cart()).toEqual([2]);
  await app.press('Cari');
  await app.search('zzz');
  await app.waitFor('Produk tidak ditemukan');
  await app.press('Tutup pencarian');
  // There are two favourites at the start, so the second press meets the card that is left.
  await app.press('Hapus dari favorit');
  await app.press('Hapus dari favorit');
  await app.waitFor('Belum ada produk favorit');
  await app.press('Kembali');
  await app.waitForRoute('pilihProduk');
  // Returning reloads the picker, and the wait lets the changed marks arrive. The cart keeps its 2
  // pieces although the product is no longer marked.
  await settle(500);
  expect(screen.queryAllByLabelText('Hapus dari favorit')).toHaveLength(0);
  expect(app.sees('1 Produk (2 item)')).toBe(true);
});

/**
 * Finds the list by its onEndReached, so that a test can ask for the next page without scrolling.
 * It is a function because the props change from render to render.
 */
const list = () => screen.container?.queryAll(({ props }) => props.onEndReached)[0]?.props;

test('favourites taken off the list make the next page skip none', async () => {
  // Opens on another screen so that the account can be filled before the favourites are loaded.
  const app = await openApp('help', { signedIn: true });
  const account = app.market.account();
  const [product] = account.products;
  if (!product) throw new Error('The seed has no product');
  // At 10 rows a page, 25 names make pages of 10, 10 and 5.
  const names = Array.from({ length: 25 }, (_, at) => `Teh ${at + 1}`);
  account.products = names.map((name) => ({ ...product, _id: name, name }));
  account.favorites = names;
  await app.open('favorite');
  await app.waitFor('Teh 10');
  // With two gone, "Teh 11" moves up to place 9. A next page counted from place 11 would begin at
  // "Teh 13" and skip "Teh 11" and "Teh 12".
  for (const name of names.slice(0, 2)) {
    await app.press('Hapus dari favorit');
    await app.waitUntilGone(name);
  }
  // The 23 names left fit into three pages of 10, so three rounds reach the end.
  for (let page = 1; page <= 3; page += 1) {
    await act(async () => list()?.onEndReached());
    await settle(200);
  }
  expect(list()?.data.map(({ name }: { name: string }) => name)).toEqual(names.slice(2));
});
