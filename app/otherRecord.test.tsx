/*
 * Checks what becomes of a half-finished step when a message names another record of the same
 * screen. Each case gives two records, a step begun on the first and a text that only this step
 * shows. begin opens the first record and takes the step, then the test taps a message for the
 * other one. On some screens the step must be gone, while forms must keep it one step back.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../core/navigation/navigation';
import type { RouteKey } from '../core/navigation/params';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices';
import type { PlanName } from '../sandbox/seed/plans';
import { fileOf, openDevice } from '../testing/device';
import { invoiceOf } from '../testing/invoiceOf';
import { openApp } from '../testing/openApp';
import { settle } from '../testing/time';
import { onNotificationNavigate } from './push/taps';

type App = Awaited<ReturnType<typeof openApp>>;
/**
 * A function, because the cases are listed before any app runs: the record can be read only from
 * the market of the app that the test opens.
 */
type Given = (market: App['market']) => object;
type Step = (app: App) => Promise<unknown>;

const order =
  (plan: PlanName): Given =>
  () => ({ transaction_id: invoiceOf(plan) });
const about =
  (plan: PlanName): Given =>
  (market) => ({ detail: market.order(plan) });
/**
 * An order number that no sale has would give an empty record, not an error.
 */
const sale =
  (order_number: string): Given =>
  (market) => ({ ...market.account().sales.find((one) => one.order_number === order_number) });
const room =
  (buyer: string): Given =>
  () => ({ item: { roomId: `private:room-buyer-${buyer}`, id: `buyer-${buyer}` } });
/**
 * Picks by position in the register, so two different positions mean two different people.
 */
const staff =
  (at: number): Given =>
  (market) => ({ action: 'edit', item: market.account().registers.human_resources[at] });
const product =
  (key: string): Given =>
  () => ({ id: `product-${key}` });
const document =
  (document_type: string): Given =>
  () => ({ document_type });

const press =
  (...names: string[]): Step =>
  async (app) => {
    // The file has to lie ready before the first press, since a later one may open the picker.
    // Cases that pick no file leave it unused.
    openDevice([fileOf('faktur.pdf', 'application/pdf')]);
    for (const name of names) await app.press(name);
  };
const type =
  (field: string, text: string): Step =>
  (app) =>
    app.type(field, text);

/** A tapped push message names a screen, which opens 500 ms later. */
async function tap(route_mobile: RouteKey, params: object) {
  onNotificationNavigate({ data: { route_mobile, route_params_mobile: JSON.stringify(params) } });
  await settle(1500);
}

/**
 * Typed text is a field's value and not a text on the screen, so both are searched. The queryAll
 * forms give an empty list where getBy would throw.
 */
const sees = (text: string) =>
  [...screen.queryAllByText(text), ...screen.queryAllByDisplayValue(text)].length > 0;

/** What the seller opens, picks or types for the first record, and a text that only this shows. */
type Case = [screen: RouteKey, text: string, first: Given, other: Given, begin: Step];

/**
 * Starts from help, so that the first tap opens the screen anew. The first check proves that the
 * step took effect, without which its absence later would mean nothing. The second tap names the
 * same record again and must leave the step alone.
 */
async function begin([key, text, first, , step]: Case) {
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  await tap(key, first(app.market));
  await step(app);
  await settle(1000);
  expect(sees(text)).toBe(true);
  await tap(key, first(app.market));
  expect(sees(text)).toBe(true);
  return app;
}

test.each<Case>([
  [
    'detailTransaction',
    'Terima Pesanan?',
    order('newByQris'),
    order('newTempo'),
    press('Terima Pesanan'),
  ],
  [
    'detailTransaction',
    'faktur.pdf',
    order('receivedTempo'),
    order('billRefused'),
    press('Unggah Faktur Pajak', 'Pilih Berkas'),
  ],
  [
    'sendBill',
    'faktur.pdf',
    about('receivedTempo'),
    about('billRefused'),
    press('Klik untuk upload dokumen', 'Dokumen'),
  ],
  ['formAwb', 'KLT-1', about('accepted'), about('acceptedTempo'), type('Nomor Resi', 'KLT-1')],
  [
    'detailTransactionKasir',
    'Yakin Sudah Menerima Pembayaran?',
    sale('KASIR-0016'),
    sale('KASIR-0013'),
    press('Selesaikan'),
  ],
  ['inbox-chat', 'Siap, Bu', room('rina'), room('cahaya'), type('Enter chat..', 'Siap, Bu')],
  ['detail', 'Salin Link', product('kemeja-batik'), product('kertas-a4'), press('Bagikan')],
])('%s: "%s" goes when a message names another record', async (...given) => {
  const [key, text, , other] = given;
  const { market, route } = await begin(given);
  // Taken after both taps of begin, so only the message about the other record can change it.
  const former = route()?.key;
  await tap(key, other(market));
  expect(sees(text)).toBe(false);
  expect(route()?.name).toBe(key);
  // Same name but another key: the screen was opened anew rather than given new parameters, and so
  // none of its state carries over.
  expect(route()?.key).not.toBe(former);
});

test.each<Case>([
  ['formCompanySdm', 'Dewi', staff(0), staff(1), type('Nama', 'Dewi')],
  [
    'documentForm',
    '0123',
    document('npwp_file'),
    document('identity_file'),
    type('Nomor Dokumen', '0123'),
  ],
  [
    'addProduct',
    'Kemeja Lurik',
    product('kemeja-batik'),
    product('kertas-a4'),
    type('Nama Produk', 'Kemeja Lurik'),
  ],
])('%s keeps "%s" below the other record that a message names', async (...given) => {
  const [key, text, , other] = given;
  const { market, route, screens } = await begin(given);
  const former = route();
  await tap(key, other(market));
  // The other record lies on top as a screen of its own, with the form still below.
  expect(screens()).toEqual(['help', key, key]);
  expect(route()?.params).toMatchObject(other(market));
  expect(sees(text)).toBe(false);
  await act(async () => nav.goBack());
  expect(sees(text)).toBe(true);
  // Key and parameters are as before, so the other record's message didn't touch the form that was
  // left.
  expect(route()).toEqual(former);
});
