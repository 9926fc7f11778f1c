/*
 * Tests what a sale's detail screen offers and what its steps do. A table checks the rule for the
 * steps on its own, at a fixed time. The other tests open the whole app against a simulated
 * market, go to a sale that fits a condition and press through the screen as a seller would. They
 * share `openSale`, whose sale is the market's own object, so a test can change it or read from it
 * what a request has done.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { setCurrency } from '../../../foundation/money';
import type { OfflineOrder } from '../../../services/types/offline';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { getSellerAccount } from '../../account/actions';
import { nextStepsOf } from './nextSteps';

const SALES = '/seller/order-offline';
const HOUR = 3_600_000;
const NOW = Date.parse('2027-01-01T12:00:00Z');
/**
 * Hours before the fixed time: `ago(7)` is 05:00 UTC that day, and a negative number lies in the
 * future.
 */
const ago = (hours: number) => new Date(NOW - hours * HOUR).toISOString();

// The limit for cancelling lies between 6.99 and 7 hours, with 7 itself too late. A date in the
// future still allows it, one that can't be read doesn't, and finishing depends on neither. Only
// cash is cancelled or finished by hand.
test.each<[status: string, method: string, order_date: string, steps: string[]]>([
  ['Menunggu Pembayaran', 'CASH', ago(6.99), ['canCancel', 'canFinish']],
  ['Menunggu Pembayaran', 'CASH', ago(7), ['canFinish']],
  ['Menunggu Pembayaran', 'CASH', ago(-2), ['canCancel', 'canFinish']],
  ['Menunggu Pembayaran', 'CASH', 'kemarin', ['canFinish']],
  ['Menunggu Pembayaran', 'QREN', ago(1), ['showsCode']],
  ['Selesai', 'CASH', ago(1), ['canCancel', 'hasReceipt']],
  ['Selesai', 'CASH', ago(8), ['hasReceipt']],
  ['Selesai', 'QREN', ago(1), ['hasReceipt']],
  ['Pembayaran Terverifikasi', 'QREN', ago(1), ['hasReceipt']],
  ['Expired', 'QREN', ago(1), []],
])(
  'a sale that is "%s" by %s, made at %s, offers %j',
  (status_id, payment_method, date, wanted) => {
    const steps = nextStepsOf({ status_id, payment_method, order_date: date }, NOW);
    // Keeps the names of the open steps, in the order of the result's keys; the lists in the table
    // must follow that order.
    expect(Object.entries(steps).flatMap(([step, isOpen]) => (isOpen ? [step] : []))).toEqual(
      wanted,
    );
  },
);

/**
 * Returns `show` as well, so that a test can open a second sale in the same app.
 */
async function openSale(wanted: (sale: OfflineOrder) => boolean) {
  const app = await openApp('vornaKasir', { signedIn: true });
  const show = async (isWanted: typeof wanted) => {
    const sale = app.market.account().sales.find(isWanted);
    // Fails here with a clear message instead of later on an empty screen.
    if (!sale) throw new Error('There is no such sale');
    // Forms the row as the route expects it: the total under its other name, and no lines, so the
    // screen has to load them.
    const { price_total: total_payment, lines: _lines, ...row } = sale;
    await act(async () => nav.navigate('detailTransactionKasir', { ...row, total_payment }));
    return sale;
  };
  return { ...app, show, sale: await show(wanted) };
}

/**
 * These conditions pick the first sale that fits, so a sale that changes its status may be passed
 * over by a later `show`.
 */
const isWaitingCash = ({ status_id, payment_method }: OfflineOrder) =>
  status_id === 'Menunggu Pembayaran' && payment_method === 'CASH';
const isOpenCode = ({ status_id, payment_method }: OfflineOrder) =>
  status_id === 'Menunggu Pembayaran' && payment_method !== 'CASH';
const isDone = ({ status_id }: OfflineOrder) => status_id === 'Selesai';
/**
 * A function, as the button has to be looked up anew after each change of the screen.
 */
const confirm = () => screen.getByRole('button', { name: 'Yakin' });

test('cash is cancelled with the password alone, typed again each time', async () => {
  const { sale, press, type, waitFor, waitUntilGone, waitForRoute, screens } =
    await openSale(isWaitingCash);
  await press('Batalkan Transaksi');
  // Six characters are one too few; the seventh enables the button, and only then can the market
  // refuse the password.
  await type('Kata Sandi', 'salah1');
  expect(confirm()).toBeDisabled();
  await type('Kata Sandi', 'salah12');
  await press('Yakin');
  await waitFor('Kata sandi tidak sesuai');
  await press('Mengerti');
  await waitUntilGone('Kata sandi tidak sesuai');

  await press('Batalkan Transaksi');
  await waitFor('Masukan Kata Sandi untuk Membatalkan Transaksi');
  // The wrong password from the first try must be gone.
  expect(screen.getByLabelText('Kata Sandi')).toHaveDisplayValue('');
  await type('Kata Sandi', 'Rahasia123');
  await press('Yakin');
  await waitFor('Transaksi berhasil dibatalkan');
  await press('Mengerti');
  await waitForRoute('vornaKasir');
  // The status is the market's, and the list of screens shows that the detail was left, not
  // covered.
  expect([sale.status_id, screens()]).toEqual(['Dibatalkan', ['vornaKasir']]);
});

test('who has no password is led to where he sets one', async () => {
  const app = await openSale(isWaitingCash);
  // The market's account changes first; the app learns of it only by loading the account again.
  app.market.account().password = '';
  await act(async () => app.store.dispatch(getSellerAccount()));
  await app.press('Batalkan Transaksi');
  await app.press('Atur Kata Sandi');
  await app.waitForRoute('changePassword');
});

test('cash that has come finishes the sale; a failure says why and leaves the question open', async () => {
  const { market, sale, press, waitFor } = await openSale(isWaitingCash);
  const path = `${SALES}/finish-order/${sale.invoice_number}`;
  // Refuses once, so the second press on the same open sheet succeeds.
  market.control.route({ method: 'PUT', path, refuse: 'Kasir sedang ditutup', times: 1 });
  await press('Selesaikan');
  await press('Yakin');
  await waitFor('Kasir sedang ditutup');
  expect(confirm()).toBeEnabled();
  await press('Yakin');
  await waitFor('Transaksi berhasil diselesaikan');
});

test('the right password, typed while a wrong one is on its way, is told to wait', async () => {
  const { market, sale, show, press, type, waitFor, waitForRoute } = await openSale(isWaitingCash);
  // Holds back only the first answer, for three seconds, so that a second try meets one still
  // under way.
  market.control.route({
    method: 'PUT',
    path: `${SALES}/cancel-order`,
    delayMs: 3000,
    times: 1,
  });
  const cancel = async (password: string) => {
    await press('Batalkan Transaksi');
    await type('Kata Sandi', password);
    await press('Yakin');
  };
  await cancel('salah12');
  // Leaving the screen doesn't call the request back.
  await act(async () => nav.goBack());
  await waitForRoute('vornaKasir');
  // One of the three seconds passes, so the first request is still waiting when the sale is opened
  // again.
  await settle(1000);
  await show(isWaitingCash);
  await cancel('Rahasia123');
  await waitFor(/masih diproses/);
  await waitFor(/^Transaksi Rp[\d.]+ gagal dibatalkan. Kata sandi tidak sesuai$/);
  // Pressed without typing again: the sheet has kept the right password while the first answer
  // came in.
  await press('Yakin');
  await waitFor('Transaksi berhasil dibatalkan');
  expect(sale.status_id).toBe('Dibatalkan');
});

test('a sale and its receipt show its own lines, however late or lost they are', async () => {
  const { market, sale, show, press, sees, waitFor, waitForRoute, route } = await openSale(isDone);
  const name = sale.lines[0]?.name ?? '';
  await waitFor(name);
  await press('Kembali');
  await waitForRoute('vornaKasir');

  // The first answer comes 300 ms late and is lost, which leaves the new sale without lines until
  // the retry.
  market.control.route({ method: 'GET', path: `${SALES}/*`, delayMs: 300, drop: true, times: 1 });
  const other = await show(({ order_number }) => order_number === 'KASIR-0014');
  // Neither the line of the sale shown before nor a receipt may appear in the meantime.
  expect(sees(name) || sees('Lihat Struk')).toBe(false);
  await press('Coba Lagi');
  for (const line of other.lines) await waitFor(line.name ?? '');
  await press('Lihat Struk');
  await waitForRoute('previewStrukKasir');
  // The receipt must get the second sale's lines and total, with nothing left from the first.
  expect(route()?.params).toMatchObject({ products: other.lines, totalPayment: other.price_total });
});

test('a sale that was paid since its row was loaded shows so, with a receipt that adds up', async () => {
  const { sale, press, sees, show, waitFor, waitForRoute } = await openSale(isWaitingCash);
  await press('Kembali');
  const code = await show(isOpenCode);
  // Paid in the market only: the open screen keeps its old row, so the button for the code can
  // still be pressed.
  code.status_id = 'Pembayaran Terverifikasi';
  await press('Lihat QR');
  await waitForRoute('payment-qr');
  // Coming back into view loads the sale again, and that brings the new status.
  await act(async () => nav.goBack());
  await waitFor('Lihat Struk');
  expect(sees('Lihat QR')).toBe(false);
  await press('Lihat Struk');
  // The total that was loaded has no fee in it yet.
  await waitFor(`Rp ${setCurrency(code.price_total + code.payment_fee)}`);
  expect(sees('Diskon')).toBe(false);
  // The sale opened first is still unpaid: the payment belongs to the second one alone.
  expect(sale.status_id).toBe('Menunggu Pembayaran');
});

test('an unpaid code shows again, with a way back', async () => {
  const { sale, press, waitForRoute, route } = await openSale(isOpenCode);
  await press('Lihat QR');
  await waitForRoute('payment-qr');
  // The code's screen gets the same invoice and total as the row, marked as not cash.
  expect(route()?.params).toMatchObject({
    isCash: false,
    invoice_number: sale.invoice_number,
    total_payment: sale.price_total,
  });
});
