/*
 * Tells the seller that bills are now made and sent automatically. The button records this with
 * the service and then closes the dialog; closing it another way calls onClose alone and records
 * nothing. The parent holds visible.
 */
import { useState } from 'react';
import { getProfile } from '../../core/session/profile';
import { useAppDispatch } from '../../core/state/appState';
import { neverRefused } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { showSnackbar } from '../../foundation/notices';
import { USER } from '../../services/user';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { DialogCard } from '../dialogs/DialogCard';
import { MessageTexts } from '../dialogs/MessageTexts';

const TITLE = 'Tidak perlu kirim tagihan lagi!';

/** Bills are sent by themselves now. Its button remembers that the seller has read it. */
export function ModalInfoOrderComplete(props: { visible: boolean; onClose: () => void }) {
  const { visible, onClose } = props;
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(false);

  // The dialog closes whether or not the mark was saved, so a failure never holds the seller here.
  const acknowledge = async () => {
    setLoading(true);
    const outcome = await ask(() => USER.putFlaggingSellerInfo(), neverRefused);
    setLoading(false);
    onClose();
    // The profile is loaded again only after a success, and nothing waits for it. A failure is
    // told after closing, and one without a message passes silently.
    if (outcome.ok) void dispatch(getProfile());
    else if (outcome.message) showSnackbar({ text: outcome.message });
  };
  return (
    <DialogCard visible={visible} onClose={onClose} label={TITLE}>
      <Illustration source={IMAGE_OSS.TransactionSuccess} height={180} />
      <MessageTexts title={TITLE}>
        Sekarang tagihan sudah dibuat dan dikirim otomatis ke Pembeli oleh Sistem Vorna
      </MessageTexts>
      <ButtonMain title="Tutup" isLoad={isLoading} onPress={() => void acknowledge()} />
    </DialogCard>
  );
}
