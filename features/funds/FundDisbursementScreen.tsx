/*
 * Shows the orders in tabs by where their money is, with a search field above and a walkthrough
 * that goes from tab to tab. `useFundDisbursement` owns the state; the components here only draw
 * it and pass presses back. Until the summary has brought tabs, a page with the loading state, the
 * failure or the empty text stands in their place. There is one list record for all tabs, so only
 * the chosen tab may show its rows.
 */
import { View } from 'react-native';
import { LoadingCover } from '../../components/base/LoadingCover';
import { Header } from '../../components/headers/Header';
import { AppList } from '../../components/list/AppList';
import { EmptyList } from '../../components/list/EmptyList';
import { NoneFound } from '../../components/list/NoneFound';
import { WithoutRows } from '../../components/list/WithoutRows';
import { Page } from '../../components/page/Page';
import { InputTextSearch } from '../../components/search/InputTextSearch';
import { TabView } from '../../components/tabs/TabView';
import { TooltipWalkthrough } from '../../components/walkthrough/TooltipWalkthrough';
import type { ListRecord } from '../../core/state/listRecord';
import { makeStyles } from '../../foundation/theme';
import type { FundDisbursementOrder } from '../../services/types/income';
import { RenderItem } from './RenderItem';
import { TabLabel } from './TabLabel';
import { useFundDisbursement } from './useFundDisbursement';
import { walkthroughData } from './walkthroughData';

/** Which orders' money is in the balance, on its way to the bank, there, or stuck. */
export function FundDisbursement() {
  const styles = useStyles();
  const fund = useFundDisbursement();
  // A tab's `key` is compared with `index` and with `visibleWalkthrough`, so keys have to be the
  // tabs' positions. A negative `visibleWalkthrough` means that no step is open, and only then is
  // the chosen label lit.
  const { routes, index, summary, visibleWalkthrough, last } = fund;
  // The step shown is `key + 2`: with `last` at 3, the first tab is step 2 of 5 and the last one 5
  // of 5. In the waiting view, a summary that has neither succeeded nor failed counts as loading,
  // so the empty text can't flash up before the first request starts. In `renderPage`, WAITING is
  // spread after the list and so overrides its rows on the pages beside the chosen one; they would
  // otherwise show the chosen tab's orders.
  return (
    <Page scrolls={false} header={<Header title="Pencairan Dana" />}>
      <View style={styles.search}>
        <InputTextSearch
          placeholder="Cari nama pembeli, produk, vso, re..."
          value={fund.keyword}
          onChangeText={fund.onSearchChange}
          onClosePress={() => fund.onSearchChange('')}
        />
      </View>
      {routes.length > 0 ? (
        <TabView
          tabs={routes}
          index={index}
          onIndexChange={fund.onChangeIndex}
          pages="near"
          lineless
          frame={({ key }, area) => (
            <TooltipWalkthrough
              visible={visibleWalkthrough === key}
              placement="bottom"
              title={walkthroughData[key]?.title}
              description={walkthroughData[key]?.desc}
              // Beranda had the first one.
              currentStep={key + 2}
              maxStep={last + 2}
              end={key === last}
              onNext={() => fund.onNextWalkthrough(key)}
              onDone={fund.onDoneWalkthrough}
            >
              {area}
            </TooltipWalkthrough>
          )}
          renderLabel={(tab, isChosen) => (
            <TabLabel tab={tab} isChosen={isChosen} isLit={isChosen && visibleWalkthrough < 0} />
          )}
          renderPage={({ key }) => (
            <FundList
              {...fund.list}
              {...(key !== index && WAITING)}
              isSearching={fund.keyword !== ''}
              isOpening={fund.isOpening}
              onPressDetail={fund.onPressDetail}
              onPressButton={fund.onPressIncomeBalanceDetail}
            />
          )}
        />
      ) : (
        <View style={styles.waiting}>
          <WithoutRows
            isLoading={!summary.isSuccess && !summary.isError}
            failure={summary.isError ? summary.message : undefined}
            onRetry={fund.onRetry}
            empty={NO_ORDERS}
          />
        </View>
      )}
    </Page>
  );
}

/**
 * Used both when there are no tabs at all and when a tab has no orders.
 */
const NO_ORDERS = (
  <EmptyList
    title="Belum ada transaksi yang dicairkan"
    description="Tetap semangat jangan menyerah, rezeki tidak akan pergi."
  />
);

/** The page beside the one in view: its rows load when it is opened. */
const WAITING = { data: undefined, isLoading: true };

/**
 * The list record's own fields lie flat among the props, so the screen can spread `fund.list` and
 * override single fields after it.
 */
type FundListProps = ListRecord<FundDisbursementOrder> & {
  /**
   * Decides which empty text shows: nothing found for the keyword, or no orders at all.
   */
  isSearching: boolean;
  /** An order was pressed, and what shows its money now is being asked. */
  isOpening: boolean;
  onPressDetail: (order: FundDisbursementOrder) => void;
  /**
   * Takes no order: the button leads to the balance as a whole.
   */
  onPressButton: () => void;
};

function FundList(props: FundListProps) {
  // Splits off what AppList doesn't take; everything left over is the list record.
  const { isSearching, isOpening, onPressDetail, onPressButton, ...list } = props;
  // `onRefresh` is set after the spread, so one that comes with the record is switched off. An
  // order without an invoice number gets its position as key, which holds only as long as the
  // order of the rows does. The cover comes last in order to lie over the list, which stays
  // mounted and keeps its scroll position.
  return (
    <View style={{ flex: 1 }}>
      <AppList
        {...list}
        onRefresh={undefined}
        keyExtractor={({ invoice_number }, index) => invoice_number ?? String(index)}
        renderItem={({ item }) => (
          <RenderItem data={item} onPressDetail={onPressDetail} onPressButton={onPressButton} />
        )}
        empty={isSearching ? <NoneFound what="Pesanan" /> : NO_ORDERS}
      />
      {/* The list keeps its place below. */}
      {isOpening && <LoadingCover />}
    </View>
  );
}

/**
 * `flex: 1` on `waiting` gives the loading, failure or empty view the whole space under the search
 * field.
 */
const useStyles = makeStyles((c) => ({
  search: { padding: 16, paddingBottom: 8, backgroundColor: c.container },
  waiting: { flex: 1, padding: 16 },
}));
