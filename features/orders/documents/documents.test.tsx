/*
 * Runs the document screens inside the whole app against the sandbox market, mostly starting from
 * an order's detail. Two things are checked again and again: that a document keeps its order while
 * another one is opened above it, and that a refused request shows its message. Tests reach into
 * the market to change orders, to refuse a route or to count requests, and they do so after
 * openApp, which hands them that market.
 */
import { act, screen, userEvent, within } from '@testing-library/react-native';
import { nav, setCurrentParams } from '../../../core/navigation/navigation';
import { signingOf } from '../../../sandbox/areas/esign';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import type { PlanName } from '../../../sandbox/seed/plans';
import { fileOf, openDevice } from '../../../testing/device';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

/** What a tapped push message does, and the way back. */
async function lookAtAnotherOrder() {
  // The second detail is given time to load before going back. Without that wait it might not have
  // put its order where an open document could wrongly pick it up.
  const transaction_id = invoiceOf('newTempo');
  await act(async () => nav.push('detailTransaction', { transaction_id }));
  await settle(1500);
  await act(async () => nav.goBack());
  await settle(1500);
}

// Each row holds the label on the detail, the plan of the order and texts that must appear in the
// opened document. The same texts are looked for again after the visit to another order.
test.each<[string, PlanName, string[]]>([
  ['Sales Order', 'paidUntaxed', ['#VSO-0021', 'PPN Pengiriman', 'Rp2.355.000']],
  ['Instruksi Pembayaran', 'awaitingPayment', ['Intruksi Pembayaran', 'Pilih menu Transfer']],
  ['BAST', 'paidUntaxed', ['Agus Prasetyo', 'Budi Santoso', '012345678901000']],
  ['Invoice', 'paidUntaxed', ['Document']],
])('"%s" opens from the detail, and keeps its order', async (document, plan, texts) => {
  const app = await openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf(plan) },
  });
  await app.waitFor(document);
  await settle(600);
  // Several documents offer a button called "Lihat", so the search is narrowed to the row with
  // this label.
  const row = within(screen.getByLabelText(document));
  await userEvent.press(row.getByRole('button', { name: 'Lihat' }));
  for (const text of texts) await app.waitFor(text);
  await lookAtAnotherOrder();
  for (const text of texts) await app.waitFor(text);
});

test('an instruction whose payment can’t be loaded says so', async () => {
  const params = { transaction_id: invoiceOf('awaitingPayment') };
  const app = await openApp('detailTransaction', { signedIn: true, seen: ORDER_NOTICES, params });
  const path = '/payment/information/:invoice';
  // Refuses one request only: the first load fails, and the one after "Coba Lagi" gets through.
  app.market.control.route({ method: 'GET', path, refuse: 'Server penuh', times: 1 });
  await app.waitFor('Instruksi Pembayaran');
  await act(async () => nav.navigate('detailInvoice', { type: 'pay_instruction' }));
  await app.waitFor('Server penuh');
  await app.press('Coba Lagi');
  await app.waitFor('Pilih menu Transfer');
});

const invoiceRow = () => within(screen.getByLabelText('Invoice'));

test('a signed copy opens in place of the document, and belongs to its order alone', async () => {
  const invoice = invoiceOf('paidUntaxed');
  // Starts on a different order than the one signed below, to show first that a signature doesn't
  // spill over to it.
  const app = await openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf('awaitingPayment') },
  });
  // Marks the copy as signed in the market directly, without going through the signing screens.
  signingOf(app.market.account(), invoice, 'invoice').signed = true;
  await app.waitFor('Invoice');
  await settle(600);
  expect(invoiceRow().queryByText('Template')).toBeNull();

  // Swaps the order within the open detail instead of pushing a new one, so anything left over
  // from the first order would show.
  await act(async () => setCurrentParams({ transaction_id: invoice, isSameScreen: true }));
  await settle(600);
  expect(invoiceRow().queryByText('Template')).not.toBeNull();
  await userEvent.press(invoiceRow().getByRole('button', { name: 'Lihat' }));
  await app.waitForRoute('screen-file-viewer');
  const params = `https://files.umkm.example/seed/invoice-${invoice}.pdf`;
  // The viewer must get the signed file of this very invoice, not the document screen's own
  // params.
  expect(app.route()?.params).toEqual({ params });
});

test('what a buyer wants changed is marked before and after, also for screen readers', async () => {
  const params = { transaction_id: invoiceOf('changeAsked') };
  const app = await openApp('detailTransaction', { signedIn: true, seen: ORDER_NOTICES, params });
  await app.press('Lihat Perubahan');
  await app.waitFor('Produk Setelah Perubahan');
  // Both sides of an open request are compared with the same requested data, so one differing tax
  // is marked twice, once before and once after.
  expect(screen.getAllByRole('img', { name: 'Berubah' })).toHaveLength(2);
  await lookAtAnotherOrder();
  // The reason is still this order's own, although another order's detail was opened in between.
  await app.waitFor('“Pesanan ini bebas PPN” oleh Hendra Gunawan');
});

test('a history shows the last waybill number alone, and is asked for again after a failure', async () => {
  const params = { id: invoiceOf('sent') };
  const app = await openApp('statusTransaction', { signedIn: true, params });
  await app.waitFor('Dikirim');
  const { logs } = app.market.order('sent');
  // Position 0 is the newest step and 2 an older one, so KLT3 has to win. The first load is over
  // by now; the notes show up when this order is loaded again.
  Object.assign(logs[0] ?? {}, { notes: 'AWB: KLT3' });
  Object.assign(logs[2] ?? {}, { notes: 'AWB: KLT1' });
  const path = '/seller/transaction/orders/logs/:invoice';
  // Used up by the other order's load below, so that coming back to the first order succeeds.
  app.market.control.route({ method: 'GET', path, refuse: 'Riwayat tidak ada', times: 1 });
  const other = { id: invoiceOf('readyOwnCourier') };
  await act(async () => setCurrentParams(other));
  await app.waitFor('Riwayat tidak ada');
  // After the failure no step of the previous order may remain on screen.
  expect(app.sees('Dikirim')).toBe(false);
  await act(async () => setCurrentParams({ ...params }));
  await app.waitFor('AWB: KLT3');
  expect(app.sees('AWB: KLT1')).toBe(false);
});

async function openBill() {
  // Starts on the help page so that a test can tell whether the bill screen went back to where it
  // was opened from.
  const app = await openApp('help', { signedIn: true });
  const detail = app.market.order('receivedTempo');
  await act(async () => nav.navigate('sendBill', { detail }));
  const confirm = async () => {
    await app.press('Kirim Tagihan');
    await app.waitFor('Konfirmasi');
    const button = screen.getByRole('button', { name: 'Konfirmasi' });
    // The button is looked up once and pressed twice, as by an impatient double tap. The tests
    // then expect a single request.
    await userEvent.press(button);
    await userEvent.press(button);
  };
  const bills = () => app.market.control.requests(`/payment/send-invoice/${detail.invoice_number}`);
  return { ...app, confirm, bills };
}

test('a bill goes once, with the tax invoice that was chosen', async () => {
  const app = await openBill();
  // The file has to be on the device before the picker is opened.
  openDevice([fileOf('faktur.pdf', 'application/pdf')]);
  await app.press('Klik untuk upload dokumen');
  await app.press('Dokumen');
  await app.waitFor('faktur.pdf');
  await app.confirm();
  await app.waitFor('Berhasil mengirim tagihan.');
  // toMatchObject also compares the length of an array, so this proves one request and no more,
  // besides the name of the file.
  expect(app.bills()).toMatchObject([{ body: { file: { name: 'faktur.pdf' } } }]);
  // Read from the market's own record, which shows that the bill arrived there and not just that
  // the app reported success.
  expect(app.market.order('receivedTempo').status_id).toBe(18);
  expect(app.route()?.name).toBe('help');
});

test('a refused bill leads back, and says why', async () => {
  const app = await openBill();
  const path = '/payment/send-invoice/:invoice';
  app.market.control.route({ method: 'POST', path, refuse: 'Tagihan ditolak' });
  await app.confirm();
  await app.waitFor('Tagihan ditolak');
  // Even when refused, the double press makes one request, and the app is back on the page before
  // the bill.
  expect([app.route()?.name, app.bills().length]).toEqual(['help', 1]);
});
