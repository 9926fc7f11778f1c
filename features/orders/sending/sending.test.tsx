/*
 * Drives the sending of orders through the opened app against a simulated marketplace, from
 * pressing the order's button to the change that arrives there. Routes set on the marketplace's
 * control delay, refuse or drop single requests, which lets the tests catch the app in the middle
 * of one. Most expectations compare the texts on the screen with the changes noted for an order,
 * so that a message alone doesn't pass for a sending. The local open helper adds a wait after each
 * press, which the changes between sheets depend on.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav } from '../../../core/navigation/navigation';
import { dispatcher } from '../../../core/session/actions';
import { reports } from '../../../platform/reporting/reports';
import { asker } from '../../../sandbox/ask';
import { openApp } from '../../../testing/openApp';
import { openOrders } from '../../../testing/openOrders';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';

/** The order list; each sheet leaves before the next one comes. */
async function open() {
  const app = await openOrders();
  // The flow opens a following sheet 500 ms after the last one closed; waiting 600 ms lets it
  // appear before the next step looks for it.
  const press = async (name: string | RegExp) => {
    await app.press(name);
    await settle(600);
  };
  // The waiting press replaces the app's own, so it has to come after the spread. Presses made
  // with pressOn don't get this wait.
  return {
    ...app,
    press,
    // Opens the courier's card, marks one of its services and goes on. Names are matched from
    // their start, since the labels may carry more text, such as a price.
    choose: async (courier: string, service: string) => {
      await press(new RegExp(`^${courier}`));
      await userEvent.press(screen.getByRole('radio', { name: new RegExp(`^${service}`) }));
      await press('Lanjutkan');
    },
  };
}

const PREPAID = 'acceptedOwnCourier';
const TEMPO = 'acceptedTempo';
/**
 * What courierBody builds for this courier and service, including the empty transportation type,
 * because the tests compare it as a whole.
 */
const KILAT = {
  seller_delivery_type: 'pickup',
  courier_code: 'kilat',
  courier_name: 'Kilat Ekspres',
  courier_service_code: 'reg',
  courier_service_name: 'Reguler',
  transportation_type: '',
};

// Follows a prepaid order through both steps and checks the request as well as the sequence of
// reported events.
test('a paid order goes out once, with the courier chosen for it', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.waitFor('1 dari 2');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.waitFor('2 dari 2');
  await app.press('Ajukan Pickup');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  expect(app.changes(PREPAID)).toEqual([['send-order-shipping-subcription', KILAT]]);
  // The order counts. The list reports its press before the first sheet, and the confirmation
  // event comes after those of sendOrder because submit calls back before it logs.
  expect(reports.map(({ name }) => name).filter((name) => /_ss_|kirim/.test(name))).toEqual([
    'p3_m_ss_0_click_btn_kirim_pesanan',
    'p3_m_ss_1_display_popup_1',
    'list_transaksi_kirim_pesanan',
    'p3_m_ss_1_click_button_oksayamengerti',
    'p3_m_ss_2_display_popup_2',
    'p3_m_ss_2_sel_eks_kilat',
    'p3_m_ss_2_click_drpdwn_pilih_ekspedisi',
    'p3_m_ss_2_sel_reg_5000',
    'p3_m_ss_2_click_btn_lanjutkan',
    'p3_m_ss_3_display_popup_3',
    'm_ss_4_click_btn_kirim',
    'detail_transaksi_konfirmasi_kirim',
    'm_ss_3_click_btn_konfirmasi',
    'm_ss_4_display_popup_4',
  ]);
});

/**
 * A function, because the radio has to be looked up anew after each card opens. The lookup throws
 * if two radios match, so it also proves that one courier's services show at a time.
 */
const regular = () => screen.getByRole('radio', { name: /^Reguler/ });

// Both couriers offer a service named Reguler, so a mark kept by service alone would appear under
// the second courier as well.
test('of two companies’ services with one code only the pressed one is marked, and booked', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.press(/^Kilat Ekspres/);
  await userEvent.press(regular());
  await app.press(/^Pos Nusantara/);
  expect(regular()).not.toBeChecked();
  await userEvent.press(regular());
  expect(regular()).toBeChecked();
  // The first press leaves the courier sheet; the second one confirms the pickup sheet, whose
  // button has the same label for the postal courier.
  await app.press('Lanjutkan');
  await app.press('Lanjutkan');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  expect(app.changes(PREPAID)).toMatchObject([[expect.any(String), { courier_code: 'pos' }]]);
});

// An unavailable method can still be pressed: it brings up the explanation and leaves the pay
// button disabled until a bank is chosen.
test.each([
  ['OVO', 'e-wallet'],
  ['CARD', 'kartu'],
])('shipping can’t be paid by %s, and the sheet says so', async (method, name) => {
  const app = await open();
  await app.pressOn(TEMPO, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.press('Ajukan Pickup');
  await app.press(method);
  expect(app.sees(`Pembayaran dengan ${name} belum tersedia di aplikasi ini`)).toBe(true);
  expect(screen.getByRole('button', { name: 'Bayar' })).toBeDisabled();
  await app.press('BCA');
  expect(screen.getByRole('button', { name: 'Bayar' })).toBeEnabled();
});

// The route is set before the sheet opens, so that the list of couriers comes from this answer. It
// has neither a logo nor a service code.
test('a courier without a logo shows its name, and a service without a code can be chosen', async () => {
  const app = await open();
  const self = { service_type_code: 'self', service_type_name: 'Kurir Toko' };
  const shipments = [{ courier_code: 'self', courier_name: 'Toko Maju', services: [self] }];
  const path = '/seller/transaction/orders/:invoice/couriers-shipping-subscription';
  app.market.control.route({ method: 'GET', path, data: { shipments } });
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Toko Maju', 'Kurir Toko');
  // The shop's own courier leads to the waybill form and not to the pickup sheet.
  await app.waitForRoute('formAwb');
});

// The buyer has already chosen the courier here, so the pickup sheet opens without a courier sheet
// before it.
test('the postal courier that a buyer chose fetches the parcel or waits for it', async () => {
  const app = await open();
  await app.pressOn('acceptedPostal', 'Kirim Pesanan');
  // The address is there from the start because the sheet begins with pickup; choosing the outlet
  // has to remove it.
  await app.waitFor('Alamat Penjemputan');
  await app.press('Diantar ke gerai');
  expect(app.sees('Alamat Penjemputan')).toBe(false);
  await app.press('Lanjutkan');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  // No courier fields are sent, since without a subscription choice sendOrder passes on the
  // delivery type alone.
  const body = { seller_delivery_type: 'dropoff' };
  expect(app.changes('acceptedPostal')).toEqual([['send-order', body]]);
});

// The refusal applies to one request, so whatever the app sends afterwards is answered normally.
test('after a refused sending the order shows as it is now', async () => {
  const app = await open();
  await app.openDetail('acceptedPostal');
  await app.press('Kirim Pesanan');
  app.market.control.route({
    method: 'PUT',
    path: '/seller/*',
    refuse: 'Sudah dibatalkan',
    times: 1,
  });
  await app.press('Lanjutkan');
  await app.waitFor('Sudah dibatalkan');
  const { invoice_number } = app.market.order('acceptedPostal');
  const loads = () => app.market.control.requests(`/seller/transaction/orders/${invoice_number}`);
  // Counted while the dialog is still open, so that the one extra load can be put down to
  // dismissing it.
  const before = loads().length;
  await app.press('Mengerti');
  expect(loads()).toHaveLength(before + 1);
});

// The order has to be accepted first, with one press on its button and one on the sheet that
// follows.
test('no courier is named for an order that the buyer comes for', async () => {
  const app = await open();
  await app.pressOn('newStorePickup', 'Terima Pesanan');
  await app.press('Terima Pesanan');
  await app.pressOn('newStorePickup', 'Kirim Pesanan');
  await app.waitFor(/^Pembeli akan mengambil pesanan ini/);
  // For a collected order the sheet shows a notice in place of the options.
  expect(app.sees('Dijemput Kurir')).toBe(false);
  await app.press('Siap Diambil');
  await app.waitFor('Pesanan siap diambil pembeli.');
  const body = { seller_delivery_type: 'pickup' };
  // Accepting the order was a step of its own before this, so only the last change is compared.
  expect(app.changes('newStorePickup').at(-1)).toEqual(['send-order', body]);
});

// The delay of 5000 ms keeps the first request under way while another order is opened and
// accepted.
test('while an order goes out the seller goes on with the next one', async () => {
  const app = await open();
  await app.pressOn('accepted', 'Kirim Pesanan');
  const path = '/seller/transaction/orders/:invoice/send-order';
  app.market.control.route({ method: 'PUT', path, delayMs: 5000, times: 1 });
  await app.press('Ajukan Pickup');
  // No loading mark may cover the list, or the seller would have to wait.
  expect(screen.queryByLabelText('Memuat')).toBeNull();
  await app.pressOn('newStorePickup', 'Terima Pesanan');
  await app.press('Terima Pesanan');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  expect(app.changes('accepted')).toHaveLength(1);
});

// Covers two sheets that can be open when the refusal arrives: the one for accepting an order and
// the one for sending it.
test.each([
  ['newStorePickup', 'Terima Pesanan', 'Terima Pesanan?'],
  ['acceptedPostal', 'Kirim Pesanan', 'Alamat Penjemputan'],
] as const)(
  'with %s in hand a refusal of another order names that one',
  async (next, button, sheet) => {
    const app = await open();
    await app.pressOn('accepted', 'Kirim Pesanan');
    const path = '/seller/transaction/orders/:invoice/send-order';
    app.market.control.route({ method: 'PUT', path, refuse: 'Kurir sedang libur', delayMs: 5000 });
    await app.press('Ajukan Pickup');
    await app.pressOn(next, button);
    const { sales_order_number } = app.market.order('accepted');
    // As the seller has moved on, the message must carry the number of the order it is about;
    // without that it would seem to concern the open one.
    await app.waitFor(`Pengiriman pesanan ${sales_order_number} gagal diatur. Kurir sedang libur`);
    // The sheet in hand stays, and the failure dialog doesn't take its place.
    expect(app.sees(sheet)).toBe(true);
    expect(app.sees('Gagal Mengubah Status Transaksi')).toBe(false);
  },
);

// The press waits 600 ms, when the answer is still out and nothing may show. Another 1800 ms make
// 2400, past the delay of 2000, and the dialog has to be there.
test('the dialog of a refused sending leaves no time to go on in', async () => {
  const app = await open();
  await app.pressOn('accepted', 'Kirim Pesanan');
  const path = '/seller/transaction/orders/:invoice/send-order';
  app.market.control.route({ method: 'PUT', path, refuse: 'Kurir sedang libur', delayMs: 2000 });
  await app.press('Ajukan Pickup');
  expect(app.sees('Kurir sedang libur')).toBe(false);
  await settle(1800);
  expect(app.sees('Gagal Mengubah Status Transaksi')).toBe(true);
});

// With the flag off, the pickup button opens a confirmation, and declining it must leave the order
// unsent and the sheet usable.
test('builds that don’t send in one step ask once more', async () => {
  // The flag is shared by the whole module and read while rendering, so it is set before the app
  // opens.
  FEATURE_FLAG.SIMPLIFY_SHIPSUBS = false;
  try {
    const app = await open();
    await app.pressOn('accepted', 'Kirim Pesanan');
    await app.press('Ajukan Pickup');
    await app.press('Nanti Saja');
    expect(app.changes('accepted')).toEqual([]);
    await app.press('Ajukan Pickup');
    await app.press('Kirim');
    // This success text belongs to builds with the flag off.
    await app.waitFor('Pengiriman telah diatur.');
    expect(app.changes('accepted')).toHaveLength(1);
  } finally {
    // Restored in finally, so that a failed expectation doesn't carry the setting into the tests
    // below.
    FEATURE_FLAG.SIMPLIFY_SHIPSUBS = true;
  }
});

// Empties the address in the session state alone; the press must then lead to the company data and
// not to a sheet.
test('a seller without an address gives it first', async () => {
  const app = await open();
  const { seller } = app.store.getState().core.userData;
  const profile = { seller: { ...seller, address: '' } };
  await act(async () => app.store.dispatch(dispatcher.profileSuccess(profile)));
  await app.pressOn('accepted', 'Kirim Pesanan');
  await app.waitFor('Alamat lengkap lokasi usaha Anda wajib diisi');
  expect(app.route()?.name).toBe('complete-data-company');
});

// The payment is still being created when another screen comes up. Its result must neither reopen
// the payment sheet nor move the seller to another route.
test('a screen that opens over the sheets ends what they began', async () => {
  const app = await open();
  await app.pressOn(TEMPO, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.press('Ajukan Pickup');
  await app.press('BCA');
  // Longer than the 600 ms that the press waits, so the request is unanswered when the navigation
  // happens; the 2000 ms further down let it finish.
  app.market.control.route({ method: 'POST', path: '/seller/*', delayMs: 1000 });
  await app.press('Bayar');
  await act(async () => nav.navigate('payment-status'));
  await settle(2000);
  expect(app.changes(TEMPO)).toHaveLength(1);
  expect(app.sees('Metode Pembayaran')).toBe(false);
  expect(app.route()?.name).toBe('payment-status');
  await act(async () => nav.goBack());
  // The payment did go through at the marketplace, so back in the list the order offers to pay it.
  await app.pressOn(TEMPO, 'Bayar Pengiriman');
});

// Runs once from the list and once from the order's own page, as both have to notice that the
// deadline has passed.
test.each(['list', 'page'])(
  'once the time to pay for the courier is over, the order’s %s offers to send it again',
  async (place) => {
    const app = await open();
    await app.pressOn(TEMPO, 'Kirim Pesanan');
    await app.press('Ok Saya Mengerti');
    await app.choose('Kilat Ekspres', 'Reguler');
    await app.press('Ajukan Pickup');
    await app.press('BCA');
    await app.press('Bayar');
    await app.waitForRoute('payment-confirmation');
    const { booking, shipment } = app.market.order(TEMPO);
    const expires = new Date(Date.now() + 60_000).toISOString();
    // The deadline is kept in the booking and in the shipment, and both get the same moment 60
    // seconds ahead.
    Object.assign(booking?.payment ?? {}, { expires });
    shipment.expired_at_payment_shipping_seller = expires;
    await app.press('Kembali ke Pesanan');
    if (place === 'page') await app.openDetail(TEMPO);
    await app.waitFor('Bayar Pengiriman');
    // One second more than the deadline allows. The marketplace then acts on it, and the last wait
    // gives the app time to show the result.
    await settle(61_000);
    app.market.act.deadlinesPass();
    await settle(3000);
    expect([app.sees('Bayar Pengiriman'), app.sees('Kirim Pesanan')]).toEqual([false, true]);
  },
);

// The shipment still claims a payment in progress with an hour left, but the order's status has
// moved past it and has to win.
test('an order that has gone on asks for no payment, whatever the marketplace still notes', async () => {
  const app = await open();
  const later = new Date(Date.now() + 3_600_000).toISOString();
  Object.assign(app.market.order('readyOwnCourier').shipment, {
    is_inprogress_payment_shipping_seller: true,
    expired_at_payment_shipping_seller: later,
  });
  // Read as a pair, so that neither the button nor the deadline text can slip through, in the list
  // or on the page.
  const isAsked = () => [app.sees('Bayar Pengiriman'), app.sees(/^Batas Waktu Pembayaran/)];
  await app.pressOn('readyOwnCourier', 'Upload Bukti Kirim');
  expect(isAsked()).toEqual([false, false]);
  await app.openDetail('readyOwnCourier');
  await app.waitFor('Upload Bukti Kirim');
  expect(isAsked()).toEqual([false, false]);
});

// The first order is taken as far as the payment sheet with a courier chosen, then given up, which
// leaves the most behind for the next one.
test('what was chosen for one order never reaches the next', async () => {
  const app = await open();
  await app.pressOn(TEMPO, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.press('Ajukan Pickup');
  await app.waitFor('Metode Pembayaran');
  await app.press('Tutup');
  // The sheet has to be gone before the list is pressed again.
  await app.waitUntilGone('Metode Pembayaran');

  await app.pressOn('accepted', 'Kirim Pesanan');
  await app.press('Ajukan Pickup');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  // A leftover choice would show here as the subscription request with its courier fields.
  expect(app.changes('accepted')).toEqual([['send-order', { seller_delivery_type: 'pickup' }]]);
  expect(app.changes(TEMPO)).toEqual([]);
});

// Being refused for want of vouchers must keep the order and lead back to the couriers, where a
// new choice replaces the old one.
test('once the vouchers are used up the same order goes out with another courier', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.waitFor('2 dari 2');
  // Happens after the courier was chosen, so the sending itself is what meets the missing voucher.
  app.market.act.voucherIsUsedUp();
  await app.press('Ajukan Pickup');
  await app.press('Pilih Kembali Kurir Pengiriman');
  await app.choose('Pos Nusantara', 'Reguler');
  await app.press('Antar ke Gerai');
  await app.press('Lanjutkan');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  // Only the last change matters, which has to carry the second courier's way of delivery.
  expect(app.changes(PREPAID).at(-1)?.[1]).toMatchObject({
    courier_service_code: 'reg',
    seller_delivery_type: 'dropoff',
  });
});

// The same shortage can arrive as a refusal or inside an answer that looks successful, with code
// 900 in its meta; isVoucherGone looks in both places.
test.each([
  ['refused', {}],
  ['that reads as a success', { data: { meta: { code: 900, message: 'Voucher habis' } } }],
])('a payment %s for want of vouchers leads to another courier', async (_, answer) => {
  const app = await open();
  await app.pressOn(TEMPO, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.press('Ajukan Pickup');
  // The second case replaces the payment's answer, while the first lets the marketplace run out of
  // vouchers and refuse by itself.
  if ('data' in answer) {
    const { control } = app.market;
    control.route({ method: 'POST', path: '/seller/*', ...answer });
    // Nothing has been paid then.
    const data = { shipment: { is_inprogress_payment_shipping_seller: false } };
    control.route({ method: 'GET', path: '/seller/transaction/orders/:invoice', data });
  } else app.market.act.voucherIsUsedUp();
  await app.press('BCA');
  await app.press('Bayar');
  await app.press('Pilih Kembali Kurir Pengiriman');
  // Back at the first of three steps, the count for an order on credit, and still within the
  // orders' screens.
  await app.waitFor('1 dari 3');
  expect(app.route()?.name).toBe('TransactionStack');
});

// Follows a credit order through its third step, the payment, and then checks that the list offers
// this payment again.
test('an order on credit is paid once, and then offers its payment', async () => {
  const app = await open();
  await app.pressOn(TEMPO, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.waitFor('1 dari 3');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.press('Ajukan Pickup');
  await app.press('BCA');
  await app.press('Bayar');
  await app.waitForRoute('payment-confirmation');
  await app.waitFor('Rp15.000');
  // About a day is left to pay, so the clock starts with 23 or 24 hours depending on the time
  // already spent.
  expect(screen.getAllByRole('timer')[0]).toHaveTextContent(/^2[34]:/);
  const bank = { payment_method_code: 'BCA', payment_method_type: 'VIRTUAL_ACCOUNT' };
  // Courier and bank go out in one request, and there must be no separate sending beside it.
  expect(app.changes(TEMPO)).toEqual([
    ['create-payment-shipping-subscription', { ...KILAT, ...bank }],
  ]);
  await app.press('Kembali ke Pesanan');
  await app.pressOn(TEMPO, 'Bayar Pengiriman');
  await app.waitFor('Kembali ke Daftar Pesanan');
});

// Enters a waybill for a private courier and then changes it from the order's page.
test('an own courier’s number is sent with the order and can be changed', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kurir Pribadi', 'Kurir Pribadi');
  // Spaces around and inside the number are typed on purpose; the form later shows it as KP-1.
  await app.type('Nomor Resi', ' KP -1 ');
  await app.press('Simpan');
  await app.press('Konfirmasi');
  await app.waitFor('AWB berhasil ditambahkan.');
  await app.waitForRoute('TransactionStack');
  // This way has its own success message, so the one for booked couriers must not appear as well.
  expect(app.sees(/^Berhasil memilih/)).toBe(false);

  await app.openDetail(PREPAID);
  await app.press('Ubah AWB');
  expect(await screen.findByDisplayValue('KP-1')).toBeOnTheScreen();
  await app.type('Nomor Resi', 'KP-2');
  await app.press('Ubah');
  await app.press('Konfirmasi');
  await app.waitFor('AWB telah diubah.');
  await app.waitForRoute('detailTransaction');
  // Waits, because the number is read from the marketplace and not from the screen.
  await waitFor(() => expect(app.market.order(PREPAID).shipment.shipping_awb).toBe('KP-2'));
});

// A sending with an unknown outcome must not count as done because the order now has some waybill:
// the number has to be the one entered here.
test('another phone’s waybill isn’t taken for the one that got lost', async () => {
  const { market, ...app } = await openApp('help', { signedIn: true });
  const { invoice_number } = market.order(PREPAID);
  // A copy, so that the form keeps the order as it was while the marketplace changes its own
  // record.
  const detail = structuredClone(market.order(PREPAID));
  await act(async () => nav.navigate('formAwb', { detail }));
  await app.type('Nomor Resi', 'KP-9');
  const path = `/seller/transaction/orders/${invoice_number}/send-order`;
  market.control.route({ method: 'PUT', path, drop: true, times: 1 });
  await app.press('Simpan');
  await app.press('Konfirmasi');
  await settle(1000);
  // Stands for the other phone: it sends a different waybill directly to the marketplace while
  // this app is still unsure about its own.
  await asker(market)('PUT', path, { shipping_awb: 'KP-1' });
  await app.waitFor(/mungkin sudah diatur/);
  // Trying again must end in a refusal that leaves the other phone's number in place.
  await app.press('Simpan');
  await app.press('Konfirmasi');
  await app.waitFor('Pesanan belum diproses');
  expect(market.order(PREPAID).shipment.shipping_awb).toBe('KP-1');
});

// The booking's answer is cut off, so the courier may already be on the way. A waybill entered
// afterwards for the same order must not replace what that booking set.
test('the waybill of a courier who may have been booked stays, whatever the seller enters next', async () => {
  const app = await open();
  const { control } = app.market;
  // Copied before the sending, so that the form opens with the order as it was then.
  const detail = structuredClone(app.market.order(PREPAID));
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  const path = '/seller/transaction/orders/:invoice/send-order-shipping-subcription';
  control.route({ method: 'PUT', path, drop: 'cut', times: 1 });
  await app.press('Ajukan Pickup');
  await app.waitFor(/mungkin sudah diatur/);
  control.clearRoutes();
  // Read after the interrupted booking, as the value that has to survive the second attempt.
  const { shipping_awb } = app.market.order(PREPAID).shipment;
  await act(async () => nav.navigate('formAwb', { detail }));
  await app.type('Nomor Resi', 'KP-9');
  await app.press('Simpan');
  await app.press('Konfirmasi');
  await app.waitFor(/sudah diatur dengan isian sebelumnya/);
  expect(app.market.order(PREPAID).shipment.shipping_awb).toBe(shipping_awb);
});

// Two cards change, the one that opens and the one that closes. More renders would mean that the
// other couriers are drawn again at every press.
test('opening a courier’s card renders that one and the one that closes', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.press(/^Kilat Ekspres/);
  await app.waitFor('Reguler');
  const rendered = await rerendersOf(() => app.press(/^Pos Nusantara/));
  expect(rendered.filter((name) => name === 'DropdownShipsubs')).toHaveLength(2);
});

// Opened directly, the sheet has an order without a shipping agency, so submit stops at its first
// check and shows the message.
test('the pick-up sheet by itself sends nothing without an order, and closing it goes back', async () => {
  const app = await openApp('formThirdParty', { signedIn: true, from: 'help' });
  await app.press('Ajukan Pickup');
  await app.waitFor(/terdapat kendala Kurir kosong/);
  // The back button carries this label when the courier isn't an own one; it closes the sheet and
  // returns to the screen given as the origin.
  await app.press('Batal');
  await app.waitForRoute('help');
});
