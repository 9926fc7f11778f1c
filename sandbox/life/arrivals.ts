import { dayOf, now } from '../clock.ts';
import type { Account, Marketplace } from '../marketplace.ts';
import { BUYERS, type BuyerKey } from '../seed/buyers.ts';
import type { PaymentMethod } from '../seed/plans.ts';

const METHODS: PaymentMethod[] = ['QRIS', 'BANK_TRANSFER', 'CARD', 'DANA', 'GPN'];

const nextOf = <Item>(list: readonly Item[], turn: number) => list[turn % list.length];

/** Both ends are days off. */
function isOnHoliday({ schedule: { close_date } }: Account) {
  const [first, last] = (close_date ?? []).map(dayOf);
  const today = dayOf(now());
  return first !== undefined && last !== undefined && first <= today && today <= last;
}

/** One more order for an approved seller whose shop is open, each time from another buyer and for other goods. */
export function arrive(market: Marketplace, account: Account) {
  const turn = account.orders.length;
  const offered = account.products.filter(
    ({ publish, stock, always_ready_stock }) => publish && (always_ready_stock || stock > 0),
  );
  const product = nextOf(offered, turn * 37);
  const buyer = nextOf(Object.keys(BUYERS) as BuyerKey[], turn);
  if (account.user.seller?.status !== 3 || isOnHoliday(account) || !product || !buyer) return;

  const isRetail = BUYERS[buyer].buyer.type === 'retail';
  const wanted = product.product_type === 2 ? 1 : isRetail ? 1 + (turn % 3) : 10 + (turn % 5) * 5;
  const quantity = product.always_ready_stock ? wanted : Math.min(wanted, product.stock);
  market.act.buyerOrders({
    seller: account.user.email,
    buyer,
    items: { [product._id]: quantity },
    method: nextOf(METHODS, turn),
    // Companies buy on credit every other time.
    term: isRetail || turn % 2 ? undefined : 30,
  });
}
