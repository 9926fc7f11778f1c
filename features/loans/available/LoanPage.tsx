/*
 * Shows one tab of financing: a strip with a badge and, below it, what the seller's gate calls
 * for. `useGate` tells which step is still open, and only 'orders' brings up the list; the other
 * gates show a notice in its place. `useLoanPage` supplies the rows, the filters and one refresh,
 * which the access request, the failure, the list and the PO button share. How a row looks is left
 * to the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LoadingCover } from '../../../components/base/LoadingCover';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { NoneFound } from '../../../components/list/NoneFound';
import { BadgeFinance } from '../../../components/loans/BadgeFinance';
import { HeaderLoanAvailable } from '../../../components/loans/HeaderLoanAvailable';
import { selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { recordKey } from '../../../core/state/joinRows';
import { ImageMyLoanEmpty } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';
import { dismissMode } from '../../../platform/input/keyboard';
import type { AvailableLoan, FinancingKind } from '../../../services/types/loan';
import { RefreshButton } from '../parts/RefreshButton';
import { IncompleteDocument, InreviewDocument, RequestPoFinancing } from './notices';
import { useGate } from './useGate';
import { useLoanPage } from './useLoanPage';

type LoanPageProps = {
  tabRoute: { key: FinancingKind; title: string };
  /** What the seller searches this kind for. */
  keyword: string;
  /**
   * Gets the row's place, counted from 0, and the kind, from which the caller can work out the
   * room under the last row.
   */
  renderList: (order: AvailableLoan, index: number, tab: FinancingKind) => ReactNode;
};

/** The orders that are open for one kind of financing, once the seller may use it. */
export function LoanPage({ tabRoute, keyword, renderList }: LoanPageProps) {
  const { key, title } = tabRoute;
  const styles = useStyles();
  const user = useAppSelector(selectUser);
  const page = useLoanPage(key, keyword);
  const { gate, isLoading, isError, message, count = 0 } = useGate(key);
  // `isFiltered` matters for the header when a filter matches nothing: with a count of 0 and no
  // rows it alone keeps the filters in view, so that the seller can undo them.
  const { rows, isFiltered, onRefresh } = page;
  // Also where the orders couldn't be counted.
  const hasFilters = count > 0 || isFiltered || Boolean(rows.data?.length);
  // A known gate outranks loading and failure, which show only while `gate` is undefined. A later
  // load or error therefore doesn't replace a page that is already there.
  return (
    <View style={styles.page}>
      <View style={[styles.strip, gate === 'orders' && hasFilters && styles.white]}>
        <BadgeFinance type={key} />
      </View>
      <View style={styles.page}>
        {gate === 'access' && <RequestPoFinancing data={user} reload={onRefresh} />}
        {gate === 'accessInReview' && <InreviewDocument isRequestAccess />}
        {gate === 'documents' && <IncompleteDocument page={title} />}
        {gate === 'documentsInReview' && <InreviewDocument />}
        {gate === 'orders' && <Orders {...page} {...{ tabRoute, renderList, hasFilters }} />}
        {gate === undefined && isError && <LoadFailure message={message} onRetry={onRefresh} />}
        {isLoading && gate === undefined && <LoadingCover />}
      </View>
    </View>
  );
}

/**
 * Built from the hook's return type because the whole result is spread into `Orders`: a field
 * added in `useLoanPage` arrives without a change here.
 */
type OrdersProps = ReturnType<typeof useLoanPage> &
  Pick<LoanPageProps, 'tabRoute' | 'renderList'> & { hasFilters: boolean };

function Orders(props: OrdersProps) {
  const { tabRoute, renderList, hasFilters, rows, filters, isFiltered, change, onRefresh } = props;
  const { key, title } = tabRoute;
  const styles = useStyles();
  // Read for both kinds, since a hook can't be called conditionally, but only the PO tab has the
  // button that it reveals.
  const hasNews = useAppSelector(({ loanAvailable }) => loanAvailable.isStatusChanged);
  // The header stands outside the loading switch, so it stays in place while a changed filter
  // loads new rows. An empty result is told in two ways: `NoneFound` when filters are set, and
  // `NoOrders` when there was nothing to narrow down.
  return (
    <>
      {hasFilters && (
        <HeaderLoanAvailable
          tab={key}
          {...filters}
          onSortChange={(sort) => change({ sort })}
          onStatusChange={(status) => change({ status })}
          onBuyersChange={(buyers) => change({ buyers })}
          onShariaLoanChange={(isShariaLoan) => change({ isShariaLoan })}
        />
      )}
      {rows.isLoading ? (
        <View style={styles.page}>
          <LoadingCover />
        </View>
      ) : (
        <AppList
          {...rows}
          onRefresh={onRefresh}
          keyExtractor={recordKey}
          onEndReachedThreshold={0.5}
          showsVerticalScrollIndicator={false}
          keyboardDismissMode={dismissMode}
          contentContainerStyle={styles.rows}
          empty={isFiltered ? <NoneFound /> : <NoOrders title={title} />}
          renderItem={({ item, index }) => renderList(item, index, key)}
        />
      )}
      {key === 'po_financing' && <RefreshButton isVisible={hasNews} onPress={onRefresh} />}
    </>
  );
}

function NoOrders({ title }: { title: string }) {
  return (
    <EmptyList
      picture={ImageMyLoanEmpty}
      title={`Belum ada transaksi yang memenuhi untuk\npengajuan ${title}`}
    />
  );
}

/**
 * `white` follows `strip` in the style list, so its background wins over the card colour. It
 * applies only where the filter header comes right below the strip.
 */
const useStyles = makeStyles((c) => ({
  page: { flex: 1 },
  strip: { padding: 16, paddingBottom: 0, backgroundColor: c.card },
  white: { backgroundColor: c.container },
  // The cards bring the room between them.
  rows: { gap: 0, paddingBottom: 0 },
}));
