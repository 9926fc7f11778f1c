import type { Page } from '@playwright/test';
import type { Running } from '../sandbox/serve.ts';
import { expect, expectScreen, test } from './app.ts';

/** A message may name any screen. */
async function openByPush(app: Page, shop: Running, screen: string, params: object) {
  shop.market.control.push({
    notification: { title: 'Pinjaman', body: 'Ada kabar tentang pinjaman.' },
    data: { route_mobile: screen, route_params_mobile: JSON.stringify(params) },
  });
  await app.getByText('Ada kabar tentang pinjaman.').click();
  await expectScreen(app, screen);
}

test('the site about financing shows without its bars, and leads back once the seller has applied', async ({
  seller: app,
  shop,
}) => {
  const uri = `${shop.url}/buyer/landing-page/landing-finance`;
  const site = app.frameLocator('iframe');
  const apply = site.getByRole('button', { name: 'Saya Berminat' });

  await openByPush(app, shop, 'loan-available-webview', { uri });
  await expect(site.getByText('Modal usaha dari pesanan Anda')).toBeVisible();
  await expect(site.locator('header')).toBeHidden();
  await expect(site.locator('footer')).toBeHidden();
  const cookies = await app.context().cookies(uri);
  expect(cookies.find(({ name }) => name === 'mobile_vorna')?.value).toBe('true');
  await apply.click();
  await expectScreen(app, 'HomeStack');

  // A lender's page is as the lender made it, and says nothing that the app heeds.
  await openByPush(app, shop, 'loan-webview', { uri });
  await expect(app.getByText('Ajukan Pinjaman')).toBeVisible();
  await expect(site.locator('header')).toBeVisible();
  await apply.click();
  await expect(site.getByText('Terima kasih!')).toBeVisible();
  await expectScreen(app, 'loan-webview');
});
