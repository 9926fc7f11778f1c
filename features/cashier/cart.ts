import type {
  OfflineOrderItem,
  OfflineOrderRequest,
  SelectedProduct,
} from '../../services/types/offline';

// An entry of the cart holds a product of the pickers, or the line of a sale that is repeated.

export const nameOf = ({ data }: SelectedProduct) => data?.data?.name ?? lineOf(data).name ?? '';

/** Of one piece, before tax. */
export const unitPriceOf = ({ data }: SelectedProduct) =>
  Number(data?.data?.price_before_ppn ?? lineOf(data).price_sub_total) || 0;

export const lineTotalOf = (entry: SelectedProduct) =>
  Math.floor(unitPriceOf(entry) * entry.quantity);

export const totalOf = (cart: readonly SelectedProduct[]) =>
  cart.reduce((sum, entry) => sum + lineTotalOf(entry), 0);

export const piecesIn = (cart: readonly SelectedProduct[]) =>
  cart.reduce((sum, { quantity }) => sum + quantity, 0);

/** The cart as requests carry it. */
export const itemsOf = (cart: readonly SelectedProduct[]) =>
  cart.map(({ product_id, quantity }) => ({ product_id, quantity }));

/** Whether the cart is still what a sale was made of. */
export const isCartOf = (
  items: OfflineOrderRequest['product_items'] | undefined,
  cart: readonly SelectedProduct[],
) => JSON.stringify(items) === JSON.stringify(itemsOf(cart));

/** What a sale's lines are in the cart when it is repeated. */
export const entriesOf = (lines: readonly OfflineOrderItem[]): SelectedProduct[] =>
  lines.map((data) => ({ product_id: data.id ?? '', data, quantity: data.quantity ?? 1 }));

const lineOf = (data: SelectedProduct['data']): OfflineOrderItem =>
  data && !data.data ? (data as OfflineOrderItem) : {};
