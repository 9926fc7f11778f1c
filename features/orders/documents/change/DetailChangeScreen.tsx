/*
 * Sets each product of an order before and after a requested tax change, with the buyer's reason
 * on top. The order comes with the params and is drawn at once; only the reason has to be loaded,
 * from the order's log, so a failure there leaves the rest of the page readable. sidesOf works out
 * the two sides once, and all products share them.
 */
import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { WrapperLoadList } from '../../../../components/list/WrapperLoadList';
import { Fact } from '../../../../components/orders/Fact';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { Page } from '../../../../components/page/Page';
import type { ScreenProps } from '../../../../core/navigation/navigation';
import { useOnArrival } from '../../../../core/navigation/useOnFocus';
import { useGetService } from '../../../../core/state/useGetService';
import { makeStyles } from '../../../../foundation/theme';
import { TRANSACTION } from '../../../../services/transaction';
import type { TransactionOrder } from '../../../../services/types/order';
import { stepsOf } from '../../facts';
import { BuyerLines } from '../BuyerLines';
import { Rule } from '../Rule';
import { paymentMethodOf } from '../texts';
import { ChangedProduct } from './ChangedProduct';
import { sidesOf } from './sides';

/**
 * Stands in when the screen was opened without params: there are then no products to go through,
 * and the loop draws nothing.
 */
const NO_ORDER: TransactionOrder = {};

/** What a buyer wants changed about the taxes of an order, product by product. */
export function DetailChange({ route }: ScreenProps<'detailChange'>) {
  const styles = useStyles();
  // Taken from the params and not from the store, so another order opened on top can't replace the
  // one shown here.
  const { detail: order = NO_ORDER } = route.params ?? {};
  // Not the history in the store: that one may belong to another order's page above or beneath.
  const { state: history, load: loadHistory } = useGetService(TRANSACTION.getTransactionLogs);
  // Used on arrival and by the retry button in the reason card. The invoice number is the key to
  // the log.
  const load = () => void loadHistory(order.invoice_number);
  useOnArrival(load);
  // Until a list has arrived, stepsOf gets an empty one. The text copes with a missing entry:
  // notes become empty, and the "oleh" part appears only if a user is known.
  const { acceptChangesData: wish } = stepsOf(Array.isArray(history.data) ? history.data : []);
  // The status decides. For a request not yet approved, before shows the order's own figures and
  // after the requested ones; once approved, before shows the old data and after the order's own.
  const { before, after } = sidesOf(order);
  return (
    <Page white title="Detail Pengajuan Perubahan">
      <Fact label="Nomor PO" value={`#${order.purchase_order_number ?? ''}`} />
      <Fact label="Metode Pembayaran" value={paymentMethodOf(order)} />
      <BuyerLines order={order} />
      <View style={styles.reason}>
        <SectionTitle>Alasan Perubahan</SectionTitle>
        <WrapperLoadList inCard state={history} onErrorPress={load}>
          <Text style={styles.quoted}>
            {`“${wish?.notes ?? ''}” ${wish?.user ? `oleh ${wish.user}` : ''}`}
          </Text>
        </WrapperLoadList>
      </View>
      <Rule thick />
      {order.products?.map((_, index) => (
        <Fragment key={index}>
          {index > 0 && <Rule thick />}
          <ChangedProduct
            title="Produk Sebelum Perubahan"
            order={order}
            index={index}
            side={before}
          />
          <Rule thick />
          <ChangedProduct
            title="Produk Setelah Perubahan"
            order={order}
            index={index}
            side={after}
          />
        </Fragment>
      ))}
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  reason: { gap: 4 },
  quoted: { ...text.regular12, lineHeight: 18, fontStyle: 'italic' },
}));
