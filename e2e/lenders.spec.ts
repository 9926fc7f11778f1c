/*
 * Follows a seller through financing: sites shown in a frame, a comparison of lenders, an
 * application and the cost of paying back. The two screens that show a site treat it differently:
 * `loan-available-webview` hides its bars and acts on its button, while `loan-webview` leaves the
 * site as it is. Where the app's own requests matter, the tests read them from the sandbox
 * marketplace or from a route set on the browser context.
 */
import { button, expect, expectScreen, openScreen, pageOpenedBy, test } from './app.ts';

test('the site about financing shows without its bars, and leads back once the seller has applied', async ({
  seller: app,
  shop,
}) => {
  const uri = `${shop.url}/buyer/landing-page/landing-finance`;
  const site = app.frameLocator('iframe');
  const apply = site.getByRole('button', { name: 'Saya Berminat' });

  await openScreen(app, 'loan-available-webview', { uri });
  await expect(site.getByText('Modal usaha dari pesanan Anda')).toBeVisible();
  await expect(site.locator('header')).toBeHidden();
  await expect(site.locator('footer')).toBeHidden();
  const cookies = await app.context().cookies(uri);
  // `cookies(uri)` gives only what the browser would send to that address, so this also checks
  // that the cookie is set for the site and not just for the app.
  expect(cookies.find(({ name }) => name === 'mobile_vorna')?.value).toBe('true');
  await apply.click();
  await expectScreen(app, 'HomeStack');

  // A lender's page is as the lender made it, and says nothing that the app heeds.
  await openScreen(app, 'loan-webview', { uri });
  await expect(app.getByText('Ajukan Pinjaman')).toBeVisible();
  // The address is the same as before and the browser context has already had the cookie, yet the
  // header has to show on this screen.
  await expect(site.locator('header')).toBeVisible();
  await apply.click();
  // The thanks prove that the press reached the site. Only then does it mean something that the
  // app has stayed on its screen.
  await expect(site.getByText('Terima kasih!')).toBeVisible();
  await expectScreen(app, 'loan-webview');
});

test('a lender’s page that refuses to show in the app opens beside it, and is asked for once', async ({
  seller: app,
}) => {
  const uri = 'https://bank.example/apply?code=once';
  const asked: string[] = [];
  await app.context().route(uri, (route) => {
    asked.push(route.request().method());
    // With this header the browser fetches the page but refuses to show it in a frame.
    const headers = { 'x-frame-options': 'DENY' };
    return route.fulfill({ contentType: 'text/html', headers, body: '<h1>Formulir bank</h1>' });
  });
  await openScreen(app, 'loan-webview', { uri });
  const link = app.getByRole('link', { name: 'Buka Halaman' });
  await expect(link).toHaveAttribute('href', uri);
  await expect(app.getByLabel('Memuat')).toBeHidden();
  // Counted before the link is pressed, because the page that it opens asks for the address again.
  // A second request up to here, for instance to find out whether the page can be framed, would
  // fail.
  expect(asked).toEqual(['GET']);
  const page = await pageOpenedBy(app, () => link.click());
  await expect(page.getByText('Formulir bank')).toBeVisible();
  await expectScreen(app, 'loan-webview');
});

const FINANCE = '/seller/finance';

test('a seller compares what lenders offer for an order, and applies to one of them', async ({
  seller: app,
  shop,
}) => {
  await app.getByRole('tab', { name: 'Pinjaman' }).click();
  await expect(app.getByText('Selamat Datang di Pinjaman Vorna')).toBeVisible();
  await app.getByText('Detail', { exact: true }).click();
  await expectScreen(app, 'loan-available');
  // Passes over buttons that carry `aria-disabled` with whatever value, and takes the first that
  // remains.
  await app
    .locator('[role=button]:not([aria-disabled])', { hasText: 'Bandingkan Pinjaman' })
    .first()
    .click();
  await expectScreen(app, 'loan-compare');
  await app.getByRole('checkbox', { name: 'Amanah Syariah' }).click();
  await app.getByRole('checkbox', { name: 'Modal Nusantara' }).click();
  // The wait begins before the press, or a quick request could be missed. It is awaited only
  // afterwards, since nothing is sent until then.
  const simulation = app.waitForRequest(/simulation-financing/);
  await button(app, 'Bandingkan Pinjaman').last().click();

  const { pathname, searchParams } = new URL((await simulation).url());
  const invoice = searchParams.get('invoice_number') ?? '';
  expect(pathname).toBe(`/api${FINANCE}/${invoice}/simulation-financing`);
  // All three lenders are asked about, though only two are ticked; the choice decides which
  // columns show.
  const all = ['modal-nusantara', 'dana-cakrawala', 'amanah-syariah'];
  expect(searchParams.getAll('financier[]')).toEqual(all);
  await expect(app.getByText('Hasil Perbandingan Pinjaman')).toBeVisible();
  await expect(app.getByText(invoice, { exact: true })).toBeVisible();
  // Logos have the lenders' names, too.
  const column = (name: string) => app.locator(`[aria-label="${name}"]:not([role=img])`);
  const columns = [column('Modal Nusantara'), column('Amanah Syariah')] as const;
  for (const column of columns) {
    await expect(column.getByText('Max 80% dari nilai invoice')).toBeVisible();
  }
  const [left, right] = [await columns[0].boundingBox(), await columns[1].boundingBox()];
  // Modal Nusantara stands on the left although it was ticked second, so the columns follow the
  // order of `all` and not that of the ticks. A missing box on either side fails.
  expect(left?.x).toBeLessThan(right?.x ?? 0);
  await expect(app.getByTestId('dot')).toHaveCount(1);

  // The last button belongs to the right column, hence `amanah-syariah` in the query below.
  await button(app, 'Ajukan Pinjaman').last().click();
  await expectScreen(app, 'loan-webview');
  const [asked] = shop.market.control.requests(`${FINANCE}/direct/${invoice}`);
  expect(asked?.query).toEqual({ bank_name: 'amanah-syariah' });
  await app.goBack();
  await expectScreen(app, 'loan-compare-detail');
  // From the comparison the way back leads past `loan-compare`, where the lenders were ticked,
  // straight to the list.
  await app.goBack();
  await expectScreen(app, 'loan-available');
});

test('a seller looks up what a loan would cost to pay back today', async ({
  seller: app,
  shop,
}) => {
  const path = `${FINANCE}/my/INV-0020/repay`;
  shop.market.control.route({ method: 'GET', path, delayMs: 1000 });
  await app.getByRole('tab', { name: 'Pinjaman' }).click();
  await button(app, 'Lihat Rincian').nth(1).click();
  await expect(app.getByText('Detail Pinjaman #FIN-INVOICE-INV-0020')).toBeVisible();
  // Goes from the label up to its parent and finds the amount there, so that other sums on the
  // page don't match.
  const sum = app.getByText('Nilai Pengembalian').locator('..').getByText(/^Rp/);
  const before = (await sum.textContent()) ?? '';
  await button(app, 'Refresh Data').click();
  // The check is repeated until the text differs, which gives the delayed answer time to arrive.
  await expect(sum).not.toHaveText(before);
  await app.getByRole('link', { name: 'INV-0020' }).click();
  await expectScreen(app, 'detailTransaction');
});
