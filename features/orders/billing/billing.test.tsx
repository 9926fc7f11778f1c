/*
 * Plays the billing of orders through the whole app against a sandbox market, from the order's
 * detail and from the list. A test queues the files the device will hand out, may tell the market
 * to refuse or delay a route, and then presses its way through the sheets. It checks both what the
 * seller reads and which requests reached the market. The helpers that open a screen return
 * changes() bound to their order, so a test sees just the writes for that one; the last test
 * covers orderDay alone.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { getProfile } from '../../../core/session/profile';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import type { PlanName } from '../../../sandbox/seed/plans';
import { fileOf, openDevice } from '../../../testing/device';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { orderDay } from './documents';

type App = Awaited<ReturnType<typeof openApp>>;

/** What the seller changed about an order: where, and what was sent. */
const changes = ({ market }: App, plan: PlanName) =>
  market.control
    .requests()
    .filter(({ method, path }) => method !== 'GET' && path.includes(invoiceOf(plan)))
    .map(({ path, body }) => [path.replace(`/${invoiceOf(plan)}`, ''), body]);

async function openDetail(plan: PlanName) {
  const transaction_id = invoiceOf(plan);
  // Goes along as a navigation parameter, so a test can check that the screen reports a change to
  // whoever opened it.
  const callback = jest.fn();
  const params = { transaction_id, callback };
  const app = await openApp('detailTransaction', { signedIn: true, params });
  return { ...app, callback, changes: () => changes(app, plan) };
}

/** The Transaksi tab with one order. */
async function openList(plan: PlanName, isPkp = true) {
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  // The tax status is set on the market's side first and then fetched into the store; without the
  // fetch the app would go on with the profile it already has.
  Object.assign(app.market.account().user.seller ?? {}, { pkp_status: isPkp });
  await act(async () => app.store.dispatch(getProfile()));
  await act(async () => nav.openTab('Transaksi'));
  // Searching for the order's own number leaves one row, so that a button's label points to a
  // single button. The wait gives the search time to finish.
  await app.type('Cari pesanan (pembeli,..)', app.market.order(plan).sales_order_number);
  await settle(1000);
  return { ...app, changes: () => changes(app, plan) };
}

const pdf = (size?: number) => fileOf('faktur.pdf', 'application/pdf', size);
const photo = (size?: number) => fileOf('foto.jpg', 'image/jpeg', size);
/**
 * Compares a file by its name and ignores its other fields.
 */
const sent = (name: string) => expect.objectContaining({ name });

const ORDERS = '/seller/transaction/orders';

/** Of the tax invoice: today's. */
async function chooseDate(app: Pick<App, 'press'>) {
  // The first press opens the date field, the second confirms the calendar without choosing
  // another day.
  await app.press('Tanggal Faktur Pajak, Pilih Tanggal');
  await app.press('Pilih Tanggal');
}

async function chooseInvoice(app: Pick<App, 'press'>) {
  await app.press('Pilih Berkas');
  await chooseDate(app);
}

test('a refused tax invoice is shown with its reason, and picked again', async () => {
  const app = await openDetail('receivedTempo');
  // One file for each visit to the sheet, since the picked file isn't kept after a refusal.
  openDevice([pdf()], [pdf()]);
  const path = '/payment/send-invoice/:invoice';
  // Refuses once, so the same request succeeds the second time.
  app.market.control.route({ method: 'POST', path, refuse: 'Faktur tidak terbaca', times: 1 });
  await app.press('Unggah Faktur Pajak');
  await app.press('Pilih Berkas');
  // Saved without a date on purpose: the file is there, so the date's error appears, and nothing
  // may have been sent.
  await app.press('Simpan');
  await app.waitFor('Tanggal Faktur Pajak wajib diisi');
  expect(app.changes()).toEqual([]);
  await chooseDate(app);
  await app.press('Simpan');
  await app.waitFor('Gagal unggah Faktur Pajak');
  await app.waitFor('Faktur tidak terbaca');
  await app.press('Mengerti');

  await app.press('Unggah Faktur Pajak');
  await chooseInvoice(app);
  await app.press('Simpan');
  await app.waitFor('Berhasil unggah Faktur Pajak');
  await app.waitFor('Penagihan ke Pembeli');
  const body = {
    tax_invoice_date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    file: sent('faktur.pdf'),
  };
  // The refused request is recorded too, which is why two equal entries are expected.
  expect(app.changes()).toEqual([
    ['/payment/send-invoice', body],
    ['/payment/send-invoice', body],
  ]);
  await settle(200);
  expect(app.callback).toHaveBeenCalled();
});

test('also an invoice that the buyer has asked for again is refused with its reason', async () => {
  const app = await openDetail('taxInvoiceAsked');
  openDevice([pdf()]);
  const path = '/disbursement/tax-invoice-prepaid/:invoice';
  // Without a limit on its times, this refusal isn't meant to let a later try through.
  app.market.control.route({ method: 'POST', path, refuse: 'NPWP pembeli salah' });
  await app.press('Upload Ulang Faktur Pajak');
  await chooseInvoice(app);
  await app.press('Simpan');
  await app.waitFor('NPWP pembeli salah');
});

test('a delivery note is replaced at once from its row, and from the footer once confirmed', async () => {
  const app = await openDetail('sent');
  // Three picks: a photo that is sent, a document that is dropped at the question, and a document
  // that is sent.
  openDevice([photo()], [pdf()], [pdf()]);
  await app.press('Unggah Surat Jalan');
  await app.press('Galeri');
  await app.waitFor('Surat jalan telah ditambah.');
  expect(app.changes()).toHaveLength(1);

  await app.press('Unggah Surat Jalan');
  await app.press('Dokumen');
  // The photo is on the order by now, so the question comes up. Putting it off must send nothing,
  // and the count stays at 1.
  await app.press('Nanti Saja');
  await app.waitUntilGone('Ganti Surat Jalan?');
  expect(app.changes()).toHaveLength(1);

  // This button leads to the file without a question being answered, and the last request must
  // hold the PDF in place of the photo.
  await app.press('Unggah');
  await app.press('Dokumen');
  await settle(1000);
  expect(app.changes().at(-1)).toEqual([
    `${ORDERS}/delivery-document`,
    { file: sent('faktur.pdf') },
  ]);
});

test('a proof of tax is uploaded, also after a refusal, and deleted', async () => {
  const app = await openDetail('receivedTempo');
  openDevice([photo()], [pdf()]);
  const path = `${ORDERS}/:invoice/upload-tax-document`;
  app.market.control.route({ method: 'PATCH', path, refuse: 'Server penuh', times: 1 });
  await app.press('Unggah SSP PPh22');
  await app.press('Galeri');
  await app.press('Mengerti');
  await app.press('Unggah SSP PPh22');
  await app.press('Dokumen');
  await app.waitFor('Dokumen SSP PPh22 telah diunggah');
  await app.press('Hapus SSP PPh22');
  await app.waitFor('Apakah yakin akan menghapus dokumen SSP PPh22?');
  await app.press('Yakin');
  await app.waitFor('Dokumen SSP PPh22 telah dihapus');
  // The refused photo comes first, then the accepted PDF, and last the deletion with its empty
  // body.
  expect(app.changes().map(([, body]) => body)).toEqual([
    { type: 'pph22', file: sent('foto.jpg') },
    { type: 'pph22', file: sent('faktur.pdf') },
    {},
  ]);
});

test('the tax invoice of a paid order goes with the seller’s income', async () => {
  const app = await openDetail('paidUntaxed');
  openDevice([pdf()]);
  await app.press('Unggah Faktur Pajak PPN');
  await chooseInvoice(app);
  await app.press('Simpan');
  await app.waitFor('Berhasil unggah Faktur Pajak');
  // The empty object matches whatever body was sent, so this pins down the path and that there was
  // exactly one request.
  expect(app.changes()).toMatchObject([['/disbursement/tax-invoice-prepaid', {}]]);
});

test('on the list the form waits for the answer', async () => {
  const app = await openList('received');
  const path = '/disbursement/tax-invoice-prepaid/:invoice';
  app.market.control.route({ method: 'POST', path, delayMs: 1000 });
  openDevice([pdf()]);
  await app.press('Unggah Faktur Pajak');
  await chooseInvoice(app);
  await app.press('Simpan');
  // Halfway through the delay of 1000 ms: the answer can't be there yet, so the form must still be
  // open.
  await settle(500);
  expect(app.sees('Pilih Berkas Faktur')).toBe(true);
  await app.waitFor('Berhasil unggah Faktur Pajak');
  await app.waitUntilGone('Pilih Berkas Faktur');
  await app.waitFor('Pembayaran Terverifikasi');
});

test('who isn’t registered for VAT bills from the list with one press, and never again', async () => {
  const app = await openList('received', false);
  await app.press('Kirim Tagihan');
  await app.waitFor('Berhasil mengirim tagihan.');
  await app.waitFor('Pembayaran Terverifikasi');
  // The wait gives a button time to come back, so the next line shows that neither way of billing
  // is offered again.
  await settle(600);
  expect([app.sees('Kirim Tagihan'), app.sees('Unggah Faktur Pajak')]).toEqual([false, false]);
  expect(app.changes()).toEqual([['/payment/send-invoice', {}]]);
  expect(app.market.order('received').fund).toBe(61);
});

test.each(['list', 'detail'])(
  'a bill that the buyer asks for again takes any document: %s',
  async (from) => {
    const app = await openList('taxInvoiceAsked', false);
    // Both cases start on the list; this press moves the second one on to the detail, and the
    // steps after it are the same.
    if (from === 'detail') await app.press('Permintaan Ulang Faktur Pajak');
    openDevice([photo()]);
    await app.press('Kirim Ulang Tagihan');
    await app.press('Galeri');
    await app.waitFor('Tagihan Berhasil Dikirim');
    expect(app.changes()).toEqual([
      ['/payment/send-invoice', { type: 'ppn', file: sent('foto.jpg') }],
    ]);
    await app.press('Selesai');
    await app.waitFor('Pembayaran Terverifikasi');
  },
);

test('a refused bill is picked again, with its tax invoice alone', async () => {
  const app = await openList('billRefused');
  // The first photo is one byte over ten million and is turned down with the size message. The
  // sheet stays open, as the gallery is pressed again without opening it anew.
  openDevice([photo(10_000_001)], [photo()]);
  await app.press('Unggah Ulang Faktur Pajak');
  await app.press('Galeri');
  await app.waitFor('Ukuran Dokumen maksimum 10 MB');
  await app.press('Galeri');
  await app.waitFor('Berhasil unggah Faktur Pajak');
  // A single request shows that the photo that was too large never left the device.
  expect(app.changes()).toEqual([['/payment/send-invoice', { file: sent('foto.jpg') }]]);
  await app.waitFor('Chat Pembeli');
});

// 'PO-2022-12-15-00012' gives the date after its first dash, while 'PO-15' holds no full date and
// gives none. An order with neither number nor date has no day either.
test.each([
  [{ purchase_order_number: 'PO-2022-12-15-00012' }, '2022-12-15'],
  [{ purchase_order_date: '2022-12-16T02:00:00Z' }, '2022-12-16'],
  [{ purchase_order_number: 'PO-15' }, undefined],
  [{}, undefined],
])('the day of the order %j is %s', (order, day) => {
  // The time is added because a bare date is parsed as UTC, which falls on the day before in zones
  // west of it; with 'T00:00' it is local midnight. Comparing date strings leaves the time of day
  // out.
  const expected = day && new Date(`${day}T00:00`).toDateString();
  expect(orderDay(order)?.toDateString()).toBe(expected);
});
