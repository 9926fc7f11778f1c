/*
 * Tests billing from the order's detail screen against the app's market: a plain bill, one that
 * the buyer's wish for a change holds up, a tax invoice that is too large, and a bill whose
 * sending was never confirmed. Each test opens an order by its plan, presses what a seller would,
 * then looks at the requests that went out.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import type { PlanName } from '../../sandbox/seed/plans';
import { fileOf, openDevice } from '../../testing/device';
import { invoiceOf } from '../../testing/invoiceOf';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

/** The order's detail, for a seller who is registered for VAT or not. */
async function open(plan: PlanName, pkp_status: boolean) {
  const params = { transaction_id: invoiceOf(plan), callback: jest.fn() };
  const app = await openApp('detailTransaction', { signedIn: true, params });
  Object.assign(app.market.account().user.seller ?? {}, { pkp_status });
  const path = `/payment/send-invoice/${params.transaction_id}`;
  // Reads the requests anew with each call, so it tells what has gone out by then.
  const bills = () => app.market.control.requests(path).map(({ body }) => body);
  return { ...app, bills, callback: params.callback };
}

test('who isn’t registered for VAT bills with one press', async () => {
  const app = await open('received', false);
  await app.press('Kirim Tagihan');
  await app.press('Selesai');
  await app.waitUntilGone('Kirim Tagihan');
  await settle(200);
  // One request without a file: a plain bill has nothing to attach.
  expect(app.bills()).toEqual([{}]);
  expect(app.callback).toHaveBeenCalledTimes(1);
});

test('a buyer’s wish for a change is no bill sent', async () => {
  const app = await open('receivedTempo', false);
  await app.waitFor('Kirim Tagihan');
  // The order is on the screen already, so the button still shows when the buyer's wish makes the
  // bill fail.
  app.market.act.buyerAsksForChange('receivedTempo');
  await app.press('Kirim Tagihan');
  await app.waitFor('Permintaan perubahan pesanan belum dijawab');
  // The text stays until it is read; then the order shows as it is.
  await settle(500);
  expect(app.sees('Kirim Tagihan')).toBe(true);
  // Only reading the text loads the order again, and that takes the button away.
  await app.press('Mengerti');
  await app.waitUntilGone('Kirim Tagihan');
});

test('a refused bill goes again with a tax invoice of at most 5 MB', async () => {
  const app = await open('billRefused', true);
  // One list for each time a file is picked: first a document one byte over the limit, then a
  // picture of exactly 5,000,000 bytes, which still passes.
  openDevice(
    [fileOf('besar.pdf', 'application/pdf', 5_000_001)],
    [fileOf('faktur.jpg', 'image/jpeg', 5_000_000)],
  );
  await app.press('Unggah Ulang Faktur Pajak');
  await app.press('Dokumen');
  await app.waitFor('Ukuran Faktur Pajak maksimum 5 MB');
  await app.press('Unggah Ulang Faktur Pajak');
  await app.press('Galeri');
  await app.press('Selesai');
  await app.waitFor('Penagihan ke Pembeli');
  // A single request: the file that was too large never went out.
  expect(app.bills()).toEqual([{ file: expect.anything() }]);
});

test('a bill that was never confirmed, and that the buyer has refused, goes out again', async () => {
  const app = await open('receivedTempo', false);
  const { control } = app.market;
  await app.waitFor('Kirim Tagihan');
  // The bill goes out once without an answer. As the order can't be loaded either, there is no way
  // to find out whether it arrived, and the text says only that it may have.
  control.route({
    method: 'POST',
    path: '/payment/send-invoice/:invoice',
    drop: 'after',
    times: 1,
  });
  control.route({ method: 'GET', path: '/seller/transaction/orders/:invoice', drop: true });
  await app.press('Kirim Tagihan');
  await app.waitFor(/Tagihan .* mungkin sudah terkirim/);
  // From here on requests are answered again, so the order can show that its bill was refused.
  control.clearRoutes();
  app.market.act.buyerRefusesBill('receivedTempo');
  await app.open('help');
  await act(async () => nav.goBack());
  await app.press('Kirim Ulang Tagihan');
  await app.press('Selesai');
  // The unconfirmed bill counts as the first; the refusal has to let a second one through.
  expect(app.bills()).toHaveLength(2);
});
