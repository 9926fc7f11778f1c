/*
 * Tests the confirmation of a counter sale through the whole app against a simulated market. Each
 * test opens the page with a filled cart, acts by visible texts, and then checks what is shown,
 * what the store holds or which requests the market has received. `openConfirmation` prepares this
 * and adds the steps that several tests share. Delayed, refused and dropped answers are set as
 * rules on the market before the press that meets them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ProductListItem } from '../../../services/types/product';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';
import { entriesOf } from '../cart';
import { GET_GATEWAY_REGISTRY } from '../store/actionTypes';
import { ulangiTransaksi } from '../store/cart';

const SALES = '/seller/order-offline';
const BUYERS = `${SALES}/buyer/find-buyer-data`;
const COFFEE = 'Kopi Bubuk';

/** The confirmation of a sale of these products; 1 of "Kopi Bubuk" without them. */
async function openConfirmation(wanted: Record<string, number> = { [COFFEE]: 1 }) {
  // "help" lies below the page, so that "Kembali" has somewhere to go.
  const app = await openApp('konfirmasi', { signedIn: true, from: 'help' });
  const { market, store } = app;
  const entries = Object.entries(wanted).map(([name, quantity]) => {
    // Products are named as in the market's data. An unknown name would give an entry with an
    // empty id and no product.
    const data = market.account().products.find((product) => product.name === name);
    return { product_id: data?._id ?? '', quantity, data: { data: data as ProductListItem } };
  });
  // Fills the cart by the action that repeats a sale, after the page has opened.
  await act(async () => store.dispatch(ulangiTransaksi(entries)));
  const alerts = jest.fn();
  // Messages by `alert` are caught here; the QRIS tests read them.
  Object.assign(window, { alert: alerts });
  // Counts only the sales sent to be stored, not what is read from the same path.
  const sent = () => market.control.requests(SALES).filter(({ method }) => method === 'POST');
  const typePhone = async (text: string) => {
    await app.type('No. HP Pembeli', text);
    await settle(100);
  };
  /** A private person with an account. */
  const chooseRina = async () => {
    await typePhone('6281355501');
    await app.press(/Rina Wulandari/);
  };
  // Needs a buyer with vouchers, so `chooseRina` has to come before it.
  const chooseVoucher = async () => {
    await app.press('Punya Kode Voucher?');
    await app.press(/Potongan Rp2.000/);
    await app.press('Pakai Promo');
    await app.waitFor('Voucher Diskon Rp2.000');
  };
  return { ...app, alerts, sent, typePhone, chooseRina, chooseVoucher };
}

// Coffee costs 15.000 and two pins 25.000, which makes 40.000 at first and 100.000 with five
// coffees.
test('a line is changed within its stock, and comes back after its deletion', async () => {
  const app = await openConfirmation({ [COFFEE]: 1, 'Pin Logam Enamel': 2 });
  expect(app.sees('1x') && app.sees('Rp.40.000')).toBe(true);
  await app.press('Ubah');
  // Six presses from 1 would make 7, but the stock of 5 stops them, with 0 left.
  for (let press = 0; press < 6; press += 1) await app.press('Tambah satu');
  expect(app.sees('Stock : 0')).toBe(true);
  await app.press('Simpan');
  await app.waitFor('Perubahan berhasil disimpan');
  // A line's amount has a space after "Rp.", the total has none, so the two can be told apart.
  expect(app.sees('5x') && app.sees('Rp. 75.000') && app.sees('Rp.100.000')).toBe(true);
  await app.press('Tutup pemberitahuan');

  await app.press('Ubah');
  // Down to 0, where saving deletes the line.
  for (let press = 0; press < 5; press += 1) await app.press('Kurangi satu');
  await app.press('Simpan');
  await app.waitFor('produk berhasil dihapus');
  expect(app.sees('5x')).toBe(false);
  await app.press('Kembalikan');
  // The restored coffee comes back at the end of the cart, behind the pins.
  expect(app.store.getState().vornaKasir.productSelected.map((row) => row.quantity)).toEqual([
    2, 5,
  ]);
  // What was saved before doesn't hide the way back.
  await app.press('Ubah');
  await app.press('Simpan');
  await app.waitFor('Perubahan berhasil disimpan');
  await app.press('Ubah');
  await app.press('Hapus dari keranjang');
  await app.waitFor('produk berhasil dihapus');
  expect(app.sees('Kembalikan')).toBe(true);
  // Just past the five seconds that the way back is offered.
  await settle(5100);
  expect(app.sees('Kembalikan')).toBe(false);
});

// Such a line holds name and price itself: 2 pieces at 15.000 make 30.000, a third makes 45.000.
test('a line of a former sale is changed without knowing its product', async () => {
  const app = await openConfirmation({});
  const line = { id: 'product-kopi-bubuk', name: COFFEE, quantity: 2, price_sub_total: 15_000 };
  await act(async () => app.store.dispatch(ulangiTransaksi(entriesOf([line]))));
  await app.waitFor('Rp.30.000');
  await app.press('Ubah');
  // "Sto" stands for any stock text, which must not appear for an unknown product.
  expect(app.sees(/NaN|undefined|Sto/)).toBe(false);
  await app.press('Tambah satu');
  await app.press('Simpan');
  await app.waitFor('Rp.45.000');
});

test('a buyer is looked up from the tenth digit on, by the newest number alone', async () => {
  const app = await openConfirmation();
  const asked = () => app.market.control.requests(BUYERS).map(({ query }) => query.keyword);
  // A leading 0 is turned into the country code, so a single "0" already reads "62".
  await app.typePhone('0');
  expect(screen.getByLabelText('No. HP Pembeli')).toHaveDisplayValue('62');
  await app.press('QRIS');
  expect(app.sees('No. Hp minimal 8 angka')).toBe(true);
  expect(app.sent()).toHaveLength(0);
  // Becomes nine digits: enough for the hint to go, one too few for a search.
  await app.typePhone('0813-555-0');
  expect(screen.getByLabelText('No. HP Pembeli')).toHaveDisplayValue('628135550');
  expect(asked()).toEqual([]);
  expect(app.sees('No. Hp minimal 8 angka')).toBe(false);

  // The first search is answered after 300 ms, when the next number has long been typed. Its late
  // answer must not show Rina under the other number.
  app.market.control.route({ method: 'GET', path: BUYERS, delayMs: 300, times: 1 });
  const drawn = await rerendersOf(() => app.typePhone('6281355501'));
  // Typing must not draw the lines of the cart again.
  expect(drawn).not.toContain('CartLine');
  await app.typePhone('6299999999');
  await settle(400);
  expect(asked()).toEqual(['6281355501', '6299999999']);
  expect(app.sees('Nomer yang Anda cari tidak ditemukan')).toBe(true);
  await app.press('Tambah Pembeli Baru');
  await app.press('QRIS');
  await app.waitForRoute('payment-qr');
  // A number kept as typed is sent without a user id.
  expect(app.sent()[0]?.body).toMatchObject({ buyer_phone: '6299999999', buyer_user_id: '' });
});

test('further buyers that fail to load are asked for at the next scroll to the end', async () => {
  const app = await openConfirmation();
  const rule = { method: 'GET', path: BUYERS };
  // Makes every answer promise a second page, so that the end of the list has something to ask
  // for.
  app.market.control.route({ ...rule, data: { paginator: { hasNextPage: true, nextPage: 2 } } });
  await app.typePhone('6281355501');
  await app.waitFor(/Rina Wulandari/);
  app.market.control.route({ ...rule, drop: true });
  // The second page fails at the first scroll. It is not asked for again by itself, only by the
  // next scroll, and the first page is not loaded anew.
  for (const pages of [
    ['1', '2'],
    ['1', '2', '2'],
  ]) {
    // An offset of 200 and a visible height of 100 reach the content's end at 300.
    await fireEvent.scroll(screen.getByText(/Rina Wulandari/), {
      nativeEvent: {
        contentOffset: { y: 200 },
        contentSize: { height: 300 },
        layoutMeasurement: { height: 100 },
      },
    });
    await settle(500);
    expect(app.market.control.requests(BUYERS).map(({ query }) => query.page)).toEqual(pages);
  }
});

test('a voucher lowers the price of a sale by QRIS, until the cart or the buyer changes', async () => {
  const app = await openConfirmation();
  await app.chooseRina();
  await app.chooseVoucher();
  expect(app.sees('Rp.15.000') && app.sees('Rp.13.000')).toBe(true);
  // Saving the line unchanged is already enough to take the voucher off.
  await app.press('Ubah');
  await app.press('Simpan');
  await app.waitFor('Punya Kode Voucher?');
  expect(app.sees(/^Voucher KASIR2RB dilepas/)).toBe(true);
  expect(app.sees('Rp.13.000')).toBe(false);
  await app.chooseVoucher();
  await app.press('QRIS');
  await app.waitForRoute('payment-qr');
  // Compared as a whole, so no further field may slip in. The phone is the full one of the chosen
  // account, not the ten digits that were typed.
  expect(app.sent().at(-1)?.body).toEqual({
    product_items: [{ product_id: 'product-kopi-bubuk', quantity: 1 }],
    payment_method: 'QREN',
    payment_gateway_registery: 'vorna-pay',
    buyer_user_id: 'buyer-rina',
    buyer_phone: '6281355501234',
    voucher_code: 'KASIR2RB',
  });
  // A stored sale empties the cart.
  expect(app.store.getState().vornaKasir.productSelected).toEqual([]);
});

test('an applied voucher is taken off, or exchanged for another', async () => {
  // Fifteen pins make 187.500, a sale for which the voucher of Rp25.000 can be chosen too.
  const app = await openConfirmation({ 'Pin Logam Enamel': 15 });
  await app.chooseRina();
  await app.chooseVoucher();
  await app.press('Voucher Diskon Rp2.000');
  await app.press(/Potongan Rp25.000/);
  await app.press('Pakai Promo');
  await app.waitFor('Voucher Diskon Rp25.000');
  await settle(500);
  await app.press('Voucher Diskon Rp25.000');
  await settle(500);
  await app.press('Lepas Voucher');
  await app.waitFor('Punya Kode Voucher?');
});

test('the buyer stays chosen while the seller goes back for another product', async () => {
  // Starts at the choice of products, because the way back to it is what is tested.
  const app = await openApp('pilihProduk', { signedIn: true, from: 'vornaKasir' });
  await app.press('Tambah');
  await app.press(/item\)$/);
  await app.waitForRoute('konfirmasi');
  await app.type('No. HP Pembeli', '6281355501');
  await app.press(/Rina Wulandari/);
  await app.press('Kembali');
  await app.waitForRoute('pilihProduk');
  await app.press('Tambah');
  await app.press(/item\)$/);
  await app.waitForRoute('konfirmasi');
  expect(app.sees('Rina Wulandari')).toBe(true);
  // The next customer is another one.
  await app.press('Kembali');
  await app.waitForRoute('pilihProduk');
  await app.press('Kembali');
  await app.waitForRoute('vornaKasir');
  // Going back one page keeps the buyer; leaving for the cashier's start page clears him.
  expect(app.store.getState().vornaKasir.buyer).toEqual({ phone: '' });
});

// Brackets, signs and words are dropped, and both "+62" and a leading 0 end as "62".
test.each([
  ['(+62) 812-3456-7890', '6281234567890'],
  ['0812 3456 7890 (kantor)', '6281234567890'],
])('the pasted number %s is stored as %s', async (pasted, stored) => {
  const app = await openConfirmation();
  const field = screen.getByLabelText('No. HP Pembeli');
  // What a field takes at most is cut off before the app sees it.
  const { maxLength } = field.props;
  // Cuts the text as the device would. Without a `maxLength` the slice takes all of it.
  await app.typePhone(pasted.slice(0, maxLength));
  expect(field).toHaveDisplayValue(stored);
});

test('cash goes on without the voucher, once the seller has agreed', async () => {
  const app = await openConfirmation();
  await app.chooseRina();
  await app.chooseVoucher();
  await app.press('Cash');
  // Answers the question, not the page: the dialog closes and the route stays.
  await app.press('Kembali');
  expect(app.route()?.name).toBe('konfirmasi');
  await app.press('Cash');
  await app.press('Lanjutkan Dengan Cash');
  await app.waitForRoute('konfirmasi-cash');
  // The full 15.000 and not 13.000, as the voucher is dropped, and the buyer's id with it.
  expect(app.route()?.params).toMatchObject({
    totalTransaksi: 15_000,
    data: { payment_method: 'CASH', buyer_user_id: '', voucher_code: '' },
  });
});

/** As before the first answer. */
const forgetChannel = ({ store }: Awaited<ReturnType<typeof openConfirmation>>) =>
  act(async () => store.dispatch(GET_GATEWAY_REGISTRY.success({})));

describe('QRIS', () => {
  const CHANNEL = { method: 'GET', path: '/payment/list' } as const;

  test('waits for its channel, and stores one sale for two presses', async () => {
    const app = await openConfirmation();
    // The market has sales from the start, so only the difference counts.
    const count = app.market.account().sales.length;
    await forgetChannel(app);
    app.market.control.route({ ...CHANNEL, delayMs: 300, times: 1 });
    await app.press('QRIS');
    await app.press('QRIS');
    // Both presses are still waiting for the channel here, and nothing may be sold without it.
    expect(app.sent()).toHaveLength(0);
    await app.waitForRoute('payment-qr');
    expect(app.sent().map(({ body }) => body)).toMatchObject([{ payment_method: 'QREN' }]);
    expect(app.market.account().sales).toHaveLength(count + 1);
  });

  // After the refusal the next press asks for the channel again. That answer comes when the page
  // has been left, and must not start a sale.
  test('sells nothing without a channel, or once the seller has left', async () => {
    const app = await openConfirmation();
    await forgetChannel(app);
    app.market.control.route({ ...CHANNEL, refuse: 'QRIS sedang gangguan', times: 1 });
    await app.press('QRIS');
    await settle(100);
    expect(app.alerts).toHaveBeenCalledWith('QRIS sedang gangguan');
    app.market.control.route({ ...CHANNEL, delayMs: 300, times: 1 });
    await app.press('QRIS');
    await app.press('Kembali');
    await settle(500);
    expect(app.sent()).toHaveLength(0);
  });

  // A refusal is certain and shown in the market's words. After a lost connection nobody knows
  // whether the sale was stored, so the text has to say that it may have been.
  test.each([
    [{ refuse: 'Stok habis' }, /^Stok habis$/],
    [{ drop: true as const }, /mungkin sudah tersimpan/],
  ])('that fails by %j says so and keeps the cart', async (how, text) => {
    const app = await openConfirmation();
    app.market.control.route({ method: 'POST', path: SALES, ...how });
    await app.press('QRIS');
    await settle(7000);
    expect(app.alerts).toHaveBeenCalledWith(expect.stringMatching(text));
    // The cart is kept and the button works again, so the seller can decide to try once more.
    expect(app.sees('1x')).toBe(true);
    expect(screen.getByRole('button', { name: 'QRIS' })).toBeEnabled();
  });
});
