/*
 * Drives the cash page and the code page inside the whole app, against a test market that can
 * delay or refuse a request. `openCash` starts with a cart of 15_000 on the cash page, and
 * `openCode` starts on the code of the market's first sale. Delayed answers leave time to press
 * twice, go back or begin another sale while a request is out. The tests then compare the sales
 * stored, the screens on the stack and the messages shown.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { pressEscapeKey as keepsBackKey } from '../../../platform/input/escapeKey';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { entriesOf } from '../cart';
import { changeEntry, ulangiTransaksi } from '../store/cart';

const SALES = '/seller/order-offline';
const LINE = { id: 'product-kopi-bubuk', name: 'Kopi Bubuk', quantity: 1, price_sub_total: 15_000 };
/**
 * Has to agree with `LINE` in product and quantity: for a cart that differs, the cash page
 * disables 'Sudah Bayar'.
 */
const SALE = {
  product_items: [{ product_id: LINE.id, quantity: 1 }],
  payment_method: 'CASH',
  payment_gateway_registery: '',
  buyer_user_id: '',
  buyer_phone: '',
  voucher_code: '',
};

async function openCash() {
  const app = await openApp('konfirmasi', { signedIn: true, from: 'vornaKasir' });
  const alerts = jest.fn();
  // Alerts end up in `window.alert` here, so replacing it lets a test read them.
  Object.assign(window, { alert: alerts });
  const params = { totalTransaksi: 15_000, data: SALE };
  // The cart is filled before the page opens, so that the page finds the cart its `data`
  // describes.
  await act(async () => {
    app.store.dispatch(ulangiTransaksi(entriesOf([LINE])));
    nav.navigate('konfirmasi-cash', params);
  });
  // The market already holds sales, so `stored` counts only those added from here on.
  const count = app.market.account().sales.length;
  return { ...app, alerts, stored: () => app.market.account().sales.length - count };
}

const paid = () => screen.getByRole('button', { name: 'Sudah Bayar' });
const received = () => screen.getByLabelText('Uang Diterima');

test('notes add up to the change; too little cash stores nothing', async () => {
  const { press, type, sees } = await openCash();
  expect(paid()).toBeEnabled();
  expect(screen.getByRole('button', { name: 'Reset' })).toBeDisabled();
  // 10_000 doesn't cover 15_000: the button is disabled and the change stays at Rp0. The next
  // press brings it to exactly 15_000, which is enough.
  await press('Rp10.000');
  expect(paid()).toBeDisabled();
  expect(sees('Rp0')).toBe(true);
  await press('Rp5.000');
  expect(paid()).toBeEnabled();
  await press('Rp500');
  expect(received()).toHaveDisplayValue('Rp15.500');
  // Once on the note's button and once as the change, 15_500 less 15_000.
  expect(screen.getAllByText('Rp500')).toHaveLength(2);
  await press('Reset');
  await type('Uang Diterima', '1250000');
  expect(received()).toHaveDisplayValue('Rp1.250.000');
  // 1_250_000 typed, less the total of 15_000.
  expect(sees('Rp1.235.000')).toBe(true);
});

test('a cash sale is stored once, and finished when the seller has the money', async () => {
  const { market, press, sees, stored, screens, waitForRoute, waitFor } = await openCash();
  await press('Rp20.000');
  // The delay keeps the first request out while the second press, the back key and 'Kembali' are
  // tried. None of them may have an effect.
  market.control.route({ method: 'POST', path: SALES, delayMs: 300, times: 1 });
  await press('Sudah Bayar');
  await press('Sudah Bayar');
  expect(keepsBackKey()).toBe(true);
  await press('Kembali');
  await waitForRoute('payment-qr');
  // 'payment-qr' stands where the cash page was, so going back from it can't lead to counting cash
  // for a sale already stored.
  expect([stored(), screens()]).toEqual([1, ['vornaKasir', 'konfirmasi', 'payment-qr']]);
  // The total, the cash received, and the change of 20_000 less 15_000.
  expect(['Rp15.000', 'Rp20.000', 'Rp5.000'].every(sees)).toBe(true);

  // This time the payment page holds the key, not the busy cash page.
  expect(keepsBackKey()).toBe(true);
  await press('Saya Sudah Menerima Pembayaran');
  await waitForRoute('vornaKasir');
  expect(screens()).toEqual(['vornaKasir']);
  expect(market.account().sales[0]?.status_id).toBe('Selesai');
  await waitFor('KASIR-0018');
});

test('after a failure the amount stays; a seller who had gone back reads which sale it was', async () => {
  const { market, press, stored, alerts, waitFor, waitForRoute } = await openCash();
  const refuse = 'Stok habis';
  market.control.route({ method: 'POST', path: SALES, delayMs: 300, times: 1, refuse });
  await press('Sudah Bayar');
  // As a browser's own button does.
  await act(async () => nav.goBack());
  // The seller is no longer on the cash page, so the message has to name the sale by its amount;
  // an alert with the bare reason would not say which sale it means.
  await waitFor(/^Penjualan Rp15.000 gagal tersimpan .*Stok habis$/);
  expect(alerts).not.toHaveBeenCalled();
  await act(async () => nav.navigate('konfirmasi-cash', { totalTransaksi: 15_000, data: SALE }));
  await press('Rp20.000');
  // `times: 1` refuses one request only, so the press after it goes through and stores the single
  // sale counted at the end.
  market.control.route({ method: 'POST', path: SALES, times: 1, refuse });
  await press('Sudah Bayar');
  await settle(100);
  // The seller has stayed on the page, so the reason alone is enough and comes as one alert.
  expect(alerts.mock.calls).toEqual([['Stok habis']]);
  expect(received()).toHaveDisplayValue('Rp20.000');
  await press('Sudah Bayar');
  await waitForRoute('payment-qr');
  expect(stored()).toBe(1);
});

test('the next sale doesn’t wait for one whose answer is still to come', async () => {
  const { market, store, press, stored, route, waitFor, waitForRoute } = await openCash();
  // Holds up the first sale only. The second is stored and shown while this answer is still out.
  market.control.route({ method: 'POST', path: SALES, delayMs: 3000, times: 1 });
  await press('Sudah Bayar');
  await act(async () => nav.goBack());
  // The first step back leaves the cash page, the second leaves 'konfirmasi'.
  await act(async () => nav.goBack());
  const next = { id: 'product-pin-enamel', name: 'Pin Enamel', quantity: 2, price_sub_total: 5000 };
  await act(async () => void store.dispatch(ulangiTransaksi(entriesOf([next]))));
  await act(async () => nav.navigate('konfirmasi'));
  await press('Cash');
  await press('Sudah Bayar');
  await waitForRoute('payment-qr');
  // Found by its product, because two sales are under way and the page must carry the number of
  // the second.
  const invoice = market.account().sales.find(({ lines }) => lines[0]?.id === next.id);
  expect(route()?.params).toMatchObject({ invoice_number: invoice?.invoice_number });
  await waitFor('Penjualan Rp15.000 sudah tersimpan di "Daftar Transaksi".');
  // The late answer for the first sale shows its message but doesn't move the seller off the
  // second one's payment.
  expect([stored(), route()?.name]).toEqual([2, 'payment-qr']);
});

test('a sale that is stored after the seller has left leaves the next cart alone', async () => {
  const { market, store, press, stored, screens, waitFor } = await openCash();
  market.control.route({ method: 'POST', path: SALES, delayMs: 300, times: 1 });
  await press('Sudah Bayar');
  await act(async () => nav.goBack());
  await act(async () => nav.goBack());
  // Stands for the next buyer's cart, filled while the first sale is still being stored.
  await act(async () => void store.dispatch(ulangiTransaksi(entriesOf([{ id: 'next' }]))));
  await waitFor(/sudah tersimpan/);
  // The list below names it, too.
  await waitFor('KASIR-0018');
  expect([stored(), screens()]).toEqual([1, ['vornaKasir']]);
  // The one line put in above is still there, so the late answer hasn't emptied the cart.
  expect(store.getState().vornaKasir.productSelected).toHaveLength(1);
});

test('the counting of cash for another cart sells nothing', async () => {
  const { store } = await openCash();
  expect(paid()).toBeEnabled();
  // Raises the quantity in the cart to 2 while the page still holds a sale of 1, so the two no
  // longer match.
  await act(async () => void store.dispatch(changeEntry(LINE.id, { tipe: 'add' })));
  expect(paid()).toBeDisabled();
});

type Payment = RouteParams['payment-qr'];

/**
 * Takes a function because the invoice number is known only after the app has opened with its
 * market.
 */
async function openCode(payment: (invoice: string) => Payment) {
  const app = await openApp('vornaKasir', { signedIn: true });
  const alerts = jest.fn();
  Object.assign(window, { alert: alerts });
  const { invoice_number } = app.market.account().sales[0] ?? { invoice_number: '' };
  await act(async () => nav.navigate('payment-qr', payment(invoice_number)));
  return { ...app, alerts };
}

test.each([
  ['a record', (info: object) => info],
  ['JSON text', (info: object) => JSON.stringify(info)],
])('a code whose payment came as %s tells what to pay, and until when', async (_, written) => {
  // The fee has a fraction to show the rounding down, and the code runs out 90 seconds from now.
  const info = { payment_fee: 105.5, expired_at: new Date(Date.now() + 90_000).toISOString() };
  const { press, sees, alerts, market, waitFor, waitForRoute, screens } = await openCode(
    (invoice_number) => ({ invoice_number, total_payment: 15_000, payment_info: written(info) }),
  );
  expect(sees('Rp15.105')).toBe(true);
  // Accepts 01:20 to 01:39, so the seconds spent on opening the app don't fail the test.
  expect(screen.getByRole('timer')).toHaveTextContent(/^01:[23]\d$/);
  await press('Cek Status Pembayaran');
  await settle(100);
  expect(alerts).toHaveBeenCalledWith('Pembayaran belum Terverifikasi');
  market.act.buyerPaysSale();
  await press('Cek Status Pembayaran');
  // Names the total without the fee, unlike the Rp15.105 above the timer.
  await waitFor('Pembayaran sebesar Rp15.000 berhasil diterima.');
  await press('Kembali ke Daftar Transaksi');
  await waitForRoute('vornaKasir');
  expect(screens()).toEqual(['vornaKasir']);
});

// '{' is cut-off JSON, so neither a fee nor an end time can be read from it.
test('a code without a readable payment shows no broken text, and nothing after it was left', async () => {
  const { market, alerts, sees, press, waitForRoute } = await openCode((invoice_number) => ({
    invoice_number,
    total_payment: 15_000,
    payment_info: '{',
  }));
  expect(sees(/NaN|undefined/)).toBe(false);
  expect(sees('00:00') && sees('Rp15.000')).toBe(true);
  // These params carry no `isVornaKasir`, so the back key isn't held.
  expect(keepsBackKey()).toBe(false);
  market.control.route({ method: 'GET', path: `${SALES}/check-payment/*`, delayMs: 300 });
  await press('Cek Status Pembayaran');
  await press('Kembali');
  await waitForRoute('vornaKasir');
  // Waits longer than the 300 ms of the delayed answer; a shorter wait would pass without showing
  // that the answer was dropped.
  await settle(500);
  expect(alerts).not.toHaveBeenCalled();
});
