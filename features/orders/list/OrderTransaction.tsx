/*
 * Shows one tab's orders as cards under a row of status chips, with the filter and a delivery
 * notice as modals. The chosen chip is kept in the store under the tab's type, and useOrders makes
 * the list's props from it together with the keyword and the lists shared by the tabs. Cards start
 * their actions through flows. The parent's reload is handed to the cards and to the detail
 * screen, so a change made in either place reaches both the lists and the counts.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { BadgeJasa } from '../../../components/badges/BadgeJasa';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { NoneFound } from '../../../components/list/NoneFound';
import { SkeletonCardTransaction } from '../../../components/list/SkeletonCardTransaction';
import { ModalShipmentInformation } from '../../../components/orders/ModalShipmentInformation';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useUserFlagging } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import { after } from '../../../foundation/wait';
import type { TransactionOrder } from '../../../services/types/order';
import { getTransactionSummary, setSelectedStatus } from '../actions';
import type { OrderFlows } from '../useOrderFlows';
import { Filter } from './Filter';
import { setAnalyticsLogByStatus } from './analytics';
import { OrderCard } from './card/OrderCard';
import { useCardTour } from './card/TourStep';
import { ModalFilter } from './filter/ModalFilter';
import { orderKey, useOrders, type OrderListKey, type OrderListProps } from './useOrders';

/**
 * Leaves out status, which the component reads from the store by itself. flows is a function, so a
 * card can ask for the flows at the moment of a press.
 */
type OrderTransactionProps = Omit<OrderListProps, 'status'> & {
  flows: () => OrderFlows;
  /** Loads the open list and the counts. */
  reload: () => void;
};

/** The orders of one summary tab. */
export function OrderTransaction(props: OrderTransactionProps) {
  const { type, isOpen, keyword, lists, flows, reload } = props;
  const nav = useNav();
  const dispatch = useAppDispatch();
  const styles = useStyles();
  // Without a seller in the state this is true.
  const isNonPkp = useAppSelector((state) => !selectSeller(state)?.pkp_status);
  // A tab with no entry, or with null after a choice was taken back, counts as 0, which means all
  // its orders.
  const status = useAppSelector(
    ({ transaction }) => transaction.selectedStatus.status_id[type] ?? 0,
  );
  const hasFilter = useAppSelector((state) => state.transaction.filterSelected);
  const { list, isSelfShipment } = useOrders({ type, status, isOpen, keyword, lists });
  const statusNotice = useStatusNotice({ type, status }, isSelfShipment);
  const tour = useCardTour({ type, status }, isOpen);
  const [isFiltering, setFiltering] = useState(false);

  const choose = (pressed: number) => {
    // Pressing the chosen chip takes the choice back: with 8 chosen, a press on 8 sends null and a
    // press on 5 sends 5.
    const value = pressed === status ? null : pressed;
    dispatch(setSelectedStatus('status_id', { key: type, value }));
  };
  const open = (order: TransactionOrder) => {
    nav.navigate('detailTransaction', { transaction_id: order.invoice_number, callback: reload });
    setAnalyticsLogByStatus(order.status_id);
    analyticsLog('detail_transaksi');
  };
  // Given to AppList after the spread of list, so it replaces list.onRefresh and has to call it
  // itself. The summary is loaded too because the chips take their counts from there.
  const refresh = () => {
    void dispatch(getTransactionSummary());
    list.onRefresh();
  };
  return (
    <View style={styles.page}>
      <Filter type={type} status={status} onChoose={choose} onFilter={() => setFiltering(true)} />
      <AppList
        {...list}
        onRefresh={refresh}
        testID={`orders-${type}`}
        keyExtractor={(order, index) => String(orderKey(order) ?? index)}
        renderItem={({ item, index }) => (
          <OrderCard
            order={item}
            tour={index === 0 ? tour : undefined}
            flows={flows}
            isNonPkp={isNonPkp}
            onOpen={open}
            onReload={reload}
          />
        )}
        ListHeaderComponent={<BadgeJasa />}
        contentContainerStyle={styles.cards}
        initialNumToRender={5}
        skeleton={<SkeletonCardTransaction />}
        empty={
          hasFilter || keyword || status > 0 ? (
            <NoneFound what="Pesanan" />
          ) : (
            <EmptyList
              picture={{ uri: IMAGE_OSS.EmptyTransaction }}
              title="Saat ini Anda belum memiliki pesanan."
              description={'Tetap semangat, jangan menyerah, \nrezeki tidak akan pergi.'}
            />
          )
        }
      />
      <ModalFilter visible={isFiltering} onClose={() => setFiltering(false)} />
      <ModalShipmentInformation {...statusNotice} />
    </View>
  );
}

const AFTER_CHIP = 350;
const ORDER_STATUS = 1;
const READY = 3;

/** Explains the steps of a delivery by own courier, once for each list, as `ModalShipmentInformation`. */
function useStatusNotice({ type, status }: OrderListKey, isSelfShipment: boolean) {
  const { checkFlag } = useUserFlagging();
  // Undefined means not shown yet, true is open and false is closed. isDue asks for undefined, so
  // once closed the notice stays away while this component is mounted.
  const [shown, setShown] = useState<boolean>();
  // Type 1 with chip 3 is due if the seller ships by own courier and the flag is not set; type 1
  // with chip 5 is not.
  const isDue =
    shown === undefined &&
    type === ORDER_STATUS &&
    status === READY &&
    isSelfShipment &&
    !checkFlag('s_dlvr_stat_info');
  // What after returns becomes the effect's cleanup, which runs when isDue changes, for example
  // because another chip is chosen during the pause.
  useEffect(() => (isDue ? after(AFTER_CHIP, () => setShown(true)) : undefined), [isDue]);
  // shown is just the request to appear; the prompt queue answers whether the notice is visible
  // now.
  return { visible: usePromptQueue(shown === true), onClose: () => setShown(false) };
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.card },
  // What floats above the tabs hides no button of the last card.
  cards: { gap: 16, paddingTop: 4, paddingBottom: 58 },
}));
