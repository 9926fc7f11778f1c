/*
 * Turns a payment's bank code into the rows of facts that a seller needs to pay it. The code is
 * looked up once in WAYS, and the way found there decides which ListPayment rows and which notice
 * are drawn; a code listed nowhere draws nothing. The end of the countdown isn't handled here:
 * onTimeUp travels through Deadline and ListPayment and calls back to the screen that gave it.
 */
import { Text } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { formatDate } from '../../../foundation/dates';
import { convertBankLogoToPng } from '../../../foundation/files';
import { rupiah } from '../../../foundation/money';
import { makeStyles, useColors } from '../../../foundation/theme';
import type { PaymentShipmentDetail } from '../../../services/types/shipping';
import { ListPayment } from './ListPayment';
import { CODE_CARD, CODE_EWALLET, CODE_QRIS, CODE_VIRTUAL_ACCOUNT } from './codes';

type InfoPaymentConfirmationProps = {
  payment: PaymentShipmentDetail;
  invoice: string;
  onTimeUp: () => void;
};

/**
 * The first entry whose codes hold the product code wins, so a code should stand in one list only.
 * The `way` values are compared as plain strings in the JSX below, so a renamed one must be
 * changed there too.
 */
const WAYS = [
  { way: 'wallet', codes: CODE_EWALLET, title: 'Pembayaran E-Wallet' },
  { way: 'card', codes: CODE_CARD, title: 'Pembayaran Kartu Kredit' },
  { way: 'account', codes: CODE_VIRTUAL_ACCOUNT, title: 'Pembayaran Transfer Virtual Account' },
  { way: 'qris', codes: CODE_QRIS, title: 'Pembayaran QRIS' },
];

/** What the seller has to know to pay, by the way of paying. */
export function InfoPaymentConfirmation(props: InfoPaymentConfirmationProps) {
  const { payment, invoice, onTimeUp } = props;
  const { info_bank = {}, bank_account, total_amount } = payment;
  const { productCode = '', product_image = '' } = info_bank;
  const logo = convertBankLogoToPng(product_image);
  // The match is exact, case included: 'BSI' finds the account entry, while 'bsi' finds none and
  // the component draws nothing.
  const found = WAYS.find(({ codes }) => codes.includes(productCode));
  if (!found) return null;
  const { way, title } = found;
  return (
    <>
      <ListPayment isHeader label={title} />
      {way === 'card' && <ListPayment label="No Invoice" value={invoice} />}
      {way !== 'qris' && <Deadline at={payment.expired_at} onTimeUp={onTimeUp} />}
      <ListPayment
        label="Total Harga"
        value={rupiah(total_amount)}
        copyable
        withBottomBorder={way === 'card'}
      />
      {way === 'wallet' && <ListPayment label="E-Wallet" bankLogoUri={logo} withBottomBorder />}
      {way === 'account' && (
        <ListPayment
          label="Nomor Virtual Account"
          value={bank_account}
          copyable
          bankLogoUri={logo}
        />
      )}
      {way === 'wallet' && <NotPaidHere by="e-wallet" />}
      {way === 'card' && <NotPaidHere by="kartu" />}
    </>
  );
}

/**
 * Draws one moment twice, as the time left and as a full date. The first row turns into a
 * countdown only because onTimeUp is passed to it.
 */
function Deadline({ at, onTimeUp }: { at?: string; onTimeUp: () => void }) {
  const { danger } = useColors();
  return (
    <>
      <ListPayment
        label="Batas Waktu Pembayaran"
        value={at}
        onTimeUp={onTimeUp}
        valueColor={danger}
      />
      <ListPayment label="Tanggal Jatuh Tempo" value={formatDate(at, 'dddd, DD MMMM YYYY')} />
    </>
  );
}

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
