/*
 * Takes orders through the steps a seller can do: accepting, sending, billing, finishing a
 * service, proving a delivery and rejecting. Most tests are declared once for each host, since the
 * same step can be done on the card in the list or on the order's own page. Each follows one path:
 * open the order, press through the dialogs, return to the list if needed, and compare the new
 * status there. The exact list from changes() then shows that the double clicks of press() changed
 * the order just once.
 */
import { button, chooseFile, expect, largePhoto } from './app.ts';
import { HOSTS, ordersOf, test } from './orderHosts.ts';

// The names of the tests contain the host, which keeps them unique and tells in a report which of
// the two places failed.
for (const host of HOSTS) {
  test(`from the ${host} a new order is accepted`, async ({ seller: app, shop }) => {
    const orders = ordersOf(app, shop);
    await orders.open('newByQris', host);
    await orders.press('Terima Pesanan');
    // The question must be open before the next press. Until then the last button of this name is
    // still the one that asks, not the one that confirms.
    await expect(app.getByText('Terima Pesanan?')).toBeVisible();
    await orders.press('Terima Pesanan');
    await expect(app.getByText('Berhasil mengubah status pesanan.')).toBeVisible();
    // The detail page lies over the list, so it is left before the card is checked. From the list
    // there is nothing to leave.
    if (host === 'detail') await orders.back();
    await expect(orders.list.getByText('Diproses')).toBeVisible();
    await expect(orders.list.getByText('Kirim Pesanan')).toBeVisible();
    const path = `/seller/fulfillment/orders/${shop.market.order('newByQris').invoice_number}`;
    // One POST with an empty body: neither the two double clicks nor the question in between may
    // add another.
    expect(orders.changes('newByQris')).toEqual([['POST', `${path}/process-seller`, {}]]);
  });

  test(`from the ${host} an order goes out with the buyer’s courier`, async ({
    seller: app,
    shop,
  }) => {
    const orders = ordersOf(app, shop);
    await orders.open('accepted', host);
    await orders.press('Kirim Pesanan');
    await expect(app.getByText('Atur Penjemputan Pesanan')).toBeVisible();
    await orders.press('Ajukan Pickup');
    const done = 'Berhasil memilih kurir untuk pengiriman pesanan Anda';
    await expect(app.getByText(done)).toBeVisible();
    await expect(app.getByText('Siap Dikirim').last()).toBeVisible();
    if (host === 'detail') await orders.back();
    await expect(orders.list.getByText('Siap Dikirim')).toBeVisible();
    await expect(app.getByText('Atur Penjemputan Pesanan')).toBeHidden();
    const path = `/seller/transaction/orders/${shop.market.order('accepted').invoice_number}`;
    // The chosen way of delivery is the whole body, and no second request may follow from pressing
    // twice.
    expect(orders.changes('accepted')).toEqual([
      ['PUT', `${path}/send-order`, { seller_delivery_type: 'pickup' }],
    ]);
  });

  test(`from the ${host} a business buyer is billed with a tax invoice`, async ({
    seller: app,
    shop,
  }) => {
    const orders = ordersOf(app, shop);
    await orders.open('receivedTempo', host);
    await orders.press('Unggah Faktur Pajak');
    await orders.pick('faktur.pdf', 'Pilih Berkas');
    await orders.press('Tanggal Faktur Pajak, Pilih Tanggal');
    // No day is picked in the calendar; it is confirmed as it opens. That is why the request is
    // expected to carry today's date.
    await orders.press('Pilih Tanggal');
    await orders.press('Simpan');
    await expect(app.getByText('Berhasil unggah Faktur Pajak')).toBeVisible();
    if (host === 'detail') {
      await expect(app.getByText('Penagihan ke Pembeli')).toBeVisible();
      await orders.back();
    }
    await expect(orders.list.getByText('Kirim Tagihan')).toBeVisible();
    // Swedish dates are written year first, as in 2024-08-05, which is the form the request uses.
    // The time zone matters near midnight, when the machine's own date may differ from Jakarta's.
    const today = new Intl.DateTimeFormat('sv', { timeZone: 'Asia/Jakarta' }).format();
    const path = `/payment/send-invoice/${shop.market.order('receivedTempo').invoice_number}`;
    expect(orders.changes('receivedTempo')).toEqual([
      [
        'POST',
        path,
        { tax_invoice_date: today, file: expect.objectContaining({ name: 'faktur.pdf' }) },
      ],
    ]);
  });

  test(`from the ${host} a service is finished with a note that waits for its order`, async ({
    seller: app,
    shop,
  }) => {
    const orders = ordersOf(app, shop);
    const note = app.getByPlaceholder('ketik catatan disini...');
    await orders.open('acceptedService', host);
    await orders.press('Selesaikan Pekerjaan');
    await note.fill('Pelatihan selesai');
    // Cancelling must keep the draft: it is typed, the dialog is closed, and the same text is
    // expected when it opens again.
    await orders.press('Batal');
    await expect(note).toBeHidden();
    await orders.press('Selesaikan Pekerjaan');
    await expect(note).toHaveValue('Pelatihan selesai');
    await orders.press('Batal');
    // The search field belongs to the list, so the detail page is left before the second order is
    // looked up.
    if (host === 'detail') await orders.back();

    // find() is enough here, because the Transaksi tab is already open.
    await orders.find('acceptedServicePaid', host);
    await orders.press('Selesaikan Pekerjaan');
    // The draft belongs to the first order and must not turn up in the dialog of another.
    await expect(note).toHaveValue('');
    await note.fill('AC sudah dibersihkan');
    await orders.pick('laporan.pdf', 'Klik untuk upload dokumen');
    await orders.press('Kirim');
    await expect(note).toBeHidden();
    if (host === 'detail') await orders.back();
    await expect(orders.list.getByText('Diperiksa Pembeli')).toBeVisible();
    const { invoice_number } = shop.market.order('acceptedServicePaid');
    const files = expect.objectContaining({ name: 'laporan.pdf' });
    expect(orders.changes('acceptedServicePaid')).toEqual([
      [
        'PATCH',
        `/seller/transaction/service-orders/${invoice_number}/order-finish`,
        { catatan: 'AC sudah dibersihkan', files },
      ],
    ]);
    // Writing a note and cancelling twice must not have sent anything about the first order.
    expect(orders.changes('acceptedService')).toEqual([]);
  });

  test(`from the ${host} the seller’s own courier is proved to have left and arrived`, async ({
    seller: app,
    shop,
  }) => {
    const orders = ordersOf(app, shop);
    /** The wheels begin with the present. */
    const takeNow = async (event: string) => {
      // The wheels are closed without being turned. The prompt disappearing shows that the present
      // was taken as the value, and the next field waits for that.
      for (const field of ['Tanggal', 'Waktu']) {
        await app.getByText(`Masukkan ${field} ${event}`).click();
        await orders.press('Tutup');
        await expect(app.getByText(`Masukkan ${field} ${event}`)).toBeHidden();
      }
    };
    await orders.open('readyOwnCourier', host);
    await orders.press('Upload Bukti Kirim');
    await app.getByLabel('Nama Kurir').fill('Joko Susilo');
    await app.getByLabel('No. HP Kurir').fill('81234567890');
    await takeNow('Pengiriman');
    await orders.press('Simpan');
    const proved = app.getByText('Bukti Pengiriman berhasil diunggah');
    await expect(proved).toBeVisible();
    // The message has a button of its own and is closed before going on, so that later presses
    // don't meet it as the last match.
    await orders.press('Tutup');
    await expect(proved).toBeHidden();

    await orders.press('Upload Bukti Penerimaan');
    // With this switch the recipient's name isn't typed. The request is expected to carry the name
    // from the order's shipping address.
    await app.getByRole('switch', { name: /^Penerima sesuai/ }).click();
    await takeNow('Penerimaan');
    const photo = await largePhoto(app);
    // Makes sure that the photo really is a large one, over 2,000,000 bytes; with a small one the
    // upload below would prove less.
    expect(photo.buffer.length).toBeGreaterThan(2_000_000);
    await chooseFile(app, button(app, 'Tambah'), photo);
    await expect(button(app, 'Upload Ulang')).toBeVisible();
    await orders.press('Simpan');
    await expect(app.getByText('Bukti Penerimaan berhasil diunggah')).toBeVisible();
    // Once the arrival is proved the step must no longer be offered, here or on the card after
    // going back.
    await expect(button(app, 'Upload Bukti Penerimaan')).toHaveCount(0);
    if (host === 'detail') await orders.back();
    await expect(orders.list.getByText('Dalam Pengiriman')).toBeVisible();
    await expect(orders.list.getByText('Upload Bukti Penerimaan')).toHaveCount(0);

    const order = shop.market.order('readyOwnCourier');
    const path = `/seller/transaction/orders/${order.invoice_number}`;
    const { recipient } = order.shipping_address ?? {};
    // The two proofs must arrive in this order, once each. objectContaining() checks the name and
    // leaves the times and files of the bodies open.
    expect(orders.changes('readyOwnCourier')).toEqual([
      ['PUT', `${path}/delivery-sent`, expect.objectContaining({ name: 'Joko Susilo' })],
      ['PUT', `${path}/delivery-received`, expect.objectContaining({ name: recipient })],
    ]);
  });
}

test('an order rejected on its own page is told with the reason, and the list knows', async ({
  seller: app,
  shop,
}) => {
  const orders = ordersOf(app, shop);
  await orders.open('newTempo', 'detail');
  await orders.press('Tolak Pesanan');
  // The field's name includes the reason now chosen, "Stok Habis". Opening it and taking "Alasan
  // Lainnya" brings up the box for a reason in the seller's own words.
  await button(app, 'Catatan Ditolak, Stok Habis').click();
  await button(app, 'Alasan Lainnya').click();
  await app.getByPlaceholder('Masukkan alasan penolakan').fill('Gudang tutup');
  await orders.press('Konfirmasi');
  await expect(app.getByText('Alasan ditolak: “Gudang tutup”')).toBeVisible();
  // The list is not reloaded by the test, so the new status on the card shows that a change made
  // on the detail page reached it.
  await orders.back();
  await expect(orders.list.getByText('Ditolak Penjual')).toBeVisible();
  const path = `/seller/transaction/orders/${shop.market.order('newTempo').invoice_number}`;
  const answer = { process: false, reject_reason: 'Gudang tutup' };
  expect(orders.changes('newTempo')).toEqual([['PUT', `${path}/process`, answer]]);
});

test('what tells of an accepted order leaves the tabs in reach', async ({ seller: app, shop }) => {
  const orders = ordersOf(app, shop);
  await orders.open('newByQris', 'list');
  await orders.press('Terima Pesanan');
  await expect(app.getByText('Terima Pesanan?')).toBeVisible();
  await orders.press('Terima Pesanan');
  const message = app.getByText('Berhasil mengubah status pesanan.');
  await expect(message).toBeVisible();
  // The short limit makes the press fail if the message covers the tabs, instead of waiting until
  // it has gone.
  await app.getByRole('tab', { name: 'Akun' }).click({ timeout: 1000 });
  await expect(app.getByText('Ubah Akun')).toBeVisible();
  // isVisible() answers at once, without retrying. True means that the message was still there
  // after the tab was pressed, so the press didn't succeed merely because it had vanished.
  expect(await message.isVisible()).toBe(true);
});
