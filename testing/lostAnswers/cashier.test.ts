/*
 * Runs the cashier's writes through `loseAnswers`: storing a sale, finishing it from either of two
 * screens, and cancelling it. New sales start from a cart filled through the store, older ones
 * from a sale that the marketplace already holds and that is passed on as route params.
 */
import { act, waitFor } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { handleAddProduct } from '../../features/cashier/store/cart';
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

const SALES = '/seller/order-offline';
const ITEM = {
  product_id: 'product-kopi-bubuk',
  quantity: 1,
  data: { price_sub_total: 15_000 },
};

async function openCash() {
  // The refusal of a new sale is read from `alert`, so it is replaced before the app opens. Each
  // opening gets a new mock, and calls from an earlier run don't count.
  Object.assign(globalThis, { alert: jest.fn() });
  const app = await openApp('konfirmasi', { signedIn: true, from: 'vornaKasir' });
  await act(async () => {
    app.store.dispatch(handleAddProduct({ tipe: 'first', data: ITEM }));
  });
  await app.press('Cash');
  await app.waitForRoute('konfirmasi-cash');
  return app;
}

/** A stored sale that waits for its cash, on the screen that shows it. */
async function openWaiting(screen: 'detailTransactionKasir' | 'payment-qr') {
  const app = await openApp('vornaKasir', { signedIn: true });
  const sale = app.market
    .account()
    .sales.find((one) => one.status_id === 'Menunggu Pembayaran' && one.payment_method === 'CASH');
  if (!sale) throw new Error('No sale waits for its cash');
  // The screens take the sale without its lines and with `price_total` renamed to `total_payment`.
  const { lines: _lines, price_total: total_payment, ...row } = sale;
  await act(async () => nav.navigate(screen, { ...row, total_payment, isCash: true }));
  return app;
}

/**
 * The number has to be that of the sale which `openWaiting` finds. With another one, the count of
 * matching requests wouldn't rise and the test would fail before it reaches the truth.
 */
const finish = { method: 'PUT', path: `${SALES}/finish-order/INV-KASIR-0016` } as const;

loseAnswers([
  {
    name: 'a sale is stored',
    write: { method: 'POST', path: SALES },
    open: openCash,
    press: ['Sudah Bayar'],
    refusal: async () => waitFor(() => expect(alert).toHaveBeenCalledWith('Tidak dapat diproses')),
    truth: (app) => app.waitForRoute('payment-qr'),
  },
  {
    name: 'the cash of a new sale has come',
    write: finish,
    open: () => openWaiting('payment-qr'),
    press: ['Saya Sudah Menerima Pembayaran'],
    truth: (app) => app.waitForRoute('vornaKasir'),
  },
  {
    name: 'the cash of an older sale has come',
    write: finish,
    open: () => openWaiting('detailTransactionKasir'),
    press: ['Selesaikan', 'Yakin'],
    again: ['Yakin'],
    truth: 'Transaksi berhasil diselesaikan',
  },
  {
    name: 'a sale is cancelled',
    write: { method: 'PUT', path: `${SALES}/cancel-order` },
    open: () => openWaiting('detailTransactionKasir'),
    // A function instead of a list of names, because the password is typed between the two
    // presses.
    async press(app) {
      await app.press('Batalkan Transaksi');
      await app.type('Kata Sandi', 'Rahasia123');
      await app.press('Yakin');
    },
    truth: 'Transaksi berhasil dibatalkan',
  },
]);
