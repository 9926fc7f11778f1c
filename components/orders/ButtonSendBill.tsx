/*
 * Shows one button that bills the buyer, and decides with each press what that takes. An order
 * without a tax invoice is billed at once; one whose tax invoice needs a date goes to `uploadTax`;
 * for any other the file picker opens, and the chosen file passes through `take` to `send`. Both
 * ways of sending share `bill.change`, whose state the picker's dialogs show. The order itself
 * comes from the store, and `onSuccess` has it loaded again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { analyticsLog } from '../../core/reporting/analytics';
import { selectSeller } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { hasFailed } from '../../core/state/outcome';
import { filePart } from '../../foundation/files';
import { STEP } from '../../foundation/orderStatus';
import { validateMediaSize } from '../../foundation/validators';
import type { PickedFile } from '../../platform/files/files';
import type { Id } from '../../services/types/shared';
import { ButtonMain } from '../buttons/ButtonMain';
import { ModalFileTrx } from '../upload/ModalFileTrx';
import { UploadError } from '../upload/UploadError';
import { billOf, isTaxed } from './billOf';
import { useIsChanging } from './changeOrder';
import { usePatchSendInvoice } from './requests';
import { useOrderChange } from './useOrderChange';

type ButtonSendBillProps = {
  invoice_number: Id;
  /** The bill or tax invoice has gone, or the order may have moved on: load it again. */
  onSuccess: () => void;
  /** Asks for the tax invoice with its date. */
  uploadTax: (kind: 'ppn' | 'ppn_prepaid') => void;
};

/**
 * In bytes, with 5 MB as five million: a file of 5,000,000 passes, one of 5,000,001 doesn't.
 */
const LARGEST = 5_000_000;

const logBill = () => analyticsLog('detail_transaksi_kirim_tagihan');

/** Bills the buyer of the order on the detail screen, or starts the upload of its tax invoice. */
export function ButtonSendBill({ invoice_number, onSuccess, uploadTax }: ButtonSendBillProps) {
  const order = useAppSelector(({ transaction }) => transaction.detailTransaction.data);
  const { status, payment_type } = order;
  const isBusy = useIsChanging(order.invoice_number);
  const isPkp = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const hasTaxInvoice = isTaxed(order, isPkp);
  const { patchSendInvoiceSend } = usePatchSendInvoice();
  const bill = useOrderChange();
  const [isPicking, setPicking] = useState(false);
  const [error, setError] = useState('');
  const isPrepaid = payment_type === 'prepaid';
  // A received order needs the date however it is paid, a paid one only when it is prepaid. An
  // order without a status needs none, and would go to the file picker.
  const needsDate = status?.id === STEP.RECEIVED || (status?.id === STEP.PAID && isPrepaid);

  // The dialogs of the file picker show how it ended.
  async function send(file?: PickedFile) {
    // No file means no parts, and so a request with an empty body. The same parts go to `billOf`
    // and into the request, so both speak of the same bill.
    const parts = file ? [['file', filePart(file)] as const] : [];
    const outcome = await bill.change({
      order,
      ...billOf(parts),
      sendOnce: () => patchSendInvoiceSend(parts, invoice_number),
    });
    // No dialog leads there then.
    if (outcome.isAway) onSuccess();
    if (!outcome.ok && !hasFailed(outcome)) tellFailure(outcome);
    // `press` needs the outcome to log only a bill that went out; `take` has no use for it.
    return outcome;
  }
  const press = async () => {
    if (!hasTaxInvoice) {
      const outcome = await send();
      if (outcome.ok) logBill();
      return;
    }
    if (needsDate) {
      analyticsLog('unggah_faktur_pajak_detail');
      uploadTax(isPrepaid ? 'ppn_prepaid' : 'ppn');
    } else setPicking(true);
    // With a tax invoice the press itself is logged, whether or not a file follows; a plain bill
    // is logged above, once it has gone.
    logBill();
  };
  // Takes what either picker gives. Null or an empty list leaves the picker open and an earlier
  // error in place.
  const take = (picked: readonly PickedFile[] | null) => {
    const file = picked?.[0];
    if (!file) return;
    // The picker closes before the size is checked, as an error shows beneath the button.
    setPicking(false);
    const { message } = validateMediaSize('Faktur Pajak', [file], LARGEST);
    // Set for a file that passes as well, which clears the error of the one before it.
    setError(message);
    if (!message) void send(file);
  };
  return (
    <View style={{ flex: 1, gap: 4 }}>
      <ButtonMain
        title={titleOf(hasTaxInvoice, status?.slug === 'charge-rejected')}
        isLoad={isBusy}
        onPress={() => void press()}
      />
      {Boolean(error) && <UploadError>{error}</UploadError>}
      <ModalFileTrx
        open={isPicking}
        onSwipeComplete={() => setPicking(false)}
        isBill={!hasTaxInvoice}
        data={bill.state}
        onRefresh={onSuccess}
        // The order may be past its bill. Loaded sooner, it would take this button away, and the text.
        onFailureRead={onSuccess}
        onSelectFile={(photos) => take(Array.isArray(photos) ? photos : null)}
        onSelectDocument={take}
      />
    </View>
  );
}

/**
 * The refusal only adds "Ulang", for "again"; what is sent depends on the tax invoice alone.
 */
function titleOf(hasTaxInvoice: boolean, wasRefused: boolean) {
  if (hasTaxInvoice) return wasRefused ? 'Unggah Ulang Faktur Pajak' : 'Unggah Faktur Pajak';
  return wasRefused ? 'Kirim Ulang Tagihan' : 'Kirim Tagihan';
}
