/*
 * Runs the detail page inside the app against a fake marketplace and checks that it shows the
 * right order while others load, change or fail. Delays and refusals are set on the market's
 * routes, then settle lets time pass and the store or the screen is compared. The waits are
 * measured against those delays, so a change to one means checking the other. The later tests
 * cover what the page asks of the seller: a tax number, notices to read and numbers for tax
 * invoices.
 */
import { act, screen } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav, setCurrentParams } from '../../../core/navigation/navigation';
import type { PlanName } from '../../../sandbox/seed/plans';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { openOrders } from '../../../testing/openOrders';
import { settle } from '../../../testing/time';
import { getSertel } from '../../tax/actions';
import { getTransactionDetail } from '../actions';

/** The detail of one order, over another screen. */
async function open(plan: PlanName) {
  const params = { transaction_id: invoiceOf(plan) };
  const app = await openApp('detailTransaction', { signedIn: true, from: 'help', params });
  // A function, as is shown below, so that a call reads the store as it is at that moment.
  const state = () => app.store.getState().transaction;
  /** Whose order, payment and history the screen has. */
  const shown = () => [
    state().detailTransaction.data.invoice_number,
    state().paymentInfo.data.invoice_number,
    state().logs.data[0]?.status_id,
  ];
  return { ...app, state, shown };
}

/**
 * getByRole throws unless exactly one button has this name, so a missing or doubled button fails
 * here.
 */
const acceptButton = () => screen.getByRole('button', { name: 'Terima Pesanan' });

/** What a tapped push message does while the detail is open. */
const openOther = (plan: PlanName) =>
  act(async () => setCurrentParams({ transaction_id: invoiceOf(plan), isSameScreen: true }));

const LOGS = '/seller/transaction/orders/logs/:invoice';

test('a push message opens another order, with nothing of the former left', async () => {
  const { market, shown } = await open('billed');
  await settle(600);
  expect(shown()).toEqual([invoiceOf('billed'), invoiceOf('billed'), 18]);

  // What the former order still loads is late.
  market.control.route({ method: 'GET', path: LOGS, delayMs: 300, times: 1 });
  // Loads the same order once more. Its history now takes 300 ms, and is still on its way when the
  // next order opens after 250 ms.
  await openOther('billed');
  await settle(250);
  market.control.route({
    method: 'GET',
    path: '/seller/transaction/orders/:invoice',
    delayMs: 100,
    times: 1,
  });
  await openOther('newTempo');
  // Emptied at once, before an answer has come, so that nothing of the former order can be seen
  // under the new one.
  expect(shown()).toEqual([undefined, undefined, undefined]);
  // 250 + 270 = 520 ms after the former order was opened again, its late history has had time to
  // arrive, and the new order's 100 ms are over too. An 18 in the last place would belong to the
  // former order.
  await settle(270);
  expect(shown()).toEqual([invoiceOf('newTempo'), undefined, undefined]);
  await settle(600);
  expect(shown()).toEqual([invoiceOf('newTempo'), invoiceOf('newTempo'), 3]);
});

test('an order that another screen has loaded doesn’t pass for the one that opens', async () => {
  const app = await openApp('help', { signedIn: true });
  await act(async () => app.store.dispatch(getTransactionDetail(invoiceOf('billed'))));
  const path = '/seller/transaction/orders/:invoice';
  // The store already holds the other order. A second of delay leaves time to see whether the page
  // takes it for its own.
  app.market.control.route({ method: 'GET', path, delayMs: 1000 });
  await act(async () =>
    nav.navigate('detailTransaction', { transaction_id: invoiceOf('newTempo') }),
  );
  expect(app.sees('Ringkasan Pesanan')).toBe(false);
  await app.waitFor('Ringkasan Pesanan');
  expect(acceptButton()).toBeOnTheScreen();
});

test('what still loads when the seller leaves reaches no other order', async () => {
  const { market, shown, waitForRoute } = await open('billed');
  market.control.route({ method: 'GET', path: LOGS, delayMs: 200 });
  await settle(400);
  await act(async () => nav.goBack());
  await waitForRoute('help');
  // Longer than the 200 ms that the history takes, so a late answer has had its chance to fill the
  // emptied store.
  await settle(400);
  expect(shown()).toEqual([undefined, undefined, undefined]);
});

test('what is on its way for one order holds up no other, and names its order at the end', async () => {
  const app = await open('newByQris');
  const path = '/seller/fulfillment/orders/:invoice/process-seller';
  app.market.control.route({ method: 'POST', path, delayMs: 3000, times: 1 });
  await app.press('Terima Pesanan');
  // The first press asks, the second confirms under the same title and sends the request.
  await app.press('Terima Pesanan');
  await settle(500);
  expect(acceptButton()).toBeBusy();
  await openOther('newTempo');
  await settle(600);
  // A running change is looked up by invoice number, so the new order's button is free although
  // the request takes 3000 ms.
  expect(acceptButton()).not.toBeBusy();
  // The message has to name its order, as the page shows another one by then.
  const { sales_order_number } = app.market.order('newByQris');
  await app.waitFor(`Pesanan ${sales_order_number} sudah diterima.`);
});

test.each(['its card', 'its page, left before the answer'])(
  'an order changed from %s shows so on the page opened meanwhile',
  async (from) => {
    const app = await openOrders();
    const path = '/seller/fulfillment/orders/:invoice/process-seller';
    app.market.control.route({ method: 'POST', path, delayMs: 3000, times: 1 });
    // From the card, the detail page opens for the first time during the change. In the other case
    // it is left and opened again, so the busy state can't come from the page that started the
    // request.
    if (from === 'its card') await app.pressOn('newByQris', 'Terima Pesanan');
    else {
      await app.openDetail('newByQris');
      await app.press('Terima Pesanan');
    }
    await app.press('Terima Pesanan');
    if (from !== 'its card') await act(async () => nav.goBack());
    await app.openDetail('newByQris');
    expect(acceptButton()).toBeBusy();
    const load = { method: 'GET', path: '/seller/transaction/orders/:invoice', delayMs: 1000 };
    // Set after the page has loaded, so that the delay meets the load that follows the change.
    app.market.control.route({ ...load, times: 1 });
    // The change is through by now, but the reload still runs. A free button would offer to accept
    // an order that has been accepted.
    await settle(3000);
    expect(app.market.order('newByQris').status.id).toBe(5);
    expect(acceptButton()).toBeBusy();
    await app.waitFor('Kirim Pesanan');
    expect(app.sees('Terima Pesanan')).toBe(false);
  },
);

test.each([
  [{ delayMs: 1000 }, 'Kirim Pesanan'],
  [{ delayMs: 1000, refuse: 'Server penuh' }, 'Coba Lagi'],
])(
  'a changed order keeps its place until it has loaded again, answered with %j',
  async (rule, end) => {
    const app = await open('newByQris');
    await app.press('Terima Pesanan');
    await settle(500);
    const path = '/seller/transaction/orders/:invoice';
    // Set between the two presses, so that the load after the change is the one delayed or
    // refused.
    app.market.control.route({ method: 'GET', path, ...rule, times: 1 });
    await app.press('Terima Pesanan');
    await settle(600);
    expect(app.market.order('newByQris').status.id).toBe(5);
    expect(acceptButton()).toBeBusy();
    await app.waitFor(end);
    // Holds for both answers: even if the new state can't be loaded, the old button mustn't come
    // back, as the marketplace already has status 5.
    expect(app.sees('Terima Pesanan')).toBe(false);
  },
);

test('an order that can’t be loaded is asked for again by the seller', async () => {
  const app = await open('billed');
  const path = '/seller/transaction/orders/:invoice';
  // One refusal and no more, so the retry gets the real order.
  app.market.control.route({ method: 'GET', path, refuse: 'Pesanan tidak ditemukan', times: 1 });
  await app.waitFor('Pesanan tidak ditemukan');
  await app.press('Coba Lagi');
  await app.waitUntilGone('Coba Lagi');
  expect(app.shown()[0]).toBe(invoiceOf('billed'));
});

test('an order that can’t be loaded isn’t mistaken for the one shown before', async () => {
  const app = await open('newTempo');
  await app.waitFor('Terima Pesanan');
  const path = '/seller/transaction/orders/:invoice';
  app.market.control.route({ method: 'GET', path, drop: true, times: 1 });
  await openOther('newByQris');
  await app.waitFor('Coba Lagi');
  // Both orders offer this button, so seeing it now would mean that the former one is still on the
  // page.
  expect(app.sees('Terima Pesanan')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Terima Pesanan');
  expect(app.shown()[0]).toBe(invoiceOf('newByQris'));
});

test('a seller without a tax number is led to the form for it', async () => {
  const app = await open('billed');
  const { seller } = app.market.account().user;
  Object.assign(seller ?? {}, { npwp: '' });
  await app.waitForRoute('documentForm');
  // Compares these two params and lets the route carry others.
  expect(app.route()?.params).toMatchObject({ document_type: 'npwp_file', npwpNotValid: true });
});

test('notices show until the seller has read them', async () => {
  const app = await open('received');
  const { seller } = app.market.account().user;
  Object.assign(seller ?? {}, { flagging_seller_info: false });
  await app.waitFor('Tidak perlu kirim tagihan lagi!');
  await app.press('Tutup');
  await app.waitUntilGone('Tidak perlu kirim tagihan lagi!');
  // The market's own object is read again, so this shows what closing the notice has written
  // there.
  expect(seller?.flagging_seller_info).toBe(true);

  await openOther('billed');
  await app.press('Ya, Saya Mengerti');
  await settle(300);
  // This notice is remembered in a list of flags, the other one in a field of its own.
  expect(seller?.flagging).toContain('modal_klpd_detail');
});

test('two notices about the same order show one after the other', async () => {
  const app = await open('billed');
  const { seller } = app.market.account().user;
  // With pkp_status off, the bill notice falls due once the order is billed, a status in which the
  // klpd notice shows as well, so the two meet.
  Object.assign(seller ?? {}, { flagging_seller_info: false, pkp_status: false });
  const first = 'Transaksi dengan K/L/PD tidak perlu ungggah Faktur Pajak';
  const second = 'Tidak perlu kirim tagihan lagi!';
  await app.waitFor(first);
  // Far more than the 350 ms after which the second notice asks to show, so it is the queue that
  // holds it back.
  await settle(1000);
  expect(app.sees(second)).toBe(false);
  await app.press('Ya, Saya Mengerti');
  await app.waitFor(second);
  expect(app.sees(first)).toBe(false);
});

test.each([true, false])(
  'who has run out of tax invoices’ numbers adds some, if on: %s',
  async (isOn) => {
    // The flag object is shared by the tests of this file, so the value is put back at the end.
    FEATURE_FLAG.EFAKTUR = isOn;
    const app = await open('accepted');
    // Leaves no number in another status. This changes the market's data alone; the dispatch below
    // brings the store up to date.
    for (const number of app.market.account().tax.nsfp) number.status = 'created';
    await act(async () => app.store.dispatch(getSertel()));
    await settle(300);
    expect(app.sees(/^NSFP Habis/)).toBe(isOn);
    if (isOn) await app.press('Tambah NSFP');
    if (isOn) await app.waitForRoute('tax-invoice');
    FEATURE_FLAG.EFAKTUR = false;
  },
);
