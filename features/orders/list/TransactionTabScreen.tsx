/*
 * Builds the orders tab from the summary: a header with the search, a page for each tab, the bulk
 * action, and the sheets and notices around them. One lists object, made here, is shared by the
 * pages and told which tab is open. Changes from the flows, from other parts of the app and from a
 * doubtful state all end in reload, which renews the lists and the summary together. The loads
 * that the tab needs besides the orders are started by useTabLoads.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { orderChanges } from '../../../components/orders/orderChanges';
import { Page } from '../../../components/page/Page';
import { PromptQueue } from '../../../components/presenter/promptQueue';
import { TabView } from '../../../components/tabs/TabView';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import type { TabParams } from '../../../core/navigation/params';
import { useOnNews, useOnOpen } from '../../../core/navigation/useOnFocus';
import { setInfoUserData } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import { getTNCStatus } from '../../../core/session/terms';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useLatest } from '../../../core/state/useLatest';
import { useOnDoubt } from '../../../core/state/useOnDoubt';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import type { TransactionOrder } from '../../../services/types/order';
import { getSelfShipment, getShipment } from '../../shipping/actions';
import { getSertel } from '../../tax/actions';
import { OrderFlowSheets } from '../OrderFlowSheets';
import { getTransactionSummary } from '../actions';
import { BulkActionTransaction } from '../bulk/menu/BulkActionTransaction';
import { useOrderFlows } from '../useOrderFlows';
import { OrderTransaction } from './OrderTransaction';
import { HeaderTransactionList } from './header/HeaderTransactionList';
import { TabNotices } from './notices/TabNotices';
import { openLists } from './openLists';
import { useOrderTabs } from './useOrderTabs';

/** Where the summary has the orders that are paid. */
const PAID = { tab: 3, chip: 2 };

/** The seller's orders, a list for each tab of their summary. */
export function TransactionTab({ route }: { route: RouteProp<TabParams, 'Transaksi'> }) {
  const dispatch = useAppDispatch();
  const summary = useAppSelector((state) => state.transaction.summary);
  const [keyword, setKeyword] = useState('');
  // openLists is passed, not called, so React runs it for the first render alone and the pages
  // keep sharing the same object.
  const [lists] = useState(openLists);
  const { tabs, index, open, goTo, changeTab } = useOrderTabs(route.params);
  useTabLoads();
  // open can be undefined, and then there is no list to show yet.
  useEffect(() => {
    if (open !== undefined) lists.show(open);
  }, [lists, open]);

  const loadSummary = () => void dispatch(getTransactionSummary());
  // Both steps are needed: the lists hold the orders, the summary holds the tabs and their counts.
  // The changed order matters to the lists alone.
  const reload = (changed?: TransactionOrder) => {
    lists.reload(changed);
    loadSummary();
  };
  // Lets the subscription below, made once on mount, call the reload of the latest render without
  // subscribing again.
  const reloadLists = useEffectEvent(reload);
  // The result of add serves as the cleanup on unmount. The inner function passes nothing on, so
  // the lists are reloaded without a changed order.
  useEffect(() => orderChanges.add(() => reloadLists()), []);
  useOnDoubt(() => reload());
  const flows = useOrderFlows({ name: 'list', reload });
  // The pages get this function and call it when they need the flows, while the sheets below take
  // flows directly and follow each render.
  const latestFlows = useLatest(flows);
  // PromptQueue stands around the page as well as the sheets and notices, so that the delivery
  // notice inside a page waits in the same queue.
  return (
    <PromptQueue>
      <Page scrolls={false}>
        <WrapperLoadList state={summary} onErrorPress={loadSummary}>
          <HeaderTransactionList onSearchChange={setKeyword} />
          {tabs.length > 0 && (
            <TabView
              tabs={tabs}
              index={index}
              onIndexChange={changeTab}
              pages="near"
              renderPage={({ key }) => (
                <OrderTransaction
                  type={key}
                  isOpen={key === open}
                  keyword={keyword}
                  lists={lists}
                  flows={latestFlows}
                  reload={reload}
                />
              )}
            />
          )}
          {FEATURE_FLAG.BULK_ACCEPT_ORDER && <BulkActionTransaction onReload={reload} />}
        </WrapperLoadList>
      </Page>
      <OrderFlowSheets flows={flows} />
      <TabNotices open={open} payout={flows.payout} onDetail={() => goTo(PAID.tab, PAID.chip)} />
    </PromptQueue>
  );
}

/** What the tab needs beside the orders, and what it shares with the rest of the app. */
function useTabLoads() {
  const dispatch = useAppDispatch();
  const sellerStatus = useAppSelector((state) => selectSeller(state)?.status);

  const hasCouriers = useAppSelector(({ shipment }) => shipment.courier.length > 0);
  // Sends five requests, or four when the couriers are kept. None waits for another.
  const load = (keepsCouriers: boolean) => {
    void dispatch(getTransactionSummary());
    void dispatch(getSelfShipment());
    if (!keepsCouriers) void dispatch(getShipment());
    void dispatch(getTNCStatus());
    void dispatch(getSertel());
  };
  // Opening the tab loads the couriers even if some are there already; news keeps those that the
  // state has.
  useOnOpen(() => load(false));
  // A load empties them first: after a failure the filter and "Aksi Sekaligus" would offer none.
  useOnNews(() => load(hasCouriers));

  // Both flags are written at each change of status, so a move from REJECTED to IN_REVIEW clears
  // one while it sets the other. A status that is neither clears both.
  useEffect(() => {
    dispatch(setInfoUserData('hasProcessDocument', sellerStatus === SELLER_STATUS.IN_REVIEW));
    dispatch(setInfoUserData('hasRejectedDocument', sellerStatus === SELLER_STATUS.REJECTED));
  }, [dispatch, sellerStatus]);
}
