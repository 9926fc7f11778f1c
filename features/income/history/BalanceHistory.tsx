/*
 * Lists the movements of the seller's balance, each drawn as a Refund for incoming money or a
 * Withdraw for a withdrawal. Paging, failure and retry are passed on to AppList, and the parent
 * decides which withdrawal is unfolded and where a press leads. The header scrolls with the rows
 * because it is part of the list.
 */
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Spinner } from '../../../components/base/Spinner';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { NoneFound } from '../../../components/list/NoneFound';
import { recordKey } from '../../../core/state/joinRows';
import type { ListRecord } from '../../../core/state/listRecord';
import { formatDate } from '../../../foundation/dates';
import { setCurrency } from '../../../foundation/money';
import { asText } from '../../../foundation/text';
import { makeStyles, row } from '../../../foundation/theme';
import type { SellerIncome, SellerIncomeLog } from '../../../services/types/income';
import { StatusBadge } from './StatusBadge';
import { Withdraw } from './Withdraw';

type BalanceHistoryProps = ListRecord<SellerIncome> & {
  isFiltered?: boolean;
  /** What scrolls away above the rows. */
  header?: ReactElement;
  /** The withdrawal that is unfolded; -1 for none. */
  activeIndex?: number;
  /**
   * The index is a position in data, not an id, so after the rows change the parent's activeIndex
   * may point at a different one.
   */
  onPressWithdraw?: (index: number) => void;
  onPressCallCs?: (id: string) => void;
  onPressNavigateDetail?: (invoice: string) => void;
};

/** What came into the balance and what left it. */
export function BalanceHistory(props: BalanceHistoryProps) {
  // The default of -1 equals no row's index, so nothing is unfolded.
  const { header, activeIndex = -1, onPressWithdraw, onPressCallCs, onPressNavigateDetail } = props;
  // For an empty list, loading is asked first: otherwise the notice that nothing was found would
  // show before the answer came. After that, a filter that matches nothing is told apart from a
  // seller without any history.
  const { data, isFiltered, isLoading, failure, isLoadingMore, hasMore, onEndReached, onRetry } =
    props;
  const styles = useStyles();
  // The type is compared in lower case, so "Income" and "INCOME" both give a Refund; other values
  // fall to Withdraw.
  return (
    <AppList
      {...{ data, failure, isLoadingMore, hasMore, onEndReached, onRetry }}
      empty={
        isLoading ? (
          <Spinner style={styles.waiting} />
        ) : isFiltered ? (
          <NoneFound what="Riwayat" />
        ) : (
          NO_HISTORY
        )
      }
      testID="income"
      keyExtractor={recordKey}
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

/**
 * Made once and reused, as it depends on no props. It may stand below its use because the
 * component runs only after the module has loaded.
 */
const NO_HISTORY = <EmptyList title="Belum Ada Riwayat" />;

/**
 * Sorts a copy, since sort works in place and would reorder the record held by the list. The times
 * are compared as text, which follows time only while they share one format: "2024-03-02" comes
 * before "2024-03-01" here. Missing logs stay undefined, while an empty list stays empty.
 */
const latestFirst = (logs?: readonly SellerIncomeLog[] | null) =>
  logs
    ? [...logs].sort((a, b) => asText(b.createdAt).localeCompare(asText(a.createdAt)))
    : undefined;

type RefundProps = {
  amount?: number;
  poNumber?: string;
  updateAt?: string;
  status?: string;
  invNumber?: string;
  /** "termin": the order has no page of its own. */
  orderType?: string;
  onPressNavigateDetail?: (invoice: string) => void;
};

/** Money that came into the balance. */
function Refund(props: RefundProps) {
  const { amount = 0, poNumber, updateAt, status, invNumber, orderType } = props;
  const styles = useStyles();
  // The order number is a link only if there is an invoice to open it by. An order of type
  // "termin" stays plain text even with an invoice number, and a row without a purchase order
  // number can still be a link, shown as "-".
  const opensOrder = orderType !== 'termin' && Boolean(invNumber);
  return (
    <View style={styles.refund}>
      <View style={styles.texts}>
        <Text style={styles.title}>Saldo Masuk</Text>
        <Text style={styles.amount}>{`+Rp${setCurrency(amount)}`}</Text>
        <Press
          isSmall
          role="link"
          disabled={!opensOrder}
          onPress={() => props.onPressNavigateDetail?.(invNumber ?? '')}
          style={styles.order}
        >
          <Text style={[styles.text, opensOrder && styles.link]}>{poNumber || '-'}</Text>
        </Press>
        <Text style={styles.text}>{formatDate(updateAt, 'Do MMMM YYYY, hh:mm:ss A') || '-'}</Text>
      </View>
      <View style={styles.status}>
        <StatusBadge status={status} />
      </View>
    </View>
  );
}

/**
 * The list has no side padding, so the header can span the full width and the rows set their own
 * margin of 16. In a refund the texts and the badge share the width 2 to 0.8: of 288, less the gap
 * of 8, they get 200 and 80.
 */
const useStyles = makeStyles((c, text, card) => ({
  list: { paddingTop: 0, paddingHorizontal: 0 },
  row: { ...card, marginHorizontal: 16, padding: 12 },
  waiting: { padding: 24 },
  refund: { ...row, gap: 8 },
  texts: { flex: 2, gap: 4 },
  status: { flex: 0.8, alignItems: 'center' },
  title: text.bold14,
  amount: { ...text.semiBold14, color: c.success },
  order: { alignSelf: 'flex-start' },
  text: { ...text.regular12, color: c.textAshen },
  link: { color: c.secondary },
}));
