/*
 * Loads the orders of one summary tab and holds back new search criteria while that tab is out of
 * sight. The keyword, the stored filter choices and the status pass through useWhileOpen, whose
 * result feeds the query of useList and the search log. Each list also registers its reload under
 * its type in the shared OpenLists, so that code outside the hook can trigger it. Answers have two
 * side results: whether the seller ships by himself, which the hook returns, and a session flag
 * once a postpaid order turns up.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { setInfoUserData } from '../../../core/session/profile';
import { getTNCStatus } from '../../../core/session/terms';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { lacksSuccess } from '../../../core/state/refusals';
import { useList } from '../../../core/state/useList';
import { TRANSACTION } from '../../../services/transaction';
import type { TransactionOrder } from '../../../services/types/order';
import { logOrderQuery, paramsOf } from './analytics';
import type { OpenLists } from './openLists';

export type OrderListKey = {
  /** The summary tab's type; '' for all orders. */
  type: number | '';
  /** The chosen status chip; 0 for none. */
  status: number;
};

export type OrderListProps = OrderListKey & {
  isOpen: boolean;
  keyword: string;
  lists: OpenLists;
};

/**
 * The invoice number steps in only when transaction_id is null or undefined; an empty string or 0
 * would be kept as the key.
 */
export const orderKey = ({ transaction_id, invoice_number }: TransactionOrder) =>
  transaction_id ?? invoice_number;

/** The orders of one summary tab. */
export function useOrders({ type, status, isOpen, keyword, lists }: OrderListProps) {
  const dispatch = useAppDispatch();
  const choices = useAppSelector((state) => state.transaction.filterModal);
  const search = useWhileOpen(isOpen, { keyword, choices, status });

  const [isSelfShipment, setSelfShipment] = useState(false);
  const list = useList({
    load: TRANSACTION.getTransactionList,
    onLoad: () => {
      logOrderQuery(search.keyword, search.choices);
      void dispatch(getTNCStatus());
    },
    query: {
      ...(search.keyword && { keyword: search.keyword }),
      ...(type !== '' && { type }),
      ...(search.status > 0 && { status: search.status }),
      ...paramsOf(search.choices),
    },
    rows: ({ orders }) => orders,
    refused: lacksSuccess,
    idOf: orderKey,
    onAnswer: ({ isSelfShipment }) => setSelfShipment(Boolean(isSelfShipment)),
  });

  const reload = useEffectEvent(list.reload);
  // Whatever add returns becomes the clean-up that React runs when the type changes or the list
  // unmounts. As an effect event, reload reaches the newest list.reload without being registered
  // again at each render.
  useEffect(() => lists.add(type, () => reload()), [lists, type]);

  const hasPostpaid = list.data?.some((order) => order.payment_type === 'postpaid') ?? false;
  useEffect(() => {
    // The flag is only raised here, so a list without postpaid orders doesn't undo what another
    // list has found.
    if (hasPostpaid) dispatch(setInfoUserData('hasPostpaid', true));
  }, [dispatch, hasPostpaid]);
  return { list, isSelfShipment };
}

/** What the seller looks for in one list reaches the others when they show. */
function useWhileOpen<Search extends object>(isOpen: boolean, newest: Search): Search {
  const [search, setSearch] = useState(newest);
  const fields = Object.keys(newest) as (keyof Search)[];
  // While closed, the held search is returned and the query stays as it was. Fields are compared
  // one by one because the caller builds a new object at each render; comparing the objects
  // themselves would set state without end.
  if (!isOpen || fields.every((field) => search[field] === newest[field])) return search;
  // React renders again at once after this, and by then the fields match. The newest search is
  // returned as well, so this pass doesn't work with the old one.
  setSearch(newest);
  return newest;
}
