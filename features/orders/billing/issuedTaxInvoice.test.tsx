/*
 * Drives the seller's correction and cancellation of an issued tax invoice through the whole app,
 * against a sandbox marketplace. A test has the marketplace issue an invoice, works the form or
 * sheet by its visible texts, then checks what the screen says and which requests went out.
 * Refusals, delays and empty answers come from routes that a test registers just before the press
 * that triggers the request. The sandbox's account is shared between test and app, so a change to
 * it shows in the next answer.
 */
import { act, screen } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav } from '../../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import { pressBackKey, pressButton } from '../../../testing/gestures';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

// Set while the module loads, so the flags are on before the first app opens. They stay on for the
// tests that follow here.
Object.assign(FEATURE_FLAG, { EFAKTUR: true, EFAKTUR_REVISION: true, EFAKTUR_CANCEL: true });

const REVISION = '/seller/efaktur/revision/:reference';
const CANCEL = '/seller/efaktur/cancel/:invoice';

/** The detail of an order whose tax invoice the marketplace issued. */
async function openDetail() {
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  // The issued invoice's number does two jobs: it opens the detail, and it ends the path by which
  // `sent` picks out requests.
  const { invoice_number: transaction_id } = app.market.act.taxInvoiceIsIssued('receivedTempo');
  await act(async () => nav.navigate('detailTransaction', { transaction_id }));
  // Reads the request log anew at each call. Loads don't count, and neither do requests for
  // another invoice, since the path has to end in this number.
  const sent = (path: string) =>
    app.market.control
      .requests()
      .filter(({ method, path: to }) => method !== 'GET' && to === `${path}/${transaction_id}`)
      .map(({ body }) => body);
  return {
    ...app,
    revisions: () => sent('/seller/efaktur/revision'),
    cancellations: () => sent('/seller/efaktur/cancel'),
  };
}

type App = Awaited<ReturnType<typeof openDetail>>;

/**
 * Leaves the form open and unsaved. From there the first "Simpan" leads to the summary of changes
 * and the second one sends.
 */
async function changeSigner(app: App, signer = 'Rina Wijaya') {
  await app.press('Revisi Faktur Pajak PPN');
  await app.waitFor('Revisi Faktur Pajak');
  await app.type('Masukkan nama penandatangan', signer);
}

const save = () => screen.getByRole('button', { name: 'Simpan' });

test('a tax invoice is corrected: the form, what it changes, then all fields at once', async () => {
  const app = await openDetail();
  const { signer } = app.market.account().tax.sertel;
  await changeSigner(app);
  expect(save()).toBeEnabled();
  // Typing the present signer again undoes the only change, and a form without changes can't be
  // saved.
  await app.type('Masukkan nama penandatangan', signer ?? '');
  expect(save()).toBeDisabled();
  await app.type('Masukkan nama penandatangan', 'Rina Wijaya');
  // The signer differs again here, so it is the empty buyer name alone that blocks saving.
  await app.type('Masukkan nama pembeli', '');
  expect(save()).toBeDisabled();
  // The double space and the one at the end are deliberate: the request below has to carry "Dinas
  // Pendidikan".
  await app.type('Masukkan nama pembeli', 'Dinas  Pendidikan ');
  await app.press('01');
  await app.press('04');
  await app.press('Simpan');
  // The summary shows old and new values side by side: the former signer and the new one, code 01
  // and code 04. The seller's address wasn't touched, so it must not be listed.
  for (const text of [signer, 'Rina Wijaya', '01', '04']) await app.waitFor(text ?? '');
  expect(app.sees('Alamat Penjual')).toBe(false);
  // Going back must keep what was entered. The next press returns to the summary, and only the one
  // after it sends.
  await app.press('Sebelumnya');
  await app.press('Simpan');
  await app.press('Simpan');
  await app.waitFor('E-faktur behasil direvisi.');
  await app.waitUntilGone('Revisi Faktur Pajak');
  const { name: npwp_seller_name, address: npwp_seller_address } =
    app.market.account().user.seller ?? {};
  // Three presses of "Simpan" end in a single request. It carries the untouched fields too, not
  // just the changed ones.
  expect(app.revisions()).toEqual([
    {
      npwp_seller_name,
      npwp_seller_address,
      npwp_buyer_name: 'Dinas Pendidikan',
      npwp_buyer_address: expect.any(String),
      signer: 'Rina Wijaya',
      transaction_code: '04',
      tarif_ppn: 11,
      reference: invoiceOf('receivedTempo'),
    },
  ]);
});

test('the card of an order whose buyer asked for a correction goes on after it', async () => {
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  const { sales_order_number } = app.market.act.taxInvoiceIsIssued('taxInvoiceAsked');
  await act(async () => nav.openTab('Transaksi'));
  await app.type('Cari pesanan (pembeli,..)', sales_order_number);
  // Gives the list time to answer the search before the card's button is pressed.
  await settle(1000);
  await app.press('Revisi Faktur Pajak');
  await app.type('Masukkan nama penandatangan', 'Rina Wijaya');
  await app.press('Simpan');
  await app.press('Simpan');
  await app.waitFor('E-faktur behasil direvisi.');
  await app.waitFor('Pembayaran Terverifikasi');
});

test('a refused revision says why, can be corrected, and is sent again', async () => {
  const app = await openDetail();
  const refuse = 'Faktur sudah dilaporkan';
  // Good for one request only, which is why the same refusal is registered again before the second
  // try.
  app.market.control.route({ method: 'POST', path: REVISION, refuse, times: 1 });
  await changeSigner(app);
  await app.press('Simpan');
  await app.press('Simpan');
  await app.waitFor('E-Faktur gagal direvisi');
  await app.waitFor(/^Faktur sudah dilaporkan/);
  await app.press('Ubah Data');
  await app.type('Masukkan nama penandatangan', 'Sari Utami');
  app.market.control.route({ method: 'POST', path: REVISION, refuse, times: 1 });
  await app.press('Simpan');
  await app.press('Simpan');
  await app.waitFor(/^Faktur sudah dilaporkan/);
  // Both one-time refusals are used up by now, so the retry is answered from the account's own
  // state, where e-Faktur has just been switched off.
  app.market.account().tax.sertel.is_active = false;
  await app.press('Coba Lagi');
  await app.waitFor(/^E-faktur belum diaktifkan/);
  await app.press('Aktifkan Kembali');
  await app.waitForRoute('tax-invoice');
  // "Coba Lagi" has to send the corrected signer, not the one of the first try.
  expect(app.revisions().at(-1)).toMatchObject({ signer: 'Sari Utami' });
});

test('once its form is closed, a revision only gives a toast', async () => {
  const app = await openDetail();
  // Four seconds leave room to close the form and fill it in again while the first revision is
  // still on its way.
  const late = { method: 'POST', path: REVISION, delayMs: 4000, times: 1 } as const;
  app.market.control.route({ ...late, refuse: 'Faktur sudah dilaporkan' });
  await changeSigner(app);
  await app.press('Simpan');
  await app.press('Simpan');
  await pressBackKey();
  await settle(1000);
  await changeSigner(app, 'Sari Utami');
  await app.press('Simpan');
  await app.press('Simpan');
  // While the first revision is unanswered, the second is held back with this message. Once the
  // refusal has arrived as a toast, the same form can be sent.
  await app.waitFor(/^Perubahan sebelumnya masih diproses/);
  await app.waitFor('Faktur sudah dilaporkan');
  await app.press('Simpan');
  await app.waitFor('E-faktur behasil direvisi.');
  // Two entries show that the try that was held back never became a request.
  expect(app.revisions()).toMatchObject([{ signer: 'Rina Wijaya' }, { signer: 'Sari Utami' }]);
});

test('a tax invoice that can’t be read opens no form', async () => {
  const app = await openDetail();
  const path = '/seller/efaktur/nsfp/:invoice';
  app.market.control.route({ method: 'GET', path, withoutData: true, times: 1 });
  await app.press('Revisi Faktur Pajak PPN');
  await app.waitFor('Something went wrong');
  expect(app.sees('Revisi Faktur Pajak')).toBe(false);
  // The answer takes half a second, and by then the seller is on another screen. The wait of a
  // second below outlasts it, so a form that opened late would be noticed.
  app.market.control.route({ method: 'GET', path, delayMs: 500, times: 1 });
  await app.press('Revisi Faktur Pajak PPN');
  await app.open('help');
  await settle(1000);
  expect(app.sees('Revisi Faktur Pajak')).toBe(false);
});

/**
 * Goes past the first question and taps the reasons, but saves nothing. Tapping a reason again
 * takes it back.
 */
async function askToCancel(app: Pick<App, 'press'>, ...reasons: string[]) {
  await app.press('Ya, Batalkan');
  for (const reason of reasons) await app.press(reason);
}

test('the buyer has to agree to a cancellation before the seller confirms it', async () => {
  const app = await openDetail();
  await app.press('Hapus Faktur Pajak PPN');
  await askToCancel(app, 'Kesalahan NPWP');
  // The second tap clears the only reason, and without a reason there is nothing to save.
  await app.press('Kesalahan NPWP');
  expect(save()).toBeDisabled();
  await app.press('Batal');
  await app.press('Hapus Faktur Pajak PPN');
  await askToCancel(app, 'Faktur Kadaluarsa', 'Kesalahan Alamat');
  await app.press('Simpan');
  await app.waitFor('Pembatalan dalam proses.');
  // The seller's confirmation goes to the same path as the request to cancel, but with an empty
  // list of reasons.
  await app.press('Konfirmasi Pembatalan');
  await app.waitFor('E-Faktur Berhasil Dibatalkan');
  await app.waitUntilGone('Pembatalan dalam proses.');
  await app.waitFor('Unggah Faktur Pajak');
  // The reasons were tapped the other way round, so their order in the request doesn't follow the
  // taps.
  expect(app.cancellations()).toEqual([
    { reason: ['Kesalahan Alamat', 'Faktur Kadaluarsa'] },
    { reason: [] },
  ]);
});

test('who has to agree to a cancellation can be written to at once', async () => {
  const app = await openDetail();
  await app.press('Hapus Faktur Pajak PPN');
  await askToCancel(app, 'Kesalahan NPWP');
  await app.press('Simpan');
  await app.press('Hubungi Pembeli');
  await app.waitForRoute('inbox-chat');
});

test('a cancellation while e-Faktur is off leads to its activation', async () => {
  const app = await openDetail();
  const refuse = 'E-Faktur belum diaktifkan';
  // Without `times` the refusal isn't limited to one request.
  app.market.control.route({ method: 'PUT', path: CANCEL, refuse });
  await app.press('Hapus Faktur Pajak PPN');
  await askToCancel(app, 'Kesalahan NPWP');
  await app.press('Simpan');
  await app.waitFor('E-Faktur gagal dibatalkan');
  await app.waitFor(refuse);
  await pressButton('Aktifkan Kembali');
  await app.waitForRoute('tax-invoice');
});

test('a late answer to a cancellation leaves another order’s question open', async () => {
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  await act(async () => nav.openTab('Transaksi'));
  const cancel = async (plan: 'paidUntaxed' | 'taxInvoiceAsked') => {
    const { sales_order_number } = app.market.act.taxInvoiceIsIssued(plan);
    await app.type('Cari pesanan (pembeli,..)', sales_order_number);
    await settle(1000);
    await app.press('Batalkan Faktur');
  };
  // Only the first order's cancellation is slow. Its answer arrives after the second order's sheet
  // has opened.
  app.market.control.route({ method: 'PUT', path: CANCEL, delayMs: 5000, times: 1 });
  await cancel('paidUntaxed');
  await askToCancel(app, 'Kesalahan NPWP');
  await app.press('Simpan');
  await pressBackKey();
  await cancel('taxInvoiceAsked');
  await app.waitFor('Pembatalan dalam proses.');
  // The first order's message has come, yet the second order's sheet must still be at its opening
  // question and not have moved on to the confirmation.
  expect(app.sees('Yakin Akan Membatalkan E-Faktur?')).toBe(true);
  expect(app.sees('Konfirmasi Pembatalan')).toBe(false);
});
