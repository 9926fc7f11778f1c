/*
 * Tests the product page through the whole app, opened as a signed-in seller against a simulated
 * market, plus the weight rule on its own. A test first changes the seeded product or sets how a
 * request will be answered, then opens the page and waits for texts on screen. The cases cover
 * what goods and services show, paging of reviews, retries after failure, switching between
 * products, and sharing.
 */
import { act, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { navigationRef } from '../../../core/navigation/navigation';
import { tellNews } from '../../../core/navigation/news';
import { clipboard } from '../../../platform/input/clipboard';
import { links } from '../../../platform/web/links';
import type { Product } from '../../../sandbox/seed/products';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { weightOf } from './productFacts';

const SHIRT = 'product-kemeja-batik';
const TRAINING = 'product-pelatihan-k3';
/**
 * Spread into the control's routes below, where each test adds its own delay, refusal or data.
 */
const PAGE = { method: 'GET', path: '/v2/seller/product/detail/:id' };
const REVIEWS = '/seller/review/product/:id/reviews';

/** Opens a product that differs from the seed's as `own` says. */
async function open(id: string, own: Partial<Product> = {}, remote = {}) {
  // The product is changed in place before the page asks for it. Navigation is left to `show`, so
  // that a test can still set up routes or reviews after the app has opened. The name is read
  // after the change and so includes an override.
  const app = await openApp('gateProduct', { signedIn: true });
  app.market.control.setRemoteConfig(remote);
  const product = app.market.account().products.find(({ _id }) => _id === id);
  Object.assign(product ?? {}, own);
  const show = () => act(async () => navigationRef.navigate('detail', { id }));
  return { ...app, show, name: product?.name ?? '' };
}

/**
 * Sends news to the route in front, which the page answers by loading its product again.
 */
const reload = () => act(async () => tellNews(navigationRef.getCurrentRoute()?.key ?? ''));

const count = (text: string | RegExp) => screen.queryAllByText(text).length;

test.each([
  [{ weight: 2, weight_volume: 1.5, weight_unit: 'kg' }, '2 kg'],
  [{ weight: 1, weight_volume: 1.5, weight_unit: 'kg' }, '1.50 kg'],
  [{ weight: 300, weight_unit: 'gram' }, '300 gram'],
] as const)('a product of %j weighs %s', (product, text) => {
  expect(weightOf(product)).toBe(text);
});

// A text listed twice must appear exactly twice: the stock is shown in both the head and the
// table. The last row passes null where a type expects a value, hence the cast, and checks that
// the minimum falls back to 1.
test.each<[Partial<Product>, (string | RegExp)[]]>([
  [{ always_ready_stock: true, stock: 0 }, ['Stok selalu tersedia', 'Stok selalu tersedia']],
  [{ stock: 0 }, ['Kosong', 'Kosong']],
  [{ pph: 'pph4(2) 4%' }, ['PPh4(2) 4%']],
  [{ category: undefined, brand: '', length: undefined }, ['Nama produk', /^0x\d+x\d+cm$/]],
  [{ min_purchase: null, assets: null, description: null, stock: null } as never, ['1 pcs']],
])('goods with %j read %j', async (own, texts) => {
  const { show, waitFor } = await open(SHIRT, own);
  await show();
  await waitFor('Dimensi Ukuran');
  for (const text of texts) {
    // The expected count is how often the same text stands in the row, so an extra copy on the
    // page fails as well as a missing one.
    expect(count(text)).toBe(texts.filter((other) => other === text).length);
  }
});

// The same product is opened with the flag on and off. The missing `sold` must read as 0 both
// times, and the text in the last column must not show.
test.each([
  [{ revamp_services: 'true' }, ['Jasa', 'Dipesan 0 kali', 'File Pendukung.pdf'], 'Stok'],
  [{ revamp_services: 'false' }, ['Stok', '0 Terjual'], 'File Pendukung.pdf'],
])('with %j a service shows %j', async (remote, texts, hidden) => {
  const { show, waitFor, sees } = await open(TRAINING, { sold: undefined }, remote);
  await show();
  for (const text of texts) await waitFor(text);
  expect(sees(hidden)).toBe(false);
  // Its two files are no pages.
  expect(sees('1/1')).toBe(true);
});

test('reviews load page by page below the product, each page once', async () => {
  const { show, market, name, waitFor, waitForRoute, press } = await open(SHIRT);
  const { reviews } = market.account();
  // Twelve reviews are more than one page of ten, so a second request is needed.
  for (let index = 1; index <= 12; index += 1) {
    reviews.push({
      product_id: SHIRT,
      rating: 4,
      review: `Ulasan ke-${index}`,
      assets: null as never,
    });
  }
  await show();
  await waitFor('12 Ulasan');
  const list = screen.getByTestId('product');
  // The end is reported twice in a row, as a fast scroll may do. The requests checked below must
  // still hold page 2 just once.
  await act(async () => {
    list.props.onEndReached();
    list.props.onEndReached();
  });
  await settle();
  const asked = market.control.requests(REVIEWS.replace(':id', SHIRT)).map(({ query }) => query);
  expect(asked).toEqual([
    { limit: '10', page: '1' },
    { limit: '10', page: '2' },
  ]);
  await press('Lihat Semua');
  await waitForRoute('detailReview');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ productId: SHIRT, productName: name });
});

// The product's request is dropped and the reviews' is refused, once each. The first retry
// therefore belongs to the page and the second to the list, and the order of the presses matters.
test('what failed to load says so in its place and can be asked for again', async () => {
  const { show, market, name, press, waitFor, sees } = await open(SHIRT);
  market.control.route({ ...PAGE, drop: true, times: 1 });
  market.control.route({ method: 'GET', path: REVIEWS, refuse: 'Ulasan belum siap', times: 1 });
  await show();
  await press('Coba Lagi');
  await waitFor(name);
  await waitFor('Ulasan belum siap');
  // A failed list must not claim that there are no reviews.
  expect(sees('Belum ada ulasan.')).toBe(false);
  await press('Coba Lagi');
  await waitFor('Belum ada ulasan.');
});

test('a product stays while it loads again, and when that fails', async () => {
  const { show, market, name, waitFor, sees } = await open(SHIRT);
  await show();
  await waitFor(name);
  // The delay leaves time to see the old name while the new answer is on its way. The later
  // refusal has no limit on its times, and the product must stay beside the message.
  market.control.route({ ...PAGE, delayMs: 200, data: { name: 'Kemeja Baru' }, times: 1 });
  await reload();
  expect(sees(name)).toBe(true);
  await waitFor('Kemeja Baru');
  market.control.route({ ...PAGE, refuse: 'Produk belum siap' });
  await reload();
  await waitFor('Produk belum siap');
  expect(sees('Kemeja Baru')).toBe(true);
});

test('a product opened after another never shows the other one', async () => {
  const { show, market, name, waitFor, sees } = await open(SHIRT);
  await show();
  await waitFor(name);
  await act(async () => navigationRef.goBack());
  // With the answer held back for a second, the store could still offer the first product. The
  // page must not show it, because its id differs from the one asked for.
  market.control.route({ ...PAGE, delayMs: 1000 });
  await act(async () => navigationRef.navigate('detail', { id: TRAINING }));
  expect(sees(name)).toBe(false);
  await settle(1000);
  await waitFor(/Pertolongan Pertama/);
});

test('a product is shared with its price, its store and its page in the shop', async () => {
  // The outside calls are replaced, so no app opens. Sharing is made to reject, as when the seller
  // closes the system's sheet, and the page has to cope with that.
  const sent = jest.spyOn(links, 'open').mockResolvedValue(true);
  const copied = jest.spyOn(clipboard, 'copy').mockResolvedValue();
  const shared = jest.spyOn(Share, 'share').mockRejectedValue(new Error('closed'));
  const { show, press, waitFor } = await open(SHIRT, { name: 'Kopi  Arabika 250g! Semi-Wash' });
  await show();
  await press('Bagikan');
  // Two blanks give two hyphens, the "!" vanishes, and the hyphen of the name stays.
  const link = /\/product\/kopi--arabika-250g-semi-wash\/product-kemeja-batik$/;
  await press('Salin Link');
  await waitFor('Link Berhasil di salin.');
  expect(copied).toHaveBeenLastCalledWith(expect.stringMatching(link));
  await press('Salin');
  // The copied text has a line break and four blanks before the price, whereas the message further
  // down has a single blank.
  const text = 'seharga Rp.\n    185.000 di Toko PT Maju Jaya Sentosa. Dapatkan sekarang juga';
  expect(copied).toHaveBeenLastCalledWith(expect.stringContaining(text));
  await press('Whatsapp');
  const message = 'Rp. 185.000 di Toko PT Maju Jaya Sentosa.';
  // The message travels inside an encoded address, so it is decoded before the comparison.
  expect(decodeURIComponent(String(sent.mock.calls[0]))).toContain(message);
  await press('Lainnya');
  expect(shared).toHaveBeenCalledWith(expect.objectContaining({ title: 'Share via' }));
});
