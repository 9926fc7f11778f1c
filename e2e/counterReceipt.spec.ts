/*
 * Checks what a seller can do with finished counter sales, and that browser history cannot store
 * one twice. Sales are opened from the list by position and recognised by their number, while the
 * shop's market tells which requests arrived. The receipt test goes below the screen: it saves the
 * PDF, pulls the JPEG pictures out of its bytes and looks at their outermost pixel rows.
 */
import type { Page } from '@playwright/test';
import jpeg from 'jpeg-js';
import { readFile } from 'node:fs/promises';
import { button, expect, expectScreen, openScreen, savedBy, test } from './app.ts';

const SALES = '/seller/order-offline';

/** From the list of sales, newest first. */
async function openSale(app: Page, index: number, number: string) {
  // The index starts at 0, so 1 is the second newest sale. A cancelled sale keeps its place in the
  // list, which is why the next older one is then found at 2.
  await button(app, 'Lihat Detail').nth(index).click();
  await expectScreen(app, 'detailTransactionKasir');
  await expect(app.getByText(number).last()).toBeVisible();
}

test('a seller takes back a sale, and gives the receipt of another', async ({
  seller: app,
  shop: { market },
}) => {
  await openScreen(app, 'vornaKasir');
  await openSale(app, 1, 'KASIR-0016');
  await button(app, 'Batalkan Transaksi').click();
  await app.getByPlaceholder('Kata Sandi').fill('Rahasia123');
  await button(app, 'Yakin').click();
  await expect(app.getByText('Transaksi berhasil dibatalkan')).toBeVisible();
  expect(market.control.requests(`${SALES}/cancel-order`)).toHaveLength(1);
  await button(app, 'Mengerti').click();
  await expectScreen(app, 'vornaKasir');
  await expect(app.getByText('Dibatalkan').first()).toBeVisible();

  await openSale(app, 2, 'KASIR-0015');
  await button(app, 'Lihat Struk').click();
  await expect(app.getByText('Struk Digital')).toBeVisible();
  const name = await savedBy(app, button(app, 'Download Sebagai PDF'));
  expect(name).toBe('Vorna_UMKM_transaction_INV-KASIR-0015.pdf');
  await expect(app.getByText('File berhasil disimpan di Folder Download')).toBeVisible();
});

/** The pages of a PDF that are a picture each. */
function picturesIn(pdf: Buffer) {
  const pictures = [];
  // FF D8 FF are the bytes a JPEG begins with, and latin1 maps each character to one byte. The
  // search goes on after "endstream", so a thumbnail inside a picture isn't taken for another
  // page.
  for (let at = pdf.indexOf('\xff\xd8\xff', 0, 'latin1'); at >= 0;) {
    const end = pdf.indexOf('endstream', at);
    pictures.push(jpeg.decode(pdf.subarray(at, end)));
    at = pdf.indexOf('\xff\xd8\xff', end, 'latin1');
  }
  return pictures;
}

test('the pages of a long receipt end between two lines', async ({ seller: app }) => {
  // Eight of the 30 names are long, at indexes 0, 4 and so on up to 28, so the lines of the
  // receipt need not all be equally high.
  const products = Array.from({ length: 30 }, (_, index) => ({
    name: index % 4 === 0 ? 'Kopi bubuk arabika Gayo kemasan ekonomis' : 'Gula',
  }));
  await openScreen(app, 'previewStrukKasir', { products });
  // Waiting starts before the press, since a download that began earlier would be missed.
  const saved = app.waitForEvent('download');
  await button(app, 'Download Sebagai PDF').click();
  const pages = picturesIn(await readFile(await (await saved).path()));
  expect(pages).toHaveLength(2);
  for (const { width, data } of pages) {
    // The decoded data holds four bytes per pixel, so width * 4 bytes make one row: the first and
    // the last of the picture.
    const edges = [data.subarray(0, width * 4), data.subarray(-width * 4)];
    // One dark pixel, such as 0 from a letter cut in two, would pull the minimum down. The alpha
    // byte is 255 and doesn't affect it.
    for (const edge of edges) expect(Math.min(...edge)).toBeGreaterThan(200);
  }
});

test('a browser’s own buttons lead to no second sale', async ({
  seller: app,
  shop: { market },
}) => {
  await openScreen(app, 'vornaKasir');
  await button(app, 'Tambah').click();
  await expectScreen(app, 'pilihProduk');
  await button(app, 'Tambah').first().click();
  await app.getByRole('button', { name: '1 Produk (1 item)' }).click();
  await button(app, 'Cash').click();
  await expectScreen(app, 'konfirmasi-cash');
  // Going back leaves the cash screen as a forward entry in the browser's history, which the later
  // goForward tries to reach.
  await app.goBack();
  await button(app, 'QRIS').dblclick();
  await expectScreen(app, 'payment-qr');
  // The counting of cash was looked at and left: since the payment has opened, nothing leads there.
  await app.goForward();
  await app.waitForTimeout(1000);
  await expectScreen(app, 'payment-qr');
  // Requests with other methods on the same path are no stored sales, so they are left out of the
  // count.
  const stored = market.control.requests(SALES).filter(({ method }) => method === 'POST');
  expect(stored).toHaveLength(1);
});
