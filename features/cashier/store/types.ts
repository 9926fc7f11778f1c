import type { OfflineBuyer, SelectedProduct } from '../../../services/types/offline';

/**
 * "loadmore" and "nextpage" ask for the page behind the last one; "loadmore" keeps the rows. "again"
 * loads all pages that are there.
 */
export type SaleListMode =
  | 'init'
  | 'first'
  | 'prevpage'
  | 'nextpage'
  | 'lastpage'
  | 'loadmore'
  | 'again';

/** "next" keeps the rows, "again" loads all pages that are there; "init" alone shows that it loads. */
export type ProductLoad = 'init' | 'search' | 'next' | 'again';

/** Who buys what is in the cart: nobody in particular, a typed number, or a buyer of the marketplace. */
export type SaleBuyer = { phone: string; chosen?: OfflineBuyer };

/** What may become of an entry of the cart. */
export type EntryChange =
  | { tipe: 'change'; quantity: number }
  | { tipe: 'add' | 'minus' | 'delete' };

/** One edit of the cart; `index` is the entry's place in it. */
export type CartChange =
  | { tipe: 'first'; data: SelectedProduct; index?: number }
  | (EntryChange & { index: number });
