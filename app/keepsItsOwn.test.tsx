/*
 * Opens each screen of a table on top of 'about', remembers its texts, then lets other screens run
 * over it and checks that none of those texts is lost. The disturbances come in turn: visits to
 * screens that reset or load shared state, both resets dispatched once more, and answers that
 * arrive late. All of it happens in one app, and each check compares with the texts read after the
 * first opening, so the steps build on one another.
 */
import { act, screen } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../core/flags/featureFlag';
import { nav, navigationRef } from '../core/navigation/navigation';
import type { RouteKey, RouteParams } from '../core/navigation/params';
import { screenCode } from '../core/navigation/screenCode';
import { RESET, RESET_STATE } from '../core/state/sharedActions';
import type { Account } from '../sandbox/seed/account.types';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices';
import { invoiceOf } from '../testing/invoiceOf';
import { openApp } from '../testing/openApp';
import { settle } from '../testing/time';

/**
 * A union with one member for each route key, so `params` is checked against the `name` beside it
 * and not against those of just some route.
 */
type Route = { [Key in RouteKey]: { name: Key; params?: RouteParams[Key] } }[RouteKey];
type Case = {
  /** A part of what it has to show. */
  shows: string | RegExp;
  /** Pressed first: a register's tab. */
  tab?: string;
  /** Loads the same store, or another register. */
  other: Route;
  /**
   * Changes the account before the screen opens, so that its first load already finds the change.
   */
  given?: (account: Account) => void;
};

const order = (plan: Parameters<typeof invoiceOf>[0]): Route => ({
  name: 'detailTransaction',
  params: { transaction_id: invoiceOf(plan) },
});

/** Both shared resets: one is sent on opening, the other on closing. */
const RESETS: Route[] = [{ name: 'modal' }, order('sent')];

/** An application for a business licence, which the seller hasn't got yet. */
function applied({ licence, documents }: Account) {
  licence.submission = { status: 'Sedang Direview', nama: 'Siti Rahayu' };
  Object.assign(documents.find(({ type }) => type === 'nib_file') ?? {}, { data: {} });
}

/**
 * A name may stand here more than once, as 'drawer' and 'document' do: the test's title adds the
 * tab or the text to tell them apart.
 */
const SCREENS: (Route & Case)[] = [
  {
    name: 'drawer',
    params: { screen: 'Transaksi' },
    shows: 'Terima Pesanan',
    other: order('sent'),
  },
  {
    name: 'drawer',
    params: { screen: 'Pinjaman' },
    shows: /INV-0020/,
    other: { name: 'loan-available' },
  },
  {
    name: 'detail',
    params: { id: 'product-kemeja-batik' },
    shows: 'Kemeja Batik Lengan Panjang',
    other: { name: 'detail', params: { id: 'product-kemeja-mega' } },
  },
  { name: 'productList', shows: 'Ubah Produk', other: { name: 'addProduct' } },
  { ...order('acceptedTempo'), shows: /VSO-0008/, other: order('sent') },
  { name: 'companyShareHolder', shows: 'Budi Santoso', other: { name: 'companySdm' } },
  { name: 'companySdm', shows: 'Rina Kusuma', other: { name: 'companyShareHolder' } },
  { name: 'jobExp', shows: 'Pengadaan Meja Sekolah', other: { name: 'tools' } },
  { name: 'tools', shows: 'Mesin Potong Kayu', other: { name: 'jobExp' } },
  { name: 'neraca', tab: 'Disetujui', shows: /^Rp/, other: { name: 'spt' } },
  { name: 'spt', tab: 'Disetujui', shows: 'Lihat Data', other: { name: 'neraca' } },
  { name: 'document', tab: 'Disetujui', shows: 'Lihat Detail', other: { name: 'register-nib' } },
  {
    name: 'document',
    shows: 'Lihat Status Pengajuan',
    other: { name: 'register-nib' },
    given: applied,
  },
  {
    name: 'register-nib-detail',
    shows: 'Siti Rahayu',
    other: { name: 'register-nib' },
    given: applied,
  },
  {
    name: 'loan-detail',
    params: { invoice_number: 'INV-0020' },
    shows: /FIN-INVOICE-INV-0020/,
    other: { name: 'loan-available' },
  },
  { name: 'loan-available', shows: 'VSO-0019', other: { name: 'loan-compare' } },
  {
    name: 'transaction-fee',
    shows: /^BTP-/,
    other: { name: 'transaction-fee-detail', params: { id: 'none' } },
  },
  { name: 'bank', shows: 'Ubah Nomor Rekening', other: { name: 'income-balance-detail' } },
  { name: 'tax-invoice', shows: /^Stok NSFP/, other: { name: 'search-tax-invoice' } },
  { name: 'vornaKasir', shows: /^Rp/, other: { name: 'pilihProduk' } },
  { name: 'shipment', shows: 'Kilat Ekspres', other: { name: 'updateAddress' } },
  { name: 'notification', shows: 'Pesanan Baru', other: { name: 'info-user' } },
  { name: 'store-decoration', shows: 'Banner Toko', other: { name: 'productList' } },
];

beforeAll(() => {
  FEATURE_FLAG.EFAKTUR = true;
});

/** All texts in view; what counts down changes by itself. */
const texts = () =>
  new Set(
    screen
      .queryAllByText(/\S/)
      .map(({ props }) => [props.children].flat().join(''))
      .filter((text) => !/\d\d:\d\d|Jam/.test(text)),
  );

// The first two entries of a row serve the title alone; the test works with the third.
test.each(SCREENS.map((one) => [one.name, one.tab ?? one.shows, one] as const))(
  '%s (%s) shows the same again after other screens, also when its answers come late',
  async (_name, _shown, { name, params, tab, shows, other, given }) => {
    const app = await openApp('about', { signedIn: true, seen: ORDER_NOTICES });
    given?.(app.market.account());
    // Replaces the whole stack instead of pushing. The routes carry no key, so React Navigation
    // gives them new ones and the screen mounts afresh when this runs a second time.
    const open = async () => {
      await act(async () =>
        navigationRef.reset({
          routes: [{ name: 'about' }, { name, params: params && { ...params } }],
          index: 1,
        }),
      );
      if (tab) await app.press(tab);
    };
    // Opens a route on top for `ms`, then goes back. The check of the name matters: if the screen
    // hadn't opened, the comparison that follows would prove nothing. Clearing the control's
    // routes before going back lifts a delay that was set for the visit, and the last 1500 ms
    // outlast the 400 ms of answers that are still on their way.
    const visit = async (route: Route, ms = 1500) => {
      await act(async () => nav.push(route.name, route.params as never));
      await settle(ms);
      expect(app.route()?.name).toBe(route.name);
      app.market.control.clearRoutes();
      await act(async () => nav.goBack());
      await settle(1500);
    };
    // Loads the screens' code ahead, so that the short waits of 50 ms below aren't spent on it.
    for (const one of [name, other.name, ...RESETS.map((reset) => reset.name)]) {
      await screenCode.load(one);
    }

    await open();
    await settle(1500);
    await app.waitFor(shows);
    // Read once, when everything has loaded; a text missing here would not be missed later.
    const own = texts();
    // Compares in one direction, since new texts do no harm. With A and B at first and B and C
    // now, `lost` is [A]. `after` stands on both sides so that a failure names the step that
    // caused it.
    const expectAll = (after: string) => {
      const shown = texts();
      const lost = [...own].filter((text) => !shown.has(text));
      expect({ after, lost }).toEqual({ after, lost: [] });
    };
    // A message may open the same screen once more on top.
    const twin = { name, params } as Route;
    // The drawer gets no twin; the other screens are also covered by a second copy of themselves
    // with the same params.
    for (const route of [...RESETS, other, ...(name === 'drawer' ? [] : [twin])]) {
      await visit(route);
      expectAll(route.name);
    }

    // What a screen that has closed by now still had to do.
    await act(async () => [RESET, RESET_STATE].forEach((reset) => app.store.dispatch(reset())));
    await settle(1500);
    expectAll('late resets');

    const slow = { method: 'GET', path: '*', delayMs: 400 };
    app.market.control.route(slow);
    // 50 ms are shorter than the delay of 400, so the answers of the other screen come when it has
    // closed and the tested one is back in view.
    await visit(other, 50);
    expectAll('late answers of the other screen');
    // `visit` has cleared the delay, so it is set anew. This time the tested screen is covered
    // after 50 ms, and its own answers arrive while the other one is on top.
    app.market.control.route(slow);
    await open();
    await settle(50);
    await visit(other);
    expectAll('late answers of its own');
  },
);
