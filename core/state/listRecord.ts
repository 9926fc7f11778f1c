/**
 * What a list loads: the first page, the same pulled down, all pages that are there, or the page
 * behind them.
 */
export type ListLoad = 'init' | 'pulldown' | 'again' | 'loadmore';

/** What a list shows and does: `AppList` and `ListPage` take it whole, `{...list}`. */
export type ListRecord<Row> = {
  /** What the rows are searched by, as a text: those of another search show from the first one. */
  search: string;
  /** Absent until the first page of the present search is there. */
  data: readonly Row[] | undefined;
  isLoading: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  hasMore: boolean;
  /** The user's text. Without rows the first page failed, with rows a further one. */
  failure: string | undefined;
  /** The first page again, for a list that is pulled down; the rows stay meanwhile. */
  onRefresh: () => void;
  /**
   * All that is there again, for what the seller hasn't asked for: a return, a deed, a message. The
   * rows change once, and those in view keep their place.
   */
  reload: () => void;
  /** The end of the rows is in view. The list knows whether and when there is a page to ask for. */
  onEndReached: () => void;
  /** Repeats what failed. */
  onRetry: () => void;
};
