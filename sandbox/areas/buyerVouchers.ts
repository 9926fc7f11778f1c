/*
 * Offers a fixed set of vouchers for counter sales and works out whether one applies. The two
 * routes list them and check one for a basket; the cashier calls `promoFor` itself when it makes a
 * sale, so the check and the sale follow the same rules. Nothing is stored, so a check uses no
 * voucher up.
 */
import { daysAhead } from '../clock.ts';
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { ok } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { BUYERS } from '../seed/buyers.ts';
import type { OfflineOrderRequest } from '../seed/types.ts';

type Items = OfflineOrderRequest['product_items'];

/** The second one names only its highest discount, as some campaigns do. */
const VOUCHERS = [
  {
    voucher_code: 'KASIR2RB',
    name: 'Potongan Rp2.000',
    description: 'Untuk belanja di atas Rp10.000 langsung di toko.',
    days: 12.2,
    discount: { discount_applied: 2000, discount_max: 2000, minimum_transaction: 10_000 },
  },
  {
    voucher_code: 'BELANJA25RB',
    name: 'Potongan Rp25.000',
    description: 'Untuk belanja di atas Rp150.000 langsung di toko atau bazar.',
    days: 40.1,
    discount: { discount_applied: 0, discount_max: 25_000, minimum_transaction: 150_000 },
  },
];

/** What private buyers may use at the counter. */
export function vouchers(api: Api, base: string) {
  // The list leaves out the discount and turns `days` into an end time counted from the request.
  api.get(`${base}/buyer/voucher`, (c) =>
    ok(c, {
      data: VOUCHERS.map(({ days, discount: _discount, ...voucher }) => ({
        ...voucher,
        end_time: daysAhead(days),
      })),
    }),
  );

  api.post(`${base}/buyer/check-promo`, async (c) => {
    const sent = await input(c, { buyer_user_id: 'text', products: 'list', voucher_code: 'text' });
    const { voucher_code, buyer_user_id } = sent;
    const promo = promoFor(c.var.account, sent.products as Items, voucher_code, buyer_user_id);
    // A voucher that doesn't apply is still an ok reply: `error` and `message` tell why, and
    // `data` stays undefined.
    const { error, message, voucher } = promo;
    return ok(c, { error, message, data: voucher && { voucher_code, ...voucher.discount } });
  });
}

/** Whether the voucher applies to this buyer and these goods, and what it takes off. */
export function promoFor(account: Account, items: Items, code: string, buyer = '') {
  // Codes match in any case typed: kasir2rb finds KASIR2RB.
  const voucher = VOUCHERS.find(({ voucher_code }) => voucher_code === code.toUpperCase());
  if (!voucher) return refused('Kode voucher tidak ditemukan');
  const isPrivate = Object.values(BUYERS).some(
    ({ _id, buyer: { type } }) => _id === buyer && type === 'retail',
  );
  if (!isPrivate) return refused('Voucher tidak berlaku untuk pembeli ini');
  const total = items.reduce((sum, { product_id, quantity }) => {
    const product = account.products.find(({ _id }) => _id === product_id);
    // Prices count before PPN, and a product that the account doesn't have adds 0.
    return sum + (product?.price_before_ppn ?? 0) * quantity;
  }, 0);
  const { discount_applied, discount_max, minimum_transaction } = voucher.discount;
  // The minimum itself is enough: two goods at 5,000 make 10,000, which KASIR2RB accepts.
  if (total < minimum_transaction) return refused('Total transaksi belum mencukupi');
  // An applied discount of 0 falls back to the highest one, so BELANJA25RB takes off 25,000 and
  // KASIR2RB its 2,000.
  return { error: false, message: 'Success', voucher, discount: discount_applied || discount_max };
}

/**
 * Has the same keys as a success, so callers can read `voucher` and `discount` without checking
 * first.
 */
const refused = (message: string) => ({
  error: true,
  message,
  voucher: undefined,
  discount: undefined,
});
