import { useState } from 'react';
import { getProfile } from '../../core/session/profile';
import { useAppDispatch } from '../../core/state/appState';
import { neverRefused } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { showSnackbar } from '../../foundation/notices';
import { makeStyles, SHEET, useRoom } from '../../foundation/theme';
import { USER } from '../../services/user';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageTexts } from '../dialogs/MessageTexts';
import { Presented } from '../presenter/Presented';

const TITLE = 'Tidak perlu kirim tagihan lagi!';

/** Bills are sent by themselves now. Its button remembers that the seller has read it. */
export function ModalInfoOrderComplete(props: { visible: boolean; onClose: () => void }) {
  const { visible, onClose } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { width } = useRoom(SHEET);
  const [isLoading, setLoading] = useState(false);

  const acknowledge = async () => {
    setLoading(true);
    const outcome = await ask(() => USER.putFlaggingSellerInfo(), neverRefused);
    setLoading(false);
    onClose();
    if (outcome.ok) void dispatch(getProfile());
    else if (outcome.message) showSnackbar({ text: outcome.message });
  };
  return (
    <Presented
      visible={visible}
      kind="dialog"
      motion="fade"
      onBackdrop={onClose}
      onBack={onClose}
      label={TITLE}
      style={[styles.card, { width: width - 40 }]}
    >
      <Illustration source={IMAGE_OSS.TransactionSuccess} height={180} />
      <MessageTexts title={TITLE}>
        Sekarang tagihan sudah dibuat dan dikirim otomatis ke Pembeli oleh Sistem Vorna
      </MessageTexts>
      <ButtonMain title="Tutup" isLoad={isLoading} onPress={() => void acknowledge()} />
    </Presented>
  );
}

const useStyles = makeStyles((c) => ({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: c.container },
}));
