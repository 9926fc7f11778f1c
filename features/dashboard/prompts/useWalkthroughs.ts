import { useEffect, useEffectEvent, useState } from 'react';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { setIsNewUser, useUserFlagging } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { setWalkthroughDashboard } from '../actions';
import { selectDashboardData, selectDashboardWalkthrough } from '../selectors';
import { useSettledTerms } from './useSettledTerms';

/** Where the second step of the new-order walkthrough looks. */
const ORDERS_TOP = 400;

/** A seller with nothing to do but a first order. */
const isBeginner = (counts: object) =>
  Object.entries(counts).every(([name, count]) => {
    if (name === 'new_orders') return true;
    return name === 'need_deliver' ? Number(count) <= 1 : !Number(count);
  });

/** Starts the new-order walkthrough, whose first step is on the Transaksi tab's button. */
export function useWalkthroughs(scrollTo: (top: number) => void) {
  const dispatch = useAppDispatch();
  const counts = useAppSelector(selectDashboardData);
  const { notifDashboard = false, newOrderDashboard } = useAppSelector(selectDashboardWalkthrough);
  const isNewUser = useAppSelector((state) => state.core.isNewUser);
  const isSeen = useUserFlagging().checkFlag('new_order_dashboard');
  const [hasBegun, setHasBegun] = useState(false);

  useEffect(() => {
    if (counts) dispatch(setIsNewUser(isBeginner(counts)));
  }, [dispatch, counts]);

  useSettledTerms(() => {
    // The page has no steps of its own, so that the others may start at once.
    if (!notifDashboard) dispatch(setWalkthroughDashboard('notifDashboard', true));
  });

  const isDue = FEATURE_FLAG.WALKTHROUGH_NEW_USER && notifDashboard && isNewUser && !isSeen;
  const mayShow = usePromptQueue(isDue && !hasBegun);
  if (mayShow) setHasBegun(true);
  useEffect(() => {
    if (hasBegun) dispatch(setWalkthroughDashboard('newOrderTab', true));
  }, [dispatch, hasBegun]);

  const show = useEffectEvent(scrollTo);
  useEffect(() => {
    if (newOrderDashboard) show(ORDERS_TOP);
  }, [newOrderDashboard]);
}
