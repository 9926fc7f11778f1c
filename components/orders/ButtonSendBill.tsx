import { useState } from 'react';
import { View } from 'react-native';
import { analyticsLog } from '../../core/reporting/analytics';
import { selectSeller } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { filePart } from '../../foundation/files';
import { validateMediaSize } from '../../foundation/validators';
import { noop } from '../../foundation/values';
import type { PickedFile } from '../../platform/files';
import type { Form } from '../../platform/form';
import type { Id } from '../../services/types/shared';
import { ButtonMain } from '../buttons/ButtonMain';
import { ModalFileTrx } from '../upload/ModalFileTrx';
import { UploadError } from '../upload/UploadError';
import { usePatchSendInvoice } from './requests';

type ButtonSendBillProps = {
  invoice_number: Id;
  /** The seller has read that the bill or tax invoice has gone, or why not: load the order anew. */
  onSuccess: () => void;
  /** Asks for the tax invoice with its date. */
  uploadTax: (kind: 'ppn' | 'ppn_prepaid') => void;
};

const LARGEST = 5_000_000;
const RECEIVED = 7;
const PAID = 21;

const logBill = () => analyticsLog('detail_transaksi_kirim_tagihan');

/** Bills the buyer of the order on the detail screen, or starts the upload of its tax invoice. */
export function ButtonSendBill({ invoice_number, onSuccess, uploadTax }: ButtonSendBillProps) {
  const { status, payment_type } = useAppSelector(
    ({ transaction }) => transaction.detailTransaction.data,
  );
  const isBusy = useAppSelector(({ transaction }) => transaction.action.isLoading);
  const isPkp = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const { patchSendInvoice, patchSendInvoiceService } = usePatchSendInvoice();
  const [isPicking, setPicking] = useState(false);
  const [error, setError] = useState('');
  const isPrepaid = payment_type === 'prepaid';
  const needsDate = status?.id === RECEIVED || (status?.id === PAID && isPrepaid);

  // The dialogs of the file picker tell how it ended.
  const send = (form: Form) => patchSendInvoiceService(form, invoice_number);
  const press = () => {
    if (!isPkp) return void send([]).then(logBill, noop);
    if (needsDate) {
      analyticsLog('unggah_faktur_pajak_detail');
      uploadTax(isPrepaid ? 'ppn_prepaid' : 'ppn');
    } else setPicking(true);
    logBill();
  };
  const take = (picked: readonly PickedFile[] | null) => {
    const file = picked?.[0];
    if (!file) return;
    setPicking(false);
    const { message } = validateMediaSize('Faktur Pajak', [file], LARGEST);
    setError(message);
    if (!message) send([['file', filePart(file)]]).catch(noop);
  };
  return (
    <View style={{ flex: 1, gap: 4 }}>
      <ButtonMain
        title={titleOf(isPkp, status?.slug === 'charge-rejected')}
        isLoad={isBusy || patchSendInvoice.isLoading}
        onPress={press}
      />
      {Boolean(error) && <UploadError>{error}</UploadError>}
      <ModalFileTrx
        open={isPicking}
        onSwipeComplete={() => setPicking(false)}
        data={patchSendInvoice}
        onRefresh={onSuccess}
        onFailureClose={onSuccess}
        onSelectFile={(photos) => take(Array.isArray(photos) ? photos : null)}
        onSelectDocument={take}
      />
    </View>
  );
}

function titleOf(isPkp: boolean, wasRefused: boolean) {
  if (isPkp) return wasRefused ? 'Unggah Ulang Faktur Pajak' : 'Unggah Faktur Pajak';
  return wasRefused ? 'Kirim Ulang Tagihan' : 'Kirim Tagihan';
}
