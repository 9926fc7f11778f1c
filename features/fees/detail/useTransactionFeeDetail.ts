/*
 * Ties an invoice's detail to the id it is given: a changed id resets the old detail before the
 * next is requested, and unmounting resets it too.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { asText } from '../../../foundation/text';
import type { SellerTrxFeeDetail } from '../../../services/types/fee';
import { getTransactionFeeDetail, getTransactionFeeDetailReset } from '../actions';

/** The invoice that the route names, also when a link changes it. */
export function useTransactionFeeDetail(id?: string) {
  const dispatch = useAppDispatch();
  const detail = useAppSelector(({ transactionFee }) => transactionFee.detail);
  const [isPulled, setPulled] = useState(false);
  // isPulled stays true after a pull has finished, so loading is checked as well. Pulling keeps
  // isShown true during the reload, while load() sets isPulled to false and leaves isShown to
  // isSuccess.
  const isRefreshing = isPulled && detail.isLoading;

  useEffect(() => {
    void dispatch(getTransactionFeeDetail(id));
    return () => {
      dispatch(getTransactionFeeDetailReset());
    };
  }, [dispatch, id]);

  const start = (isPull: boolean) => () => {
    setPulled(isPull);
    void dispatch(getTransactionFeeDetail(id));
  };
  return {
    detail,
    orders: paidOrders(detail.data),
    isShown: detail.isSuccess || isRefreshing,
    isRefreshing,
    load: start(false),
    refresh: start(true),
  };
}

/** Newest first. */
function paidOrders({ seller_trx_fee_postpaid, seller_trx_fee_prepaid }: SellerTrxFeeDetail) {
  return [...(seller_trx_fee_postpaid ?? []), ...(seller_trx_fee_prepaid ?? [])].sort((a, b) =>
    asText(b.order_date).localeCompare(asText(a.order_date)),
  );
}
