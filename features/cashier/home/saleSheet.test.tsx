/*
 * Renders the sale sheet against a test store and checks what its buttons do for three sales: an
 * expired one, one whose code is still unpaid, and one whose cash is still to come. `open` takes
 * the first sale of the market with the wanted status and method, mounts it and waits for its
 * lines, so each test starts on a loaded sheet.
 */
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { OfflineOrder } from '../../../services/types/offline';
import { pressButton } from '../../../testing/gestures';
import { openStore } from '../../../testing/openStore';
import { openView } from '../../../testing/openView';
import { SaleSheet } from './SaleSheet';

const onFinished = jest.fn();

/**
 * Keeps the sale in state, so that a change reported through `onChange` comes back to the sheet as
 * its new `sale`.
 */
function Home({ first }: { first: OfflineOrder }) {
  const [sale, setSale] = useState<OfflineOrder | undefined>(first);
  return <SaleSheet sale={sale} onChange={setSale} onFinished={onFinished} />;
}

/** The sheet of the newest sale in this state. */
async function open(status: string, method: string) {
  const { market, store } = await openStore({ signedIn: true });
  const found = market
    .account()
    .sales.find(
      ({ status_id, payment_method }) => status_id === status && payment_method === method,
    );
  if (!found) throw new Error(`No sale is ${status}`);
  // The sheet gets the sale without `lines`, so the names awaited below can appear only once it
  // has got them itself.
  const { lines, ...first } = found;
  const view = await openView(store, <Home first={first} />, 'konfirmasi', 'payment-qr');
  for (const { name = '' } of lines) await screen.findByText(name);
  return { ...view, sale: found, cart: () => store.getState().vornaKasir.productSelected };
}

test('an expired sale is rung up again with the same lines', async () => {
  const { sale, cart, waitForRoute } = await open('Expired', 'QREN');
  await pressButton('Ulangi Transaksi');
  await waitForRoute('konfirmasi');
  const lines = sale.lines.map(({ id, quantity }) => ({ product_id: id, quantity }));
  // Cart entries may carry further fields, but the number and the order of the lines must agree.
  expect(cart()).toMatchObject(lines);
});

test('an unpaid code shows again with the sale’s total', async () => {
  const { sale, waitForRoute } = await open('Menunggu Pembayaran', 'QREN');
  await pressButton('Lihat QR');
  const { invoice_number, price_total } = sale;
  expect(await waitForRoute('payment-qr')).toMatchObject({
    invoice_number,
    total_payment: price_total,
    isCash: false,
  });
});

test('cash that has been received finishes the sale, and the list shows it', async () => {
  const { sale } = await open('Menunggu Pembayaran', 'CASH');
  await pressButton('Saya Sudah Menerima Pembayaran');
  await screen.findByText('Selesai');
  expect(screen.queryByText('Saya Sudah Menerima Pembayaran')).toBeNull();
  // `sale` is the market's own record, read after the press: it was picked as 'Menunggu
  // Pembayaran' and must now say 'Selesai'.
  expect([sale.status_id, onFinished.mock.calls.length]).toEqual(['Selesai', 1]);
});
