/*
 * Two dialogs for a cancellation that hasn't gone through: one where the buyer must act first, one
 * where e-Faktur is off. Neither keeps state of its own: the parent decides through `visible` when
 * each shows, and presses go back to it as callbacks. From the store they take only the loading
 * flag of the cancel request.
 */
import { useNav } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/state/appState';
import { IllustrationGeneralSorry } from '../../foundation/illustrations';
import { VornaModal } from '../../kit';

/**
 * Of these callbacks only `onClose` is tied to dismissal. The two buttons call `onConfirm` and
 * `onContact` and nothing else, so a parent that wants the dialog gone after them closes it there.
 */
type PendingProps = {
  title: string;
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
  /** Leads to the buyer. */
  onContact: () => void;
};

/** The buyer has to cancel the invoice on their side before the seller can confirm. */
export function CancellationPending(props: PendingProps) {
  const { title, visible, onClose, onConfirm, onContact } = props;
  const isLoading = useAppSelector(({ tax }) => tax.cancelNsfp.isLoading);
  return (
    <VornaModal
      visible={visible}
      onRequestClose={onClose}
      title={title}
      description="E-Faktur belum berhasil dibatalkan, pastikan Buyer telah melakukan pembatalan Faktur Pajak Masukan, sebelum melakukan Konfirmasi Pembatalan."
      secondaryButton={{
        color: 'primary',
        label: 'Konfirmasi Pembatalan',
        isLoading,
        onPress: onConfirm,
      }}
      primaryButton={{ label: 'Hubungi Pembeli', onPress: onContact }}
    />
  );
}

type FailedProps = { visible: boolean; onClose: () => void };

/** Nothing is canceled while the seller's e-Faktur is off. */
export function CancellationFailed({ visible, onClose }: FailedProps) {
  const nav = useNav();
  // Closes first, so that the parent's flag is already reset when the other screen opens.
  const activate = () => {
    onClose();
    nav.navigate('tax-invoice');
  };
  return (
    <VornaModal
      visible={visible}
      onRequestClose={onClose}
      image={IllustrationGeneralSorry}
      title="E-Faktur gagal dibatalkan"
      description="E-Faktur belum diaktifkan."
      secondaryButton={{ color: 'primary', label: 'Tutup', onPress: onClose }}
      primaryButton={{ label: 'Aktifkan Kembali', onPress: activate }}
    />
  );
}
