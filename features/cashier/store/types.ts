import type { SelectedProduct } from '../../../services/types/offline';

/** "loadmore" and "nextpage" ask for the page behind the last one; "loadmore" keeps the rows. */
export type SaleListMode = 'init' | 'first' | 'prevpage' | 'nextpage' | 'lastpage' | 'loadmore';

/** "next" keeps the rows; "init" alone shows that it loads. */
export type ProductLoad = 'init' | 'search' | 'next';

/** One edit of the cart; `index` is the entry's place in it. */
export type CartChange =
  | { tipe: 'first'; data: SelectedProduct; index?: number }
  | { tipe: 'change'; index: number; quantity: number }
  | { tipe: 'add' | 'minus' | 'delete'; index: number };
