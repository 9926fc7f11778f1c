/*
 * Exports the order cases as a list, with press and truth given as functions of the app. The
 * helpers press and see build these functions from labels, and the open functions use press too,
 * so the same pause follows the labels it presses during setup. A case runs open first, then hands
 * the app to press and at last to truth. That order matters, because press starts from the screen
 * on which open stopped.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices';
import type { PlanName } from '../../sandbox/seed/plans';
import { fileOf, openDevice } from '../device';
import { invoiceOf } from '../invoiceOf';
import { openApp } from '../openApp';
import { openOrders } from '../openOrders';
import { settle } from '../time';
import type { App, LostAnswer } from './types';

/**
 * Used for paths that start exactly so: `${ORDERS}/:invoice/process` becomes
 * /seller/transaction/orders/:invoice/process. The path for service orders branches off earlier
 * and is spelled out.
 */
const ORDERS = '/seller/transaction/orders';

/**
 * Keeps the plan and opens nothing until the returned function is called. One PDF is lined up,
 * which is enough because the cases built on it pick a file once at most.
 */
const detail = (plan: PlanName) => async () => {
  openDevice([fileOf('faktur.pdf', 'application/pdf')]);
  // The screen is told its order by invoice, so the plan is translated first.
  const params = { transaction_id: invoiceOf(plan) };
  return openApp('detailTransaction', { signedIn: true, seen: ORDER_NOTICES, params });
};

/** One after the other, each sheet having left before the next comes. */
const press =
  (...names: (string | RegExp)[]) =>
  async (app: App) => {
    // Goes strictly one by one, since a label may exist only after the press before it. For
    // "Terima Pesanan" twice in a row, the pause lets the second press meet what the first one
    // opened.
    for (const name of names) {
      await app.press(name);
      // Runs after the last name too, so the caller goes on from a settled screen.
      await settle(600);
    }
  };

/**
 * Puts off the lookup: see('Diproses') is built along with the list, but waitFor starts only when
 * the case passes in its app.
 */
const see = (text: string) => (app: App) => app.waitFor(text);

/**
 * action stays undefined unless 'edit' is given, so one helper opens the form both for a new
 * waybill and for a changed one.
 */
const waybill = (plan: PlanName, action?: 'edit') => async () => {
  // "help" is just the screen to start from. The form is reached by navigating, because its params
  // hold an order of the market, and that market is at hand only once the app has been opened.
  const app = await openApp('help', { signedIn: true });
  const params = { detail: app.market.order(plan), action };
  // The form gets a deep copy, so what it does to its params leaves the market's order as it was.
  await act(async () => nav.navigate('formAwb', structuredClone(params)));
  await app.type('Nomor Resi', 'KP-7');
  return app;
};

/** An order on the list with a courier of the subscription, up to the last step. */
const withCourier = (plan: PlanName) => async () => {
  const app = await openOrders();
  await app.pressOn(plan, 'Kirim Pesanan');
  // press(...) merely builds a function; the (app) behind it starts the presses. Without the
  // await, the search for the radio button would begin while they are still running.
  await press('Ok Saya Mengerti', /^Kilat Ekspres/)(app);
  // findByRole retries until the option is on screen, and the role rules out plain text with the
  // same beginning.
  await userEvent.press(await screen.findByRole('radio', { name: /^Reguler/ }));
  await press('Lanjutkan')(app);
  return app;
};

export const orders: LostAnswer[] = [
  {
    name: 'a report is asked for',
    write: { method: 'POST', path: '/seller/export/orders' },
    async open() {
      const app = await openOrders();
      await press('Lainnya', /^Download Laporan/, 'Bulan sebelumnya')(app);
      // The first press sets one end of the range and the second the other. From the 15th to the
      // 15th counts as one day, hence "1 Hari Terpilih" in press.
      await press(/^15 /, /^15 /)(app);
      return app;
    },
    press: press('1 Hari Terpilih'),
    truth: see('Diproses'),
  },
  {
    name: 'an order is accepted',
    write: { method: 'POST', path: '/seller/fulfillment/orders/:invoice/process-seller' },
    open: detail('newByQris'),
    press: press('Terima Pesanan', 'Terima Pesanan'),
    truth: see('Berhasil mengubah status pesanan.'),
  },
  {
    name: 'an order is rejected',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/process` },
    open: detail('newTempo'),
    press: press('Tolak Pesanan', 'Konfirmasi'),
    truth: see('Berhasil mengubah status pesanan.'),
  },
  {
    name: 'a buyer’s change is accepted',
    write: { method: 'PUT', path: '/payment/invoice-revision-approval/:invoice' },
    open: detail('changeAsked'),
    press: press('Terima', 'Konfirmasi'),
    truth: see('Status pesanan telah diubah'),
  },
  {
    name: 'ten orders are accepted',
    write: { method: 'PUT', path: `${ORDERS}/bulk-process-order` },
    // The arrow function delays the opening until the case runs; a direct call would open the app
    // while the list is being built.
    open: () => openApp('form-bulk-transaction', { signedIn: true }),
    press: press('Pilih Semua', 'Terima 10 Pesanan Sekaligus', 'Terima 10 Pesanan'),
    truth: see('Yeay! 10 Pesanan berhasil diterima'),
  },
  {
    name: 'an order is sent',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/send-order-shipping-subcription` },
    open: withCourier('acceptedOwnCourier'),
    press: press('Ajukan Pickup'),
    truth: see('Berhasil memilih kurir untuk pengiriman pesanan Anda'),
  },
  {
    name: 'an order’s courier is paid',
    write: { method: 'POST', path: `${ORDERS}/:invoice/create-payment-shipping-subscription` },
    open: withCourier('acceptedTempo'),
    press: press('Ajukan Pickup', 'BCA', 'Bayar'),
    // Paying ends on another screen, so the route is awaited in place of a text.
    truth: (app) => app.waitForRoute('payment-confirmation'),
  },
  {
    name: 'an order goes out with a waybill',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/send-order` },
    open: waybill('acceptedOwnCourier'),
    press: press('Simpan', 'Konfirmasi'),
    truth: see('AWB berhasil ditambahkan.'),
  },
  {
    name: 'a waybill is changed',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/change-awb` },
    open: waybill('readyOwnCourier', 'edit'),
    press: press('Ubah', 'Konfirmasi'),
    truth: see('AWB telah diubah.'),
  },
  {
    name: 'a shipment is canceled',
    write: {
      method: 'POST',
      path: '/seller/fulfillment/shipping-subscription/:invoice/cancel-shipping-subscription',
    },
    async open() {
      // The first call binds the plan, the second opens the app and chooses the courier.
      const app = await withCourier('acceptedOwnCourier')();
      // Creates the shipment that press will cancel; the order's detail is opened afterwards, so
      // that it can show this shipment.
      await press('Ajukan Pickup')(app);
      await app.openDetail('acceptedOwnCourier');
      return app;
    },
    press: press('Batalkan Pengiriman', 'Ya, Batalkan Pengiriman'),
    truth: see('Pengiriman Berhasil Dibatalkan'),
  },
  {
    name: 'an order gets more time',
    write: {
      method: 'POST',
      path: '/seller/fulfillment/orders/:invoice/extend-expired-in-proccess',
    },
    open: detail('acceptedLate'),
    press: press('Mohon Perpanjangan Waktu', 'Ya, Lanjutkan'),
    truth: see('Perpanjangan waktu proses berhasil'),
  },
  {
    name: 'a delivery is proved',
    write: { method: 'PUT', path: `${ORDERS}/:invoice/delivery-sent` },
    async open() {
      const app = await detail('readyOwnCourier')();
      await press('Upload Bukti Kirim')(app);
      await app.type('Nama Kurir', 'Joko Susilo');
      await app.type('No. HP Kurir', '81234567890');
      for (const field of ['Tanggal', 'Waktu']) {
        // Both sheets are only opened and closed, so whatever they hold at that moment is what
        // counts. The same two labels fit because just the word in the middle differs.
        await press(`Masukkan ${field} Pengiriman`, 'Tutup')(app);
      }
      return app;
    },
    press: press('Simpan'),
    truth: see('Bukti Pengiriman berhasil diunggah'),
  },
  {
    name: 'work is finished',
    write: { method: 'PATCH', path: '/seller/transaction/service-orders/:invoice/order-finish' },
    async open() {
      const app = await detail('acceptedService')();
      // The document and the note are filled in during open, which leaves press with "Kirim"
      // alone.
      await press('Selesaikan Pekerjaan', 'Klik untuk upload dokumen')(app);
      await app.type('ketik catatan disini...', 'Pelatihan selesai');
      return app;
    },
    press: press('Kirim'),
    // The label that open pressed serves as the sign: it has to vanish once the work is finished.
    truth: (app) => app.waitUntilGone('Selesaikan Pekerjaan'),
  },
  {
    name: 'a bill is sent',
    write: { method: 'POST', path: '/payment/send-invoice/:invoice' },
    open: detail('billRefused'),
    press: press('Unggah Ulang Faktur Pajak', 'Dokumen'),
    truth: see('Faktur Pajak Berhasil Diunggah'),
  },
  {
    name: 'a paid order gets its tax invoice',
    write: { method: 'POST', path: '/disbursement/tax-invoice-prepaid/:invoice' },
    open: detail('paidUntaxed'),
    press: press('Unggah Faktur Pajak PPN', 'Pilih Berkas', 'Simpan'),
    truth: see('Berhasil unggah Faktur Pajak'),
  },
  {
    name: 'a delivery note is uploaded',
    write: { method: 'PATCH', path: `${ORDERS}/:invoice/delivery-document` },
    open: detail('sent'),
    press: press('Unggah Surat Jalan', 'Galeri'),
    truth: see('Surat jalan telah ditambah.'),
  },
  {
    name: 'a proof of tax is deleted',
    write: { method: 'DELETE', path: `${ORDERS}/:invoice/delete-tax-document/:kind` },
    async open() {
      const app = await detail('receivedTempo')();
      // "Hapus SSP PPh22" needs an uploaded document, so one is put there first.
      await press('Unggah SSP PPh22', 'Galeri')(app);
      return app;
    },
    press: press('Hapus SSP PPh22', 'Yakin'),
    truth: see('Dokumen SSP PPh22 telah dihapus'),
  },
];
