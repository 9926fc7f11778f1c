/*
 * Plays the finishing of a service order through the app's own buttons, against a market whose
 * replies the tests control. The first test follows one order from the detail screen through a
 * refusal to success, and compares the requests sent. The second goes back and forth between two
 * orders on the list, to see whose note and files the sheet shows.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import type { PlanName } from '../../../sandbox/seed/plans';
import { fileOf, openDevice } from '../../../testing/device';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const PATH = '/seller/transaction/service-orders/:invoice/order-finish';
const NOTE = 'ketik catatan disini...';

const written = () => screen.getByPlaceholderText(NOTE).props.value as string;

test('work is finished once, with all that was written and chosen before a refusal', async () => {
  const callback = jest.fn();
  const transaction_id = invoiceOf('acceptedService');
  const params = { transaction_id, callback };
  const app = await openApp('detailTransaction', { signedIn: true, params });
  // One argument for each pick: the first press on upload gives two files, the second gives one,
  // which is added to them.
  openDevice(
    [fileOf('laporan.pdf', 'application/pdf'), fileOf('salah.jpg', 'image/jpeg')],
    [fileOf('foto.jpg', 'image/jpeg')],
  );
  await app.press('Selesaikan Pekerjaan');
  await app.type(NOTE, 'Pelatihan selesai');
  // No file is chosen yet, so the button is disabled. If this press did send, the two requests
  // expected below would be three.
  await app.press('Kirim');
  await app.press('Klik untuk upload dokumen');
  await app.press('Klik untuk upload dokumen');
  await app.press('Hapus salah.jpg');
  app.market.control.route({ method: 'PATCH', path: PATH, refuse: 'Server penuh', times: 1 });
  await app.press('Kirim');
  await app.waitFor('Server penuh');
  await app.waitUntilGone('Catatan');

  await app.press('Selesaikan Pekerjaan');
  expect(written()).toBe('Pelatihan selesai');
  // The delay keeps the request under way while "Batal" is pressed, which must then leave the
  // sheet open.
  app.market.control.route({ method: 'PATCH', path: PATH, delayMs: 500 });
  await app.press('Kirim');
  await app.press('Batal');
  expect(app.sees('Catatan')).toBe(true);
  await app.waitUntilGone('Catatan');
  await app.waitUntilGone('Selesaikan Pekerjaan');
  await settle(200);
  const sent = {
    catatan: 'Pelatihan selesai',
    files: [{ name: 'laporan.pdf' }, { name: 'foto.jpg' }],
  };
  const requests = app.market.control.requests(PATH.replace(':invoice', transaction_id));
  // The refused request and the repeated one carry the same body, and the length of the array
  // counts too. salah.jpg was removed before both.
  expect(requests).toMatchObject([{ body: sent }, { body: sent }]);
  // The host is reloaded after the refusal as well as after the success.
  expect(callback).toHaveBeenCalledTimes(2);
});

test('on the list a note and its files wait for their own order', async () => {
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  await act(async () => nav.openTab('Transaksi'));
  const finish = async (plan: PlanName) => {
    const { sales_order_number } = app.market.order(plan);
    await app.type('Cari pesanan (pembeli,..)', sales_order_number);
    await settle(500);
    await app.press('Selesaikan Pekerjaan');
  };
  openDevice([fileOf('laporan.pdf', 'application/pdf')]);
  await finish('acceptedService');
  await app.type(NOTE, 'Pelatihan selesai');
  await app.press('Klik untuk upload dokumen');
  await app.waitFor('laporan.pdf');
  await app.press('Batal');
  await app.waitUntilGone('Catatan');
  // The same invoice number as before, so start keeps the draft; acceptedServicePaid below has
  // another and begins empty.
  await finish('acceptedService');
  expect([written(), app.sees('laporan.pdf')]).toEqual(['Pelatihan selesai', true]);
  await app.press('Batal');
  await app.waitUntilGone('Catatan');
  await finish('acceptedServicePaid');
  expect([written(), app.sees('laporan.pdf')]).toEqual(['', false]);
});
