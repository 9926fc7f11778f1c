/*
 * Shows a text link for the payment methods in a fixed list, and a dialog with the explanation
 * once it is pressed. For other methods it draws nothing, so callers can place it without a check
 * of their own.
 */
import { useState } from 'react';
import { TextLink } from '../../../../components/base/TextLink';
import { ModalMain } from '../../../../components/dialogs/ModalMain';
import { useStyles } from '../../../../components/orders/styles';
import { CODE_QRIS_CARD_EWALLET } from '../../../../foundation/orderStatus';
import { makeStyles } from '../../../../foundation/theme';

/** Some ways of paying take longer to reach the seller; a press explains it. */
export function SlowPaymentNote({ method = '' }: { method?: string }) {
  const { labelWarningMethod } = useStyles();
  const styles = useOwnStyles();
  const [isOpen, setOpen] = useState(false);
  // Shared by the dialog's button and its backdrop, so both ways out reset the same flag.
  const close = () => setOpen(false);
  // Must come after the hooks: the method may change between renders, and the number of hooks
  // called may not.
  if (!CODE_QRIS_CARD_EWALLET.includes(method)) return null;
  return (
    <>
      <TextLink style={labelWarningMethod} onPress={() => setOpen(true)}>
        Metode ini diproses lebih lama
      </TextLink>
      <ModalMain
        visible={isOpen}
        title="Informasi Pembayaran"
        description="Untuk pembayaran kartu kredit, qris, dan e-wallet akan memakan waktu lebih lama mengikuti jadwal saat diproses terhitung dari tanggal pembayaran"
        customStyleTitle={styles.left}
        customStyleDescTitle={styles.left}
        buttonTitle="Tutup"
        onButtonPress={close}
        onBackdropPress={close}
      />
    </>
  );
}

const useOwnStyles = makeStyles(() => ({ left: { textAlign: 'left' } }));
