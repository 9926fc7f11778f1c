/*
 * Shows an order as a sales order: number, status, seller, products and the breakdown of the
 * payment. The order and the props for WrapperLoadList come from one hook, so this screen starts
 * no request of its own. Amounts are shown as the order has them; nothing is added up here, the
 * total included.
 */
import { Text } from 'react-native';
import { Text as BadgeText } from '../../../components/base/Text';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Fact } from '../../../components/orders/Fact';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { Page } from '../../../components/page/Page';
import { rupiah } from '../../../foundation/money';
import { stepColour, stepName } from '../../../foundation/orderSteps';
import { makeStyles } from '../../../foundation/theme';
import { ProductLines } from './ProductLines';
import { Rule } from './Rule';
import { amountOf, listed, paymentMethodOf } from './texts';
import { useOwnOrder } from './useOwnRecord';

/** The sales order of the order that the detail has loaded. */
export function DetailSo() {
  const styles = useStyles();
  // The order is taken apart right below, outside WrapperLoadList, so the hook has to hand over an
  // object even while nothing is loaded.
  const { data: order, wrapper } = useOwnOrder();
  // Insurance of 0 or null leaves out its row. Comparing gives a boolean, where a bare 0 in front
  // of && would reach React Native as text outside a Text.
  const { status, seller, shipping_insurance: insurance } = order;
  // A discount that is missing or null drops its row just as 0 does, as neither is more than 0.
  // One of 5000 stands in brackets, as money taken off.
  const { shipping_discount_by_seller: discount = 0 } = order;
  // Just two results colour the badge, success and rejected; with another one both flags are
  // false.
  const colour = stepColour('salesOrder', status);
  return (
    <Page white title="Sales Order">
      <WrapperLoadList {...wrapper}>
        <Fact label="Nomor SO" value={`#${order.sales_order_number ?? ''}`} />
        <Rule />
        <Fact label="Status Pesanan">
          <BadgeText
            withBadge
            semiBold
            fontSize={12}
            success={colour === 'success'}
            error={colour === 'rejected'}
          >
            {stepName('salesOrder', status)}
          </BadgeText>
        </Fact>
        <Rule thick />
        <Fact label="Informasi Penjual" value={seller?.name}>
          <Text style={styles.place}>
            {listed(seller?.district?.name, seller?.city?.name, seller?.province?.name)}
          </Text>
        </Fact>
        <Rule thick />
        <ProductLines products={order.products} />
        <Rule thick />
        <SectionTitle>Pembayaran</SectionTitle>
        <Fact label="Metode Pembayaran" value={paymentMethodOf(order)} />
        <Fact label="Sub Total" value={amountOf(order.price_subtotal)} />
        <Fact label="Ongkos Kirim" value={rupiah(order.shipping_cost)} />
        {discount > 0 && (
          <Fact label="Diskon Pengiriman dari Penjual" value={`(${rupiah(discount)})`} />
        )}
        {insurance !== 0 && insurance !== null && (
          <Fact label="Biaya Asuransi" value={rupiah(insurance)} />
        )}
        <Fact label="PPN" value={rupiah(order.ppn)} />
        <Fact label="PPN Pengiriman" value={rupiah(order.shipping_ppn)} />
        <Fact label="Total Belanja">
          <Text style={styles.total}>{amountOf(order.price_total_buyer)}</Text>
        </Fact>
      </WrapperLoadList>
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  total: text.bold14,
  place: { ...text.regular12, lineHeight: 18, textAlign: 'right' },
}));
