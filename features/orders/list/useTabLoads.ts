/*
 * Starts the requests that the orders tab depends on besides its lists, and turns the seller's
 * status into two document flags in the session. The loads go out together when the tab mounts,
 * and the terms status is asked for again when a push message arrives. The hook returns nothing;
 * what it causes reaches the screens through the store.
 */
import { useEffect } from 'react';
import type { TabParams } from '../../../core/navigation/params';
import { setInfoUserData } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import { getTNCStatus } from '../../../core/session/terms';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import { getSelfShipment, getShipment } from '../../shipping/actions';
import { getSertel } from '../../tax/actions';
import { getTransactionSummary } from '../actions';

/** What the tab needs beside the orders, and what it shares with the rest of the app. */
export function useTabLoads(params: TabParams['Transaksi']) {
  const dispatch = useAppDispatch();
  const sellerStatus = useAppSelector((state) => selectSeller(state)?.status);

  useEffect(() => {
    void dispatch(getTransactionSummary());
    void dispatch(getSelfShipment());
    void dispatch(getShipment());
    void dispatch(getTNCStatus());
    void dispatch(getSertel());
  }, [dispatch]);

  // A push message has met the tab open.
  useEffect(() => {
    // The whole params object is the dependency, so a new one asks again even if isSameScreen was
    // already true.
    if (params?.isSameScreen) void dispatch(getTNCStatus());
  }, [dispatch, params]);

  useEffect(() => {
    // Both flags are written at each change of status, so moving from one status to the other
    // clears the flag of the former.
    dispatch(setInfoUserData('hasProcessDocument', sellerStatus === SELLER_STATUS.IN_REVIEW));
    dispatch(setInfoUserData('hasRejectedDocument', sellerStatus === SELLER_STATUS.REJECTED));
  }, [dispatch, sellerStatus]);
}
