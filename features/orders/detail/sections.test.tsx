/*
 * Checks what the detail page says and offers for orders in many states, seeded in a fake
 * marketplace. The longest test walks one open page through the table STEPS by changing the
 * route's params; the others alter an order, a seller or an answer and watch the screen. Texts
 * that must appear are awaited. An absence is judged after a wait or after another text has come,
 * as it would otherwise pass before the page has loaded.
 */
import { act, screen } from '@testing-library/react-native';
import { setCurrentParams } from '../../../core/navigation/navigation';
import type { PlanName } from '../../../sandbox/seed/plans';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const PATH = '/seller/transaction/orders/:invoice';
const open = (plan: PlanName) =>
  openApp('detailTransaction', { signedIn: true, params: { transaction_id: invoiceOf(plan) } });

/**
 * Gives an empty list, not an error, when nothing matches. The name is read from either prop, as a
 * button may carry just one of them.
 */
const buttonsCalled = (name: RegExp) =>
  screen
    .queryAllByRole('button', { name })
    .map(({ props }): string => props['aria-label'] ?? props.accessibilityLabel);

/** What the seller reads under the status, and what the footer offers; '' for nothing. */
const STEPS: [PlanName, text: string | RegExp, button: string][] = [
  ['newByQris', 'Batal Otomatis: 3 Hari 21 Jam', 'Terima Pesanan'],
  ['newService', 'Segera proses pesanan ini!', 'Mulai Pengerjaan'],
  ['acceptedLate', 'Batal Otomatis: 14 Jam', 'Kirim Pesanan'],
  ['acceptedService', /^Segera kerjakan jasa/, 'Selesaikan Pekerjaan'],
  ['readyOwnCourier', /^Lakukan Upload Bukti Pengiriman/, 'Upload Bukti Kirim'],
  ['ready', /^Lampirkan surat jalan sendiri/, ''],
  ['onTheWay', /^Lampirkan surat jalan sendiri/, 'Upload Bukti Penerimaan'],
  ['sent', 'Dikirim', 'Unggah Surat Jalan'],
  ['receivedTempo', /unggah faktur pajak untuk melengkapi/, 'Unggah Faktur Pajak'],
  ['onTheWayPaid', /unggah faktur pajak untuk melengkapi/, 'Unggah Faktur Pajak'],
  ['receivedServiceTempo', /kirim tagihan untuk melengkapi/, 'Kirim Tagihan'],
  ['billRefused', /Nomor PO pada tagihan tidak sesuai/, 'Unggah Ulang Faktur Pajak'],
  ['awaitingPayment', /^Pembeli akan melakukan pembayaran selambatnya/, ''],
  ['changeAsked', /Pesanan ini bebas PPN ” oleh Hendra Gunawan/, 'Terima'],
  ['changeRefused', /Pesanan dikenai PPN sesuai aturan/, 'Kirim Tagihan'],
  ['taxInvoiceAsked', /NPWP pembeli pada faktur pajak salah/, 'Upload Ulang Faktur Pajak'],
  ['billedService', /Nama pembeli salah/, 'Upload Ulang Faktur Pajak'],
  ['payoutRunning', 'Penarikan Dana Pendapatan Sedang Diproses', ''],
  ['paidUntaxed', 'Unggah faktur pajak untuk proses disbursement', 'Unggah Faktur Pajak'],
  ['rejected', 'Alasan ditolak: “Stok habis”', ''],
];
/**
 * The buttons that count as a next step. Others on the page are passed over, such as "Tolak"
 * beside "Terima".
 */
const BUTTONS = new Set(STEPS.map(([, , button]) => button));

test('in every status the seller reads the order’s state, and finds the next step', async () => {
  const app = await open('billed');
  await app.waitFor(/^Silakan menunggu persetujuan/);
  // To a private buyer.
  app.market.act.courierDelivers('onTheWayPaid');
  // Brings this order to where STEPS expects it: the tax invoice is issued first, then the buyer
  // asks for another, with the reason looked for in the table.
  app.market.act.taxInvoiceIsIssued('billedService');
  app.market.act.buyerAsksForTaxInvoice('billedService', 'Nama pembeli salah');
  for (const [plan, text, button] of STEPS) {
    const transaction_id = invoiceOf(plan);
    // Keeps the page open and swaps its order, so leftovers of the previous plan would show up
    // too.
    await act(async () => setCurrentParams({ transaction_id, isSameScreen: true }));
    await app.waitFor(text);
    const offered = buttonsCalled(/./).filter((name) => BUTTONS.has(name));
    // The plan stands on both sides so that a failure names the order. Where the table has no
    // button, none of the known ones may show, and a second one beside the expected would fail as
    // well.
    expect([plan, ...offered]).toEqual([plan, ...(button ? [button] : [])]);
  }
});

test.each([
  ['processed', true],
  ['inBalance', false],
  ['inPayout', false],
] as const)('the page of %s says that its income was paid out: %s', async (plan, isPaidOut) => {
  const app = await open(plan);
  await app.waitFor('Selesai');
  // The text is expected in one case and unwanted in the others, so a fixed second passes before
  // either is judged.
  await settle(1000);
  expect(app.sees('Penarikan Dana Pendapatan Berhasil')).toBe(isPaidOut);
});

test.each([
  ['a seller without VAT', { isPkp: false, buyer: 'bumn' }],
  ['the government', { isPkp: true, buyer: 'klpd' }],
])('no tax invoice is asked of %s', async (_, { isPkp, buyer }) => {
  // In STEPS this same order offers "Unggah Faktur Pajak". Either reason alone takes that away: a
  // seller without pkp_status in the first row, a buyer of type klpd in the second.
  const app = await open('paidUntaxed');
  Object.assign(app.market.account().user.seller ?? {}, { pkp_status: isPkp });
  Object.assign(app.market.order('paidUntaxed').users?.buyer ?? {}, { type: buyer });
  await app.waitFor('Dokumen bukti disbursement akan tersedia saat status pesanan Selesai.');
  expect(buttonsCalled(/^(Unggah Faktur Pajak|Kirim Tagihan)$/)).toEqual([]);
});

test('a payout before the end of its order is known to have arrived, one from the balance isn’t', async () => {
  const app = await open('payoutRunning');
  app.market.act.bankPaysOut();
  await app.waitFor('Penarikan Dana Pendapatan Berhasil');
  // With this entry at the front of the history, the page may no longer say that the money has
  // arrived.
  app.market.order('payoutRunning').logs.unshift({
    status_id: 62,
    disbursement_status: { code: 'PROCESSED' },
  });
  const transaction_id = invoiceOf('payoutRunning');
  // Opens the same order again, so that the page fetches the changed history.
  await act(async () => setCurrentParams({ transaction_id, isSameScreen: true }));
  await app.waitUntilGone('Penarikan Dana Pendapatan Berhasil');
});

test('an order of which the marketplace knows little is shown all the same', async () => {
  const app = await open('billed');
  const { invoice_number, status, ...rest } = app.market.order('billed');
  // Turns each field but the invoice number and the status into null.
  const nothing = Object.fromEntries(Object.keys(rest).map((key) => [key, null]));
  const data = { ...nothing, invoice_number, status };
  app.market.control.route({ method: 'GET', path: PATH, data });
  await app.waitFor('Penagihan ke Pembeli');
  await app.waitFor('Alamat Penerima');
  // A section that can't cope with a null would show this text in its place.
  expect(app.sees('Bagian ini gagal ditampilkan.')).toBe(false);
});

test('the history can be asked for again', async () => {
  const app = await open('rejected');
  const path = '/seller/transaction/orders/logs/:invoice';
  // Refused once, so the retry inside the history gets the real entries.
  app.market.control.route({ method: 'GET', path, refuse: 'Server penuh', times: 1 });
  await app.press('Lihat Riwayat Pesanan');
  await app.press('Coba Lagi');
  await app.waitFor('Ditolak Penjual');
  expect(app.sees('Stok habis')).toBe(true);
});

test('a page that lacks only the history says so, and completes itself', async () => {
  const app = await open('received');
  const path = '/seller/transaction/orders/logs/:invoice';
  // Without a limit on times, the refusal lasts until clearRoutes takes it away.
  app.market.control.route({ method: 'GET', path, refuse: 'Server penuh' });
  await app.waitFor('Riwayat dan dokumen pesanan belum dapat dimuat.');
  // The delivery note is missing along with the history, which is why the page has to say that it
  // is incomplete.
  expect(app.sees('Surat Jalan')).toBe(false);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('Surat Jalan');
  await app.waitUntilGone('Riwayat dan dokumen pesanan belum dapat dimuat.');
});

test('the reason of a refusal shows as soon as the marketplace has written it down', async () => {
  const app = await open('newTempo');
  await app.press('Tolak Pesanan');
  await app.press('Konfirmasi');
  // No reason is picked in this test; the one awaited is what the sheet sends by itself.
  await app.waitFor('Alasan ditolak: “Stok Habis”');
});

test('tax documents are uploaded, shown and deleted by the rules of their order', async () => {
  const app = await open('awaitingPayment');
  await app.waitFor('Faktur Pajak PPN');
  // The PPN invoice is there, so it can be viewed and deleted; the SSP PPh15 isn't, so it can be
  // uploaded. The order of the buttons is compared too.
  expect(buttonsCalled(/(Faktur Pajak PPN|SSP PPh15)$/)).toEqual([
    'Lihat Faktur Pajak PPN',
    'Hapus Faktur Pajak PPN',
    'Unggah SSP PPh15',
  ]);
  await app.press('Lihat Faktur Pajak PPN');
  await app.waitForRoute('previewDocument');
  expect(app.route()?.params).toEqual({
    link: `https://${app.market.order('awaitingPayment').files.ppn}`,
  });
});

test('on the last day the seller gets more time, once', async () => {
  const app = await open('acceptedLate');
  const path = '/seller/fulfillment/orders/:invoice/extend-expired-in-proccess';
  // Just the first request is refused. That the second succeeds shows that a refusal doesn't use
  // up the seller's one chance.
  app.market.control.route({ method: 'POST', path, refuse: 'Sistem sibuk', times: 1 });
  await app.press('Mohon Perpanjangan Waktu');
  await app.press('Ya, Lanjutkan');
  await app.waitFor('Sistem sibuk');
  await app.press('Mohon Perpanjangan Waktu');
  await app.press('Ya, Lanjutkan');
  await app.waitFor('Perpanjangan waktu proses berhasil');
  // The 14 hours that STEPS shows for this order, plus the 6 days granted.
  await app.waitFor('Batal Otomatis: 6 Hari 14 Jam');
  expect(app.sees('Mohon Perpanjangan Waktu')).toBe(false);
});

test('more time is offered within a day of the deadline, before it and after', async () => {
  const app = await open('acceptedLate');
  const transaction_id = invoiceOf('acceptedLate');
  // Hours from now to the deadline. They lie 4 or 6 hours off the limit of 24 on either side, so
  // the time that a round takes can't tip a case over.
  for (const [hours, isOffered] of [
    [-30, false],
    [-20, true],
    [20, true],
    [30, false],
  ] as const) {
    const date = new Date(Date.now() + hours * 3_600_000).toISOString();
    const fulfillment_info = {
      expired_order_in_process_date: date,
      is_extend_expired_order_in_process: true,
    };
    // Not limited in times, so a further load within the round gets the same deadline.
    app.market.control.route({ method: 'GET', path: PATH, data: { fulfillment_info } });
    await act(async () => setCurrentParams({ transaction_id, isSameScreen: true }));
    await settle(300);
    // The hours stand on both sides so that a failure names its round.
    expect([hours, app.sees('Mohon Perpanjangan Waktu')]).toEqual([hours, isOffered]);
  }
});

test('the time left also shows where only the shipment has the deadline', async () => {
  // Half a day beyond 3 keeps the count at 3 days while the test runs.
  const expired_order_in_process_date = new Date(Date.now() + 3.5 * 86_400_000).toISOString();
  // With the fulfillment info null, the deadline can come from the shipment alone.
  const data = { fulfillment_info: null, shipment: { expired_order_in_process_date } };
  const app = await open('billed');
  app.market.control.route({ method: 'GET', path: PATH, data });
  const transaction_id = invoiceOf('acceptedLate');
  await act(async () => setCurrentParams({ transaction_id, isSameScreen: true }));
  await app.waitFor(/^Batal Otomatis: 3 Hari/);
});
