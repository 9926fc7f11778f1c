/*
 * Runs the review screens inside the opened app against a simulated market, and checks both what
 * is shown and which requests went out. `openList` and `openReviews` open a screen, wait for its
 * first content and clear the log of requests, so `asked` counts from that point. Single tests
 * then add routes that delay, refuse or drop an answer.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { oneDecimal } from '../../foundation/numbers';
import { pressBackdrop } from '../../testing/gestures';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { renderRatingText } from './figures';

const LIST = '/seller/review/product';
const SHIRT = 'product-kemeja-batik';
/**
 * The query of a first page. Its values are strings, since they are compared with the query as
 * sent; later pages replace `page`.
 */
const PAGE = { limit: '10', page: '1' };

/**
 * Calls the list's handler directly, because nothing is laid out or scrolled in these tests.
 */
const reachEnd = (list: string) => act(async () => screen.getByTestId(list).props.onEndReached());

// The halves of a row may seem to disagree: 3.99 is still "Cukup", although its figure is rounded
// to "4.0".
test.each([
  [undefined, 'Sangat Puas', '0.0'],
  [1.9, 'Sangat Tidak Puas', '1.9'],
  [2, 'Tidak Puas', '2.0'],
  [3.99, 'Cukup', '4.0'],
  [4.25, 'Puas', '4.3'],
  [4.95, 'Puas', '5.0'],
  [5, 'Sangat Puas', '5.0'],
])('an average of %p reads %s and %s', (stars, label, figure) => {
  expect([renderRatingText(stars), oneDecimal(stars)]).toEqual([label, figure]);
});

/**
 * Hands over the whole text in one change, so one call stands for one search.
 */
const find = (text: string) =>
  act(async () => screen.getByPlaceholderText('Cari nama produk').props.onChangeText(text));

async function openList() {
  const app = await openApp('review', { signedIn: true });
  await app.waitFor('Lihat Detail');
  // Drops the requests of the first load, or each expected list would have to begin with them.
  app.market.control.clearRequests();
  const asked = () => app.market.control.requests(LIST).map(({ query }) => query);
  return { ...app, asked };
}

test('each change of the filters is one request, which keeps the others', async () => {
  const { press, waitFor, waitUntilGone, asked } = await openList();
  await press('Semua Rating');
  await press('3');
  await press('Tutup');
  await settle(500);
  // Choosing 3 and closing with "Tutup" sends nothing, even after half a second.
  expect(asked()).toEqual([]);
  // The choice has stayed, unapplied.
  await press('Semua Rating');
  await press('Tampilkan Hasil');
  // The text is gone once the sheet has closed and the chip reads "3".
  await waitUntilGone('Semua Rating');

  await find('k');
  // An emptied search stays in the query as an empty keyword.
  await find('');
  await press('Filter Kategori');
  // No category was chosen, so this sends an empty `category_id`.
  await press('Tampilkan Hasil');
  // The chip now carries the applied rating as its label, so this press opens the sheet again.
  await press('3');
  await press('Reset');
  await waitFor('Semua Rating');
  const rated = { ...PAGE, rating: '3' };
  // Five changes, five requests in order. The last one has lost `rating` through the reset, but
  // keeps the other two fields.
  expect(asked()).toEqual([
    rated,
    { ...rated, keyword: 'k' },
    { ...rated, keyword: '' },
    { ...rated, keyword: '', category_id: '' },
    { ...PAGE, keyword: '', category_id: '' },
  ]);
});

test('a category found by its name fills the fields above it, until the sheet is left', async () => {
  const { press, type, waitFor, sees, asked, market } = await openList();
  await press('Filter Kategori');
  await press(/Pilih Kategori/);
  await type('Cari kategori', 'kemeja batik');
  await settle(800);
  await press('Kemeja Batik');
  await waitFor('Busana');
  await waitFor('Batik');
  await settle();
  // What each field offers lies in the category above it.
  const below = market.control.requests('/category').map(({ query }) => query.parent_id);
  // The first request has no parent and lists the top level; the other two ask for what lies in
  // Busana and in Batik.
  expect(below).toEqual([undefined, 'category-busana', 'category-busana.batik']);
  await press('Tampilkan Hasil');
  const [category_id] = asked().map((query) => query.category_id);
  // The ids run from the top category down to the chosen one, joined by commas.
  expect(category_id).toBe(
    'category-busana,category-busana.batik,category-busana.batik.kemeja-batik',
  );

  await press('Filter Kategori');
  await press('Reset');
  expect(sees('Busana')).toBe(false);
  // The backdrop leaves the sheet without applying, so the reset is undone and Busana is back at
  // the next opening.
  await pressBackdrop();
  await press('Filter Kategori');
  await waitFor('Busana');
  // Still the one request from applying: neither the reset nor leaving the sheet sends any.
  expect(asked()).toHaveLength(1);
});

test('rows of an older search never show under a newer one', async () => {
  const { market, waitFor, sees } = await openList();
  // Takes a product that has at least one review, so that the search for its name could bring up a
  // row.
  const [product] = market
    .account()
    .products.filter(({ _id }) =>
      market.account().reviews.some(({ product_id }) => product_id === _id),
    );
  const name = product?.name ?? '';
  // Holds back one answer, the one to the first search; the second search is answered at once and
  // overtakes it.
  market.control.route({ method: 'GET', path: LIST, delayMs: 2000, times: 1 });
  await find(name);
  await find('tidak ada');
  await waitFor('Data tidak ditemukan');
  // Longer than the delay of 2000, so the late answer has arrived before the check.
  await settle(2500);
  expect(sees(name)).toBe(false);
});

test.each([
  [{ refuse: 'Ulasan belum siap' }, 'Ulasan belum siap'],
  [{ drop: true }, /Koneksi/],
])('a list that answers with %j can be asked for again', async (rule, text) => {
  const { press, market, waitFor, sees } = await openList();
  // `times: 1` spoils just the next request, which lets the second try succeed.
  market.control.route({ method: 'GET', path: LIST, times: 1, ...rule });
  await find('a');
  await waitFor(text);
  // The rows from before the failed search must not stay under its message.
  expect(sees('Lihat Detail')).toBe(false);
  await press('Coba Lagi');
  await waitFor('Lihat Detail');
});

async function openReviews(count: number) {
  const params = { productId: SHIRT, productName: 'Kemeja' };
  const app = await openApp('detailReview', { signedIn: true, from: 'review', params });
  // The reviews are added after this first, empty load, so a test has to cause another load to see
  // them.
  await app.waitFor('Belum ada ulasan.');
  for (let index = 1; index <= count; index += 1) {
    // Every eighth review gets one star: of 23 these are numbers 8 and 16, and the other 21 get
    // four.
    const rating = index % 8 === 0 ? 1 : 4;
    const written = { product_id: SHIRT, rating, review: `Ulasan ke-${index}`, assets: [] };
    const updatedAt = '2024-05-01T08:00:00';
    app.market.account().reviews.push({ ...written, buyer_name: 'Rina', updatedAt });
  }
  app.market.control.clearRequests();
  const asked = () => app.market.control.requests(`${LIST}/${SHIRT}/reviews`);
  return { ...app, asked: () => asked().map(({ query }) => query) };
}

test('reviews load by their stars and page by page, each page once', async () => {
  const { press, waitFor, sees, asked } = await openReviews(23);
  await press('Semua Ulasan');
  await waitFor('Menampilkan 23 ulasan dari pembeli');
  // Reaching the end twice in a row must ask for page 2 just once, and the rows already there must
  // not render again.
  const rerendered = await rerendersOf(async () => {
    await reachEnd('reviews');
    await reachEnd('reviews');
    await settle();
  });
  expect(rerendered).toContain('AppList');
  expect(rerendered).not.toContain('Entry');
  await reachEnd('reviews');
  await settle();
  await reachEnd('reviews');
  // At 10 a page, 23 reviews fill three pages, so the last time the end is reached adds no
  // request.
  expect(asked()).toEqual([PAGE, { ...PAGE, page: '2' }, { ...PAGE, page: '3' }]);

  await press(' 1');
  await waitFor('Menampilkan 2 ulasan dari pembeli');
  // Number 1 has four stars and so falls out of the filter.
  expect(sees('Ulasan ke-1')).toBe(false);
  // `slice(3)` skips the three pages asked for before.
  expect(asked().slice(3)).toEqual([{ ...PAGE, rating: '1' }]);
});

test('without a product nothing is asked for', async () => {
  const { market, waitFor } = await openApp('detailReview', { signedIn: true });
  for (const text of ['Detail Ulasan', '0.0', '(0 Ulasan)', 'Belum ada ulasan.']) {
    await waitFor(text);
  }
  // The prefix covers the summary as well as the reviews, as both paths begin with `LIST`.
  expect(market.control.requests().filter(({ path }) => path.startsWith(LIST))).toEqual([]);
});

test('reviews that fail to load say why, and show with their summary on the next try', async () => {
  const { press, waitFor, market } = await openReviews(3);
  // Leaves and comes back, so that the screen loads anew under the route set in between.
  await act(async () => nav.goBack());
  // The wildcard refuses both the summary and the reviews, so the one retry below has to bring
  // back both.
  market.control.route({ method: 'GET', path: `${LIST}/*`, refuse: 'Ulasan belum siap' });
  await act(async () => nav.navigate('detailReview', { productId: SHIRT }));
  await waitFor('Ulasan belum siap');
  market.control.clearRoutes();
  await press('Coba Lagi');
  await waitFor('(3 Ulasan)');
  await waitFor('Menampilkan 3 ulasan dari pembeli');
});

test('reviews whose summary alone fails show without figures that nobody knows', async () => {
  const { press, waitFor, sees, market } = await openReviews(3);
  await act(async () => nav.goBack());
  const path = `${LIST}/${SHIRT}`;
  // The exact path matches the summary but not the reviews below it.
  market.control.route({ method: 'GET', path, refuse: 'Ringkasan belum siap', times: 1 });
  await act(async () => nav.navigate('detailReview', { productId: SHIRT }));
  await waitFor('Menampilkan 3 ulasan dari pembeli');
  // The message takes the place of the figures, so no count of 0 is claimed.
  expect([sees('Ringkasan belum siap'), sees('(0 Ulasan)')]).toEqual([true, false]);
  await press('Coba Lagi');
  await waitFor('(3 Ulasan)');
});

test.each([
  ['review', 'Lihat Detail'],
  ['detailReview', 'Oleh '],
] as const)('%s shows when its rows lack their fields', async (route, text) => {
  const app = await openApp('profile', { signedIn: true });
  // Of the three rows one is null and two lack their fields. The null one is dropped, which is why
  // the text is expected twice.
  const data = { average: null, total: null, rating: [null, {}, { asset: null }], paginator: null };
  for (const path of [LIST, `${LIST}/*`]) app.market.control.route({ method: 'GET', path, data });
  await act(async () => nav.navigate(route, { productId: SHIRT }));
  await app.waitFor(text);
  expect(screen.getAllByText(text)).toHaveLength(2);
});
