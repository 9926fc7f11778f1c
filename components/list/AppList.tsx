import { memo, use, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
} from 'react-native';
import { rowId } from '../../core/state/joinRows';
import type { ListRecord } from '../../core/state/listRecord';
import { makeStyles, useColors } from '../../foundation/theme';
import { RefreshControl } from '../../platform/views/RefreshControl';
import { PageEnd } from '../page/pageEnd';
import { usePageLoad } from '../tabs/pageLoads';
import { ListEnd } from './ListEnd';
import { WithoutRows } from './WithoutRows';
import { useFilledList } from './useFilledList';

type Own = 'data' | 'renderItem' | 'refreshControl' | 'refreshing' | 'onRefresh' | 'onEndReached';

export type AppListProps<Row> = Omit<FlatListProps<Row>, Own> &
  Partial<ListRecord<Row>> & {
    renderItem: ListRenderItem<Row>;
    /** Scrolls the list. */
    ref?: Ref<FlatList<Row>>;
    /** Shown when there are no rows. */
    empty?: ReactElement;
    /** The shape of one row, shown while the first page loads. */
    skeleton?: ReactNode;
  };

const NO_ROWS: readonly never[] = [];

const keyOf = (row: unknown, index: number) => String(rowId(row) ?? index);

type KeptRowProps<Row> = ListRenderItemInfo<Row> & {
  gap: number;
  renderItem: ListRenderItem<Row>;
  /** Renders the rows again when it changes. */
  extraData: unknown;
};

/** Rendered again only for another record, or when `renderItem` sees other values. */
const KeptRow = memo(function KeptRow({ renderItem, item, index, separators, gap }) {
  return <View style={{ paddingBottom: gap }}>{renderItem({ item, index, separators })}</View>;
}) as <Row>(props: KeptRowProps<Row>) => ReactNode;

/**
 * Every list of the app. It takes what `useList` gives, `{...list}`, and shows its states: the
 * first load, nothing found, failed, the next page. Rows are keyed by `_id` or `id` unless a
 * `keyExtractor` is given.
 */
export function AppList<Row>(props: AppListProps<Row>) {
  const {
    data,
    renderItem,
    isLoading = false,
    isRefreshing = false,
    isLoadingMore = false,
    hasMore = true,
    failure,
    onRefresh,
    onEndReached,
    onRetry,
    empty,
    skeleton,
    contentContainerStyle,
    extraData,
    onLayout,
    onContentSizeChange,
    ...list
  } = props;
  const colors = useColors();
  const styles = useStyles();
  const paddingBottom = use(PageEnd) + 16;
  const rows = data ?? NO_ROWS;
  // Part of each row: the toolkit reckons from the rows' heights alone where the next ones are.
  const { gap: space, ...content } = {
    ...styles.content,
    paddingBottom,
    ...StyleSheet.flatten(contentContainerStyle),
  };
  const gap = Number(space);
  const hasPages = Boolean(onEndReached) && hasMore && rows.length > 0;
  usePageLoad(isLoading);
  const isBusy = isLoading || isLoadingMore || isRefreshing;
  const loadMore = () => {
    if (hasPages && !isBusy) onEndReached?.();
  };
  // Only a list that says so is known to have more.
  const isOpenEnded = Boolean(onEndReached && props.hasMore) && failure === undefined;
  const isEmpty = data?.length === 0;
  const measures = useFilledList({
    isEmpty,
    hasMore: isOpenEnded,
    isBusy,
    onLoadMore: () => onEndReached?.(),
  });
  return (
    <FlatList
      style={styles.list}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={
        <WithoutRows
          isLoading={isLoading || (isEmpty && isOpenEnded)}
          {...{ failure, onRetry, empty, skeleton }}
        />
      }
      ListFooterComponent={
        hasPages ? (
          <ListEnd isLoading={isLoadingMore} failure={failure} onRetry={onRetry} />
        ) : undefined
      }
      onEndReachedThreshold={0.4}
      windowSize={7}
      {...list}
      extraData={extraData}
      onLayout={(event) => {
        measures.onLayout(event);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        measures.onContentSizeChange(width, height);
        onContentSizeChange?.(width, height);
      }}
      contentContainerStyle={content}
      ListHeaderComponentStyle={[{ paddingBottom: gap }, list.ListHeaderComponentStyle]}
      data={rows}
      renderItem={(info) => (
        <KeptRow {...info} gap={gap} renderItem={renderItem} extraData={extraData} />
      )}
      onEndReached={onEndReached && loadMore}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={onRefresh}
            tintColor={colors.secondary}
          />
        )
      }
    />
  );
}

const useStyles = makeStyles(() => ({
  list: { flex: 1 },
  content: { flexGrow: 1, gap: 12, padding: 16 },
}));
