/*
 * Touches buttons twice in quick succession and checks that the second touch changes nothing.
 * Rounds repeat with the different gaps in PAUSES, and the proof comes from the marketplace's
 * records or from what the screen shows. The steps share one signed-in app and one marketplace.
 * The last of them leave a draft and a refused profile behind, which afterRestart() needs once the
 * app has started again.
 */
import { equal } from 'node:assert/strict';
import { back, controls, hurry, press, see, seeNo, signIn, tick, type } from '../hands.ts';
import { market } from '../market.ts';
import { firebase } from '../native/firebase.ts';

const EFAKTUR = { EFAKTUR: true, EFAKTUR_CANCEL: true, EFAKTUR_REVISION: true };
firebase.values = { feature_flags: JSON.stringify(EFAKTUR) };

const PAUSES = [100, 300, 450];

/**
 * Counts from the start of the marketplace's record, so a caller either expects 0 or compares with
 * an earlier count.
 */
const changes = async (path: RegExp) =>
  (await market.control.requests()).filter((one) => one.method !== 'GET' && path.test(one.path))
    .length;

type Names = Parameters<typeof hurry>[0];
const pressTwice = (names: Names, pauseMs: number) => hurry(names, { touches: 2, pauseMs });

/** Both hands of "Tambah" change what comes up: one would take the piece back, one add another. */
async function addProducts() {
  controls().open('pilihProduk');
  for (const end of ['Tambah satu', 'Kurangi satu']) {
    for (const pause of PAUSES) {
      // From an empty cart, one "Tambah" gives 1 item. A second touch that counted would make it 2
      // or 0, depending on the button that came up. Emptying the cart again gives the next round
      // the same start.
      await pressTwice(['Tambah', end], pause);
      await see(/^1 Produk .1 item/);
      await press('Hapus dari keranjang');
    }
  }
}

const countFavourites = async () => (await market.account()).favorites.length;

async function dropFavourites() {
  // One favourite for each round below, as each round takes one away.
  for (const _ of PAUSES) await press('Tambah ke favorit');
  controls().open('favorite');
  for (const pause of PAUSES) {
    await see('Hapus dari favorit');
    const before = await countFavourites();
    await pressTwice(['Hapus dari favorit'], pause);
    // A second touch that counted would hit the next favourite and leave before - 2.
    equal(await countFavourites(), before - 1);
  }
}

const today = new Date().toLocaleDateString('id', { dateStyle: 'long' });

async function filterSales() {
  controls().open('vornaKasir');
  for (const pause of PAUSES) {
    await press('Filter');
    await pressTwice(['Pilih rentang waktu', today], pause);
    // The calendar comes up under the finger, and today must not have been chosen by the touch
    // that was meant for the button.
    const { accessibilityState } = (await see(today)).props;
    equal((accessibilityState as { selected?: boolean }).selected, false);
    await back();
  }
}

async function sendSerialNumbers() {
  controls().open('tax-invoice');
  // Each of the walkthrough's five steps has its moment, and then the next touch counts.
  await hurry(['Lanjutkan', 'Selesai'], { touches: 12, pauseMs: 250 });
  await seeNo(/^(Lanjutkan|Selesai)$/);
  await press('Tambah NSFP');
  await type('Nomor Seri Faktur Pajak', '0000000000010');
  await tick('Pastikan nomor yang diisi sudah benar karena tidak bisa diubah.');
  for (const pause of PAUSES) {
    await pressTwice(['Simpan', 'Lanjutkan'], pause);
    await see(/Pastikan NSFP sudah benar/);
    // No round confirms the number, so the count stays at 0 throughout.
    equal(await changes(/efaktur.nsfp/), 0);
    await press('Batal');
  }
  await press('Batal');
}

/** Their list closes up under the finger. */
async function cancelTaxInvoices() {
  const authorization = `Bearer ${await market.signIn()}`;
  for (const plan of ['billed', 'inBalance', 'inBalanceCompany'] as const) {
    const { invoice_number } = await market.order(plan);
    // The requests go straight to the marketplace, which leaves three cancellations to confirm,
    // one for each pause.
    await market.receive({
      method: 'PUT',
      url: `/api/seller/efaktur/cancel/${invoice_number}`,
      headers: [
        ['authorization', authorization],
        ['content-type', 'application/json'],
      ],
      body: JSON.stringify({ reason: ['Kesalahan Alamat'] }),
    });
  }
  await press(/^Pending Batal/);
  for (const pause of PAUSES) {
    // The requests sent above match this pattern too, so only the difference tells what the button
    // did.
    const before = await changes(/efaktur.cancel/);
    await pressTwice(['Konfirmasi Pembatalan'], pause);
    equal((await changes(/efaktur.cancel/)) - before, 1);
  }
}

/** A draft that stands at its second page, ready to go out. */
async function draftCompany() {
  controls().open('complete');
  await press('Tidak');
  await press('Selanjutnya');
  await see('Kirim');
}

/** Quick hands press twice, and what has come up under them doesn't count. */
export async function road() {
  await signIn();
  await addProducts();
  await dropFavourites();
  await filterSales();
  await sendSerialNumbers();
  await cancelTaxInvoices();
  await draftCompany();
  // The marketplace outlives the restart, so the app then starts with a profile that was refused.
  const { seller } = (await market.account()).user;
  const data = { seller: { ...seller, status: 4, reject_reason: 'Foto buram' } };
  await market.control.route({ method: 'GET', path: '/seller/profile', data });
}

/**
 * Presses "Perbaiki Data" with a longer gap than the other rounds. "Kirim" may come up under the
 * second touch, but must still be there afterwards with nothing sent.
 */
export async function afterRestart() {
  await pressTwice(['Perbaiki Data', 'Kirim'], 600);
  await see('Kirim');
  equal(await changes(/complete-profile/), 0);
}
