/*
 * Runs the product list inside the whole app against a simulated market, and checks both what the
 * seller sees and which queries the market receives. Most tests start from a shared helper that
 * opens the list and waits for its first product. They then change how the market answers a route,
 * by delay, refusal or dropped connection, before the press that triggers the request. That order
 * matters, since a route set later would miss the request it is meant for.
 */
import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '../../../core/navigation/navigation';
import { getProfile, setWalkthroughCore } from '../../../core/session/profile';
import { pressBackdrop } from '../../../testing/gestures';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';
import { setNpsInProductSuccess } from '../actions';

const LIST = { method: 'GET', path: '/V2/seller/product' };
const SUMMARY = { method: 'GET', path: '/seller/product/summary' };
const DELETION = { method: 'DELETE', path: '/seller/product/:id' };
const CATEGORIES = '/category';
const FIRST = 'Kemeja Batik Lengan Panjang';

/**
 * Ends only when the first product shows, so the first request is already among those recorded.
 * Tests that need another start, or a failure while the list opens, call `openApp` themselves.
 */
async function open() {
  const app = await openApp('productList', { signedIn: true });
  await app.waitFor(FIRST);
  // Reads the record anew at each call, so a test can compare the queries before and after a step.
  const asked = () => app.market.control.requests(LIST.path).map(({ query }) => query);
  const lastAsked = () => asked().at(-1);
  const search = async (text: string) => {
    await app.type('Cari nama produk', text);
    // More than one field may carry this placeholder, so the first one is taken.
    const [field] = screen.getAllByPlaceholderText('Cari nama produk');
    // Typing alone is not relied on to start a search; the field's submit handler is called by
    // hand.
    await act(async () => field?.props.onSubmitEditing());
  };
  return { ...app, asked, lastAsked, search };
}

/**
 * Calls the list's handler directly instead of scrolling to its end.
 */
const reachEnd = () => act(async () => screen.getByTestId('products').props.onEndReached());
const back = () => act(async () => navigationRef.goBack());

// Each row gives the seller's state and the routes expected behind the two menu entries. An
// incomplete seller is held back at status 3 but not at status 1, and at status 8 even a complete
// one is sent to `complete`.
test.each([
  [{ status: 3, complete: true }, 'productList', 'addProduct'],
  [{ status: 3, complete: false }, 'complete', 'complete'],
  [{ status: 8, complete: true }, 'complete', 'complete'],
  [{ status: 1, complete: false }, 'productList', 'addProduct'],
])('the menu leads a seller with %p to %s and %s', async (seller, list, form) => {
  const app = await openApp('gateProduct', { signedIn: true });
  Object.assign(app.market.account().user.seller ?? {}, seller);
  // The seller was changed on the market's side, so the profile has to be fetched before the menu
  // can act on it.
  await act(() => app.store.dispatch(getProfile()));
  await app.press('Data Produk');
  await app.waitForRoute(list);
  await back();
  await app.press('Tambah Produk');
  await app.waitForRoute(form);
});

test('the filter never offers what lies in the category chosen before', async () => {
  const { press, sees, waitFor, market } = await open();
  await press('Filter');
  await press(/Pilih Kategori/);
  await press('Makanan dan Minuman');
  await press(/Pilih Sub Kategori/);
  await press('Camilan');
  // The delay leaves a span in which the sub categories of Busana are still under way. Rows left
  // over from the former category would show in just that span.
  market.control.route({ method: 'GET', path: CATEGORIES, delayMs: 2000 });
  await press(/^Kategori, Makanan dan Minuman/);
  await press('Busana');
  await press(/Pilih Sub Kategori/);
  // Checked before waiting for Batik, because afterwards the new rows would have replaced any old
  // ones.
  expect(sees('Minuman')).toBe(false);
  await waitFor('Batik');
});

test('categories that can’t be loaded aren’t missing, nor those found that were there before', async () => {
  const { press, type, sees, waitFor, market } = await open();
  await press('Filter');
  await press(/Pilih Kategori/);
  // Set only now, after the first level has loaded, so that it is the level below Busana that
  // fails.
  market.control.route({ method: 'GET', path: CATEGORIES, refuse: 'Server penuh' });
  await press('Busana');
  await press(/Pilih Sub Kategori/);
  await waitFor('Server penuh');
  // A refusal must show its own message and not the one for an empty result.
  expect(sees('Data tidak ditemukan')).toBe(false);
  market.control.clearRoutes();
  await press('Coba Lagi');
  await waitFor('Batik');
  // The search over all levels has its own path. When it is refused, the rows of the level shown
  // before must not pass for its results.
  market.control.route({ method: 'GET', path: `${CATEGORIES}/all`, refuse: 'Server penuh' });
  await type('Cari kategori', 'Sepatu');
  await waitFor('Server penuh');
  expect(sees('Batik')).toBe(false);
});

test('word, type and categories are one search, which stays until the seller lifts it', async () => {
  const { press, search, type, lastAsked, waitFor, waitForRoute, waitUntilGone } = await open();
  expect(lastAsked()).toEqual({ page: '1' });
  await search('TV');
  expect(lastAsked()).toEqual({ page: '1', keyword: 'TV' });
  // Clearing the field lifts the word without a submit.
  await type('Cari nama produk', '');
  await waitFor(FIRST);
  expect(lastAsked()).toEqual({ page: '1' });

  await press('Filter');
  await press(/Pilih Kategori/);
  await press('Makanan dan Minuman');
  await press(/Pilih Sub Kategori/);
  await press('Camilan');
  await press('Tampilkan Hasil');
  // The ids of the chosen path, from the first level down, joined by a comma.
  const category = 'category-makanan-dan-minuman,category-makanan-dan-minuman.camilan';
  await waitFor(/^Keripik/);
  expect(lastAsked()).toEqual({ page: '1', category });
  await reachEnd();
  expect(lastAsked()).toEqual({ page: '2', category });
  await search('nastar');
  // A new word starts again at page 1 although page 2 was loaded, and the categories stay in the
  // query.
  expect(lastAsked()).toEqual({ page: '1', category, keyword: 'nastar' });

  await press('Preview');
  await waitForRoute('detail');
  await back();
  await settle();
  // Coming back from the detail screen must not drop any part of the search.
  expect(lastAsked()).toEqual({ page: '1', category, keyword: 'nastar' });

  // Tapped in the sheet, but not applied.
  await press('Filter');
  await press('Jasa');
  await pressBackdrop();
  await type('Cari nama produk', '');
  await waitFor(/^Keripik/);
  // No `product_type` here: closing the sheet by its backdrop discards the type tapped in it,
  // while the applied categories remain.
  expect(lastAsked()).toEqual({ page: '1', category });

  await press('Filter');
  await press('Reset');
  await press('Jasa');
  await press('Tampilkan Hasil');
  await settle();
  // Reset has cleared the categories, and the type chosen after it is sent alone.
  expect(lastAsked()).toEqual({ page: '1', product_type: '2' });
  // The sheet is still leaving.
  await settle(500);
  await press('Filter');
  await press('Reset');
  await press('Tampilkan Hasil');
  await waitFor(FIRST);
  expect(lastAsked()).toEqual({ page: '1' });
  await waitUntilGone('Jasa');
});

test('a further page is one request and renders no product again', async () => {
  const { asked } = await open();
  const before = asked().length;
  const rerendered = await rerendersOf(async () => {
    await reachEnd();
    // The second call comes while page 2 may still be loading, and must not ask for it again.
    await reachEnd();
    await settle();
  });
  // Only the requests made since `before` count, so exactly one for page 2 may follow the opening
  // one.
  expect(asked().slice(before)).toEqual([{ page: '2' }]);
  // Shows that the measuring works: the list itself did render again, which gives the missing
  // ProductCard its meaning.
  expect(rerendered).toContain('AppList');
  expect(rerendered).not.toContain('ProductCard');
});

test('a deleted product is gone from all tabs and counts', async () => {
  const { press, waitFor, waitUntilGone, lastAsked } = await open();
  // Visits a second tab first, so that the deletion happens with more than one tab opened.
  await press(/^Aktif \(/);
  await waitFor('Semua (200)');
  expect(lastAsked()).toEqual({ page: '1', status: '2' });
  await press('Semua (200)');
  await press('Hapus Produk');
  await press('Yakin');
  await waitFor('Produk berhasil dihapus');
  // The count falls from 200 to 199.
  await waitFor('Semua (199)');
  await waitUntilGone(FIRST);
});

/** Of all products, from the first one on. */
const buttons = () => screen.getAllByRole('button', { name: /^(Preview|Hapus|Ubah) ?/ });

test('nothing can be done with a deleted product while the list still shows it', async () => {
  const { market, press, sees, waitFor, waitUntilGone } = await open();
  // Set after the list has opened, so only later list requests are slow. The deleted product
  // therefore stays on screen for a while after the message.
  market.control.route({ ...LIST, delayMs: 3000 });
  await press('Hapus Produk');
  await press('Yakin');
  await waitFor('Produk berhasil dihapus');
  expect(sees(FIRST)).toBe(true);
  // Three buttons belong to each card, so the fourth is the Preview of the second product.
  const [preview, remove, edit, next] = buttons();
  for (const button of [preview, remove, edit]) expect(button).toBeDisabled();
  expect(next).toBeEnabled();
  await waitUntilGone(FIRST);
  // The product that moves up to first place must not inherit the disabled state.
  for (const button of buttons()) expect(button).toBeEnabled();
});

test('after a deletion that failed the next question has both buttons, too', async () => {
  const { market, press, waitUntilGone, sees } = await open();
  // `times: 1` refuses the first deletion only; the last one in this test goes through.
  market.control.route({ ...DELETION, refuse: 'Gagal', times: 1 });
  await press('Hapus Produk');
  await press('Yakin');
  await waitUntilGone('Apakah yakin akan menghapus produk ini?');
  expect(sees(FIRST)).toBe(true);
  await press('Hapus Produk');
  // Pressing Tidak here and Yakin below shows that both buttons are back after the failure.
  await press('Tidak');
  await waitUntilGone('Apakah yakin akan menghapus produk ini?');
  expect(sees(FIRST)).toBe(true);
  await press('Hapus Produk');
  await press('Yakin');
  await waitUntilGone(FIRST);
});

test('a gateway that finds no product has deleted none', async () => {
  const { market, press, waitUntilGone, sees } = await open();
  // Spread into both routes below, so the deletion and the product's detail each answer with 404.
  // Even so, no success may be reported.
  const gone = { page: true, status: 404 };
  market.control.route({ ...DELETION, ...gone });
  market.control.route({ method: 'GET', path: '/v2/seller/product/detail/:id', ...gone });
  await press('Hapus Produk');
  await press('Yakin');
  await waitUntilGone('Apakah yakin akan menghapus produk ini?');
  expect(sees('Produk berhasil dihapus')).toBe(false);
});

test('what is saved after the seller has left its form shows in the list, his search kept', async () => {
  const { market, store, press, type, search, waitFor, waitForRoute, lastAsked } = await open();
  store.dispatch(setWalkthroughCore('preOrder', true));
  await press('Ubah Produk');
  await waitFor('Nama Produk');
  await type('Nama Produk', 'Kemeja Batik Baru');
  // Holds the save back for five seconds, which leaves time to go back and search before it is
  // answered.
  market.control.route({ method: 'PATCH', path: '/v2/seller/product/:id', delayMs: 5000 });
  await press('Simpan');
  await press('Ya, Sudah Sesuai');
  await back();
  await waitForRoute('productList');
  await search('Kemeja');
  await waitFor(FIRST);
  // Lets the delayed save finish. Nothing is pressed after the search, so the new name can only
  // show if the list loads again by itself.
  await settle(5000);
  await waitFor('Kemeja Batik Baru');
  expect(lastAsked()).toEqual({ page: '1', keyword: 'Kemeja' });
});

test('the survey is offered once after a save', async () => {
  const { store, press, waitForRoute, waitFor, waitUntilGone } = await open();
  // Takes the place of a real save, which would have to go through the form.
  await act(async () => void store.dispatch(setNpsInProductSuccess()));
  await press('9');
  await press('Lanjut');
  await waitForRoute('feedback');
  // The score pressed in the dialog travels to the feedback screen as `rate`.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ rate: 9 });
  await back();
  await waitFor(FIRST);
  await waitUntilGone(/Saran dan Kritik/);
});

test('without its tabs the list says so and can be asked for again', async () => {
  const app = await openApp('gateProduct', { signedIn: true });
  // Must be set before the list opens, as the tabs are asked for then. Only the first request is
  // dropped, so Coba Lagi succeeds.
  app.market.control.route({ ...SUMMARY, drop: true, times: 1 });
  await app.press('Data Produk');
  await app.waitFor(/Koneksi Anda terputus/);
  await app.press('Coba Lagi');
  await app.waitFor(FIRST);
});
