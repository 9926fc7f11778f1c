/*
 * Feeds loseAnswers the changes a seller makes to orders, from accepting one to deleting a tax
 * document. The helpers on top return functions, so no app is opened before its case runs. open
 * stops short of the write, press holds the labels that send it, and truth is what shows success.
 * Where a repeat takes other steps than press, again names them, and correct alters what was
 * entered.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices';
import type { PlanName } from '../../sandbox/seed/plans';
import { fileOf, openDevice } from '../device';
import { invoiceOf } from '../invoiceOf';
import { openApp } from '../openApp';
import { openOrders } from '../openOrders';
import { loseAnswers, pressAll } from './lostAnswer';

const ORDERS = '/seller/transaction/orders';

/**
 * Takes the plan now and opens the app later: detail('newTempo') is just a function until the case
 * calls it. An open that needs more setup makes both calls itself, as in
 * detail('readyOwnCourier')().
 */
const detail = (plan: PlanName) => async () => {
  const picked = [fileOf('faktur.pdf', 'application/pdf')];
  // The same PDF is lined up for two picks, so a case that picks its file within press can pick
  // once more on a repeat.
  openDevice(picked, picked);
  const params = { transaction_id: invoiceOf(plan) };
  return openApp('detailTransaction', { signedIn: true, seen: ORDER_NOTICES, params });
};

const waybill = (plan: PlanName, action?: 'edit') => async () => {
  const app = await openApp('help', { signedIn: true });
  const params = { detail: app.market.order(plan), action };
  // The params are cloned so that the form cannot alter the order object which the market handed
  // out. act lets the updates from navigating finish before the number is typed.
  await act(async () => nav.navigate('formAwb', structuredClone(params)));
  // KP-7 is the number sent first; the corrections further down replace it with KP-8.
  await app.type('Nomor Resi', 'KP-7');
  return app;
};

/** An order on the list with a courier of the subscription, up to the last step. */
const withCourier = (plan: PlanName) => async () => {
  const app = await openOrders();
  await app.pressOn(plan, 'Kirim Pesanan');
  await pressAll(app, 'Ok Saya Mengerti', /^Kilat Ekspres/);
  // Looked up by its radio role, so other text that begins with "Reguler" does not match.
  // findByRole waits for the option and fails if there are several.
  await userEvent.press(await screen.findByRole('radio', { name: /^Reguler/ }));
  // Stops before "Ajukan Pickup", which is part of press in two cases and mere setup in the
  // cancellation.
  await pressAll(app, 'Lanjutkan');
  return app;
};

loseAnswers([
  {
    name: 'a report is asked for',
    write: { method: 'POST', path: '/seller/export/orders' },
    async open() {
      const app = await openOrders();
      await pressAll(app, 'Lainnya', /^Download Laporan/, 'Bulan sebelumnya');
      // The same day is pressed as start and as end, which makes the range of one day that press
      // looks for as "1 Hari Terpilih". The space after 15 keeps a text such as "150" from
      // matching.
      await pressAll(app, /^15 /, /^15 /);
      return app;
    },
    press: ['1 Hari Terpilih'],
    again: [],
    truth: 'Diproses',
  },
  {
    name: 'an order is accepted',
    write: { method: 'POST', path: '/seller/fulfillment/orders/:invoice/process-seller' },
    open: detail('newByQris'),
    press: ['Terima Pesanan', 'Terima Pesanan'],
    truth: 'Berhasil mengubah status pesanan.',
  },
  {
    name: 'an order is rejected',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/process` },
    open: detail('newTempo'),
    press: ['Tolak Pesanan', 'Konfirmasi'],
    truth: 'Berhasil mengubah status pesanan.',
  },
  {
    name: 'a buyer’s change is accepted',
    write: { method: 'PUT', path: '/payment/invoice-revision-approval/:invoice' },
    open: detail('changeAsked'),
    press: ['Terima', 'Konfirmasi'],
    truth: 'Status pesanan telah diubah',
  },
  {
    name: 'ten orders are accepted',
    write: { method: 'PUT', path: `${ORDERS}/bulk-process-order` },
    // again leaves out "Pilih Semua", so it counts on the orders still being selected after the
    // first try. The labels and the truth contain the number 10, so the seed must offer ten orders
    // to select.
    open: () => openApp('form-bulk-transaction', { signedIn: true }),
    press: ['Pilih Semua', 'Terima 10 Pesanan Sekaligus', 'Terima 10 Pesanan'],
    again: ['Terima 10 Pesanan Sekaligus', 'Terima 10 Pesanan'],
    truth: 'Yeay! 10 Pesanan berhasil diterima',
  },
  {
    name: 'an order is sent',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/send-order-shipping-subcription` },
    open: withCourier('acceptedOwnCourier'),
    press: ['Ajukan Pickup'],
    again: [],
    truth: 'Berhasil memilih kurir untuk pengiriman pesanan Anda',
  },
  {
    name: 'an order’s courier is paid',
    write: { method: 'POST', path: `${ORDERS}/:invoice/create-payment-shipping-subscription` },
    open: withCourier('acceptedTempo'),
    press: ['Ajukan Pickup', 'BCA', 'Bayar'],
    again: ['Bayar'],
    // Success is a change of screen here and not a text, hence a function.
    truth: (app) => app.waitForRoute('payment-confirmation'),
  },
  {
    name: 'an order goes out with a waybill',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/send-order` },
    open: waybill('acceptedOwnCourier'),
    press: ['Simpan', 'Konfirmasi'],
    // Replaces KP-7, so the corrected request carries another number than the first one.
    correct: (app) => app.type('Nomor Resi', 'KP-8'),
    truth: 'AWB berhasil ditambahkan.',
  },
  {
    name: 'a waybill is changed',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/change-awb` },
    open: waybill('readyOwnCourier', 'edit'),
    press: ['Ubah', 'Konfirmasi'],
    // The form was opened with 'edit', but waybill typed KP-7 there too, so KP-8 again differs
    // from what was sent first.
    correct: (app) => app.type('Nomor Resi', 'KP-8'),
    truth: 'AWB telah diubah.',
  },
  {
    name: 'a shipment is canceled',
    write: {
      method: 'POST',
      path: '/seller/fulfillment/shipping-subscription/:invoice/cancel-shipping-subscription',
    },
    async open() {
      const app = await withCourier('acceptedOwnCourier')();
      // The pickup is requested for real, since without a shipment there would be nothing to
      // cancel. It is setup; the write of this case comes from press.
      await pressAll(app, 'Ajukan Pickup');
      await app.openDetail('acceptedOwnCourier');
      return app;
    },
    press: ['Batalkan Pengiriman', 'Ya, Batalkan Pengiriman'],
    truth: 'Pengiriman Berhasil Dibatalkan',
  },
  {
    name: 'an order gets more time',
    write: {
      method: 'POST',
      path: '/seller/fulfillment/orders/:invoice/extend-expired-in-proccess',
    },
    open: detail('acceptedLate'),
    press: ['Mohon Perpanjangan Waktu', 'Ya, Lanjutkan'],
    truth: 'Perpanjangan waktu proses berhasil',
  },
  {
    name: 'a delivery is proved',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/delivery-sent` },
    async open() {
      const app = await detail('readyOwnCourier')();
      await pressAll(app, 'Upload Bukti Kirim');
      await app.type('Nama Kurir', 'Joko Susilo');
      await app.type('No. HP Kurir', '81234567890');
      for (const field of ['Tanggal', 'Waktu']) {
        // Opens and closes one sheet for the date and one for the time, without choosing a value.
        // The labels become "Masukkan Tanggal Pengiriman" and "Masukkan Waktu Pengiriman".
        await pressAll(app, `Masukkan ${field} Pengiriman`, 'Tutup');
      }
      return app;
    },
    press: ['Simpan'],
    // Changes the courier's name alone; phone number, date and time stay as open left them.
    correct: (app) => app.type('Nama Kurir', 'Joko Susanto'),
    truth: 'Bukti Pengiriman berhasil diunggah',
  },
  {
    name: 'work is finished',
    write: { method: 'PATCH', path: '/seller/transaction/service-orders/:invoice/order-finish' },
    async open() {
      const app = await detail('acceptedService')();
      // The upload takes the PDF that detail lined up, so detail has to run first.
      await pressAll(app, 'Selesaikan Pekerjaan', 'Klik untuk upload dokumen');
      await app.type('ketik catatan disini...', 'Pelatihan selesai');
      return app;
    },
    press: ['Kirim'],
    // No success text is awaited: the button's disappearance tells that the work is finished.
    truth: (app) => app.waitUntilGone('Selesaikan Pekerjaan'),
  },
  {
    name: 'a bill is sent',
    write: { method: 'POST', path: '/payment/send-invoice/:invoice' },
    open: detail('billRefused'),
    press: ['Unggah Ulang Faktur Pajak', 'Dokumen'],
    truth: 'Faktur Pajak Berhasil Diunggah',
  },
  {
    name: 'a paid order gets its tax invoice',
    write: { method: 'POST', path: '/disbursement/tax-invoice-prepaid/:invoice' },
    open: detail('paidUntaxed'),
    press: [
      'Unggah Faktur Pajak PPN',
      'Pilih Berkas',
      'Tanggal Faktur Pajak, Pilih Tanggal',
      'Pilih Tanggal',
      'Simpan',
    ],
    truth: 'Berhasil unggah Faktur Pajak',
  },
  {
    name: 'a delivery note is uploaded',
    write: { method: 'PATCH', path: `${ORDERS}/:invoice/delivery-document` },
    open: detail('sent'),
    press: ['Unggah Surat Jalan', 'Galeri'],
    again: ['Unggah Surat Jalan', 'Galeri', 'Konfirmasi'],
    truth: 'Surat jalan telah ditambah.',
  },
  {
    name: 'a proof of tax is deleted',
    write: { method: 'DELETE', path: `${ORDERS}/:invoice/delete-tax-document/:kind` },
    async open() {
      const app = await detail('receivedTempo')();
      // A document must be uploaded before it can be deleted. This upload is a write of its own
      // and belongs to the setup.
      await pressAll(app, 'Unggah SSP PPh22', 'Galeri');
      return app;
    },
    press: ['Hapus SSP PPh22', 'Yakin'],
    truth: 'Dokumen SSP PPh22 telah dihapus',
  },
]);
