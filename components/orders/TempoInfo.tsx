import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
import { PostpaidInfoBody } from './PostpaidInfoBody';

type TempoInfoProps = {
  visible: boolean;
  onClose: () => void;
  /** Called when the seller has understood it; `onClose` follows. */
  onRead?: () => void;
};

/** Explains buying on credit. */
export function TempoInfo({ visible, onClose, onRead }: TempoInfoProps) {
  const confirm = () => {
    onRead?.();
    onClose();
  };
  return (
    <Sheet
      visible={visible}
      title="Informasi Pembayaran Tempo"
      onClose={onClose}
      footer={<ButtonMain title="Ok, Saya Mengerti" onPress={confirm} />}
    >
      <PostpaidInfoBody />
    </Sheet>
  );
}
