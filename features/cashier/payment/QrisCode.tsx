/*
 * Shows the QRIS code of a stored sale with the amount to pay and the time left, and lets the
 * seller ask whether the money has come. `check` sends the invoice number, and its answer ends in
 * a failure message, in the dialog for a paid sale, or in an alert that the payment isn't verified
 * yet. An answer that comes after the seller has left the screen is dropped.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Countdown } from '../../../components/base/Countdown';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { CoverQris } from '../../../components/cashier/CoverQris';
import { paymentInfoOf } from '../../../components/cashier/sale';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { Page } from '../../../components/page/Page';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { tellFailure } from '../../../core/state/makeSure';
import { formatTimer } from '../../../foundation/countdowns';
import { IconLikeShape } from '../../../foundation/icons';
import { rupiah } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import { showAlert } from '../../../platform/views/alert';
import type { OfflineOrder } from '../../../services/types/offline';
import { checkPaymentOrderOffline } from '../store/sale';
import { PaymentCard } from './PaymentCard';

type QrisCodeProps = Pick<OfflineOrder, 'invoice_number' | 'payment_info'> & {
  total_payment?: number;
  onLeave: () => void;
};

/** The code that the buyer scans. Whether it is paid is asked when the seller wants to know. */
export function QrisCode(props: QrisCodeProps) {
  const { invoice_number, payment_info, total_payment = 0, onLeave } = props;
  // The payment may come as a record or as JSON text. Text that can't be parsed must still leave a
  // readable page, with no fee and a timer at 00:00.
  const { url, payment_fee, expired_at } = paymentInfoOf(payment_info);
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);
  // Only opens the dialog. Closing it by the back key sets this to false again, and the page with
  // its code stays usable.
  const [isPaid, setPaid] = useState(false);
  // During the next sale the answer would seem to be about that one.
  const [guard] = useState(loadGuard);
  useOnLeave(guard.end);

  async function check() {
    // With no invoice number there is nothing to ask about, so the press ends before the button
    // turns busy.
    if (!invoice_number) return;
    setBusy(true);
    // Begun before the request, so that leaving during the wait is known when the answer arrives.
    const isAwaited = guard.begin();
    const outcome = await dispatch(checkPaymentOrderOffline(invoice_number));
    // Comes before the check of the guard: otherwise a dropped answer would leave the button
    // loading.
    setBusy(false);
    if (!isAwaited()) return;
    if (!outcome.ok) tellFailure(outcome);
    else if (outcome.reply.data?.verified === true) setPaid(true);
    else showAlert('Pembayaran belum Terverifikasi');
  }

  // The fee is added and the sum rounded down: 15_000 with a fee of 105.5 shows Rp15.105. A fee
  // that is missing or no number counts as 0, which keeps NaN off the page. The dialog gets
  // `total_payment` alone, so it names Rp15.000 for the same sale.
  return (
    <Page title="Pembayaran" onBack={onLeave}>
      <PaymentCard>
        <Text style={styles.text}>Scan untuk melanjutkan pembayaran</Text>
        <CoverQris qris={url} />
        <Text style={styles.text}>Total Transaksi + Biaya Metode Pembayaran:</Text>
        <Text style={styles.total}>
          {rupiah(Math.floor(total_payment + (Number(payment_fee) || 0)))}
        </Text>
        <View style={styles.rule} />
        <Text style={styles.text}>Segera lakukan pembayaran dalam:</Text>
        <Countdown to={expired_at} format={formatTimer} style={styles.time} />
        <View style={styles.row}>
          <ButtonMain title="Cek Status Pembayaran" isLoad={isBusy} onPress={() => void check()} />
        </View>
      </PaymentCard>
      <PaidDialog
        visible={isPaid}
        total={total_payment}
        onClose={() => setPaid(false)}
        onLeave={onLeave}
      />
    </Page>
  );
}

/**
 * One text for both the title and the label of the dialog.
 */
const PAID = 'Pembayaran Berhasil';

type PaidDialogProps = {
  visible: boolean;
  /** Without the fee of the payment method. */
  total: number;
  /** The back key. */
  onClose: () => void;
  onLeave: () => void;
};

/**
 * The back key runs only `onClose`, which keeps the seller on the code; the button goes on to the
 * list of sales.
 */
function PaidDialog({ visible, total, onClose, onLeave }: PaidDialogProps) {
  const styles = useStyles();
  // Hides the dialog first, then leaves the page beneath it.
  const leave = () => {
    onClose();
    onLeave();
  };
  return (
    <DialogCard visible={visible} onBack={onClose} style={styles.paid} label={PAID}>
      <IconLikeShape width={90} height={90} />
      <MessageTexts title={PAID}>
        {`Pembayaran sebesar ${rupiah(total)} berhasil diterima.`}
      </MessageTexts>
      <View style={styles.leave}>
        <ButtonMain title="Kembali ke Daftar Transaksi" onPress={leave} />
      </View>
    </DialogCard>
  );
}

const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular14, textAlign: 'center' },
  total: { ...text.bold20, textAlign: 'center' },
  rule: { height: 1, backgroundColor: c.border },
  time: { ...text.bold20, color: c.danger, textAlign: 'center' },
  row: { flexDirection: 'row' },
  paid: { alignItems: 'center' },
  leave: { flexDirection: 'row', alignSelf: 'stretch' },
}));
