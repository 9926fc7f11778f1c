/*
 * Runs the order detail as a whole app against the sandbox market and checks the delivery hints
 * and the upload of a proof. `open` starts the app at the order of a seeded plan and adds a spy
 * for the screen's callback, the list of delivery requests and a helper that fills the form. The
 * tests share no state, since each one opens its own app.
 */
import { act } from '@testing-library/react-native';
import { setCurrentParams } from '../../../core/navigation/navigation';
import type { PlanName } from '../../../sandbox/seed/plans';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

async function open(plan: PlanName) {
  const callback = jest.fn();
  const params = { transaction_id: invoiceOf(plan), callback };
  const app = await openApp('detailTransaction', { signedIn: true, from: 'help', params });
  const proofs = () =>
    app.market.control.requests().filter(({ path }) => path.includes('/delivery-'));
  // Expects the proof sheet to be open already. The courier's name and phone are typed; date and
  // time are only opened and closed again, which is enough for the form to be saved.
  const fillProof = async () => {
    await app.type('Nama Kurir', 'Joko Susilo');
    await app.type('No. HP Kurir', '81234567890');
    for (const field of ['Tanggal Pengiriman', 'Waktu Pengiriman']) {
      await app.press(`Masukkan ${field}`);
      await settle(500);
      await app.press('Tutup');
      await settle(500);
    }
  };
  return { ...app, callback, proofs, fillProof };
}

test('a seller is led from the proof to the courier and the receipt, once', async () => {
  const app = await open('readyOwnCourier');
  await app.waitFor(/^Upload Bukti Pengiriman agar berubah/);
  await app.press('Tutup');
  await app.press('Upload Bukti Kirim');
  await app.fillProof();
  await app.press('Simpan');
  await app.waitFor('Bukti Pengiriman berhasil diunggah');
  await app.waitFor('Informasi Kurir dapat dilihat pada section ini.');
  // Both hints are due by now, but `hintsOf` puts the courier first and only one shows at a time.
  // The receipt has to wait until the first is closed.
  expect(app.sees('Upload Bukti Penerimaan dengan klik tombol dibawah.')).toBe(false);
  await app.press('Tutup');
  await app.waitFor('Upload Bukti Penerimaan dengan klik tombol dibawah.');
  await app.press('Tutup');
  await app.waitUntilGone('Upload Bukti Penerimaan dengan klik tombol dibawah.');
  expect(app.callback).toHaveBeenCalledTimes(1);
  expect(app.market.account().user.seller?.flagging).toEqual(
    expect.arrayContaining(['s_dlvr_proof_hint', 's_courier_hint', 's_receipt_hint']),
  );
});

test('a proof on its way reaches its own order, and the next order hears of it', async () => {
  const app = await open('readyOwnCourier');
  await app.press('Tutup');
  await app.press('Upload Bukti Kirim');
  await app.fillProof();
  const path = '/seller/transaction/orders/:invoice/delivery-sent';
  // Holds back the answer to this one upload for 2000 ms, so that the order can be switched while
  // the request is still on its way.
  app.market.control.route({ method: 'PUT', path, delayMs: 2000, times: 1 });
  await app.press('Simpan');
  const other = { transaction_id: invoiceOf('newTempo'), isSameScreen: true };
  await act(async () => setCurrentParams(other));
  // Well short of the 2000 ms: if the form is gone by now, it is the switch that closed it and not
  // the answer.
  await settle(600);
  expect(app.sees('Simpan')).toBe(false);
  const { sales_order_number } = app.market.order('readyOwnCourier');
  await app.waitFor(`Bukti Pengiriman pesanan ${sales_order_number} sudah diunggah.`);
  expect(app.proofs()).toMatchObject([
    { path: expect.stringContaining(invoiceOf('readyOwnCourier')) },
  ]);
  // The page still belongs to the second order after the message about the first.
  await app.waitFor('Terima Pesanan');
});

test('the steps of an outside courier are explained once', async () => {
  const app = await open('ready');
  await app.waitFor('Informasi Kurir Pihak Ke-3');
  await app.press('Mengerti');
  await app.waitUntilGone('Informasi Kurir Pihak Ke-3');
  // The same order is handed to the screen once more, and the wait gives the dialog time to come
  // back if it were going to.
  await act(async () => setCurrentParams({ ...app.route()?.params, isSameScreen: true }));
  await settle(1000);
  expect(app.sees('Informasi Kurir Pihak Ke-3')).toBe(false);
});
