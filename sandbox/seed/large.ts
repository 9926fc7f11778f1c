import { daysAgo } from '../clock.ts';
import type { Account, Trade } from './account.types.ts';
import { orderMaker } from './orders.ts';
import { type Plan, PLANS } from './plans.ts';
import type { Product } from './products.ts';

const PRODUCTS = 10_000;
const ORDERS = 5_000;
const NOTIFICATIONS = 2_000;

/** A usual shop's trade, grown for measuring. What the usual one has stays as it is. */
export function grow({ company, products, orders }: Trade): Trade {
  const goods = Array.from({ length: PRODUCTS }, (_, index): Product => {
    const [product, copy] = pick(products, index);
    if (copy === 0) return product;
    const own = { _id: `${product._id}-${copy}`, name: `${product.name} Seri ${copy + 1}` };
    return { ...product, ...own };
  });
  const make = orderMaker(products, company);
  const plans: Plan[] = Object.values(PLANS);
  const more = Array.from({ length: ORDERS - orders.length }, (_, index) => {
    const [plan, copy] = pick(plans, index);
    // Finished ones reach back over the years; the others are only hours apart.
    const isOver = [9, 10, 11, 20, 34].includes(plan.status);
    const days = plan.days + (isOver ? copy * 9 : (copy % 24) / 24);
    return make({ ...plan, days }, orders.length + index + 1);
  });
  return { company, products: goods, orders: [...orders, ...more] };
}

export function growNotifications(account: Account) {
  const { notifications } = account;
  account.notifications = Array.from({ length: NOTIFICATIONS }, (_, index) => {
    const [item, copy] = pick(notifications, index);
    return { ...item, id: `${item.id}-${copy}`, createdAt: daysAgo(index / 10) };
  });
}

/** The list again and again: the item, and how often it came before. */
function pick<Item>(list: readonly Item[], index: number): [Item, number] {
  const item = list[index % list.length];
  if (item === undefined) throw new Error('Nothing to pick from');
  return [item, Math.floor(index / list.length)];
}
