import type { Page } from '@playwright/test';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices.ts';
import type { Running } from '../sandbox/serve.ts';
import { expect, expectScreen, openScreen, signIn, test } from './app.ts';

const SLOW_MS = 700;
/** Where the finger is. */
const POINT = { x: 180, y: 420 };

type Seen = { text: string; top: number };
declare const seen: Seen[];

/** Notes at each frame which row of the list is under the finger, and where it begins. */
const watchRow = (app: Page, list: string) =>
  app.evaluate(
    ([{ x, y }, testId]) => {
      const frames: Seen[] = [];
      Object.assign(globalThis, { seen: frames });
      const look = () => {
        const view = document.querySelector(`[data-testid="${testId}"]`);
        const rows = view?.firstElementChild;
        const row = [...(rows?.children ?? [])].find((child) => {
          const { top, bottom, height } = child.getBoundingClientRect();
          return height > 0 && top <= y && bottom > y;
        });
        const isOnTop = view?.contains(document.elementFromPoint(x, y));
        const { top = 0 } = row?.getBoundingClientRect() ?? {};
        if (isOnTop) frames.push({ text: row?.textContent ?? '', top: Math.round(top) });
        requestAnimationFrame(look);
      };
      look();
    },
    [POINT, list] as const,
  );

/** What was under the finger meanwhile: each row once, with how far it has moved. */
const rowsSeen = (app: Page) =>
  app.evaluate(() => {
    const tops = seen.map(({ top }) => top);
    const moved = Math.max(...tops) - Math.min(...tops);
    return { rows: [...new Set(seen.map(({ text }) => text))], moved };
  });

type Case = {
  /** Opens the list. */
  open: (app: Page, shop: Running) => Promise<void>;
  list: string;
  path: string;
  /** What leads from a row to its detail. */
  way: RegExp;
  detail: string;
  /** What happens to its first rows meanwhile. */
  comes: (shop: Running) => void;
  goes: (shop: Running) => void;
};

const CASES: Record<string, Case> = {
  products: {
    open: (app) => openScreen(app, 'productList'),
    list: 'products',
    path: '/V2/seller/product',
    way: /^Preview/,
    detail: 'detail',
    comes({ market }) {
      const { products } = market.account();
      const [first] = products;
      if (first) products.unshift({ ...first, _id: 'product-new', name: 'Produk Baru' });
    },
    goes: ({ market }) => void market.account().products.shift(),
  },
};

for (const [name, one] of Object.entries(CASES)) {
  test(`${name}: far down, the row under the finger stays through a return`, async ({
    app,
    shop,
  }) => {
    const { market } = shop;
    market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
    await signIn(app, shop);
    await one.open(app, shop);
    const list = app.getByTestId(one.list);
    const pages = () => market.control.requests(one.path).map(({ query }) => Number(query.page));
    await list.hover();
    await expect(async () => {
      await app.mouse.wheel(0, 1500);
      expect(Math.max(...pages())).toBeGreaterThan(5);
    }).toPass({ intervals: [100] });
    await app.waitForTimeout(500);
    await app.mouse.wheel(0, -1500);
    await app.waitForTimeout(500);

    for (const change of [undefined, one.comes, one.goes]) {
      market.control.clearRequests();
      market.control.route({ method: 'GET', path: one.path, delayMs: SLOW_MS });
      await watchRow(app, one.list);
      await list.getByText(one.way).nth(3).click();
      await expectScreen(app, one.detail);
      change?.(shop);
      await app.goBack();
      await app.waitForTimeout(3 * SLOW_MS);
      console.log(name, pages(), await rowsSeen(app));
      market.control.clearRoutes();
    }
  });
}
