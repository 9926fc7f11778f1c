import type { ReactElement } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import type { ListRecord } from '../../../core/state/listRecord';
import { asText } from '../../../foundation/text';
import { makeStyles } from '../../../foundation/theme';
import type { SellerIncome, SellerIncomeLog } from '../../../services/types/income';
import { Refund } from './Refund';
import { Withdraw } from './Withdraw';

type BalanceHistoryProps = ListRecord<SellerIncome> & {
  /** What scrolls away above the rows. */
  header?: ReactElement;
  /** The withdrawal that is unfolded; -1 for none. */
  activeIndex?: number;
  onPressWithdraw?: (index: number) => void;
  onPressCallCs?: (id: string) => void;
  onPressNavigateDetail?: (invoice: string) => void;
};

/** What came into the balance and what left it. */
export function BalanceHistory(props: BalanceHistoryProps) {
  const { header, activeIndex = -1, onPressWithdraw, onPressCallCs, onPressNavigateDetail } = props;
  const { data, isLoading, failure, isLoadingMore, hasMore, onEndReached, onRetry } = props;
  const styles = useStyles();
  return (
    <AppList
      {...{ data, failure, isLoadingMore, hasMore, onEndReached, onRetry }}
      empty={isLoading ? <Waiting /> : <EmptyList title="Belum Ada Riwayat" />}
      ListHeaderComponent={header}
      contentContainerStyle={styles.list}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          {asText(item.type).toLowerCase() === 'income' ? (
            <Refund
              amount={item.amount ?? 0}
              poNumber={item.purchase_order_number}
              updateAt={item.updatedAt}
              status={item.status}
              invNumber={item.invoice_number}
              orderType={item.order_type}
              onPressNavigateDetail={onPressNavigateDetail}
            />
          ) : (
            <Withdraw
              data={latestFirst(item.logs)}
              amount={item.amount ?? 0}
              bankAccount={item.bank_account}
              id={asText(item.disbursement_id)}
              updateAt={item.updatedAt}
              status={item.status}
              isShowDetail={index === activeIndex}
              onPress={() => onPressWithdraw?.(index)}
              onPressCallCS={onPressCallCs}
            />
          )}
        </View>
      )}
    />
  );
}

const latestFirst = (logs?: readonly SellerIncomeLog[] | null) =>
  logs
    ? [...logs].sort((a, b) => asText(b.createdAt).localeCompare(asText(a.createdAt)))
    : undefined;

function Waiting() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <ActivityIndicator color={styles.spinner.color} />
      <Text style={styles.none}>Belum Ada Riwayat</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  list: { paddingTop: 0, paddingHorizontal: 0 },
  row: { ...card, marginHorizontal: 16, padding: 12 },
  empty: { alignItems: 'center', gap: 12, padding: 24 },
  spinner: { color: c.secondary },
  none: { ...text.regular14, textAlign: 'center', color: c.textAshen },
}));
