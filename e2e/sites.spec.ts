import { button, expect, openScreen, savedBy, test } from './app.ts';

test('a letter of the seller’s site opens signed in, without the site’s bar, and is saved', async ({
  seller,
  shop,
}) => {
  const [order] = shop.market.account().orders;
  const link = `${shop.url}/web-seller/document/sj/${order?.invoice_number}`;
  const params = { link, title: 'Surat Jalan', withDownload: true };
  // Not every browser takes a secure cookie on a page without https.
  await seller.evaluate(() => {
    const cookie = Object.getOwnPropertyDescriptor(Document.prototype, 'cookie');
    const set = (line: string) => /; *secure/i.test(line) || cookie?.set?.call(document, line);
    Object.defineProperty(document, 'cookie', { set });
  });
  await openScreen(seller, 'previewDocument', params);
  const letter = seller.frameLocator('iframe');
  await expect(letter.getByText(order?.buyer_name ?? '')).toBeVisible();
  await expect(letter.locator('#navbar')).toHaveCount(0);
  expect(await savedBy(seller, button(seller, 'Simpan PDF'))).toMatch(/Surat Jalan_\d+\.pdf$/);
});

test('a stored PDF is drawn in the app', async ({ seller }) => {
  const params = 'files.umkm.example/seed/surat-jalan.pdf';
  await openScreen(seller, 'screen-file-viewer', { params });
  await expect(seller.getByLabel('Document File').locator('img')).toBeVisible();
});
