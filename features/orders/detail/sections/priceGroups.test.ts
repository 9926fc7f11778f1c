/*
 * Checks how an order's amounts become the lines and notes the seller reads, and which amount is
 * shown as income. The helper reduces the groups to plain strings, so each case in the tables
 * states just the order fields that matter and the text expected from them.
 */
import { rupiah } from '../../../../foundation/money';
import type { TransactionOrder } from '../../../../services/types/order';
import { incomeOf, priceGroups } from './priceGroups';

/**
 * The neutral facts; a case overrides what it needs, as the subscription courier does.
 */
const BUSINESS = {
  isShippingSubscription: false,
  isPostpaidOrder: false,
};

/** The lines of the groups with this title, as they read, each followed by its group's note. */
function read(title: string | undefined, order: TransactionOrder, facts = {}) {
  // Hidden lines are dropped as they would be on the screen. An undefined title selects the groups
  // without one, so voucher and insurance lines can come back together.
  return priceGroups(order, { ...BUSINESS, ...facts })
    .filter((group) => group.title === title)
    .flatMap(({ data, notes }) => [
      ...data
        .filter(({ isHide }) => !isHide)
        .map((line) => `${line.title} ${rupiah(line.value, line.symbol)}`),
      ...(notes ? [notes] : []),
    ]);
}

const FEE = 'Biaya Transaksi Penjual';
const METHOD = 'Biaya Metode Pembayaran';
/**
 * The fee of 8000 is the amount shown, while the percentage and the fixed part appear only in the
 * note. Nothing is computed from 2.9%, so the figures needn't agree.
 */
const byCard = (seller_payment_fee_fixed: number): TransactionOrder => ({
  payment_method: 'CARD',
  payment_info: { seller_payment_fee_percentage: 2.9, seller_payment_fee_fixed },
  seller_trx_fee: { seller_payment_fee: 8000 },
});

// The insurance cases pin down that 0 and null hide a line while an absent field shows it as Rp0.
// The subscription case sets both insurances to 0 so that the voucher is all that remains among
// the untitled groups.
test.each([
  [
    'no tax base',
    'Harga Produk',
    { price_subtotal_seller: 5000, dpp_131: 0 },
    {},
    ['Subtotal Rp5.000'],
  ],
  [
    'a fee that the buyer pays',
    FEE,
    { seller_trx_fee: { seller_trx_fee: 0, btp_by_buyer: true } },
    {},
    [`${FEE} (Rp0)`, '* Atas permintaan Pembeli, Biaya Transaksi Penjual dibayarkan oleh Pembeli.'],
  ],
  [
    'a card',
    METHOD,
    byCard(0),
    {},
    [
      `${METHOD} (Rp8.000)`,
      '* Sesuai kebijakan Bank Indonesia, Biaya Metode Pembayaran sebesar 2.9% dibebankan ke Penjual.',
    ],
  ],
  [
    'a card with a fixed fee',
    METHOD,
    byCard(2500),
    {},
    [expect.anything(), expect.stringContaining('2.9% + Rp2.500 ')],
  ],
  ['a wallet', METHOD, { payment_method: 'DANA' }, {}, []],
  ['no insurance', undefined, { shipping_insurance: 0, shipping_insurance_by_vorna: null }, {}, []],
  [
    'an insurance that nobody knows of',
    undefined,
    {},
    {},
    ['Asuransi Pengiriman Rp0', 'Asuransi Pengiriman Dikelola Vorna (Rp0)'],
  ],
  [
    'a subscription courier',
    undefined,
    {
      shipping_insurance: 0,
      shipping_insurance_by_vorna: 0,
      shipment: { shipping_discount_seller: 4000 },
    },
    { isShippingSubscription: true },
    ['Voucher Ongkir Rp4.000'],
  ],
])('an order with %s', (_name, title, order, facts, lines) => {
  expect(read(title, order, facts)).toEqual(lines);
});

// A gain of 0 falls back to the grand total, and a grand total of 0 gives a dash even when a gain
// is known.
test.each([
  [{ price_grandtotal: 9000, seller_trx_fee: { seller_gain: 8000 } }, 'Rp8.000'],
  [{ price_grandtotal: 9000, seller_trx_fee: { seller_gain: 0 } }, 'Rp9.000'],
  [{ price_grandtotal: 0, seller_trx_fee: { seller_gain: 8000 } }, '-'],
])('the income of %j', (order, text) => {
  expect(incomeOf(order)).toBe(text);
});
