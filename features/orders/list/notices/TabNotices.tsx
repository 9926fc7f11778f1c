import { useState } from 'react';
import { ModalSLAProcessOrder } from '../../../../components/featureModal';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { ModalReuploadTax } from './ModalReuploadTax';
import { useReuploadNotice } from './useReuploadNotice';

/** What the seller has to know about all orders. `open` is the type of the list that shows. */
export function TabNotices({ open }: { open: number | '' | undefined }) {
  const reupload = useReuploadNotice();
  // It comes with the list of all orders, and not again when the seller turns back to that.
  const [wasAllOpen, setAllOpen] = useState(false);
  if (open === '' && !wasAllOpen) setAllOpen(true);
  return (
    <>
      {wasAllOpen && FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER && <ModalSLAProcessOrder />}
      <ModalReuploadTax {...reupload} />
    </>
  );
}
