import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsChanging, whileChanging } from '../../../components/orders/changeOrder';
import { orderChanges } from '../../../components/orders/orderChanges';
import type { RouteParams } from '../../../core/navigation/params';
import { useOnArrival, useOnFocus, useOnLoss } from '../../../core/navigation/useOnFocus';
import { getProfile } from '../../../core/session/profile';
import { getTNCStatus } from '../../../core/session/terms';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useOnDoubt } from '../../../core/state/useOnDoubt';
import {
  forgetOther,
  getPaymentInfo,
  getTransactionDetail,
  getTransactionLogs,
  leaveOrder,
  reloadOrder,
} from '../actions';
import { useWholeHistory } from './useWholeHistory';

/** The screen comes in first, and the order before what belongs to it. */
const PAUSE = 150;
const BEFORE_CALLBACK = 100;

/** Loads the order of the screen when it comes into view, and again on request. */
export function useOrderLoads(params: RouteParams['detailTransaction']) {
  const { transaction_id, type, callback = orderChanges.notify } = params ?? {};
  const dispatch = useAppDispatch();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasLeft = useRef(false);
  const afterPause = (run: () => void) => {
    clearTimeout(pause.current);
    pause.current = setTimeout(run, PAUSE);
  };

  const loadBesides = () => {
    void dispatch(getTransactionLogs(transaction_id));
    void dispatch(getPaymentInfo(transaction_id));
    void dispatch(getProfile());
    void dispatch(getTNCStatus());
  };
  const onFetchAPI = () => {
    clearTimeout(pause.current);
    void dispatch(getProfile());
    void dispatch(getTransactionDetail(transaction_id, type, () => afterPause(loadBesides)));
  };

  /** After a change: until it is there again, nothing can be done with it. */
  const loadChanged = () =>
    void whileChanging({ invoice_number: transaction_id }, () =>
      dispatch(reloadOrder(transaction_id, type)),
    );

  const reload = (withProfile: boolean) => {
    // Also when the seller has left meanwhile: the list below shows the order, too.
    setTimeout(callback, BEFORE_CALLBACK);
    if (hasLeft.current) return;
    clearTimeout(pause.current);
    if (withProfile) void dispatch(getProfile());
    loadChanged();
    void dispatch(getTransactionLogs(transaction_id));
    void dispatch(getPaymentInfo(transaction_id));
  };

  useOnChangeBefore(transaction_id, () => {
    loadChanged();
    afterPause(loadBesides);
  });
  useOnFocus(() => {
    dispatch(forgetOther(transaction_id));
    afterPause(onFetchAPI);
  });
  useOnDoubt(onFetchAPI);
  // Only an order's own card opens it as the lists below show it: a message has changed it since.
  useOnArrival(() => {
    if (!params?.callback || params.isSameScreen) callback();
  });
  const { data, isError } = useAppSelector((state) => state.transaction.detailTransaction);
  useOnLoss(data.invoice_number === transaction_id, isError, () => afterPause(onFetchAPI));
  useWholeHistory(transaction_id);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      clearTimeout(pause.current);
      dispatch(leaveOrder());
    };
  }, [dispatch]);

  return {
    onFetchAPI,
    /** After an action. */
    callbackFunction: () => reload(false),
    /** The same with the seller's profile. */
    onFetchData: () => reload(true),
  };
}

/** Runs when a change has ended that its card, or a page of before, had begun as this one opened. */
function useOnChangeBefore(invoice: string | undefined, load: () => void) {
  const isChanging = useIsChanging(invoice);
  const isAwaited = useRef(isChanging);
  const isFocused = useIsFocused();
  const follow = useEffectEvent(() => {
    // Out of view, it loads on the way back.
    if (isAwaited.current && isFocused) load();
    isAwaited.current = false;
  });
  useEffect(() => {
    if (!isChanging) follow();
  }, [isChanging]);
}
