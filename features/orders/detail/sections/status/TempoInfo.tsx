/*
 * Wraps the shared postpaid explanation in a sheet whose own closing and footer button both call
 * onClose.
 */
import { ButtonMain } from '../../../../../components/basic';
import { PostpaidInfoBody } from '../../../../../components/orders/PostpaidInfoBody';
import { Sheet } from '../../../../../components/sheets/Sheet';

/** Explains buying on credit. */
export function TempoInfo({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // Visibility belongs to the caller: the sheet stays until onClose makes it pass visible as
  // false.
  return (
    <Sheet
      visible={visible}
      title="Informasi Pembayaran Tempo"
      onClose={onClose}
      footer={<ButtonMain title="Ok, Saya Mengerti" onPress={onClose} />}
    >
      <PostpaidInfoBody />
    </Sheet>
  );
}
