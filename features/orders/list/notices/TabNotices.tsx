import { useState, type ComponentProps } from 'react';
import { ModalSLAProcessOrder } from '../../../../components/orders/ModalSLAProcessOrder';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { AccountNotice } from './AccountNotice';
import { ModalReuploadTax } from './ModalReuploadTax';
import { useReuploadNotice } from './useReuploadNotice';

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
