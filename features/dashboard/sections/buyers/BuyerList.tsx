import { useState } from 'react';
import { Text, View } from 'react-native';
import { AppList } from '../../../../components/list/AppList';
import { EmptyList } from '../../../../components/list/EmptyList';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { neverRefused } from '../../../../core/state/refusals';
import { useList } from '../../../../core/state/useList';
import { setCurrency } from '../../../../foundation/money';
import { makeStyles, outlined, row } from '../../../../foundation/theme';
import { COMPANY } from '../../../../services/company';
import type { Answer } from '../../../../services/http/api';
import type { BuyerTotals } from '../../../../services/types/dashboard';
import type { Query } from '../../../../services/types/shared';
import { RangeHeader, type DateRange } from './RangeHeader';

type BuyerTotal = NonNullable<BuyerTotals['orders']>[number];

type BuyerListProps = {
  /** The list stays empty without it. */
  load: ((query: Query) => Answer<BuyerTotals>) | undefined;
  /** What shows beside the buyer's name. */
  figure: (buyer: BuyerTotal) => string | number | undefined;
};

/** The largest purchases by buyer. */
export function Top() {
  return (
    <BuyerList
      load={FEATURE_FLAG.API_GET_DASHBOARD ? COMPANY.getDashboardTopPurchase : undefined}
      figure={({ amount = 0 }) => `Rp${setCurrency(amount)}`}
    />
  );
}

/** How much each buyer ordered. */
export function Total() {
  return (
    <BuyerList
      load={COMPANY.getDashboardTotalTransaction}
      figure={({ total_invoice }) => total_invoice}
    />
  );
}

/** The seller's buyers in the marketplace's order, over all time or a range of days. */
function BuyerList({ load, figure }: BuyerListProps) {
  const styles = useStyles();
  const [{ from, to }, setRange] = useState<DateRange>({});
  const { failure, onRetry, onRefresh, ...list } = useList({
    load,
    query: { start_date: from, end_date: to },
    rows: ({ orders }) => orders,
    refused: neverRefused,
  });
  const { search, data, hasMore, isLoadingMore } = list;
  // Nothing says that a page is missing: the next scroll to the end asks for it again.
  const onEndReached = failure === undefined ? list.onEndReached : onRetry;
  const show = (range: DateRange) => {
    if (range.from === from && range.to === to) onRefresh();
    else setRange(range);
  };
  return (
    <View style={styles.page}>
      <RangeHeader onChange={show} />
      {/* Without rows it is empty, also while it loads and after a failure. */}
      <AppList
        {...{ search, data, hasMore, isLoadingMore, onEndReached }}
        keyExtractor={(_buyer, index) => String(index)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text style={styles.name}>{item.buyer_name}</Text>
            <Text style={styles.figure}>{figure(item)}</Text>
          </View>
        )}
        empty={<EmptyList title="Belum ada data apapun." />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        onEndReachedThreshold={0.05}
      />
    </View>
  );
}
const useStyles = makeStyles((c, text) => ({
  page: { flex: 1 },
  list: { gap: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 64 },
  row: {
    ...row,
    ...outlined(c),
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  name: { ...text.regular14, flexShrink: 1 },
  figure: text.bold14,
}));
