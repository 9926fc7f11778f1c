/*
 * Checks that a long list holds still under the seller's finger while it loads again, begins at
 * its top after another choice, and catches up after a long absence. `CASES` tells for each list
 * how to open it, recognize its rows and change its data, and a loop makes one test of each entry.
 * There `watchRow` records in the page what is under the finger, the test then does what could
 * move it, and `expectStill` judges the record once the loading is over.
 */
import type { Page } from '@playwright/test';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices.ts';
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen, hide, openScreen, signIn, test } from './app.ts';

const SLOW_MS = 700;
/** Where the finger is. */
const POINT = { x: 180, y: 230 };

type Seen = { text: string; top: number };
/**
 * This variable exists in the page, where `watchRow` sets it, and not in the test's own process.
 * Only functions handed to `evaluate` can read it.
 */
declare const seen: Seen[];

/** Notes at each frame which row of the list is under the finger, and where it begins. */
const watchRow = (app: Page, list: string) =>
  app.evaluate(
    ([{ x, y }, testId]) => {
      // Each watch has an array of its own. Once a later watch has replaced `seen`, the loop of
      // the earlier one finds that it no longer holds its array and stops.
      const frames: Seen[] = [];
      Object.assign(globalThis, { seen: frames });
      const look = () => {
        const view = document.querySelector(`[data-testid="${testId}"]`);
        const row = [...(view?.firstElementChild?.children ?? [])].find((child) => {
          const { top, bottom } = child.getBoundingClientRect();
          return top <= y && bottom > y;
        });
        const { top = 0 } = row?.getBoundingClientRect() ?? {};
        // While another page covers the list, the topmost element at the finger lies outside it
        // and the frame isn't noted. If the list is in view but has no row there, the frame counts
        // with an empty text, so that a gap is noticed as a change of row.
        const isInView = view?.contains(document.elementFromPoint(x, y));
        if (isInView) frames.push({ text: row?.textContent ?? '', top: Math.round(top) });
        if (seen === frames) requestAnimationFrame(look);
      };
      look();
    },
    [POINT, list] as const,
  );

/** Presses the lowest of what is called so and in view, far below the finger, and scrolls nothing. */
async function pressLow(app: Page, list: string, name: string | RegExp) {
  const rows = app.getByTestId(list);
  const places = await Promise.all(
    (await rows.getByText(name).or(rows.getByLabel(name)).all()).map((one) => one.boundingBox()),
  );
  // The last match in the list's order that begins above 660 is the lowest one that can be
  // pressed.
  const low = places.filter((place) => place && place.y < 660).at(-1);
  if (!low) throw new Error(`There is no ${name} in view`);
  // The mouse goes to the measured place because a locator's `click` may scroll the element into
  // view first, and that would move the very row being watched.
  await app.mouse.click(low.x + low.width / 2, low.y + low.height / 2);
}

type Case = {
  open: (app: Page) => Promise<void>;
  list: string;
  path: string;
  /** By what its rows are known. */
  row: RegExp;
  /** What leads from a row to its detail, and whether the list loads again on the way back. */
  way: RegExp;
  detail: string;
  isOld?: boolean;
  /** One more comes before all others, or one of those goes. */
  comes: (shop: Running) => unknown;
  goes: (shop: Running) => unknown;
  /**
   * Something done in the list itself. Afterwards all pages have to load again, even where `isOld`
   * is set.
   */
  deed?: (app: Page) => Promise<void>;
};

const CASES: Record<string, Case> = {
  products: {
    open: (app) => openScreen(app, 'productList'),
    list: 'products',
    path: '/V2/seller/product',
    row: /^.*?Rp/,
    way: /^Preview/,
    detail: 'detail',
    comes({ market }) {
      const { products } = market.account();
      const [first] = products;
      // A copy of the first product under another id and name, so that it comes as a row of its
      // own. An empty list stays empty.
      if (first) products.unshift({ ...first, _id: `${products.length}`, name: 'Produk Baru' });
    },
    goes: ({ market }) => market.account().products.shift(),
    async deed(app) {
      await pressLow(app, 'products', 'Hapus Produk');
      await button(app, 'Yakin').click();
      await expect(app.getByText('Produk berhasil dihapus')).toBeVisible();
    },
  },
  orders: {
    open: (app) => app.getByRole('tab', { name: /^Transaksi/ }).click(),
    list: 'orders-',
    path: '/seller/transaction/orders',
    row: /VSO-\d+/,
    way: /^VSO-/,
    detail: 'detailTransaction',
    isOld: true,
    comes: ({ market }) => market.act.buyerOrders({ buyer: 'energi', items: { 'kertas-a4': 20 } }),
    goes: ({ market }) => market.account().orders.shift(),
    async deed(app) {
      await pressLow(app, 'orders-', 'Terima Pesanan');
      // Some buyers pay by a card whose fee the seller has to agree to.
      const terms = app.getByRole('checkbox');
      // `isVisible` answers at once, so this first waits until one of the two shows. `first` is
      // needed as both may be there, and a check refuses a locator with two matches.
      await expect(terms.or(app.getByText('Terima Pesanan?')).first()).toBeVisible();
      if (await terms.isVisible()) await terms.click();
      await button(app, 'Terima Pesanan').last().click();
      await expect(app.getByText('Berhasil mengubah status pesanan.')).toBeVisible();
    },
  },
  income: {
    open: (app) => openScreen(app, 'income-balance-detail'),
    list: 'income',
    path: '/disbursement/seller/seller-income/history',
    row: /.*/,
    way: /^PO-/,
    detail: 'detailTransaction',
    comes({ market }) {
      const { withdrawals } = market.account();
      const [first] = withdrawals;
      const updatedAt = new Date().toISOString();
      // The copy gets its own id and the current time, as the latest withdrawal would have.
      if (first) withdrawals.unshift({ ...first, disbursement_id: 'WD-new', updatedAt });
    },
    goes: ({ market }) => market.account().withdrawals.shift(),
  },
};

for (const [name, one] of Object.entries(CASES)) {
  test(`${name}: the row under the finger stays while the list loads again`, async ({
    app,
    shop,
  }) => {
    const { market } = shop;
    market.reset('large');
    market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
    await signIn(app, shop);
    await one.open(app);
    const list = app.getByTestId(one.list);
    // The numbers of the pages asked for since the log was last cleared.
    const pages = () => market.control.requests(one.path).map(({ query }) => Number(query.page));
    await list.hover();
    await expect(async () => {
      await app.mouse.wheel(0, 1500);
      // Scrolls on until a page after the fifth has been asked for. Before the first request the
      // maximum is -Infinity, which only means another try.
      expect(Math.max(...pages())).toBeGreaterThan(5);
    }).toPass({ intervals: [100] });
    await app.waitForTimeout(500);
    await app.mouse.wheel(0, -1500);
    await app.waitForTimeout(500);
    // If page 7 was the furthest, this is 1 to 7: the pages that a reload has to bring back.
    const all = Array.from({ length: Math.max(...pages()) }, (_, at) => at + 1);
    // Slowed down only now, so that the scrolling above was quick and the reloads below last long
    // enough to be watched.
    market.control.route({ method: 'GET', path: one.path, delayMs: SLOW_MS });

    /** The list loads all its pages at once, and nothing moves. */
    async function expectStill(isOld = false) {
      // 2100 ms are enough for pages that load side by side. At least six pages one after another
      // would take 4200 ms, and some would be missing from the requests below.
      await app.waitForTimeout(3 * SLOW_MS);
      // Each goes by a connection of its own.
      expect(pages().toSorted((a, b) => a - b)).toEqual(isOld ? [] : all);
      const frames = await app.evaluate(() => seen);
      // Makes sure that there is a record to judge; a few frames could look still by chance.
      expect(frames.length).toBeGreaterThan(30);
      // Rows are compared by what `row` matches and not by their whole text, which may change as
      // the data does. For products that is the text up to the first "Rp".
      expect([...new Set(frames.map(({ text }) => one.row.exec(text)?.[0]))]).toHaveLength(1);
      // The browser scrolls by whole points, rows end between them.
      const tops = frames.map(({ top }) => top);
      expect(Math.max(...tops) - Math.min(...tops)).toBeLessThan(3);
    }
    // One round without a change, one with a row more at the top and one with a row less. The
    // change happens while the detail is open, so on the way back the rows above the finger may
    // have become more or fewer.
    for (const change of [undefined, one.comes, one.goes]) {
      market.control.clearRequests();
      await pressLow(app, one.list, one.way);
      await expectScreen(app, one.detail);
      await change?.(shop);
      // Starts before going back, so that the first frames of the returning list are in the
      // record.
      await watchRow(app, one.list);
      await app.goBack();
      await expectStill(one.isOld);

      // The deed is tried once for each list that has one, in the round where a row has come.
      // Another row is added first, so the reload after the deed has a shift to make up for as
      // well.
      if (!one.deed || change !== one.comes) continue;
      market.control.clearRequests();
      await one.comes(shop);
      await watchRow(app, one.list);
      await one.deed(app);
      await expectStill();
    }
  });
}

for (const [id, open, choose] of [
  [
    'orders-1',
    async (app: Page) => {
      await app.getByRole('tab', { name: /^Transaksi/ }).click();
      await app.getByRole('tab', { name: /^Status Pesanan/ }).click();
    },
    (app: Page) => app.getByText(/^Perlu Dikirim/).click(),
  ],
  [
    'products',
    (app: Page) => openScreen(app, 'productList'),
    async (app: Page) => {
      await app.getByPlaceholder('Cari nama produk').first().fill('map');
      await app.keyboard.press('Enter');
    },
  ],
] as const) {
  test(`${id}: another choice shows from its first row`, async ({ app, shop }) => {
    const { market } = shop;
    market.reset('large');
    market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
    await signIn(app, shop);
    await open(app);
    const list = app.getByTestId(id).first();
    const offset = () => list.evaluate(({ scrollTop }) => scrollTop);
    await list.hover();
    await expect(async () => {
      await app.mouse.wheel(0, 1500);
      expect(await offset()).toBeGreaterThan(4000);
    }).toPass({ intervals: [200] });
    // Every answer is slowed down, whichever path the choice leads to, so the placeholders stay
    // long enough to be scrolled over.
    market.control.route({ method: 'GET', path: '*', delayMs: SLOW_MS });
    await choose(app);
    // A list that still moved goes on over the placeholders.
    await list.hover();
    await app.mouse.wheel(0, 300);
    await expect.poll(offset).toBe(0);
    await expect(list.getByLabel('Memuat')).toHaveCount(0);
    await app.waitForTimeout(500);
    // Being at 0 once isn't enough: the offset is read again after the placeholders have gone,
    // since rows that come in could still move the list.
    expect(await offset()).toBe(0);
  });
}

test('who comes back after hours sees what has come meanwhile, after minutes what he left', async ({
  app,
  shop,
}) => {
  const { market } = shop;
  market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
  await signIn(app, shop);
  await app.getByRole('tab', { name: /^Transaksi/ }).click();
  const orders = app.getByTestId('orders-').getByText(/^VSO-/);
  await expect(orders.first()).toBeVisible();
  const first = (await orders.first().textContent()) ?? '';
  market.act.buyerOrders({ buyer: 'energi', items: { 'kertas-a4': 20 } });

  async function beAway(minutes: number) {
    await hide(app, true);
    // The minutes count from the test's own clock, not from the previous absence. After 4 minutes,
    // `beAway(180)` therefore means about 176 more, and `beAway(360)` about 180 after that. The
    // page is hidden before the time jumps, so the jump falls into the absence.
    await app.clock.setFixedTime(Date.now() + minutes * 60_000);
    await hide(app, false);
  }
  await beAway(4);
  // Nothing is supposed to happen here, so there is nothing to poll for; a reload gets a second to
  // show itself.
  await app.waitForTimeout(1000);
  await expect(orders.first()).toHaveText(first);
  await beAway(180);
  await expect(orders.first()).not.toHaveText(first);

  // Many a phone is without a connection as it wakes.
  const second = (await orders.first().textContent()) ?? '';
  market.act.buyerOrders({ buyer: 'energi', items: { 'kertas-a4': 20 } });
  await app.context().setOffline(true);
  await beAway(360);
  await app.waitForTimeout(1000);
  // The app has been back for a second without a connection. The new order has to appear once
  // there is one again, with no further step by the seller.
  await app.context().setOffline(false);
  await expect(orders.first()).not.toHaveText(second);
});
