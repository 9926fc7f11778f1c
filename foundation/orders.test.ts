/*
 * Pins down what a seller reads about an order: status name, sentence and icon, deadlines, courier
 * line, price difference and payout problems. The helpers get small hand-made objects with just
 * the fields that matter to the case. Expected texts are the exact Indonesian strings, so a change
 * of wording has to be made here too.
 */
import { IconWalletAdd } from './icons';
import {
  getDeadlineOrder,
  getDeadlineOrderEidFitr,
  validateCountdownProcessOrder,
} from './orderDeadlines';
import {
  checkShippingSubscriptionOrder,
  getCourierName,
  getShipsubsDiffStatus,
} from './orderShipping';
import { getDetailStatusName, getStatusName } from './orderStatus';
import { getDetailStatusIcon } from './orderStatusIcon';
import { getStringDescStatus } from './payoutProblem';

/**
 * The default name is one that no table holds, so seeing it in a result proves that the server's
 * name was used.
 */
const order = (id: number, name = 'Nama server') => ({ status: { id, name } });

test('an order shows the status of its payout when it has one', () => {
  // Id 62 has a sentence and an icon but no heading of its own, so the heading falls back to this
  // name.
  const payout = { id: 62, name: 'Diproses ke Rekening' };
  expect(getDetailStatusName(order(5), payout)).toBe('Diproses ke Rekening');
  expect(getStatusName(order(5), payout)).toMatch(/^Dana sedang diproses/);
  expect(getDetailStatusIcon(order(5), payout)?.type).toBe(IconWalletAdd);
  expect(getDetailStatusName(order(5))).toBe('Diproses');
  // Status 5 has a heading but no sentence, hence the server's name here and "Diproses" above.
  expect(getStatusName(order(5))).toBe('Nama server');
  expect(getDetailStatusName(order(99, 'Diproses Gudang'))).toBe('Diproses Gudang');
  expect(getDetailStatusIcon(order(99))).toBeUndefined();
});

// Statuses 10, 35 and 24 build their sentence from data instead of taking it from the table.
test('status sentences carry reasons and dates', () => {
  expect(getStatusName(order(10), null, { notes: 'Stok Habis' })).toBe(
    'Alasan ditolak: “Stok Habis”',
  );
  // Without a reason, status 10 leaves the quotes empty, while status 35 puts a dash between them.
  expect(getStatusName(order(10))).toBe('Alasan ditolak: “”');
  expect(getStatusName(order(35))).toBe('Alasan : "-"');
  // A colon in the date decides whether the time is shown, so one case has a time and the other
  // only a day.
  const due = (due_at: string) => getStatusName({ ...order(24), due_at });
  expect(due('2024-02-05T23:59:00')).toContain('selambatnya 05 Februari 2024,  23:59. Anda dapat');
  expect(due('2024-02-05')).toContain('selambatnya 05 Februari 2024. Anda dapat');
});

/**
 * Minutes from now as a date; a negative number gives a moment that has passed.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000);

// The calls run while the table is built, before any test starts, so an exception in one would
// fail the whole file. Two units at most are shown: 2 days, 5 hours and 9 minutes lose the
// minutes.
test.each([
  [getDeadlineOrder({ deadline_day: 2, deadline_hours: 5, deadline_minutes: 9 }), '2 Hari 5 Jam'],
  [getDeadlineOrder({ deadline_hours: 5, deadline_minutes: 30 }, 'count'), '5 Jam 30 Menit'],
  [getDeadlineOrder({ deadline_day: 0, deadline_hours: 0, deadline_minutes: 0 }), '0 Menit'],
  [getDeadlineOrder(undefined), 0],
  [getDeadlineOrder(inMinutes(90), 'timestamp'), '1 Jam'],
  [getDeadlineOrder(inMinutes(30 * 60), 'timestamp'), '1 Hari 6 Jam'],
  [getDeadlineOrder(inMinutes(-5), 'timestamp'), '0 Menit'],
  [getDeadlineOrderEidFitr('2023-04-19'), '8 Hari 0 Jam'],
  [getDeadlineOrderEidFitr('2023-04-20T08:00:00'), ''],
])('a deadline reads %j', (shown, wanted) => {
  expect(shown).toBe(wanted);
});

test('only goods in process, whose courier is not being paid, count down', () => {
  // Meets every condition for a countdown; each case below changes one thing, so a wrong result
  // points to its cause.
  const running = {
    status: { id: 5 },
    product_type: 'Barang',
    fulfillment_info: { expired_order_in_process_date: '2024-01-05' },
    shipment: {},
  };
  // The spread is shallow: this replaces the whole shipment.
  const paying = { ...running, shipment: { is_inprogress_payment_shipping_seller: true } };
  expect(validateCountdownProcessOrder(running, true)).toBe(true);
  expect(validateCountdownProcessOrder(running, false)).toBe(false);
  expect(validateCountdownProcessOrder({ ...running, product_type: 'Jasa' }, true)).toBe(false);
  expect(validateCountdownProcessOrder(paying, true)).toBe(false);
  expect(validateCountdownProcessOrder({ ...running, fulfillment_info: {} }, true)).toBe(false);
});

test('the courier line names the seller’s courier after the buyer’s', () => {
  const shipment = { shipping_agency_name: 'JNE', shipping_method_name: 'REG' };
  expect(getCourierName(shipment)).toBe('JNE (REG)');
  // The seller's courier comes without a method, which shows as a dash in the brackets.
  expect(getCourierName({ ...shipment, shipping_agency_name_seller: 'SiCepat' })).toBe(
    'JNE - SiCepat (-)',
  );
  expect(getCourierName(null)).toBe('');
  // Both fields count: the same seller method with another agency gives false below.
  const own = { shipping_agency: 'kurir pribadi', shipping_method_seller: 'REG' };
  expect(checkShippingSubscriptionOrder({ shipment: own })).toBe(true);
  expect(checkShippingSubscriptionOrder({ shipment: { ...own, shipping_agency: 'JNE' } })).toBe(
    false,
  );
});

test.each([
  [0, 'Harga Sama', 0],
  [-2500, 'Kurang Bayar', -2500],
  [2500, 'Lebih Untung', 2500],
  [undefined, '', ''],
])('a price difference of %s is "%s"', (difference, description, nominal) => {
  // Other fields of the result are left unchecked.
  expect(getShipsubsDiffStatus(difference)).toMatchObject({ description, nominal });
});

test('a payout problem says what the seller can do', () => {
  const onPress = jest.fn();
  // Histories run from newest to oldest, so here the general error is the latest outcome and the
  // wrong account the older one.
  const failed = ['GENERAL_ERROR', 'WRONG_BANK_ACCOUNT'].map((code) => ({
    disbursement_status: { code },
  }));
  const account = { account_number: '123', is_valid: true };
  // Undefined stands for no problem at all, since each problem has a button.
  const button = (...args: [Parameters<typeof getStringDescStatus>[0], typeof failed]) =>
    getStringDescStatus(...args, onPress)?.buttonTitle;

  // A missing number, and then an invalid one, outrank whatever the history says.
  expect(button({}, failed)).toBe('Tambahkan Rekening Disini');
  expect(button({ ...account, is_valid: false }, failed)).toBe('Perbarui Rekening Disini');
  // toReversed copies, so `failed` keeps its order for the later lines. The wrong account is now
  // newest, but a change awaiting a check silences it.
  expect(button({ ...account, isWaiting: true }, failed.toReversed())).toBeUndefined();
  expect(button(account, failed)).toBe('Hubungi CS Disini.');
  expect(button(account, failed.toReversed())).toBe('Ubah Rekening Disini.');
  // A newer payout under way hides both older failures.
  expect(
    button(account, [{ disbursement_status: { code: 'PROCESSED' } }, ...failed]),
  ).toBeUndefined();
  expect(button(account, [])).toBeUndefined();
});
