import type { ReactElement } from 'react';
import { ActivityIndicator, FlatList, View, type FlatListProps } from 'react-native';
import { makeStyles, useColors } from '../../foundation/theme';
import { RefreshControl } from '../../platform/RefreshControl';

type Own = 'data' | 'refreshControl' | 'refreshing' | 'onRefresh' | 'onEndReached';

type AppListProps<Row> = Omit<FlatListProps<Row>, Own> & {
  data: readonly Row[] | undefined;
  /** Pulling the list down. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  /** Asks for the next page; not called while one loads or when there is none. */
  onEndReached?: () => void;
  isLoadingMore?: boolean;
  hasMore?: boolean;
  /** Shown when there are no rows. */
  empty?: ReactElement;
};

const NO_ROWS: readonly never[] = [];

function keyOf(row: unknown, index: number) {
  const { _id, id } = (row ?? {}) as { _id?: string | number; id?: string | number };
  return String(_id ?? id ?? index);
}

/** Every list of the app. Rows are keyed by `_id` or `id` unless a `keyExtractor` is given. */
export function AppList<Row>({
  data,
  onRefresh,
  isRefreshing = false,
  onEndReached,
  isLoadingMore = false,
  hasMore = true,
  empty,
  ...list
}: AppListProps<Row>) {
  const colors = useColors();
  const styles = useStyles();
  const rows = data ?? NO_ROWS;
  const loadMore = () => {
    if (hasMore && rows.length > 0 && !isLoadingMore && !isRefreshing) onEndReached?.();
  };
  const footer = (
    <View style={styles.footer}>
      <ActivityIndicator color={colors.secondary} />
    </View>
  );
  return (
    <FlatList
      style={styles.list}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={empty}
      ListFooterComponent={isLoadingMore ? footer : undefined}
      onEndReachedThreshold={0.4}
      {...list}
      data={rows}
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
  footer: { paddingVertical: 16 },
}));
