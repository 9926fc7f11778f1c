/*
 * Draws the boxed notes of an invoice: what to mind when paying, and how to reach customer
 * service. One warning picks its sentences from the payment, the other is fixed text and takes no
 * props. Both hand their texts as children to Warning, which adds the icon and the column they
 * stand in. The contact box has a container style of its own and fills in its email and phone
 * number from the app's config.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { IconHelp, IconWarning } from '../../../../foundation/icons';
import { virtualAccountFormat } from '../../../../foundation/numbers';
import { makeStyles } from '../../../../foundation/theme';
import { config } from '../../../../platform/app/config';
import type { PaymentInformation } from '../../../../services/types/payment';

/** What the buyer has to mind when paying. */
export function InstructionNote({ payment }: { payment: PaymentInformation }) {
  // The sentence about the net total shows for any payment, the other two on a condition. A
  // postpaid payment of a group buyer therefore shows three, and a payment that is neither shows
  // one.
  const styles = useStyles();
  return (
    <Warning>
      {payment.payment_type === 'postpaid' && (
        <Text style={styles.text}>
          {'Mohon melakukan pembayaran '}
          <Text style={styles.bold}>setelah Anda melakukan konfirmasi penerimaan barang.</Text>
        </Text>
      )}
      <Text style={styles.text}>
        {'Mohon melakukan pembayaran '}
        <Text style={styles.bold}>sesuai dengan nilai Total Pembayaran Net PPh.</Text>
      </Text>
      {payment.buyer_type === 'group' && (
        <Text style={styles.text}>
          {'Anda berkewajiban untuk '}
          <Text style={styles.bold}>upload bukti potong PPh</Text>
          {' melalui Daftar Transaksi > Lihat Detail Pesanan'}
        </Text>
      )}
    </Warning>
  );
}

export function InvoiceNote() {
  const styles = useStyles();
  return (
    <Warning>
      <Text style={styles.bold}>Penting untuk diketahui</Text>
      <Text style={styles.text}>
        <Text style={styles.bold}>Perhatian,</Text>
        {' mohon melakukan pembayaran hanya setelah Anda melakukan '}
        <Text style={styles.bold}>konfirmasi penerimaan barang.</Text>
      </Text>
    </Warning>
  );
}

function Warning({ children }: { children: ReactNode }) {
  const styles = useStyles();
  // The container look comes from the shared order styles. styles.box stands after it in the
  // array, so its row direction and gap win where both set them.
  const { warningContainer } = useOrderStyles();
  return (
    <View style={[warningContainer, styles.box]}>
      <IconWarning width={20} height={20} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

/** How to reach customer service. */
export function ContactNote() {
  const styles = useStyles();
  const { infoContainer, textHighlight } = useOrderStyles();
  // Spaces left by the formatter become " - ", so a result such as "0812 3456" would read "0812 -
  // 3456".
  const phone = virtualAccountFormat(config('SUPPORT_WHATSAPP')).replaceAll(' ', ' - ');
  return (
    <View style={[infoContainer, styles.box]}>
      <IconHelp width={20} height={20} />
      <Text style={[styles.text, styles.texts]}>
        Jika ada kendala mohon untuk email ke customer service kami
        <Text style={textHighlight}>{` ${config('SUPPORT_EMAIL')} `}</Text>
        atau kirim pesan WhatsApp ke nomor
        <Text style={textHighlight}>{` ${phone}`}</Text>
      </Text>
    </View>
  );
}

/**
 * The flex of texts gives the text the width left beside the icon, so long sentences wrap there.
 */
const useStyles = makeStyles((_, text) => ({
  box: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 4 },
  text: { ...text.regular12, lineHeight: 18 },
  bold: { ...text.bold12, lineHeight: 18 },
}));
