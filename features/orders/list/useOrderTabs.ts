import { useEffect, useEffectEvent, useState } from 'react';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import type { TabParams } from '../../../core/navigation/params';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { TransactionSummaryTab } from '../../../services/types/order';
import { useFundAccess } from '../../dashboard/actions';
import { resetSelectedStatus, setSelectedStatus } from '../actions';

type Params = TabParams['Transaksi'];

const asTab = ({ type_id = 0, name = '', count, children = [] }: TransactionSummaryTab) => ({
  /** The type of its orders; '' for all. */
  key: type_id,
  title: name,
  count: type_id !== '' && count ? count : undefined,
  // The list of all orders shows none.
  chips: type_id === '' ? [] : children.map(({ status_id }) => status_id),
});

const TURNED = [
  undefined,
  'list_transaksi_tab_status_pesanan',
  'seller_list_transaksi_tagihan',
  'seller_list_transaksi_pembayaran',
  'seller_list_transaksi_perubahan',
];

/** The tabs of the order summary, and which of them shows. */
export function useOrderTabs(params: Params) {
  const dispatch = useAppDispatch();
  const summary = useAppSelector((state) => state.transaction.summary.data);
  // Who has an income balance finds the finished orders there.
  const hidesFinished = useFundAccess() && FEATURE_FLAG.FUND_DISBURSEMENT;
  const tabs = summary
    .filter(({ name }) => !hidesFinished || name !== 'Selesai')
    .map((tab) => asTab(tab));
  const isKnown = tabs.length > 0;
  const [index, setIndex] = useState(0);

  const [followed, setFollowed] = useState<Params>();
  if (isKnown && followed !== params) {
    setFollowed(params);
    const { tab } = askedBy(params);
    // What a push message hands over may name a tab that doesn't exist.
    const at = tabs.findIndex(({ key }) => tab !== undefined && Number(key) === Number(tab));
    if (at >= 0) setIndex(at);
  }

  const open = tabs[Math.min(index, tabs.length - 1)];
  const chooseChip = (at: typeof open, status: number | undefined) => {
    const value = Number(status);
    if (at?.chips.includes(value)) {
      dispatch(setSelectedStatus('status_id', { key: at.key, value }));
    }
  };
  const follow = useEffectEvent((asked: Params) => {
    const wanted = askedBy(asked);
    const isThere = wanted.tab === undefined || Number(open?.key) === Number(wanted.tab);
    if (isThere) chooseChip(open, wanted.chip);
  });
  useEffect(() => {
    if (isKnown) follow(params);
  }, [params, isKnown]);

  const key = open?.key;
  useEffect(() => {
    if (key !== undefined) dispatch(setSelectedStatus('type_id', key));
  }, [dispatch, key]);
  useEffect(() => () => void dispatch(resetSelectedStatus()), [dispatch]);

  return {
    tabs,
    index,
    open: key,
    /** Opens a tab and chooses one of its chips. */
    goTo(next: number, status: number) {
      setIndex(next);
      chooseChip(tabs[next], status);
    },
    /** The seller changes the tab. */
    changeTab(next: number) {
      if (TURNED[next]) analyticsLog(TURNED[next]);
      setIndex(next);
    },
  };
}

/** The tab and chip that the seller is led to, by a notice or a push message. */
function askedBy(params: Params) {
  const { transType, subMenu, type, _statusID = subMenu } = params ?? {};
  return { tab: transType && subMenu ? transType : (type ?? undefined), chip: _statusID };
}
