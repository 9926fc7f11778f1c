/*
 * Builds the trade of a second, smaller shop from the first seller's food, without VAT and under
 * the shop's own brand. The products are adapted first, and the orders are then made from these.
 */
import type { Company, Trade } from './account.types.ts';
import { food } from './goods/food.ts';
import { orderMaker } from './orders.ts';
import type { Plan } from './plans.ts';
import { productId, sellerProducts } from './products.ts';

/** Far from the numbers of the other seller's orders. */
const FIRST = 8001;

/**
 * Numbered by their place, so new ones go to the end: the first is 8001, the ninth 8009.
 */
const ORDERS: Plan[] = [
  { status: 8, buyer: 'rina', days: 0.2, items: { nastar: 2 } },
  { status: 5, buyer: 'cahaya', days: 1.5, items: { 'kopi-gayo': 12 } },
  { status: 38, buyer: 'lestari', days: 4, items: { 'keripik-tempe': 6 } },
  { status: 7, buyer: 'griya', days: 6, items: { 'teh-melati': 20 } },
  { status: 7, buyer: 'energi', days: 8, items: { bakpia: 40 }, term: 30 },
  { status: 29, buyer: 'energi', days: 15, items: { 'dodol-garut': 30 }, term: 30 },
  { status: 35, buyer: 'cahaya', days: 14, items: { 'gula-aren': 25 }, fund: 61 },
  { status: 21, buyer: 'cahaya', days: 12, items: { 'kacang-mete': 15 }, fund: 61 },
  { status: 11, buyer: 'doni', days: 30, items: { 'kue-lapis': 1 }, fund: 65 },
];

/** What a shop that isn't registered for VAT sells: nothing is taxed, and no order has a tax invoice. */
export function foodTrade(company: Company): Trade {
  // Keeps a product if its key begins a line of the food list. The line break before it and the
  // separator after it make the whole key count, so a key that is part of a longer one doesn't
  // match.
  const products = sellerProducts()
    .filter(({ _id }) => food.includes(`\n${_id.replace(productId(''), '')} | `))
    .map((product) => ({
      ...product,
      brand: company.name,
      product_with_ppn: false,
      price_after_ppn: product.price_before_ppn,
    }));
  // Has to get the adapted products, not those of sellerProducts(), whose prices may include VAT.
  const make = orderMaker(products, company);
  return { company, products, orders: ORDERS.map((plan, index) => make(plan, FIRST + index)) };
}
