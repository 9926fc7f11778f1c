/*
 * Demonstrates the app's toasts and snackbar in two ways. Inline elements with fixed messages stay
 * on show as part of the group, while three buttons raise a notice by calling a function when
 * pressed. Nothing here holds state, so each press simply makes a new call.
 */
import {
  ButtonMain,
  ToastGeneral,
  ToastNetInfoOffline,
  ToastNetInfoOnline,
} from '../../../components/basic';
import { showToastAlert, ToastAlert } from '../../../components/notices/ToastAlert';
import { showSnackbar, showToast } from '../../../foundation/notices';
import { Group } from '../Group';

const OFFLINE = 'Saat ini Koneksi Anda terputus, silakan perbaiki dan coba sesaat lagi.';

/**
 * ToastGeneral and showToast take the outcome as a type string, but ToastAlert and showToastAlert
 * take it as a boolean named success.
 */
export function Notices() {
  return (
    <Group title="Toast, snackbar">
      <ToastGeneral type="success" message="Pengajuan terkirim" />
      <ToastGeneral type="error" message="Pengajuan gagal" />
      <ToastNetInfoOffline message={OFFLINE} />
      <ToastNetInfoOnline message="Anda sudah kembali terhubung." />
      <ToastAlert success message="Faktur dibatalkan" />
      <ButtonMain
        title="Snackbar"
        onPress={() =>
          showSnackbar({
            text: 'Server sedang gangguan',
            duration: 'indefinite',
            action: { text: 'Tutup' },
          })
        }
      />
      <ButtonMain
        title="Toast"
        onPress={() => showToast({ message: 'Tersimpan', type: 'success', placement: 'top' })}
      />
      <ButtonMain
        title="ToastAlert"
        onPress={() => showToastAlert({ success: false, message: 'Faktur gagal dibatalkan' })}
      />
    </Group>
  );
}
