import {
  memo,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { rowId } from '../../core/state/joinRows';
import type { ListRecord } from '../../core/state/listRecord';
import { useColors } from '../../foundation/theme';
import { RefreshControl } from '../../platform/views/RefreshControl';
import { PageEnd } from '../page/pageEnd';
import { usePageLoad } from '../tabs/pageLoads';
import { ListEnd } from './ListEnd';
import { WithoutRows } from './WithoutRows';
import { usePages } from './usePages';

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

/** Rows that come or go above those in view don't push them away; at its start a list shows them. */
const KEEPS_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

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
    ref,
    search,
    data,
    renderItem,
    isLoading = false,
    isRefreshing = false,
    isLoadingMore = false,
    hasMore,
    failure,
    onRefresh,
    reload: _reload,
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
  const { secondary } = useColors();
  const view = useStart(search, isLoading, ref);
  const { gap, ...content } = useContentStyle(contentContainerStyle);
  const pages = usePages({ data, hasMore, failure, onEndReached });
  // What loads beside a list that has failed would mostly fail, too, out of the seller's sight.
  usePageLoad(isLoading || (failure !== undefined && !data));
  return (
    <FlatList
      ref={view}
      style={styles.list}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={
        <WithoutRows
          isLoading={isLoading || pages.isLookingForRows}
          {...{ failure, onRetry, empty, skeleton }}
        />
      }
      ListFooterComponent={
        pages.hasNext ? (
          <ListEnd isLoading={isLoadingMore} failure={failure} onRetry={onRetry} />
        ) : undefined
      }
      onEndReachedThreshold={0.4}
      windowSize={7}
      maintainVisibleContentPosition={list.inverted ? undefined : KEEPS_PLACE}
      {...list}
      extraData={extraData}
      onLayout={(event) => {
        pages.onLayout(event);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        pages.onContentSizeChange(width, height);
        onContentSizeChange?.(width, height);
      }}
      contentContainerStyle={content}
      ListHeaderComponentStyle={[{ paddingBottom: gap }, list.ListHeaderComponentStyle]}
      data={data}
      renderItem={(info) => (
        <KeptRow {...info} gap={gap} renderItem={renderItem} extraData={extraData} />
      )}
      onEndReached={onEndReached}
      refreshControl={
        onRefresh && (
          <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} tintColor={secondary} />
        )
      }
    />
  );
}

/** Another search shows its first rows, however far down the seller had scrolled the former ones. */
function useStart<Row>(
  search: string | undefined,
  isLoading: boolean,
  ref: Ref<FlatList<Row>> | undefined,
) {
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle<typeof list.current, typeof list.current>(ref, () => list.current);
  /** The search whose first rows have shown. */
  const shown = useRef(search);
  useEffect(() => {
    if (shown.current === search) return;
    list.current?.scrollToOffset({ offset: 0, animated: false });
    // A list that was still moving goes on over the placeholders: the rows start once more.
    if (!isLoading) shown.current = search;
  }, [search, isLoading]);
  return list;
}

/** The gap is part of each row: from the rows' heights alone `FlatList` knows where the next are. */
function useContentStyle(given: StyleProp<ViewStyle>) {
  const paddingBottom = use(PageEnd) + 16;
  const { gap, ...content } = { ...styles.content, paddingBottom, ...StyleSheet.flatten(given) };
  return { ...content, gap: Number(gap) };
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, gap: 12, padding: 16 },
});
