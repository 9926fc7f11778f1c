/*
 * Takes a stored sale from its route params and shows one of two views by `isCash`: the cash
 * confirmation below or the QRIS code. Both get the remaining params and the same way out, to
 * 'vornaKasir'. For cash, `useFinishSale` does the work, and the page is left once that has
 * succeeded.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Page } from '../../../components/page/Page';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useBackKey } from '../../../core/navigation/useBackKey';
import { rupiah } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import { useFinishSale } from '../useFinishSale';
import { AmountRow, PaymentCard } from './PaymentCard';
import { QrisCode } from './QrisCode';

/** A stored sale waits for its money: by QRIS or in cash. */
export function CodeQR({ route }: ScreenProps<'payment-qr'>) {
  // The two flags are taken out so that the rest can be spread into either view. Without params
  // the sale counts as not cash.
  const { isCash = false, isVornaKasir = false, ...payment } = route.params ?? {};
  const nav = useNav();
  // True holds the back key, so a sale that came with `isVornaKasir` isn't left by it.
  useBackKey(() => isVornaKasir);
  // Only from here: what ends late takes nobody away from the next sale.
  const leave = () => nav.popTo('vornaKasir');
  const Payment = isCash ? CashReceipt : QrisCode;
  return <Payment {...payment} onLeave={leave} />;
}

type CashReceiptProps = {
  invoice_number?: string;
  total_payment?: number;
  /** 0 is the exact amount. */
  receive?: number;
  onLeave: () => void;
};

/** The cash of a stored sale: once the seller has it, the sale is finished. */
function CashReceipt(props: CashReceiptProps) {
  const { invoice_number, total_payment = 0, receive = 0, onLeave } = props;
  const styles = useStyles();
  const { isBusy, finish } = useFinishSale(invoice_number, total_payment);
  // When `finish` doesn't succeed, the page stays and the seller can press again.
  const confirm = async () => {
    if (await finish()) onLeave();
  };
  // With 20_000 received for 15_000 the change is 5_000. A `receive` of 0 stops at the `&&` and
  // gives Rp0, where the subtraction alone would give -15_000.
  return (
    <Page
      title="Pembayaran"
      onBack={onLeave}
      footer={
        <ButtonMain
          title="Saya Sudah Menerima Pembayaran"
          isLoad={isBusy}
          onPress={() => void confirm()}
        />
      }
    >
      <PaymentCard>
        <Text style={styles.text}>Silahkan konfirmasi pembayaran secara cash</Text>
        <View style={styles.rule} />
        <Text style={styles.text}>Total Transaksi:</Text>
        <Text style={styles.total}>{rupiah(total_payment)}</Text>
        <AmountRow label="Uang Diterima:" value={receive ? rupiah(receive) : 'Uang Pas'} />
        <AmountRow
          label="Kembalian"
          value={rupiah(receive && Math.floor(receive - total_payment))}
        />
      </PaymentCard>
    </Page>
  );
}

const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular14, textAlign: 'center' },
  rule: { height: 1, backgroundColor: c.border },
  total: { ...text.bold24, textAlign: 'center' },
}));
