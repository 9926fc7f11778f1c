/*
 * Sorts a failure message by its text and by what is known of the store's location, and keeps the
 * dialog that results until `closeModal` puts the default back.
 */
import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { MODAL_DEFAULT, MODAL_ERROR, type ModalState } from '../../../foundation/constants/modals';
import { showClosable } from '../../../foundation/notices';

/** Shows why the settings couldn't be loaded or saved: in a dialog when it is the store's location. */
export function useFailureModal() {
  const nav = useNav();
  const seller = useAppSelector(selectSeller);
  const [modal, setModal] = useState<ModalState>(MODAL_DEFAULT);

  function showFailure(message: string) {
    // The wording decides, in upper or lower case. Other messages go to a closable notice, which
    // is given `nav.goBack`.
    if (!/geolokasi/i.test(message)) {
      showClosable(message, nav.goBack);
    } else if (seller?.latitude || seller?.changes?.new_data?.latitude) {
      // A location exists, or waits in `changes`, so the message itself is shown instead of the
      // request to set one.
      const title = 'Gagal Mengubah Layanan Pengiriman';
      setModal({ ...MODAL_ERROR(message, title), type: 'shipment-error' });
    } else {
      const text = 'Anda perlu mengatur geolokasi terlebih dahulu. Ingin ke pengaturan profil?';
      setModal({ ...MODAL_ERROR(text, 'Atur Geolokasi'), type: 'geolocation-error' });
    }
  }
  return { modal, closeModal: () => setModal(MODAL_DEFAULT), showFailure };
}
