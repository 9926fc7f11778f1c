import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnLeave } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector, type Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { isAnswered, type Outcome } from '../../core/state/outcome';
import { IllustrationGeneralConfirm } from '../../foundation/illustrations';
import type { Id } from '../../services/types/shared';
import { Checkbox } from '../choices/Checkbox';
import { showToastAlert } from '../notices/ToastAlert';
import { WhileOpen } from '../presenter/WhileOpen';
import { CancellationFailed, CancellationPending } from './CancellationResult';
import { ModalTaxInvoice } from './ModalTaxInvoice';
import { CANCELED, isSwitchedOff, PENDING } from './answers';

/** Why an issued tax invoice is canceled, in the order in which the marketplace takes the reasons. */
export const REASON_LIST = [
  'Kalkulasi PPN tidak sesuai',
  'Kesalahan Nama Penandatangan',
  'Kesalahan Alamat',
  'Kesalahan NPWP',
  'Perubahan Item',
  'Perubahan Informasi Wajib Pajak',
  'Faktur Kadaluarsa',
].map((title) => ({ title, active: false }));

type ModalTaxCancelProps = {
  visible: boolean;
  /** Of the order whose tax invoice is canceled. */
  invoiceNumber?: Id;
  setModalCancelReason: (isVisible: boolean) => void;
  /** From the actions of the tax invoices. A voucher means that the buyer has yet to agree. */
  cancel: (reason: string[], invoice: Id) => Thunk<Promise<Outcome<{ voucher?: string }>>>;
  /** "Hubungi Pembeli": the buyer has to cancel the invoice, too. */
  onContact: (invoice: Id) => void;
  /** Called after a cancellation, for a parent that doesn't follow the store's record of it. */
  onRefresh?: () => void;
};

/**
 * Cancels a tax invoice that the marketplace issued: asks whether, then why, and shows the outcome.
 */
export function ModalTaxCancel(props: ModalTaxCancelProps) {
  const { visible, invoiceNumber = '', setModalCancelReason } = props;
  const dispatch = useAppDispatch();
  const [answers] = useState(loadGuard);
  /** The order whose buyer has yet to agree. */
  const [pending, setPending] = useState<Id>();
  const [isInactive, setInactive] = useState(false);

  const close = () => {
    answers.end();
    setModalCancelReason(false);
    setPending(undefined);
  };
  useOnLeave(() => {
    close();
    setInactive(false);
  });

  async function send(invoice: Id, reason: string[]) {
    const isAwaited = answers.beginMore();
    if (!isAwaited) return;
    const outcome = await dispatch(props.cancel(reason, invoice));
    // Who has closed the sheet meanwhile may be busy with another order: a toast is enough.
    const isHere = isAwaited();
    if (outcome.end === 'outdated') return;
    const isPending = outcome.ok && Boolean(outcome.reply.data?.voucher);
    const message = outcome.ok ? (isPending ? PENDING : CANCELED) : outcome.message;
    if (isHere && isAnswered(outcome)) {
      setModalCancelReason(false);
      setPending(isPending ? invoice : undefined);
    }
    const isOff = isHere && !outcome.ok && isSwitchedOff(message);
    if (isOff) setInactive(true);
    // The dialog's buttons are where toasts show.
    const placement = isOff ? 'top' : 'bottom';
    const isTold = outcome.isAway || (isHere && isPending);
    if (!isTold) showToastAlert({ success: outcome.ok, message, placement });
    if (outcome.ok) props.onRefresh?.();
  }

  return (
    <>
      <WhileOpen visible={visible}>
        <Question
          visible={visible}
          onClose={close}
          onSave={(reason) => void send(invoiceNumber, reason)}
        />
      </WhileOpen>
      <CancellationPending
        title={PENDING}
        visible={pending !== undefined}
        onClose={close}
        onContact={() => {
          close();
          props.onContact(pending);
        }}
        onConfirm={() => void (pending !== undefined && send(pending, []))}
      />
      <CancellationFailed visible={isInactive} onClose={() => setInactive(false)} />
    </>
  );
}

type QuestionProps = { visible: boolean; onClose: () => void; onSave: (reason: string[]) => void };

function Question({ visible, onClose, onSave }: QuestionProps) {
  const isLoading = useAppSelector(({ tax }) => tax.cancelNsfp.isLoading);
  const [isAgreed, setAgreed] = useState(false);
  const [reasons, setReasons] = useState(REASON_LIST);
  if (!isAgreed) {
    return (
      <ModalTaxInvoice
        visible={visible}
        onClose={onClose}
        image={IllustrationGeneralConfirm}
        subtitle="Yakin Akan Membatalkan E-Faktur?"
        button={{ title: 'Kembali', onPress: onClose }}
        secondButton={{ title: 'Ya, Batalkan', onPress: () => setAgreed(true) }}
        isLoading={isLoading}
      />
    );
  }
  const chosen = reasons.filter(({ active }) => active).map(({ title }) => title);
  const toggle = (title: string) =>
    setReasons(reasons.map((one) => (one.title === title ? { ...one, active: !one.active } : one)));
  return (
    <ModalTaxInvoice
      visible={visible}
      onClose={onClose}
      title="Alasan Pembatalan"
      showClose={false}
      button={{ title: 'Batal', onPress: onClose }}
      secondButton={{
        title: 'Simpan',
        disabled: chosen.length === 0,
        onPress: () => onSave(chosen),
      }}
      isLoading={isLoading}
    >
      <View style={styles.reasons}>
        {reasons.map(({ title, active }) => (
          <Checkbox
            key={title}
            style={styles.reason}
            label={title}
            value={active}
            disabled={isLoading}
            onChangeValue={() => toggle(title)}
          />
        ))}
      </View>
    </ModalTaxInvoice>
  );
}

const styles = StyleSheet.create({
  // Each press area ends where the next one begins.
  reasons: { gap: 8, paddingVertical: 4 },
  reason: { paddingVertical: 8 },
});
