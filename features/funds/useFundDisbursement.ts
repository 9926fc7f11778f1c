/*
 * Keeps the state behind the disbursement screen. The summary supplies the tabs, while one paged
 * list shows either the orders of the chosen tab or the matches of a word. Changing the tab or the
 * word replaces `search`, which the list takes as its query. Visiting the balance marks the data
 * as possibly outdated, and the next return loads summary and list again.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useOnArrival, useOnReturn } from '../../core/navigation/useOnFocus';
import { tellFailure } from '../../core/state/makeSure';
import { lacksSuccess } from '../../core/state/refusals';
import { useGetService } from '../../core/state/useGetService';
import { useList } from '../../core/state/useList';
import { showSnackbar } from '../../foundation/notices';
import { DISBURSEMENT } from '../../services/disbursement';
import type { FundDisbursementOrder } from '../../services/types/income';
import { useFundWalkthrough } from './useFundWalkthrough';

/** The money is in the income balance and can be withdrawn. */
export const IN_BALANCE = 61;

type Query = { limit?: number; order_status?: number; keyword?: string };

/**
 * Without a status the field stays undefined and `queryText` drops it.
 */
const ofStatus = (order_status?: number): Query => ({ limit: 10, order_status });

/**
 * Leaves out empty values, including 0 and '', and encodes the rest. `{ page: 1, limit: 10,
 * order_status: 61 }` gives `?page=1&limit=10&order_status=61`, and the word `a & b` is sent as
 * `a%20%26%20b`. Names are not encoded, so they must be plain.
 */
function queryText(query: object): string {
  const parts = Object.entries(query).filter(([, value]) => Boolean(value));
  return `?${parts.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&')}`;
}

/** The seller's orders by what has become of their money. */
export function useFundDisbursement() {
  const [index, setIndex] = useState(0);
  const [keyword, setKeyword] = useState('');
  // The count makes it another search, also when the seller asks for the same again.
  const [search, setSearch] = useState({ query: ofStatus(IN_BALANCE), count: 0 });
  // Uses the updater form, so that two searches in a row each raise the count.
  const find = (query: Query) => setSearch(({ count }) => ({ query, count: count + 1 }));
  const list = useList({
    query: search,
    load: ({ page, query }) => DISBURSEMENT.getListFundDisbursement(queryText({ page, ...query })),
    rows: ({ funds_disbursement_order_list }) => funds_disbursement_order_list,
    refused: lacksSuccess,
    idOf: ({ invoice_number }) => invoice_number,
  });

  const summary = useGetService(DISBURSEMENT.getDisbursmentOrderSummary);
  const loadSummary = () => void summary.load();
  useOnArrival(loadSummary);
  // There are no tabs until a summary has come. A status without a name or count still gets a tab,
  // with an empty title and 0, so positions keep matching the summary.
  const routes = (summary.state.data.summary ?? []).map(({ status, count }, key) => ({
    key,
    title: status?.name ?? '',
    count: Number(count ?? 0),
    orderStatus: status?.id,
  }));

  const showTab = (tab: number) => find(ofStatus(routes[tab]?.orderStatus));
  // `next` is passed on directly because `index` keeps its old value until the next render.
  const onChangeIndex = (next: number) => {
    setIndex(next);
    setKeyword('');
    showTab(next);
  };
  // The walkthrough gets the bare `setIndex`, so its steps turn the tabs without searching. The
  // search follows when it is done.
  const walkthrough = useFundWalkthrough(routes.length, setIndex);
  const ways = useWaysOut(() => {
    loadSummary();
    list.reload();
  });
  return {
    list,
    index,
    routes,
    summary: summary.state,
    onRetry() {
      loadSummary();
      // The summary is loaded again in either case, the list only if it had failed; orders that
      // did arrive stay as they are.
      if (list.failure !== undefined) list.onRetry();
    },
    onChangeIndex,
    keyword,
    /** Among the orders of every tab; without a word the chosen one shows its own again. */
    onSearchChange(text: string) {
      setKeyword(text);
      if (text) find({ keyword: text });
      else showTab(index);
    },
    ...ways,
    ...walkthrough,
    // Must stand after the spread of `walkthrough`, whose method of the same name it replaces. It
    // calls that one first, then goes back to the first tab and loads its orders.
    onDoneWalkthrough() {
      walkthrough.onDoneWalkthrough();
      onChangeIndex(0);
    },
  };
}

/** To an order, and to the balance, where a withdrawal changes what shows here. */
function useWaysOut(reload: () => void) {
  const nav = useNav();
  const screen = useNavigation();
  // Set when the balance is opened and cleared on return, so coming back from an order alone
  // reloads nothing. A ref is enough, as nothing drawn depends on it.
  const mayHaveWithdrawn = useRef(false);
  const { state, load } = useGetService(DISBURSEMENT.getDisbursmentStatusTrx);
  useOnReturn(() => {
    if (mayHaveWithdrawn.current) reload();
    mayHaveWithdrawn.current = false;
  });
  async function open({ invoice_number }: FundDisbursementOrder) {
    if (!invoice_number) return;
    const found = await load(invoice_number);
    if (!found.ok) return tellFailure(found, (text) => showSnackbar({ text }));
    const { invoice_number: transaction_id, order_shipment_status } =
      found.reply.data?.purchase_order ?? {};
    // The seller may have left while the order was loading; opening it then would pull them away
    // from where they are now.
    if (!transaction_id || !screen.isFocused()) return;
    nav.navigate('detailTransaction', {
      transaction_id,
      statusFundDisburs: order_shipment_status,
    });
  }
  return {
    isOpening: state.isLoading,
    onPressDetail: (order: FundDisbursementOrder) => void open(order),
    onPressIncomeBalanceDetail() {
      mayHaveWithdrawn.current = true;
      nav.navigate('income-balance-detail');
    },
  };
}
