/*
 * Shows one sale and offers the steps that are still open for it. The route brings the row the
 * seller tapped, so the head and total are there at once; each time the screen comes into view the
 * sale is loaded again, and the reply is laid over that row. From the merged sale and the current
 * time follow the buttons for cancelling, finishing, the code and the receipt. Cancelling and
 * finishing run through `useEnding`, which also supplies the state of the sheets and messages
 * drawn beside the page.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { NoPassword } from '../../../components/auth/NoPassword';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { SaleHead, SaleLine, SaleTotal } from '../../../components/cashier/SaleDetail';
import { paymentOf } from '../../../components/cashier/sale';
import { ModalMain } from '../../../components/dialogs/ModalMain';
import { HeaderAction } from '../../../components/headers/HeaderAction';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { useStaleNotice } from '../../../components/notices/useStaleNotice';
import { Page } from '../../../components/page/Page';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { IconReceipt } from '../../../foundation/icons';
import { makeStyles, row, useColors } from '../../../foundation/theme';
import type { OfflineOrderDetail } from '../../../services/types/offline';
import { selectLinesOf } from '../selectors';
import { getDetailOrderOffline } from '../store/orders';
import { ModalCancelTransaction, ModalFinishTransaction } from './EndingSheets';
import { nextStepsOf } from './nextSteps';
import { useEnding } from './useEnding';

/** One sale over the counter, with what there is left to do. */
export function DetailTransactionKasir({ route }: ScreenProps<'detailTransactionKasir'>) {
  // The route calls the total `total_payment`, the loaded sale `price_total`. Renaming it here
  // lets the reply overwrite it in the merge below.
  const { total_payment: price_total, ...listed } = route.params ?? {};
  const { invoice_number } = listed;
  const styles = useStyles();
  const nav = useNav();
  // `lines` has three states: undefined while they load or after a failure, null for a sale
  // without a number, otherwise the rows.
  const { lines, now: loaded, failure, load } = useSaleLines(invoice_number);
  // It may have been paid since its row was loaded.
  const sale = { ...listed, price_total, ...loaded };
  // Read after the merge: if the row said 50000 and the reply says 50700, the footer, the receipt
  // and the code all get 50700.
  const total_payment = sale.price_total;
  const { ask, finishing, cancelling, noPassword, result } = useEnding(
    invoice_number,
    total_payment,
  );
  // Kept in state so that renders agree on the time. It moves on when the screen comes into view,
  // not while it stays open.
  const [now, setNow] = useState(Date.now);
  useOnFocus(() => setNow(Date.now()));
  // The time matters for cancelling: a cash sale 6.99 hours old can still be cancelled, one of 7
  // hours can't.
  const { canCancel, canFinish, showsCode, hasReceipt } = nextStepsOf(sale, now);

  // Hands over the lines and sums shown here, so the receipt agrees with this screen.
  const openReceipt = () =>
    nav.navigate('previewStrukKasir', {
      invoiceNumber: invoice_number,
      orderNumber: sale.order_number,
      orderDate: sale.order_date,
      statusId: sale.status_id,
      paymentMethod: sale.payment_method,
      totalPayment: total_payment,
      products: lines ?? [],
      priceSubTotal: sale.price_sub_total,
      paymentFee: sale.payment_fee,
    });
  // Built from the merged sale, so a reply that has come in counts here too.
  const openCode = () =>
    nav.navigate('payment-qr', paymentOf({ ...sale, price_total: total_payment }));
  return (
    <>
      <Page
        white
        title="Detail Transaksi"
        // A receipt lists the lines: until they are here there is none.
        actions={hasReceipt && Boolean(lines?.length) && <ReceiptAction onPress={openReceipt} />}
        footer={
          <View style={styles.footer}>
            <SaleTotal method={sale.payment_method} total={total_payment} />
            {(canCancel || canFinish || showsCode) && (
              <View style={styles.row}>
                {canCancel && (
                  <ButtonMain
                    inverse
                    title="Batalkan Transaksi"
                    onPress={() => ask('cancel')}
                    customStylesBtn={styles.long}
                  />
                )}
                {canFinish && <ButtonMain title="Selesaikan" onPress={() => ask('finish')} />}
                {showsCode && <ButtonMain title="Lihat QR" onPress={openCode} />}
              </View>
            )}
          </View>
        }
      >
        <SaleHead {...sale} />
        {lines === undefined ? (
          <WithoutRows isLoading={failure === undefined} failure={failure} onRetry={load} />
        ) : (
          lines?.map((line, index) => <SaleLine key={line.id ?? index} line={line} />)
        )}
      </Page>
      <ModalFinishTransaction {...finishing} />
      <NoPassword {...noPassword} />
      <WhileOpen visible={cancelling.visible}>
        <ModalCancelTransaction {...cancelling} />
      </WhileOpen>
      <ModalMain {...result} />
    </>
  );
}

/**
 * Title and icon both carry the words, as the icon here is a picture with its own text.
 */
function ReceiptAction({ onPress }: { onPress: () => void }) {
  const { secondary } = useColors();
  const styles = useStyles();
  return (
    <HeaderAction
      title="Lihat Struk"
      icon={
        <View style={styles.receipt}>
          <IconReceipt width={20} height={20} color={secondary} />
          <Text style={styles.link}>Lihat Struk</Text>
        </View>
      }
      onPress={onPress}
    />
  );
}

/** A sale with its lines, loaded again each time its screen comes into view. */
function useSaleLines(invoice_number: string | undefined) {
  const dispatch = useAppDispatch();
  // The lines come from the store, not from the reply handled below, so lines already stored show
  // before the request ends.
  const lines = useAppSelector(selectLinesOf(invoice_number));
  const [now, setNow] = useState<Omit<OfflineOrderDetail, 'product'>>();
  const [failure, setFailure] = useState<string>();
  async function load() {
    // Without a number there is no request, and so no failure either.
    if (!invoice_number) return;
    // Clearing the old failure first turns the error back into the loading state during a retry.
    setFailure(undefined);
    const outcome = await dispatch(getDetailOrderOffline(invoice_number));
    if (outcome.ok) {
      // The lines are taken out, as the screen reads them from the store. A reply without data
      // leaves an empty object, and the row's own values stay.
      const { product: _lines, ...sale } = outcome.reply.data ?? {};
      setNow(sale);
    } else if (outcome.end !== 'outdated') setFailure(outcome.message);
  }
  // Also runs on the way back from the code, when the sale may have been paid.
  useOnFocus(() => void load());
  // With lines on screen a failure becomes a notice; without them it takes their place, with a
  // button to retry.
  useStaleNotice(lines ? failure : undefined);
  // A sale without its number has nothing to wait for.
  return { lines: invoice_number ? lines : null, now, failure, load: () => void load() };
}

/**
 * The receipt's text and its icon share the secondary colour, so they read as one link.
 */
const useStyles = makeStyles((c, text) => ({
  footer: { flex: 1, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  // On one line also beside another button.
  long: { paddingHorizontal: 4 },
  receipt: { ...row, gap: 4 },
  link: { ...text.semiBold14, color: c.secondary },
}));
