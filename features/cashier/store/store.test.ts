/*
 * Runs the cashier's thunks against a simulated market and checks the state and the market's own
 * records. Each test opens a signed-in store of its own, so carts and sales don't carry over. Many
 * of them start two requests at once or slow one down with `market.control.route`, since the rules
 * under test concern order: which answer counts, and what a second press does. The group about
 * sales also covers lost answers, where `findSale` compares the market's sales with those known
 * before.
 */
import { openStore } from '../../../testing/openStore';
import { selectLinesOf } from '../selectors';
import { clearProductSelected, handleAddProduct } from './cart';
import { findSale, knownSales } from './lookUps';
import { getDetailOrderOffline, getSellerOrderOffline } from './orders';
import { getListFavoriteProduct, getListPilihProduct, setFavoriteProduct } from './products';
import { createOrderOffline, finishOrderOffline, getPaymentMethod } from './sale';
import type { CartChange } from './types';

const SALES = '/seller/order-offline';
/**
 * The wide period keeps dates from deciding which sales come; the limit of 5 is what the row
 * counts below rest on.
 */
const PERIOD = { limit: 5, start_date: '2020-01-01 00:01:00', end_date: '2099-01-01 00:00:00' };

/**
 * `cashier` is a function because state objects are replaced on each change: a value taken once
 * would show the time before the dispatch.
 */
const open = async () => {
  const app = await openStore({ signedIn: true });
  return { ...app, cashier: () => app.state().vornaKasir };
};

// Each case starts with one piece of "a" and three of "b", and lists ids and quantities in turn.
// The second press on "Tambah" leaves "a" at 1 instead of making it 2, and a place outside the
// cart changes nothing.
test.each<[string, CartChange[], (number | string)[]]>([
  ['plus', [{ tipe: 'add', index: 0 }], ['a', 2, 'b', 3]],
  ['minus takes the last piece away', [{ tipe: 'minus', index: 0 }], ['b', 3]],
  ['a typed quantity', [{ tipe: 'change', index: 1, quantity: 5 }], ['a', 1, 'b', 5]],
  ['the bin', [{ tipe: 'delete', index: 1 }], ['a', 1]],
  ['a place without an entry', [{ tipe: 'delete', index: 7 }], ['a', 1, 'b', 3]],
  [
    'a second press on "Tambah"',
    [{ tipe: 'first', data: { product_id: 'a', quantity: 1 } }],
    ['a', 1, 'b', 3],
  ],
])('the cart after %s', async (_, changes, expected) => {
  const { dispatch, cashier } = await open();
  dispatch(handleAddProduct({ tipe: 'first', data: { product_id: 'a', quantity: 1 } }));
  dispatch(handleAddProduct({ tipe: 'first', data: { product_id: 'b', quantity: 3 } }));
  for (const change of changes) dispatch(handleAddProduct(change));
  const held = cashier().productSelected.flatMap(({ product_id, quantity }) => [
    product_id,
    quantity,
  ]);
  expect(held).toEqual(expected);
  dispatch(clearProductSelected());
  expect(cashier().productSelected).toEqual([]);
});

test('a further page of sales comes once, and never joins a newer search', async () => {
  const { market, dispatch, cashier } = await open();
  const load = (mode: 'init' | 'loadmore', more = {}) =>
    dispatch(getSellerOrderOffline({ ...PERIOD, page: 2, ...more }, mode));
  await load('init');
  // Both calls start before either has an answer. Ten rows are the five of "init" and one further
  // page of five, so the second call has added nothing.
  await Promise.all([load('loadmore'), load('loadmore')]);
  expect(cashier().list_product).toHaveLength(10);

  // Slows down the first request alone, which is page 3. It answers after the newer search has
  // begun, and its rows would land behind the wrong list if they were still accepted.
  market.control.route({ method: 'GET', path: SALES, delayMs: 50, times: 1 });
  await Promise.all([load('loadmore', { page: 3 }), load('init', { status: 15 })]);
  expect(cashier().list_product?.map(({ status_id }) => status_id)).toEqual(['Expired']);
});

test('modes without a page to go to ask for nothing', async () => {
  const { market, dispatch } = await open();
  // No list was loaded, so there is no paginator to tell which page comes next.
  await dispatch(getSellerOrderOffline(PERIOD, 'nextpage'));
  expect(market.control.requests(SALES)).toHaveLength(0);
});

test('a sale shows its own lines alone, whatever was loaded before or comes late', async () => {
  const { market, dispatch, state } = await open();
  const [first = '', second = ''] = market.account().sales.map((sale) => sale.invoice_number);
  const linesOf = (invoice: string) => selectLinesOf(invoice)(state());
  await dispatch(getDetailOrderOffline(first));
  expect(linesOf(first)).toHaveLength(1);
  expect(linesOf(second)).toBeUndefined();

  // The first sale's answer is held back until the second one's is there. It comes too late and
  // must not replace the lines that show, so the first sale has none to give.
  market.control.route({ method: 'GET', path: `${SALES}/${first}`, delayMs: 50, times: 1 });
  await Promise.all([
    dispatch(getDetailOrderOffline(first)),
    dispatch(getDetailOrderOffline(second)),
  ]);
  expect(linesOf(first)).toBeUndefined();
  expect(linesOf(second)).toHaveLength(2);

  // An answer that doesn't name its sale still has to count for the invoice that was asked for.
  const unnamed = { invoice_number: null };
  market.control.route({ method: 'GET', path: `${SALES}/${first}`, data: unnamed, times: 1 });
  await dispatch(getDetailOrderOffline(first));
  expect(linesOf(first)).toHaveLength(1);
});

test('a heart turns the mark of its own product, also when the list was loaded again since', async () => {
  const { market, dispatch, cashier } = await open();
  const query = { page: 1, limit: 10, keyword: '', is_vorna_kasir: true };
  await dispatch(getListPilihProduct(query, 'init'));
  const body = { product_id: 'product-kopi-bubuk' };
  const isMarked = () => cashier().listPilihProduk.find(({ _id }) => _id === body.product_id);
  expect(isMarked()?.is_favorite).toBe(false);
  // The reload is slowed so that it overlaps with the press. The mark was false when pressed and
  // must end as true: turning whatever mark the row has later could bring it back to false.
  market.control.route({ method: 'GET', path: '/V2/seller/product', delayMs: 50, times: 1 });
  await Promise.all([
    dispatch(setFavoriteProduct(body)),
    dispatch(getListPilihProduct(query, 'init')),
  ]);
  expect(isMarked()?.is_favorite).toBe(true);

  await dispatch(getListFavoriteProduct({ page: 1, limit: 10, keyword: '' }, 'init'));
  expect(cashier().productFavorite).toHaveLength(3);
  // The mode "fav" takes the product out of the loaded favourites, from three to two, without
  // asking for the list again.
  await dispatch(setFavoriteProduct(body, 'fav'));
  expect(cashier().productFavorite).toHaveLength(2);
});

describe('a sale', () => {
  const CASH = {
    product_items: [{ product_id: 'product-kopi-bubuk', quantity: 1 }],
    payment_method: 'CASH',
    payment_gateway_registery: '',
    buyer_user_id: '',
    buyer_phone: '',
    voucher_code: '',
  };
  // One piece at 15,000, the amount that `findSale` looks for.
  const SOLD = { sale: CASH, total: 15_000 };

  test('is stored once, however fast one presses', async () => {
    const { market, dispatch, state } = await open();
    const count = market.account().sales.length;
    const received: unknown[] = [];
    const press = () =>
      dispatch(
        createOrderOffline(
          CASH,
          (message) => received.push(message),
          (isBusy) => received.push(isBusy),
        ),
      );
    await Promise.all([press(), press()]);
    expect(market.account().sales).toHaveLength(count + 1);
    // The second press is turned away at once, so its false comes first. The sale that is stored
    // then gives its message, and its own false comes last.
    expect(received).toEqual([false, 'Order berhasil dibuat', false]);

    const { invoice_number } = state().konfirmasi;
    await dispatch(
      finishOrderOffline(
        invoice_number,
        (message) => received.push(message),
        () => {},
      ),
    );
    expect(received.at(-1)).toBe('Success');
  });

  test('whose answer got lost isn’t an equal one of before', async () => {
    const { market, dispatch } = await open();
    await dispatch(createOrderOffline(CASH));
    // Taken after an equal sale was stored, so that one counts as known and can't pass for the
    // lost one.
    const known = (await knownSales()) ?? [];
    expect((await dispatch(findSale(SOLD, known))).end).toBe('refused');
    market.control.route({ method: 'POST', path: SALES, drop: 'after' });
    await dispatch(createOrderOffline({ ...CASH, payment_method: 'QREN' }));
    // The new sale was paid another way, so it is no match. The cash sale that follows is equal in
    // everything and isn't known, and is found.
    expect((await dispatch(findSale(SOLD, known))).end).toBe('refused');
    await dispatch(createOrderOffline(CASH));
    const { invoice_number } = market.account().sales[0] ?? {};
    expect(await dispatch(findSale(SOLD, known))).toMatchObject({
      reply: { data: { invoice_number } },
    });
  });

  test('whose answer got lost is found with the fee of a code that is paid already', async () => {
    const { market, dispatch } = await open();
    const known = (await knownSales()) ?? [];
    const sale = { ...CASH, payment_method: 'QREN' };
    await dispatch(createOrderOffline(sale));
    const { invoice_number } = market.account().sales[0] ?? {};
    market.act.buyerPaysSale(invoice_number);
    // The total asked for is still 15,000, without the fee, so the match has to allow for what the
    // payment by code adds.
    expect(await dispatch(findSale({ ...SOLD, sale }, known))).toMatchObject({
      reply: { data: { invoice_number } },
    });
  });

  test('whose answer got lost isn’t one of another counter', async () => {
    const { market, dispatch } = await open();
    const known = (await knownSales()) ?? [];
    const coffee = market.account().products.find(({ _id }) => _id === 'product-kopi-bubuk');
    // Sets the price in the market before selling. `known` stays the same throughout, so the sales
    // of earlier calls remain candidates in later ones.
    const sellFor = async (price_before_ppn: number) => {
      Object.assign(coffee ?? {}, { price_before_ppn });
      await dispatch(createOrderOffline(CASH));
      return dispatch(findSale(SOLD, known));
    };
    // The price may have changed meanwhile: this one may be it.
    expect(await sellFor(13_000)).toMatchObject({ end: 'unanswered' });
    // An exact total wins over the sale at 13,000, which is still among the candidates.
    expect(await sellFor(15_000)).toMatchObject({ reply: { data: { price_total: 15_000 } } });
    // Now two new sales have the exact total, and nothing tells which is the seller's own, so the
    // question stays open.
    expect(await sellFor(15_000)).toMatchObject({ end: 'unanswered' });
  });

  test.each([
    [{ refuse: 'Stok habis' }, 'Stok habis'],
    [{ drop: true as const }, ''],
  ])('that fails by %j leaves its text, and frees the button', async (how, message) => {
    const { market, dispatch, state } = await open();
    market.control.route({ method: 'POST', path: SALES, ...how });
    const [onCreated, setBusy] = [jest.fn(), jest.fn()];
    const outcome = await dispatch(createOrderOffline(CASH, onCreated, setBusy));
    expect(outcome.ok).toBe(false);
    // `createOrderOffline` keeps refusals, so the store gets the market's words alone: "Stok
    // habis" for a refusal, an empty text for a lost request.
    expect(state().konfirmasi).toMatchObject({ isLoading: false, isError: true, message });
    // `onCreated` is never called after a failure, while `setBusy` gets its one false from the
    // `finally`.
    expect([onCreated.mock.calls, setBusy.mock.calls]).toEqual([[], [[false]]]);
  });
});

test('without a channel for QRIS the payment list has failed', async () => {
  const { market, dispatch, state } = await open();
  // Without data `getPaymentMethod` finds no array of channels and its success gives undefined,
  // which counts as failed. The route holds for one request, so the second try gets the usual
  // answer.
  market.control.route({ method: 'GET', path: '/payment/list', withoutData: true, times: 1 });
  expect((await dispatch(getPaymentMethod())).ok).toBe(false);
  await dispatch(getPaymentMethod());
  expect(state().konfirmasi.productCode).toBe('QREN');
});
