/*
 * Follows a seller from the list of rated products to the complaints about one of them, checking
 * both the screen and the queries sent. addReviews fills the market's state before the review
 * screens are opened and returns the path under which that product's reviews are requested, so the
 * test can pick those requests out of the log.
 */
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen, test } from './app.ts';

const BAG = 'Tas Anyaman Pandan';
const LIST = '/seller/review/product';

/** Half of the buyers are happy with the bag. */
function addReviews({ market }: Running, count: number) {
  const { products, reviews } = market.account();
  const product_id = products.find(({ name }) => name === BAG)?._id ?? '';
  for (let index = 1; index <= count; index += 1) {
    // Odd numbers give 5 stars and even ones 1, so 50 reviews split into 25 and 25 and average
    // (125 + 25) / 50 = 3. With the one already there the total is 51, and the average still
    // rounds to 3.0.
    const written = { rating: index % 2 === 0 ? 1 : 5, review: `Ulasan ke-${index}`, assets: [] };
    const updatedAt = '2026-05-01T08:00:00';
    reviews.push({ product_id, ...written, buyer_name: 'Rina', updatedAt });
  }
  return `${LIST}/${product_id}/reviews`;
}

test('a seller finds a product by its stars and reads what buyers complain about', async ({
  seller: app,
  shop,
}) => {
  const reviewsOfBag = addReviews(shop, 50);
  const asked = (path: string) => shop.market.control.requests(path).map(({ query }) => query);
  const first = { page: '1', limit: '10' };

  await button(app, 'Ulasan').click();
  await expect(app.getByText('Kain Batik Tulis Parang 2 Meter')).toBeVisible();
  await button(app, 'Semua Rating').click();
  await app.getByRole('radio', { name: '3' }).click();
  await button(app, 'Tampilkan Hasil').click();
  await expect(app.getByText('Kain Batik Tulis Parang 2 Meter')).toBeHidden();
  await expect(app.getByText('3.0 (51 Ulasan)')).toBeVisible();
  // Choosing a rating starts again at page 1 and adds the filter to the same query.
  expect(asked(LIST)).toEqual([first, { ...first, rating: '3' }]);

  await button(app, 'Lihat Detail').click();
  await expectScreen(app, 'detailReview');
  await expect(app.getByText('(51 Ulasan)').last()).toBeVisible();
  await expect(app.getByText('Menampilkan 51 ulasan dari pembeli')).toBeVisible();
  await app.getByRole('button', { name: '1', exact: true }).click();
  await expect(app.getByText('Menampilkan 25 ulasan dari pembeli')).toBeVisible();
  // The wheel scrolls whatever lies under the pointer, so the pointer is first put over the list.
  // Exact keeps 'Ulasan ke-2' from matching 'Ulasan ke-20'.
  await app.getByText('Ulasan ke-2', { exact: true }).first().hover();
  // More reviews load as the list is scrolled, so scrolling repeats until the last one shows. The
  // short timeout leads quickly to the next turn of the wheel.
  await expect(async () => {
    await app.mouse.wheel(0, 1000);
    await expect(app.getByText('Ulasan ke-50').first()).toBeInViewport({ timeout: 300 });
  }).toPass();
  const complaints = asked(reviewsOfBag).filter(({ rating }) => rating === '1');
  // 25 complaints at 10 a page make three pages, each asked for once and in order, with no fourth
  // request.
  expect(complaints.map(({ page }) => page)).toEqual(['1', '2', '3']);
});
