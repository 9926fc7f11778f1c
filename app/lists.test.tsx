/*
 * Drives paged lists to their second page and counts how often they ask for it. `givePages` wraps
 * the marketplace's `request` to note the pages asked for and rewrite the paging of the answers,
 * and `reachEnd` calls the list's own `onEndReached` in place of scrolling. `start` joins them and
 * has to wrap before the screen opens, so that the first answer already promises a next page. A
 * second table covers screens that keep their contents when loading again fails.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../core/flags/featureFlag';
import { nav, navigationRef } from '../core/navigation/navigation';
import { tellNews } from '../core/navigation/news';
import type { RouteKey } from '../core/navigation/params';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices';
import { openApp } from '../testing/openApp';
import { settle } from '../testing/time';

type App = Awaited<ReturnType<typeof openApp>>;
type List = {
  route: RouteKey;
  /**
   * A function, because some params need an id from the account, which is there once the app has
   * opened.
   */
  params?: (app: App) => object;
  /**
   * Runs after the navigation, to reach a list that the route alone doesn't bring into view.
   */
  open?: (app: App) => Promise<unknown>;
  /** Its rows are hidden while it loads again. */
  isCovered?: boolean;
};

/** One that buyers have written about. */
const productOf = ({ market }: App) => market.account().reviews[0]?.product_id ?? '';

/** By the path of their request. */
const LISTS: Record<string, List> = {
  '/V2/seller/product': { route: 'productList' },
  '/seller/transaction/orders': { route: 'drawer', open: (app) => app.press(/^Transaksi/) },
  '/transaction/orders': {
    route: 'form-bulk-transaction',
    params: () => ({ type: 'accept-order', selected: '', callback: () => undefined }),
  },
  '/seller-income/history': { route: 'income-balance-detail' },
  '/disbursement/orders': { route: 'fund-disbursement' },
  '/trx-fee': { route: 'transaction-fee' },
  '/seller/export': { route: 'export-history' },
  '/esign/orders': { route: 'esign-list' },
  '/notification-center': { route: 'notification' },
  '/finance/my': { route: 'drawer', open: (app) => app.press('Pinjaman') },
  '/seller/finance': { route: 'loan-available' },
  '/order-offline': { route: 'vornaKasir' },
  '/seller/product': { route: 'pilihProduk' },
  '/products-favorite': { route: 'favorite' },
  '/human-resource': { route: 'companySdm' },
  '/shareholders': { route: 'companyShareHolder' },
  '/machine-equipment': { route: 'tools' },
  '/work-experience': { route: 'jobExp' },
  '/efaktur/nsfp': { route: 'tax-invoice' },
  '/review/product': { route: 'review' },
  '/reviews': {
    route: 'detailReview',
    params: (app) => ({ productId: productOf(app), productName: 'Produk' }),
  },
  '/reviews?limit=10': {
    route: 'detail',
    params: (app) => ({ id: productOf(app) }),
    isCovered: true,
  },
};

type Paging = { nextPage?: number | null; hasNextPage?: boolean };
/**
 * The paging stands in `paginator` or directly in the data, and `givePages` writes to the one that
 * is there.
 */
type Data = { paginator?: Paging } & Paging;
type Second = 'fails' | 'is empty' | 'doesn’t advance' | 'is there';

/** The marketplace says of each list that it has a second page, and answers once `until` has ended. */
function givePages({ market }: App, path: string, second: Second) {
  // Shared with the test, which reads `pages` and may put another promise in `until` to hold back
  // later answers.
  const asked = { pages: [] as number[], until: Promise.resolve() };
  // Taken before the method is replaced, so the wrapper doesn't call itself, and bound to keep its
  // `this`.
  const answer = market.app.request.bind(market.app);
  market.app.request = async (input, ...rest) => {
    const response = await answer(input, ...rest);
    const { pathname, searchParams } = new URL(input instanceof Request ? input.url : `${input}`);
    // Compares the end of the path without its query: '/reviews?limit=10' is matched as
    // '/reviews', and the query just keeps two entries of `LISTS` apart.
    if (!pathname.endsWith(path.split('?')[0] ?? '')) return response;
    const page = Number(searchParams.get('page') ?? 1);
    asked.pages.push(page);
    // Waits after the page is noted, so a test can see that a request was made while its answer is
    // still held back.
    await asked.until;
    if (page > 1 && second === 'fails') {
      return Response.json({ meta: { success: false, code: 400, message: 'Gagal' } });
    }
    const body = (await response.json()) as { data?: Data };
    const data = body.data ?? {};
    // Page 1 names 2 as the next. Page 2 names itself when it doesn't advance, which a list that
    // trusted it would ask for without end; otherwise null closes the list.
    const nextPage = page === 1 || second === 'doesn’t advance' ? 2 : null;
    Object.assign(data.paginator ?? data, { nextPage, hasNextPage: nextPage !== null });
    // A second page that doesn't advance comes without rows too; just 'is there' keeps them.
    const isEmpty = page > 1 && second !== 'is there';
    for (const rows of Object.values(data)) {
      // Emptied in place, since these arrays are still part of `body`, which is sent below.
      if (isEmpty && Array.isArray(rows)) rows.length = 0;
    }
    return Response.json(body);
  };
  return asked;
}

/**
 * Finds the list by its `onEndReached`, so no screen needs a test id. The result is undefined
 * while no list is drawn, and `reachEnd` then does nothing.
 */
const listView = () => screen.container?.queryAll(({ props }) => Boolean(props.onEndReached))[0];

/** The list says that its end is in view. */
async function reachEnd() {
  await act(async () => listView()?.props.onEndReached());
  await settle(1000);
}

describe.each(Object.entries(LISTS))('the list of %s', (path, list) => {
  const { route, params, open, isCovered = false } = list;

  async function start(second: Second) {
    Object.assign(FEATURE_FLAG, { EFAKTUR: true });
    const app = await openApp('about', { signedIn: true, seen: ORDER_NOTICES });
    const account = app.market.account();
    // Gives the list of favorites rows to show, from the first three products.
    account.favorites = account.products.slice(0, 3).map(({ _id }) => _id);
    const asked = givePages(app, path, second);
    await act(async () => nav.navigate(route, params?.(app) as never));
    await open?.(app);
    await settle(1000);
    expect(listView()).toBeDefined();
    // `further` is a function because `pages` goes on growing after `start` has returned.
    return { asked, further: () => asked.pages.filter((page) => page > 1) };
  }

  test.each(['is empty', 'doesn’t advance'] as const)(
    'asks once for a page that %s',
    async (second) => {
      const { further } = await start(second);
      await reachEnd();
      await reachEnd();
      // The end was reached twice, yet page 2 was asked for once.
      expect(further()).toEqual([2]);
      expect(screen.queryByLabelText('Memuat')).toBeNull();
    },
  );

  test('asks once for a page that fails, and offers to load it', async () => {
    const { asked, further } = await start('fails');
    await reachEnd();
    await reachEnd();
    expect(further()).toEqual([2]);
    // Counts all requests, not just those for further pages, so the check holds whichever page the
    // button loads.
    const before = asked.pages.length;
    const [retry] = screen.getAllByText('Coba Lagi');
    if (retry) await userEvent.press(retry);
    await settle(1000);
    expect(asked.pages.length).toBeGreaterThan(before);
  });

  test('answers an end that is reached while it loads again', async () => {
    const { asked, further } = await start('is there');
    const before = asked.pages.length;
    const { promise, resolve: answer } = Promise.withResolvers<void>();
    // Set before the news is told, so the reload that follows is caught waiting for its first
    // page.
    asked.until = promise;
    await act(async () => tellNews(navigationRef.getCurrentRoute()?.key ?? ''));
    await settle(100);
    await reachEnd();
    // The reload has gone out, but page 2 hasn't been asked for: an end reached meanwhile has to
    // wait for the first page.
    expect([asked.pages.length > before, further()]).toEqual([true, []]);
    answer();
    await settle(1000);
    // With its rows hidden, such a list had no end to report during the reload, so it is reached
    // again now.
    if (isCovered) await reachEnd();
    expect(further()).toEqual([2]);
  });
});

/**
 * `path` is the request refused on the second opening, and `shows` a text from the first that has
 * to stay in view.
 */
type Kept = { path: string; shows: string | RegExp; params?: (app: App) => object | undefined };

test.each<[RouteKey, Kept]>([
  [
    'template-chat',
    { path: '/chat-core/shortcut-message', shows: 'Barang siap dikirim hari ini.' },
  ],
  ['payment-period', { path: '/seller/payment-due-date', shows: '90 Hari / 3 bulan' }],
  [
    'detailTransactionKasir',
    {
      path: '/seller/order-offline/:id',
      shows: /^Kopi Arabika Toraja/,
      params: ({ market }) => market.account().sales[0],
    },
  ],
])(
  '%s says that what it shows couldn’t be loaded again',
  async (route, { path, shows, params }) => {
    const app = await openApp('about', { signedIn: true, seen: ORDER_NOTICES });
    const open = () => act(async () => nav.navigate(route, params?.(app) as never));
    await open();
    await app.waitFor(shows);
    await act(async () => nav.goBack());
    // Refused after a good first visit, so that there is something to keep beside the message.
    app.market.control.route({ method: 'GET', path, refuse: 'Sedang diperbaiki' });
    await open();
    await app.waitFor('Sedang diperbaiki');
    expect(app.sees(shows)).toBe(true);
    await act(async () => nav.goBack());
    await app.waitUntilGone('Sedang diperbaiki');
    app.market.control.clearRoutes();
    await open();
    await settle(1000);
    // Once a load succeeds again, the message has to go while the contents remain.
    expect([app.sees(shows), app.sees('Sedang diperbaiki')]).toEqual([true, false]);
  },
);
