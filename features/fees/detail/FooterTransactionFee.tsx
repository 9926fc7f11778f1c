import { useState } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { IconDownload } from '../../../foundation/icons';
import type { SellerTrxFeeDetail } from '../../../services/types/fee';
import { ModalListFile } from './ModalListFile';

/** Leads to the tax invoices. */
export function FooterTransactionFee({ data }: { data: SellerTrxFeeDetail }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ButtonMain
        inverse
        iconLeft={<IconDownload />}
        title=" Faktur PPN"
        onPress={() => setOpen(true)}
      />
      <ModalListFile
        visible={isOpen}
        title="Faktur PPN"
        data={data.e_faktur ?? []}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
