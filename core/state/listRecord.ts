/** What a list shows and does: `AppList` and `ListPage` take it whole, `{...list}`. */
export type ListRecord<Row> = {
  /** Absent until the first page of the present search is there. */
  data: readonly Row[] | undefined;
  isLoading: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  hasMore: boolean;
  /** The user's text. Without rows the first page failed, with rows a further one. */
  failure: string | undefined;
  /** The first page again; the rows stay meanwhile. */
  onRefresh: () => void;
  onEndReached: () => void;
  /** Repeats what failed. */
  onRetry: () => void;
};
