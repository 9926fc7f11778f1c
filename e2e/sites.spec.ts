import type { Page } from '@playwright/test';
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen, test } from './app.ts';

/** A message may name any screen. */
async function openByPush(app: Page, shop: Running, screen: string, params: object) {
  shop.market.control.push({
    notification: { title: 'Dokumen', body: 'Dokumen siap dibaca.' },
    data: { route_mobile: screen, route_params_mobile: JSON.stringify(params) },
  });
  await app.getByText('Dokumen siap dibaca.').click();
  await expectScreen(app, screen);
}

test('a letter of the seller’s site opens signed in, without the site’s bar, and is saved', async ({
  seller,
  shop,
}) => {
  const [order] = shop.market.account().orders;
  const link = `${shop.url}/web-seller/document/sj/${order?.invoice_number}`;
  const params = { link, title: 'Surat Jalan', withDownload: true };
  await openByPush(seller, shop, 'previewDocument', params);
  const letter = seller.frameLocator('iframe');
  await expect(letter.getByText(order?.buyer_name ?? '')).toBeVisible();
  await expect(letter.locator('#navbar')).toHaveCount(0);
  const saved = seller.waitForEvent('download');
  await button(seller, 'Simpan PDF').click();
  expect((await saved).suggestedFilename()).toMatch(/Surat Jalan_\d+\.pdf$/);
});

test('a stored PDF is drawn in the app', async ({ seller, shop }) => {
  const params = { params: 'files.umkm.example/seed/surat-jalan.pdf' };
  await openByPush(seller, shop, 'screen-file-viewer', params);
  await expect(seller.getByLabel('Document File').locator('img')).toBeVisible();
});
