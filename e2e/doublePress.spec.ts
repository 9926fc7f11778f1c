/*
 * Presses twice in quick succession where the first press brings something new up under the hand,
 * and checks that the second does nothing there; it also checks the places where quick presses
 * should each count. HANDS makes a Press out of a page, by touch events or by mouse, and the loop
 * at the end runs the quick presses and the journeys in ONCE with both. A journey gets its hand's
 * pauses from PAUSES. Places are measured before the first press, since the second must land on
 * the same point whatever has come up there by then.
 */
import type { CDPSession, Page } from '@playwright/test';
import type { Running } from '../sandbox/serve.ts';
import {
  button,
  expect,
  expectScreen,
  expectTabs,
  fillLogin,
  middleOf,
  openLogin,
  openScreen,
  signIn,
  signInWith,
  type Point,
} from './app.ts';
import { ordersOf, test } from './orderHosts.ts';

/** A press so long after the end of the last one, or at any time. */
type Press = (place: Point, pauseMs?: number) => Promise<void>;

/** A finger comes down there, or up. */
const touch = (finger: CDPSession, at: number, point?: Point) =>
  finger.send('Input.dispatchTouchEvent', {
    type: point ? 'touchStart' : 'touchEnd',
    touchPoints: point ? [point] : [],
    timestamp: at / 1000,
  });

/**
 * Each entry returns a Press that remembers its last call: the finger the end of its touch, the
 * mouse its click count. A pause continues from that press, no pause starts afresh, so one Press
 * has to serve a whole test.
 */
const HANDS = {
  async finger(app: Page): Promise<Press> {
    const finger = await app.context().newCDPSession(app);
    // Milliseconds on the clock of Date.now(). The first press has to come without a pause, as a
    // pause would count from 0 and lie far in the past.
    let end = 0;
    return async (point, pause) => {
      // The touches say themselves when they were: a busy machine may take its time.
      const begin = pause === undefined ? Date.now() : end + pause;
      // When the planned moment has already gone by, the wait is 0 and the touch still carries the
      // planned time.
      await app.waitForTimeout(Math.max(0, begin - Date.now()));
      // A touch lasts 30 ms by its own timestamps. One that begins at 1000 ends at 1030, and a
      // pause of 100 puts the next at 1130.
      end = begin + 30;
      await touch(finger, begin, point);
      await touch(finger, end);
    };
  },
  async mouse(app: Page): Promise<Press> {
    let clickCount = 0;
    return async ({ x, y }, pause) => {
      await app.waitForTimeout(pause ?? 0);
      // Without a pause this is click 1; presses with a pause count on with 2, 3 and so forth.
      // Playwright would otherwise number each separate down and up as 1, and no double click
      // would reach the page.
      clickCount = pause === undefined ? 1 : clickCount + 1;
      await app.mouse.move(x, y);
      await app.mouse.down({ clickCount });
      await app.mouse.up({ clickCount });
    };
  },
};

/**
 * What comes up after a press is only coming by the first, and has come by the last. Clicks of a
 * mouse have numbers: no pause makes a difference.
 */
const PAUSES = { finger: [100, 450], mouse: [300] };

/** The requests that change something for the seller. */
const changes = ({ market }: Running, path: string) =>
  market.control.requests().filter((one) => one.method !== 'GET' && one.path.startsWith(path));

/** Long enough for whatever a second press has set off. */
const settle = (app: Page) => app.waitForTimeout(800);

/**
 * The flag goes into the account before the sign-in. An account without a seller or a flagging
 * list skips the push silently.
 */
async function startWithTax(app: Page, shop: Running) {
  shop.market.account().user.seller?.flagging?.push('nsfp_efaktur');
  await signInWith(app, shop, 'EFAKTUR', 'EFAKTUR_CANCEL', 'EFAKTUR_REVISION');
}

/**
 * A journey gets a page that is not signed in yet, so it can change the account first. Where it
 * loops over the pauses, each round has to leave the screen ready for the next.
 */
type Journey = (app: Page, shop: Running, press: Press, pauses: number[]) => Promise<void>;

/** A field's button holds the field's label and text. */
const field = (app: Page, name: string) => app.getByRole('button', { name: new RegExp(name) });

const ONCE: Record<string, Journey> = {
  'a button over the tabs, and a place over the map': async (app, shop, press, pauses) => {
    await signIn(app, shop);
    await app.getByRole('tab', { name: 'Transaksi' }).click();
    for (const pause of pauses) {
      await button(app, 'Filter').click();
      await settle(app);
      // Measured only after the sheet has come to rest, or the point would miss the button.
      const place = await middleOf(button(app, 'Tampilkan Hasil'));
      await press(place);
      await press(place, pause);
      await settle(app);
      // A second press that got through to the tabs would have selected another one.
      await expect(app.getByRole('tab', { name: 'Transaksi' })).toHaveAttribute(
        'aria-selected',
        'true',
      );
    }

    await openScreen(app, 'address-coordinate');
    const found = app.getByRole('button', { name: /^Stasiun Bandung/ });
    for (const pause of pauses) {
      // Emptied first, so that the same word is a change in the second round too.
      await app.getByPlaceholder('Contoh : Bandung').fill('');
      await app.getByPlaceholder('Contoh : Bandung').fill('Bandung');
      await settle(app);
      const place = await middleOf(found);
      // A press on the map moves the pin, and asks what is there.
      const isPinMoved = app
        .waitForRequest(/geocode/, { timeout: 1500 })
        .then(() => true)
        .catch(() => false);
      await press(place);
      await press(place, pause);
      // The wait for a request began before the presses, so none is missed. Running out after 1500
      // ms turns into false, which is the outcome wanted here.
      expect(await isPinMoved).toBe(false);
      await expect(found).toBeHidden();
    }
  },
  'the way to data that the marketplace has rejected': async (app, shop, press, pauses) => {
    const { seller } = shop.market.account().user;
    await signIn(app, shop);
    // The draft stands at its second page, ready to go out.
    await openScreen(app, 'complete');
    await app.getByRole('radio', { name: 'Tidak', exact: true }).click();
    await button(app, 'Selanjutnya').click();
    await expect(button(app, 'Kirim')).toBeEnabled();
    // Changes the marketplace's own account while the app is running; the page load after it makes
    // the app start again with the rejection in place.
    Object.assign(seller ?? {}, { status: 4, reject_reason: 'Foto buram' });
    await app.goto(shop.url);
    const place = await middleOf(button(app, 'Perbaiki Data'));
    await settle(app);
    // The second press follows after 450 + 150 = 600 ms for the finger and 300 + 150 = 450 ms for
    // the mouse.
    await press(place);
    // Late for a double press, but the screen has only just slid in.
    await press(place, Math.max(...pauses) + 150);
    await settle(app);
    // The button has to be enabled for the next check to mean anything: a disabled one would send
    // nothing however often it was pressed.
    await expect(button(app, 'Kirim')).toBeEnabled();
    expect(changes(shop, '/seller/complete-profile')).toEqual([]);
  },
  'the way to a calendar, a product, and a favourite’s heart': async (app, shop, press, pauses) => {
    const account = shop.market.account();
    account.favorites = account.products.slice(0, 8).map(({ _id }) => _id);
    await signIn(app, shop);
    await openScreen(app, 'vornaKasir');
    for (const pause of pauses) {
      await button(app, 'Filter').click();
      await settle(app);
      const place = await middleOf(field(app, 'Pilih rentang waktu'));
      await press(place);
      await press(place, pause);
      await settle(app);
      await expect(button(app, 'Bulan berikutnya')).toBeVisible();
      // No day is selected, so the second press has not picked a date in the calendar that came
      // up.
      await expect(app.getByRole('dialog').locator('[aria-selected=true]')).toHaveCount(0);
      await app.keyboard.press('Escape');
      await settle(app);
    }

    await openScreen(app, 'pilihProduk');
    for (const [index, pause] of pauses.entries()) {
      // Where "-" comes up, and "+".
      for (const aside of [-50, 50]) {
        // Measured anew for each side: a product that was just added no longer offers this button,
        // so first() is the next product.
        const { x, y } = await middleOf(button(app, 'Tambah').first());
        await press({ x: x + aside, y });
        await press({ x: x + aside, y }, pause);
      }
      // Each round adds two products with one item each: "2 Produk (2 item)", then "4 Produk (4
      // item)". A second press that counted on "-" or "+" would change the items.
      await expect(app.getByText(`${2 * index + 2} Produk (${2 * index + 2} item)`)).toBeVisible();
    }

    await openScreen(app, 'favorite');
    for (const [index, pause] of pauses.entries()) {
      const place = await middleOf(button(app, 'Hapus dari favorit').first());
      await press(place);
      await press(place, pause);
      await settle(app);
      // Of eight favourites 7 are left after the first pause and 6 after the second. A second
      // press that counted would miss these numbers, whether it took away another or brought one
      // back.
      expect(account.favorites).toHaveLength(7 - index);
    }
  },
  'the end of a hint, which fades away under the hand': async (app, shop, press, pauses) => {
    shop.market.account().shipping.self.isAllAreasIndonesia = true;
    await signIn(app, shop);
    await openScreen(app, 'shipment');
    const place = await middleOf(button(app, 'Tutup'));
    await settle(app);
    await press(place);
    // The shortest pause, 100 ms for the finger and 300 ms for the mouse, to catch the hint while
    // it is still fading.
    await press(place, Math.min(...pauses));
    await settle(app);
    await expect(button(app, 'Tutup')).toBeHidden();
    expect(changes(shop, '/seller/profile/flagging')).toHaveLength(1);
  },
  'tax invoices and their numbers': async (app, shop, press, pauses) => {
    // Done before the sign-in, to give the last part of this journey records to confirm. It uses
    // up one for each pause.
    for (const record of shop.market.account().tax.nsfp) {
      if (record.status === 'created') record.status = 'pending_canceled';
    }
    await startWithTax(app, shop);
    shop.market.act.taxInvoiceIsIssued('receivedTempo');
    await ordersOf(app, shop).open('receivedTempo', 'detail');
    for (const pause of pauses) {
      await button(app, 'Revisi Faktur Pajak PPN').click();
      await app.getByPlaceholder('Masukkan nama penandatangan').fill('Rina Wijaya');
      await settle(app);
      const place = await middleOf(button(app, 'Simpan'));
      await press(place);
      await press(place, pause);
      await settle(app);
      await expect(app.getByText('Rina Wijaya', { exact: true })).toBeVisible();
      // "Simpan" only leads on to a step that shows the name, so a request here could only come
      // from the second press.
      expect(changes(shop, '/seller/efaktur/revision')).toEqual([]);
      await app.keyboard.press('Escape');
      await settle(app);
    }

    await openScreen(app, 'tax-invoice');
    for (const pause of pauses) {
      await button(app, 'Tambah NSFP').click();
      await app.getByRole('tab', { name: 'Banyak Sekaligus' }).click();
      // Nothing is sent in any round, so the same range of three numbers, 10 to 12, serves again.
      await app.getByLabel('Nomor Awal').pressSequentially('0000000000010');
      await app.getByLabel('Nomor Akhir').pressSequentially('0000000000012');
      await app.getByRole('checkbox').last().click();
      await settle(app);
      const place = await middleOf(button(app, 'Simpan'));
      await press(place);
      await press(place, pause);
      await settle(app);
      await expect(app.getByText(/Pastikan NSFP sudah benar/)).toBeVisible();
      expect(changes(shop, '/seller/efaktur/nsfp')).toEqual([]);
      // First back to the numbers.
      await app.keyboard.press('Escape');
      await settle(app);
      await app.keyboard.press('Escape');
      await settle(app);
    }

    await app.getByRole('tab', { name: /^Pending Batal/ }).click();
    for (const [index, pause] of pauses.entries()) {
      const place = await middleOf(button(app, 'Konfirmasi Pembatalan').first());
      await press(place);
      await press(place, pause);
      await settle(app);
      // The requests are not cleared between rounds, so the count goes 1, 2. A second press that
      // counted would add one more.
      expect(changes(shop, '/seller/efaktur/cancel')).toHaveLength(index + 1);
    }
  },
};

/** What is made for quick presses. */
async function pressQuickly(app: Page, { market }: Running, press: Press) {
  await app.getByRole('tab', { name: 'Chat' }).click();
  await app.getByRole('button', { name: /Rina/ }).click();
  await button(app, 'Emoji').click();
  await settle(app);
  const smile = await middleOf(button(app, '😀'));
  await press(smile);
  // One press and four more make five smiles: here none may be taken for the second half of a
  // double press.
  for (let count = 0; count < 4; count += 1) await press(smile, 120);
  await expect(app.getByPlaceholder('Enter chat..')).toHaveValue('😀'.repeat(5));

  await openScreen(app, 'pilihProduk');
  const add = await middleOf(button(app, 'Tambah').first());
  // Where "+" comes up.
  const place = { x: add.x + 44, y: add.y };
  await press(place);
  for (let count = 0; count < 6; count += 1) await press(place, 120);
  // The first press adds the product and six follow on "+". The one right after the first may be
  // ignored, which leaves 6 items instead of 7, but the rest have to count.
  await expect(app.getByText(/^1 Produk \([67] item\)$/)).toBeVisible();

  await openScreen(app, 'konfirmasi-cash', { totalTransaksi: 290_000 });
  const note = await middleOf(button(app, 'Rp100.000'));
  await press(note);
  for (let count = 0; count < 3; count += 1) await press(note, 150);
  // Four notes of Rp100.000 make 400.000, and less the total of 290.000 that leaves 110.000.
  await expect(app.getByText('Rp110.000')).toBeVisible();

  const sales = { method: 'GET', path: '/seller/order-offline' };
  // Set before the screen opens, so that its first request is already refused and the button to
  // try again comes up.
  market.control.route({ ...sales, refuse: 'Sedang gangguan', times: 3 });
  await openScreen(app, 'vornaKasir');
  const retry = await middleOf(button(app, 'Coba Lagi'));
  await press(retry);
  // Goes on pressing the same point until a sale shows. The interval of 0 adds no wait between
  // attempts, so the rhythm stays close to 250 ms plus the short look at the list.
  await expect(async () => {
    await press(retry, 250);
    await expect(app.getByText(/^KASIR-/).first()).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [0], timeout: 10_000 });
  // Now a sale is there.
  await press(retry, 250);
  await settle(app);
  // The last press fell where the button had been, and must not have opened the sale that took its
  // place.
  await expectScreen(app, 'vornaKasir');

  await button(app, 'Filter').click();
  await field(app, 'Pilih rentang waktu').click();
  await settle(app);
  const arrow = await middleOf(button(app, 'Bulan berikutnya'));
  await press(arrow);
  await press(arrow, 120);
  await press(arrow, 120);
  // The date comes from the page, whose clock and time zone need not be those of the test.
  const now = await app.evaluate(() => [new Date().getFullYear(), new Date().getMonth()] as const);
  // Three presses lead three months on. Date carries months past 11 into the next year: November
  // is 10, and 13 becomes February.
  const shown = new Date(now[0], now[1] + 3).toLocaleDateString('id', {
    month: 'long',
    year: 'numeric',
  });
  await expect(app.getByRole('dialog').getByText(shown)).toBeVisible();
}

test('who presses too early gets through, on a fresh sheet and on a button that is soon free', async ({
  app,
}) => {
  const press = await HANDS.finger(app);
  await openLogin(app);
  const login = await middleOf(button(app, 'Login'));
  await press(login);
  for (let count = 0; count < 3; count += 1) await press(login, 200);
  await fillLogin(app, 'budi@majujaya.example');
  // By its timestamp this comes 400 ms after the last early press, however long filling in took.
  // The early presses must not keep it from signing in.
  await press(login, 400);
  await expectTabs(app);

  await openScreen(app, 'vornaKasir');
  await button(app, 'Filter').click();
  const status = field(app, 'Pilih status');
  await settle(app);
  // Opens the sheet once only to learn where the field will be, then closes it, so that the
  // presses below can start before the sheet has arrived.
  const place = await middleOf(status);
  await app.keyboard.press('Escape');
  await settle(app);
  await press(await middleOf(button(app, 'Filter')));
  // Eight presses, 150 ms from one start to the next, cover about 1200 ms. One has to open the
  // list of statuses, and those after it must neither choose from it nor close it.
  for (let count = 0; count < 8; count += 1) await press(place, 120);
  await settle(app);
  await expect(app.getByRole('dialog').getByText('Selesai', { exact: true })).toBeVisible();
});

for (const hand of ['finger', 'mouse'] as const) {
  // Takes `seller` because pressQuickly goes straight to a tab, while the journeys below sign in
  // by themselves.
  test(`quick presses by ${hand} count where they are usual`, async ({ seller: app, shop }) => {
    await pressQuickly(app, shop, await HANDS[hand](app));
  });

  // Five journeys with two hands make ten tests, each with its own page and shop, so what one
  // changes in the account does not reach another.
  for (const [name, run] of Object.entries(ONCE)) {
    test(`a double press by ${hand} counts once: ${name}`, async ({ app, shop }) => {
      await run(app, shop, await HANDS[hand](app), PAUSES[hand]);
    });
  }
}
