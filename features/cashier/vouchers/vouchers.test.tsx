/*
 * Tests the voucher arithmetic on its own, then the whole sheet against a fake marketplace. `open`
 * renders the sheet for a signed-in seller, `type` and `apply` act as the seller does, and
 * `checked` tells which codes were sent to be checked. Waiting times matter throughout, as the
 * picker lets a text rest for 1000 ms before it asks.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { setLogoutSuccess } from '../../../core/session/profile';
import { noop } from '../../../foundation/values';
import type { BuyerVoucher, PromoCheckResult } from '../../../services/types/offline';
import { openStore } from '../../../testing/openStore';
import { fakeClock, settle } from '../../../testing/time';
import { ModalInputVoucher } from './ModalInputVoucher';
import { getRemain, reducedTotal } from './promo';

const VOUCHERS = '/seller/order-offline/buyer/voucher';
const CHECKS = '/seller/order-offline/buyer/check-promo';

beforeEach(fakeClock);

// An applied discount of 0 falls through to `discount_max`: 15000 - 5000 = 10000. A discount of
// 25000 would give -10000 and is held at 0. A minimum equal to the total still passes; one rupiah
// more gives undefined.
test.each([
  [{ discount_applied: 2000, minimum_transaction: 10_000 }, 13_000],
  [{ discount_applied: 0, discount_max: 5000 }, 10_000],
  [{ discount_max: 25_000 }, 0],
  [{ discount_applied: 2000, minimum_transaction: 15_000 }, 13_000],
  [{ discount_applied: 2000, minimum_transaction: 15_001 }, undefined],
])('with %j a total of 15000 becomes %s', (data, total) => {
  expect(reducedTotal(15_000, { data })).toBe(total);
});

// The first case is 57780 minutes, or 963 hours: 40 days and 3 hours. Minutes are rounded down, so
// a single millisecond between the two readings of the clock would turn 59 into 58.
test.each([
  [(40 * 24 + 3) * 60, 'Berlaku hingga 40 hari lagi/3 jam lagi/0 menit lagi'],
  [59, 'Berlaku hingga 0 hari lagi/0 jam lagi/59 menit lagi'],
  [-1, ''],
])('a voucher that ends in %i minutes', (minutes, text) => {
  expect(getRemain(new Date(Date.now() + minutes * 60_000).toISOString())).toBe(text);
});

// Without a date the end counts as time 0, which lies far in the past, so it reads like an ended
// voucher.
test('a voucher whose end is unknown says nothing of it', () => {
  expect(getRemain(undefined)).toBe('');
});

/**
 * The default of 1100 ms outlasts the picker's rest of 1000 ms, so the text gets looked up; a
 * shorter wait leaves the search pending.
 */
const type = async (text: string, ms = 1100) => {
  const field = screen.getByPlaceholderText('Cari Kode Voucher');
  await userEvent.clear(field);
  await userEvent.paste(field, text);
  await settle(ms);
};

const apply = async () => {
  await userEvent.press(screen.getByText('Pakai Promo'));
  await settle(100);
};

describe('the sheet', () => {
  const PRODUCTS = [{ product_id: 'product-kopi-bubuk', quantity: 1 }];

  /** For a seller with these vouchers, or those of the seed. */
  async function open(data?: BuyerVoucher[]) {
    const { market, dispatch } = await openStore({ signedIn: true });
    // Has to be set before the render, because the sheet is visible from the start and loads its
    // list at once.
    if (data) market.control.route({ method: 'GET', path: VOUCHERS, data: { data } });
    const onSimpanVoucher = jest.fn<void, [PromoCheckResult?]>();
    await render(
      <ModalInputVoucher
        visible
        voucher=""
        payload={{ buyer_user_id: 'buyer-rina', products: PRODUCTS }}
        onClose={noop}
        onSimpanVoucher={onSimpanVoucher}
      />,
    );
    // Lets the list arrive first. Until then no code is known, so even a listed one would be sent
    // to be checked.
    await settle(500);
    // A function, so that each call reads the requests made up to then.
    const checked = () =>
      market.control.requests(CHECKS).map(({ body }) => (body as PromoCheck).voucher_code);
    return { market, dispatch, onSimpanVoucher, checked };
  }
  type PromoCheck = { voucher_code: string };

  test('has whole codes checked that it doesn’t know, and forgets what was said of others', async () => {
    const { checked, onSimpanVoucher } = await open();
    await type('ABCD');
    // Four characters are no code yet, so all cards stay.
    expect(screen.getByText('KASIR2RB')).toBeOnTheScreen();
    await type('kasir');
    expect(screen.queryByText('BELANJA25RB')).toBeNull();
    expect(checked()).toEqual([]);
    // Replaced after 500 ms, before its rest is over, so SALAH1 is never asked about.
    await type('SALAH1', 500);
    await type('SALAH2');
    expect(checked()).toEqual(['SALAH2']);
    // The answer to SALAH2 is already held, so this press shows its message without another
    // request.
    await apply();
    expect(screen.getByText('Kode voucher tidak ditemukan')).toBeOnTheScreen();
    // After 10 ms no new answer can be there: typing itself clears the old message and blocks the
    // button.
    await type('SALAH3', 10);
    expect(screen.queryByText('Kode voucher tidak ditemukan')).toBeNull();
    expect(screen.getByLabelText('Pakai Promo')).toBeDisabled();
    expect(onSimpanVoucher).not.toHaveBeenCalled();
  });

  test('a code whose check got no answer is checked again with the next press', async () => {
    const { market, checked } = await open();
    // The two drops meet the check after typing and the first press. No answer isn't kept as a
    // result, so the second press asks again and makes the third request.
    market.control.route({ method: 'POST', path: CHECKS, drop: true, times: 2 });
    await type('SALAH1');
    await apply();
    expect(screen.getByText(/Koneksi Anda terputus/)).toBeOnTheScreen();
    await apply();
    expect(screen.getByText('Kode voucher tidak ditemukan')).toBeOnTheScreen();
    expect(checked()).toHaveLength(3);
  });

  test('says why a chosen voucher doesn’t apply, or couldn’t be checked', async () => {
    const { market, onSimpanVoucher } = await open();
    await userEvent.press(screen.getByText('BELANJA25RB'));
    await apply();
    expect(screen.getByText('Total transaksi belum mencukupi')).toBeOnTheScreen();
    // Results of a chosen card aren't kept, so the same card is asked about again here.
    market.control.route({ method: 'POST', path: CHECKS, drop: true, times: 1 });
    await apply();
    expect(screen.getByText(/Koneksi Anda terputus/)).toBeOnTheScreen();
    await userEvent.press(screen.getByText('KASIR2RB'));
    await apply();
    // Being the first call, it also shows that the two failed presses reported nothing.
    expect(onSimpanVoucher.mock.calls[0]?.[0]?.data?.voucher_code).toBe('KASIR2RB');
  });

  test('knows nothing of the former seller’s vouchers', async () => {
    const { dispatch } = await open();
    await act(async () => dispatch(setLogoutSuccess()));
    // The first sheet must go, or the queries would find two search fields.
    await screen.unmount();
    const { checked, onSimpanVoucher } = await open([{ voucher_code: 'LAIN' }]);
    await type('KASIR2RB');
    // Had the former list survived, KASIR2RB would have matched a card and not been asked about.
    expect(checked()).toEqual(['KASIR2RB']);
    expect(screen.getByLabelText('Kode berlaku')).toBeOnTheScreen();
    await apply();
    expect(onSimpanVoucher).toHaveBeenCalledTimes(1);
  });
});
