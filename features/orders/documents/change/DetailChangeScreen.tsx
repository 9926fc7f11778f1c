import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { Fact } from '../../../../components/orders/Fact';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { Page } from '../../../../components/page/Page';
import type { ScreenProps } from '../../../../core/navigation/navigation';
import { makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { useTransactionStatus } from '../../facts';
import { BuyerLines } from '../BuyerLines';
import { Rule } from '../Rule';
import { paymentMethodOf } from '../texts';
import { ChangedProduct } from './ChangedProduct';
import { sidesOf } from './sides';

const NO_ORDER: TransactionOrder = {};

/** What a buyer wants changed about the taxes of an order, product by product. */
export function DetailChange({ route }: ScreenProps<'detailChange'>) {
  const styles = useStyles();
  const { detail: order = NO_ORDER } = route.params ?? {};
  const { acceptChangesData: wish } = useTransactionStatus();
  const { before, after } = sidesOf(order);
  return (
    <Page white title="Detail Pengajuan Perubahan">
      <Fact label="Nomor PO" value={`#${order.purchase_order_number ?? ''}`} />
      <Fact label="Metode Pembayaran" value={paymentMethodOf(order)} />
      <BuyerLines order={order} />
      <View style={styles.reason}>
        <SectionTitle>Alasan Perubahan</SectionTitle>
        <Text style={styles.quoted}>
          {`“${wish?.notes ?? ''}” ${wish?.user ? `oleh ${wish.user}` : ''}`}
        </Text>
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
