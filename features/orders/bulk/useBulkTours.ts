import { useUserFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { setWalkthroughDashboard } from '../../dashboard/actions';
import { selectDashboardWalkthrough } from '../../dashboard/selectors';

/** For each walkthrough: where its skips count, and what remembers it, until the restart and for good. */
const TOURS = {
  acceptMenu: ['countAcceptOrderConfirmSkipped', 'acceptOrderConfirm', 's_bulk_confirm'],
  sendMenu: ['countSentOrderConfirmSkipped', 'sentOrderConfirm', 's_send_bulk_confirm'],
  courier: ['countSentOrderCourierSkipped', 'sentOrderCourier', 's_send_bulk_courier'],
  'accept-order': ['countAcceptOrderSkipped', 'acceptOrder', 's_bulk_order'],
  'sent-order': ['countSentOrderSkipped', 'sentOrder', 's_sent_order'],
} as const;

type BulkTour = keyof typeof TOURS;

/** The walkthroughs of the bulk actions: each shows until it was finished, or skipped twice. */
export function useBulkTours() {
  const dispatch = useAppDispatch();
  const ended = useAppSelector(selectDashboardWalkthrough);
  const { checkFlag } = useUserFlagging();
  const ends = useTourEnd();
  return {
    isNew(tour: BulkTour) {
      const [, flag, seen] = TOURS[tour];
      return !ended[flag] && !checkFlag(seen);
    },
    finish(tour: BulkTour) {
      const [, flag, seen] = TOURS[tour];
      ends.finish(seen);
      dispatch(setWalkthroughDashboard(flag, true));
    },
    skip(tour: BulkTour) {
      const [counter, flag, seen] = TOURS[tour];
      if (ends.skip(counter, seen)) dispatch(setWalkthroughDashboard(flag, true));
    },
  };
}
