/*
 * Presses a real button on `useCreateSale` and checks what the seller is left with. A stored sale
 * must lead to the payment with an empty cart and no way back; a failed or unclear one must show
 * its text and keep both cart and button usable.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { navigationRef } from '../../core/navigation/navigation';
import { pressButton } from '../../testing/gestures';
import { openStore } from '../../testing/openStore';
import { openView } from '../../testing/openView';
import { handleAddProduct } from './store/cart';
import { useCreateSale } from './useCreateSale';

const ITEM = { product_id: 'product-kopi-bubuk', quantity: 1 };
const SALE = {
  product_items: [ITEM],
  payment_method: 'CASH',
  payment_gateway_registery: '',
  buyer_user_id: '',
  buyer_phone: '',
  voucher_code: '',
};

/**
 * The hook needs a component and a navigator around it; this is the least that can press and show
 * `isBusy`.
 */
function Pay() {
  const { isBusy, create } = useCreateSale();
  return (
    <ButtonMain
      title="Sudah Bayar"
      isLoad={isBusy}
      onPress={() => void create(SALE, { isCash: true, receive: 20_000 }, 15_000)}
    />
  );
}

async function open() {
  const alert = jest.fn();
  Object.assign(globalThis, { alert });
  const { market, store } = await openStore({ signedIn: true });
  // Filled with the item that is sold, so the tests can tell an emptied cart from a kept one.
  store.dispatch(handleAddProduct({ tipe: 'first', data: ITEM }));
  const view = await openView(store, <Pay />, 'payment-qr');
  const cart = () => store.getState().vornaKasir.productSelected;
  return { ...view, market, alert, cart };
}

test('a stored sale leaves no way back to storing it again', async () => {
  const { market, cart, waitForRoute } = await open();
  const count = market.account().sales.length;
  await pressButton('Sudah Bayar');
  expect(await waitForRoute('payment-qr')).toMatchObject({
    total_payment: 15_000,
    isCash: true,
    receive: 20_000,
    isVornaKasir: true,
  });
  // One route is left because the payment replaces the screen; a pushed one would make two.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  expect([market.account().sales.length - count, cart()]).toEqual([1, []]);
});

test.each([
  ['refused', { refuse: 'Stok habis' }, /^Stok habis$/],
  ['lost on its way', { drop: true as const }, /mungkin sudah tersimpan/],
  ['stored without an answer to go on with', { withoutData: true }, /Daftar Transaksi/],
])('a sale that was %s says so, and keeps the cart', async (_, how, text) => {
  const { market, alert, cart } = await open();
  market.control.route({ method: 'POST', path: '/seller/order-offline', ...how });
  await pressButton('Sudah Bayar');
  // The wait is long because a lost answer is first looked for among the stored sales, and the
  // alert comes after that.
  await waitFor(() => expect(alert).toHaveBeenCalledWith(expect.stringMatching(text)), {
    timeout: 30_000,
  });
  expect(cart()).toEqual([ITEM]);
  // The button is held back after a success alone, so here the seller can press again.
  expect(screen.getByRole('button', { name: 'Sudah Bayar' })).toBeEnabled();
});
