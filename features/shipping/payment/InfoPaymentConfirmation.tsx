import { Text } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { formatDate } from '../../../foundation/dates';
import { convertBankLogoToPng } from '../../../foundation/files';
import { rupiah } from '../../../foundation/money';
import { makeStyles, useColors } from '../../../foundation/theme';
import type { PaymentShipmentDetail } from '../../../services/types/shipping';
import { ListPayment } from './ListPayment';
import { CODE_CARD, CODE_EWALLET, CODE_QRIS, CODE_VIRTUAL_ACCOUNT } from './codes';

type InfoPaymentConfirmationProps = { payment: PaymentShipmentDetail; invoice: string };

/** What the seller has to know to pay, by the way of paying. */
export function InfoPaymentConfirmation({ payment, invoice }: InfoPaymentConfirmationProps) {
  const { info_bank = {}, bank_account } = payment;
  const { productCode = '', product_image = '' } = info_bank;
  const logo = convertBankLogoToPng(product_image);
  if (CODE_EWALLET.includes(productCode)) {
    return (
      <>
        <ListPayment isHeader label="Pembayaran E-Wallet" />
        <Deadline {...payment} />
        <Amount {...payment} />
        <ListPayment label="E-Wallet" bankLogoUri={logo} withBottomBorder />
        <NotPaidHere by="e-wallet" />
      </>
    );
  }
  if (CODE_CARD.includes(productCode)) {
    return (
      <>
        <ListPayment isHeader label="Pembayaran Kartu Kredit" />
        <ListPayment label="No Invoice" value={invoice} />
        <Deadline {...payment} />
        <Amount {...payment} withBottomBorder />
        <NotPaidHere by="kartu" />
      </>
    );
  }
  if (CODE_VIRTUAL_ACCOUNT.includes(productCode)) {
    return (
      <>
        <ListPayment isHeader label="Pembayaran Transfer Virtual Account" />
        <Deadline {...payment} />
        <Amount {...payment} />
        <ListPayment
          label="Nomor Virtual Account"
          value={bank_account}
          copyable
          bankLogoUri={logo}
        />
      </>
    );
  }
  if (!CODE_QRIS.includes(productCode)) return null;
  return (
    <>
      <ListPayment isHeader label="Pembayaran QRIS" />
      <Amount {...payment} />
    </>
  );
}

function Deadline({ expired_at }: PaymentShipmentDetail) {
  const { danger } = useColors();
  return (
    <>
      <ListPayment
        label="Batas Waktu Pembayaran"
        value={expired_at}
        isRemaining
        valueColor={danger}
      />
      <ListPayment
        label="Tanggal Jatuh Tempo"
        value={formatDate(expired_at, 'dddd, DD MMMM YYYY')}
      />
    </>
  );
}

type AmountProps = PaymentShipmentDetail & { withBottomBorder?: boolean };

const Amount = ({ total_amount, withBottomBorder }: AmountProps) => (
  <ListPayment
    label="Total Harga"
    value={rupiah(total_amount)}
    copyable
    withBottomBorder={withBottomBorder}
  />
);

/** The marketplace takes no payment of this kind from the app. */
function NotPaidHere({ by }: { by: string }) {
  const styles = useStyles();
  return (
    <NoticeBox style={styles.box}>
      <Text style={styles.title}>{`Pembayaran dengan ${by} belum tersedia di aplikasi ini`}</Text>
      <Text style={styles.text}>
        Setelah batas waktu pembayaran berakhir, kirim kembali pesanan ini dan pilih Virtual Account
        atau QRIS.
      </Text>
    </NoticeBox>
  );
}

const useStyles = makeStyles((_c, text) => ({
  box: { margin: 16 },
  title: text.bold12,
  text: text.regular12,
}));
