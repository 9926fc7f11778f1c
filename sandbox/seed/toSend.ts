import type { Account } from './account.types.ts';
import { orderMaker } from './orders.ts';
import type { Plan } from './plans.ts';

/** With the seed's own orders every courier has some to fetch together. */
const PLANS: Plan[] = [
  { status: 5, buyer: 'lestari', days: 1.6, items: { selendang: 2 }, courier: 'pos' },
  { status: 5, buyer: 'cahaya', days: 2.3, items: { 'kertas-a4': 15 }, courier: 'pos' },
  { status: 5, buyer: 'griya', days: 1.7, items: { 'rak-buku': 3 }, courier: 'lintas' },
  { status: 5, buyer: 'kereta', days: 2.1, items: { 'helm-proyek': 60 }, courier: 'lintas' },
  { status: 5, buyer: 'doni', days: 2.7, items: { 'kursi-kantor': 1 }, courier: 'lintas' },
];

/** More accepted orders for a seller who has begun to trade. */
export function addOrdersToSend({ user, products, orders }: Account) {
  if (!user.seller) return;
  const make = orderMaker(products, user.seller);
  const first = orders.length + 1;
  orders.push(...PLANS.map((plan, index) => make(plan, first + index)));
}
