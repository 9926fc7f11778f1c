/*
 * Tests the forms for proof of delivery and of receipt through the running app against a sandbox
 * market. `open` puts the `Forms` component in place of the help screen, signs in and stores the
 * wanted order in `shown`, which the forms read when they render. Each test then fills a form as a
 * user would, and checks the messages, the requests the market recorded and the calls of
 * `onSuccess`. Because `shown` and `onSuccess` are shared by the module, each test has to begin
 * with `open`.
 */
import { useState } from 'react';
import { screenCode } from '../../core/navigation/screenCode';
import { asker } from '../../sandbox/ask';
import type { PlanName } from '../../sandbox/seed/plans';
import type { TransactionOrder } from '../../services/types/order';
import { fileOf, openDevice } from '../../testing/device';
import { pressBackdrop, swipeDown } from '../../testing/gestures';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';
import { ButtonMain } from '../buttons/ButtonMain';
import { ModalDeliveryProof } from './ModalDeliveryProof';
import { ModalDeliveryReceipt } from './ModalDeliveryReceipt';

/**
 * Not React state: assigning it redraws nothing. The forms see a new order because pressing
 * "Kirim" or "Terima" renders `Forms` again.
 */
let shown: TransactionOrder = {};
const onSuccess = jest.fn();

function Forms() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  // Closes the form before it reports to the mock, as a parent screen would; the tests can
  // therefore check both the vanished form and the number of calls.
  const form = { onClose: close, onSuccess: () => (close(), onSuccess()) };
  return (
    <>
      <ButtonMain title="Kirim" onPress={() => setOpen('proof')} />
      <ButtonMain title="Terima" onPress={() => setOpen('receipt')} />
      <ModalDeliveryProof
        {...form}
        visible={open === 'proof'}
        invoiceNumber={shown.invoice_number}
      />
      <ModalDeliveryReceipt {...form} visible={open === 'receipt'} data={shown} />
    </>
  );
}

async function open(plan: PlanName) {
  onSuccess.mockClear();
  // Has to come before `openApp`, which opens the help screen at once.
  screenCode.know({ help: async () => Forms });
  const app = await openApp('help', { signedIn: true });
  shown = app.market.order(plan);
  // Reads the market's record anew at each call and keeps only paths with "/delivery-", so the
  // app's other requests don't disturb the counts.
  const sent = () =>
    app.market.control.requests().filter(({ path }) => path.includes('/delivery-'));
  /** Opens a wheel, which takes the present. */
  const takeNow = async (...fields: string[]) => {
    // One field after another, as each wheel has to be closed, and its movement settled, before
    // the next field can be pressed.
    for (const field of fields) {
      await app.press(`Masukkan ${field}`);
      await settle(500);
      await app.press('Tutup');
      await settle(500);
    }
  };
  return { ...app, sent, takeNow };
}

test('a lost request keeps the form; a refusal for an order that has gone on closes it', async () => {
  const app = await open('readyOwnCourier');
  await app.press('Kirim');
  await app.type('Nama Kurir', 'Joko 7');
  await app.waitFor('Nama Kurir hanya bisa diinputkan menggunakan spasi dan huruf');
  await app.type('Nama Kurir', 'Joko Susilo');
  await app.type('No. HP Kurir', '+62 812-3456-7890');
  await app.takeNow('Tanggal Pengiriman', 'Waktu Pengiriman');
  // As fingers do that scroll back to the first field, or miss one.
  await swipeDown();
  // Neither the swipe nor the press beside the form may close it: the "Simpan" below can only be
  // pressed if the form and its entries are still there.
  await pressBackdrop();

  const path = '/seller/transaction/orders/:invoice/delivery-sent';
  // Drops just one request, so the first "Simpan" gets no answer. The outcome is unknown then,
  // which is why the message says "mungkin" and `onSuccess` must not have run.
  app.market.control.route({ method: 'PUT', path, drop: true, times: 1 });
  await app.press('Simpan');
  await app.waitFor(/mungkin sudah diunggah/);
  expect(onSuccess).not.toHaveBeenCalled();
  app.market.control.route({ method: 'PUT', path, refuse: 'Status belum Siap Dikirim.' });
  await app.press('Simpan');
  await app.waitFor('Status belum Siap Dikirim.');
  await app.waitUntilGone('Upload Bukti Pengiriman');
  expect(onSuccess).toHaveBeenCalledTimes(1);
  // Index 1 is the second request, as the dropped one was recorded too. The number typed as "+62
  // 812-3456-7890" arrives as 6281234567890, with the country code once and without signs or
  // spaces.
  expect(app.sent()[1]?.body).toEqual({
    name: 'Joko Susilo',
    phone: '6281234567890',
    date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    time: expect.stringMatching(/^\d\d:\d\d$/),
  });
});

test('a courier whom another phone has sent off isn’t the one entered here', async () => {
  const app = await open('readyOwnCourier');
  // The copy separates the form's order from the object that the market handed out, so the form
  // keeps the order as it was before the other phone's change.
  shown = structuredClone(shown);
  await app.press('Kirim');
  await app.type('Nama Kurir', 'Joko Susilo');
  await app.type('No. HP Kurir', '81234567890');
  await app.takeNow('Tanggal Pengiriman', 'Waktu Pengiriman');
  const path = `/seller/transaction/orders/${shown.invoice_number}/delivery-sent`;
  const other = { name: 'Agus', phone: '6281200000000', date: '2026-01-05', time: '08:00' };
  // Goes straight to the market, past the app, so the app learns of the other courier only through
  // the refusal of its own request.
  await asker(app.market)('PUT', path, other);
  await app.press('Simpan');
  await app.waitFor('Status belum Siap Dikirim.');
  await app.waitUntilGone('Upload Bukti Pengiriman');
});

test('the receiver may be the one on the label; a photo over 2 MB is refused', async () => {
  const app = await open('onTheWay');
  const { recipient } = shown.shipping_address ?? {};
  // Gives the label's phone a country code, a space and dashes, to show that a number taken from
  // the order is cleaned up like a typed one.
  Object.assign(shown.shipping_address ?? {}, { recipient_phone: '+62 813-5550-1234' });
  // The two files are for two picks in turn and lie on either side of the limit: 2,000,001 bytes
  // are refused and 2,000,000 pass, so a megabyte counts as 1,000,000 bytes and the limit itself
  // is allowed.
  openDevice(
    [fileOf('besar.jpg', 'image/jpeg', 2_000_001)],
    [fileOf('pas.jpg', 'image/jpeg', 2_000_000)],
  );
  await app.press('Terima');
  await app.type('Nama Penerima', 'X');
  await app.press('Penerima sesuai atau sama dengan yang ada di label pengiriman');
  await app.waitUntilGone('Nama Penerima');
  await app.takeNow('Tanggal Penerimaan', 'Waktu Penerimaan');
  await app.press('Tambah');
  await app.waitFor('Ukuran Upload Foto Barang maksimum 2 MB');
  // With the refused photo still in the form, pressing "Simpan" must send nothing.
  await app.press('Simpan');
  expect(app.sent()).toEqual([]);
  await app.press('Upload Ulang');
  await app.waitUntilGone('Ukuran Upload Foto Barang maksimum 2 MB');
  await app.press('Simpan');
  // A second press right after the first must not send again: `toMatchObject` with an array of one
  // also requires exactly one request.
  await app.press('Simpan');
  await app.waitFor('Bukti Penerimaan berhasil diunggah');
  await settle(300);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(app.sent()).toMatchObject([{ body: { name: recipient, phone: '6281355501234' } }]);
});
