import type { ProductListItem } from '../../services/types/product';

// What the stock of a product allows at the counter.

type Stocked = Pick<ProductListItem, 'stock' | 'always_ready_stock'>;

/** The most of a product that is always in stock. */
const ENDLESS = 999;

export const mostOf = ({ stock, always_ready_stock }: Stocked) =>
  always_ready_stock ? ENDLESS : Math.floor(Number(stock) || 0);

/** What is left once `quantity` of it have gone into the cart. */
export function stockText(product: Stocked, quantity: number) {
  if (product.always_ready_stock) return 'Stok selalu tersedia';
  const most = mostOf(product);
  // Others may have bought what the cart still holds.
  return most ? `Stock : ${Math.max(0, most - quantity)}` : 'Stok : 0';
}
