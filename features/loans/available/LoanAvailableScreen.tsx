/*
 * Shows the orders open for financing in two tabs, with a keyword for each and a modal that
 * announces an approval. The tab's position gives the kind of financing, and that kind steers the
 * search header and the approval check. `LoanPage` fills each tab and calls back for every row, so
 * the cards and the ways onward from them, to the order's detail, the comparison and the
 * application, are decided here.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CardLoan } from '../../../components/loans/CardLoan';
import { ModalPOApproved } from '../../../components/loans/ModalPOApproved';
import { Page } from '../../../components/page/Page';
import { TabView } from '../../../components/tabs/TabView';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useAppSelector } from '../../../core/state/appState';
import { after } from '../../../foundation/wait';
import { VornaText } from '../../../kit';
import type { AvailableLoan, FinancingKind } from '../../../services/types/loan';
import { FINANCING_TABS } from '../financingTabs';
import { KindSearch } from '../parts/KindSearch';
import { PoNotice } from '../parts/PoNotice';
import { LoanPage } from './LoanPage';
import { useApproval } from './useApproval';
import { useAvailableLoads } from './useAvailableLoads';
import { useTabCounts } from './useGate';

/** The orders that can be financed, a list for each kind of financing. */
export function LoanAvailable({ route }: ScreenProps<'loan-available'>) {
  const [index, setIndex] = useWantedTab(route.params);
  // One keyword for each position, 0 for invoices and 1 for PO. Both are kept, so a search
  // outlives a change of tabs.
  const [keywords, setKeywords] = useState(['', '']);
  const isPoAllowed = useAvailableLoads();
  const hasPo = FEATURE_FLAG.PO_FINANCING && isPoAllowed;
  // Position 1 means PO only while the flag and the seller's access both allow it. Otherwise both
  // positions give 'invoice', and the header and the approval check stay with invoices even when
  // the second tab is in view.
  const kindAt = (at: number) => (hasPo && at === 1 ? 'po' : 'invoice');
  const kind = kindAt(index);
  const approval = useApproval(kind);
  const tabs = useTabCounts();
  return (
    <Page
      white
      scrolls={false}
      header={
        <KindSearch
          title="Pinjaman Tersedia"
          disableBorder
          index={kind === 'po' ? 1 : 0}
          keywords={keywords}
          onSearchChange={(at, keyword) =>
            setKeywords((all) => all.map((old, tab) => (tab === at ? keyword : old)))
          }
        />
      }
    >
      <TabView
        tabs={tabs}
        index={index}
        onIndexChange={setIndex}
        // A press asks about the tab that it leaves, a swipe about the one that it reaches.
        onPress={() => approval.check(kind)}
        onSwipe={(next) => approval.check(kindAt(next))}
        renderPage={({ key, title }) =>
          key === 'po_financing' && !FEATURE_FLAG.PO_FINANCING ? (
            <PoNotice title="Layanan Ini Sedang Dalam Pemeliharaan">
              Layanan Pinjaman Purchase Order saat ini tidak tersedia karena kami sedang memperbaiki
              sistem untuk pengalaman yang lebih baik. Untuk tetap mendapatkan pendanaan, Anda dapat
              mengajukannya melalui layanan{' '}
              <VornaText variant="CaptionLargeBold">Pinjaman Invoice Financing</VornaText>.
            </PoNotice>
          ) : (
            <LoanPage
              tabRoute={{ key, title }}
              keyword={keywords[key === 'po_financing' ? 1 : 0] ?? ''}
              renderList={(order, at, tab) => <Order order={order} index={at} tab={tab} />}
            />
          )
        }
      />
      <ModalPOApproved
        visible={approval.raised !== undefined}
        page={FINANCING_TABS[approval.raised === 'po' ? 1 : 0].title}
        isLoading={approval.isBusy}
        onPress={approval.confirm}
      />
    </Page>
  );
}

type OrderProps = { order: AvailableLoan; index: number; tab: FinancingKind };

function Order({ order, index, tab }: OrderProps) {
  const nav = useNav();
  // The margin belongs to the row and not to the list, whose own gap is 0, because it depends on
  // the row's place.
  const marginBottom = useSpaceCard(index, tab);
  const { invoice_number } = order;
  return (
    <View style={{ marginBottom }}>
      <CardLoan
        data={order}
        pageType={tab}
        onPress={() => nav.navigate('detailTransaction', { transaction_id: invoice_number })}
        onComparePress={() => nav.navigate('loan-compare', { order })}
        onShowListPress={() => nav.navigate('loanApply', { pageType: tab, order })}
      />
    </View>
  );
}

/** The room under a card: the last one of all is free of what lies over the list. */
function useSpaceCard(index: number, tab: FinancingKind) {
  return useAppSelector(({ loanAvailable }) => {
    const { data, totalPages } = loanAvailable[tab === 'po_financing' ? 'listPo' : 'listInvoice'];
    // Compared with a row's place, `totalPages` serves here as the number of all orders. With 25
    // in all and 10 loaded, the row at index 9 gets 24 and the others 16; once all are loaded,
    // index 24 gets 180. This test comes first because the last of all is also the last loaded and
    // would otherwise get 24.
    if (index + 1 === totalPages) return 180;
    return index + 1 === data.length ? 24 : 16;
  });
}

/** The page with its title is there before it turns. */
const PAUSE = 1000;

/** The tab in view. Links and push messages may ask for the second one, as a number or a text. */
function useWantedTab(params: { activeTab?: number | string } | undefined) {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    // Turning the value into text lets both 1 and '1' through. Missing params become 'undefined',
    // which leaves the first tab in view.
    if (String(params?.activeTab) !== '1') return undefined;
    // What `after` returns becomes the effect's cleanup, so it runs when other params arrive or
    // the screen goes away. A new params object starts the wait again, even if it asks for the
    // same tab.
    return after(PAUSE, () => setIndex(1));
  }, [params]);
  return [index, setIndex] as const;
}
