/*
 * Checks how payment records are read, which button the sheet offers for a sale's state, and what
 * the card shows. The components are rendered for real and looked up by their Indonesian texts, so
 * changing a wording means changing it here too.
 */
import { render, screen } from '@testing-library/react-native';
import { noop } from '../../foundation/values';
import type { OfflineOrder } from '../../services/types/offline';
import { ModalDetailKasir } from './ModalDetailKasir';
import { SaleCard } from './SaleCard';
import { paymentInfoOf } from './sale';

const INFO = { url: 'a.png', payment_fee: 100 };

// "{" makes `JSON.parse` throw, whereas "null" parses well but gives no object; both must end as
// an empty record.
test.each([
  [INFO, INFO],
  [JSON.stringify(INFO), INFO],
  ['{', {}],
  ['null', {}],
  [null, {}],
  [undefined, {}],
])('the payment %j reads as %j', (sent, read) => {
  expect(paymentInfoOf(sent)).toEqual(read);
});

/**
 * All three handlers are passed every time, so a button that is missing is missing because of the
 * sale and not for want of a handler.
 */
const ACTIONS = { handleQR: noop, handleConfirmation: noop, ulangiTransaksi: noop };

// "{}" names no method, so the sale counts as a code. In the cash rows the method comes once from
// the payment's record and once from the order itself.
test.each<[string, OfflineOrder, string[]]>([
  ['an unpaid code', { status_id: 'Menunggu Pembayaran', payment_info: '{}' }, ['Lihat QR']],
  [
    'unpaid cash',
    { status_id: 'Menunggu Pembayaran', payment_info: '{"payment_method":"CASH"}' },
    ['Saya Sudah Menerima Pembayaran'],
  ],
  [
    'unpaid cash without its payment’s record',
    { status_id: 'Menunggu Pembayaran', payment_method: 'CASH' },
    ['Saya Sudah Menerima Pembayaran'],
  ],
  ['an expired code', { status_id: 'Expired' }, ['Ulangi Transaksi']],
  ['a finished sale', { status_id: 'Selesai' }, []],
])('the sheet offers what comes next for %s', async (_, data, buttons) => {
  await render(<ModalDetailKasir visible onClose={noop} data={data} {...ACTIONS} />);
  const offered = ['Lihat QR', 'Saya Sudah Menerima Pembayaran', 'Ulangi Transaksi'];
  // Filtering the full list also proves that no other of these buttons is offered.
  expect(offered.filter((name) => screen.queryByText(name))).toEqual(buttons);
});

test('a card mentions further lines, and takes any other payment than cash for QRIS', async () => {
  const sale = { payment_method: 'CASH', price_total: 30_000, product: { more_product: 0 } };
  await render(<SaleCard sale={sale} onDetail={noop} />);
  expect(screen.getByText('Cash')).toBeOnTheScreen();
  expect(screen.queryByText(/barang lainnya/)).toBeNull();
  // This sale has no payment method at all, which is the case that must read as QRIS.
  await screen.rerender(<SaleCard sale={{ product: { more_product: 2 } }} onDetail={noop} />);
  expect(screen.getByText('QRIS')).toBeOnTheScreen();
  expect(screen.getByText('+ 2 barang lainnya')).toBeOnTheScreen();
});
