/*
 * Decides from the order summary, the profile and the seller's flags whether the request for new
 * tax invoices is due, and passes that through the prompt queue. Both buttons store a flag for
 * good, while a tap on the background only silences the current summary.
 */
import { useState } from 'react';
import { usePromptQueue } from '../../../../components/presenter/promptQueue';
import { useNav } from '../../../../core/navigation/navigation';
import { getProfile, useUserFlagging } from '../../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { updateSellerFlagging } from '../../actions';

const SEEN = 'request_orders';
const ASKED = 'Permintaan Ulang Faktur Pajak';
/** Where these orders are: the summary's tab of changes, with its second chip. */
const PLACE = { transType: 4, subMenu: 2 };

/** When `ModalReuploadTax` shows, and what its buttons do. */
export function useReuploadNotice() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const isProfileKnown = useAppSelector((state) => Boolean(state.core.isSuccess));
  const summary = useAppSelector((state) => state.transaction.summary.data);
  // Only put away, it comes back with the next summary.
  const [closedAt, setClosedAt] = useState<typeof summary>();
  const isAsked = summary
    .flatMap(({ children = [] }) => children)
    .some(({ name, count = 0 }) => name === ASKED && count > 0);

  // Waits for the profile, since flags not yet loaded could look unset. Summaries are compared by
  // identity, so a reloaded one counts as new even with equal counts.
  const isDue = isAsked && isProfileKnown && !checkFlag(SEEN) && closedAt !== summary;

  const close = () => setClosedAt(summary);
  // Closes first, so the dialog doesn't wait for the requests. The profile is fetched after the
  // flag is sent, to bring it back updated.
  const remember = async () => {
    close();
    await dispatch(updateSellerFlagging({ flagging: SEEN }));
    await dispatch(getProfile());
  };
  return {
    visible: usePromptQueue(isDue),
    onBackgroundPressed: close,
    onClosePress: () => void remember(),
    onCheckTransaction() {
      void remember();
      nav.openTab('Transaksi', PLACE);
    },
  };
}
