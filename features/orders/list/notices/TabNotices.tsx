import { useState, type ComponentProps } from 'react';
import { ModalSLAProcessOrder } from '../../../../components/orders/ModalSLAProcessOrder';
import { usePromptQueue } from '../../../../components/presenter/promptQueue';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useNav } from '../../../../core/navigation/navigation';
import { getProfile, useUserFlagging } from '../../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { updateSellerFlagging } from '../../actions';
import { AccountNotice } from './AccountNotice';
import { ModalReuploadTax } from './ModalReuploadTax';

type TabNoticesProps = ComponentProps<typeof AccountNotice> & {
  /** The type of the list that shows. */
  open: number | '' | undefined;
};

/** What the seller has to know about all orders. */
export function TabNotices({ open, ...account }: TabNoticesProps) {
  const reupload = useReuploadNotice();
  // It comes with the list of all orders, and not again when the seller returns to that.
  const [wasAllOpen, setAllOpen] = useState(false);
  if (open === '' && !wasAllOpen) setAllOpen(true);
  return (
    <>
      {wasAllOpen && FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER && <ModalSLAProcessOrder />}
      <ModalReuploadTax {...reupload} />
      <AccountNotice {...account} />
    </>
  );
}

const SEEN = 'request_orders';
const ASKED = 'Permintaan Ulang Faktur Pajak';
/** Where these orders are: the summary's tab of changes, with its second chip. */
const PLACE = { transType: 4, subMenu: 2 };

/** When `ModalReuploadTax` shows, and what its buttons do. */
function useReuploadNotice() {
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

  const isDue = isAsked && isProfileKnown && !checkFlag(SEEN) && closedAt !== summary;

  const close = () => setClosedAt(summary);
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
