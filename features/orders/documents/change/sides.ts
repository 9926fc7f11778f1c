import { ifAny, plain, taken, type PriceLine } from '../../../../components/orders/DropdownDetail';
import type { OrderChangeData, TransactionOrder } from '../../../../services/types/order';

/** One look at the order's products: as the order has them now, or as the request has them. */
export type Side = {
  /** Left out, the order's own figures count. */
  record?: OrderChangeData;
  /** Where the product's taxes differ from these they are marked. */
  compared?: OrderChangeData;
};

const NO_RECORD: OrderChangeData = {};

/** An accepted change is the order's own by now, any other one is still to come. */
export function sidesOf({ status, changes }: TransactionOrder): { before: Side; after: Side } {
  const { old_data: old = NO_RECORD, requested_data: wanted = NO_RECORD } = changes ?? {};
  return status?.slug === 'change-approved'
    ? { before: { record: old, compared: old }, after: { compared: wanted } }
    : { before: { compared: wanted }, after: { record: wanted, compared: wanted } };
}

export function taxesOf(order: TransactionOrder, { record, compared }: Side, index: number) {
  const own = order.products?.[index];
  const other = compared?.products?.[index];
  const changed = record?.products?.[index];
  const ppn = record ? changed?.ppn : own?.ppn_status;
  const pph = record ? changed?.pph_label : own?.pph_label;
  return [
    { text: `PPN : ${ppn ? 'Ya' : 'Tidak'}`, isMarked: own?.ppn_status !== other?.ppn },
    { text: `PPH : ${pph ?? '-'}`, isMarked: own?.pph_label !== other?.pph_label },
  ];
}

/** How the seller's income comes about. Shipping and fees are no part of a request. */
export function pricesOf(order: TransactionOrder, { record }: Side): PriceLine[] {
  const { price_subtotal, ppn, ppn_by_vorna, pph, pph_klpd } = record ?? order;
  const { shipment, seller_trx_fee: fee } = order;
  // Who is paid later has paid the courier himself.
  const voucher = order.payment_type === 'prepaid' && shipment?.shipping_discount_seller;
  return [
    { title: 'Sub Total', value: price_subtotal, none: '-' },
    plain('Pengiriman Dibayar Pembeli', order.shipping_cost),
    plain('PPN Barang', ppn),
    taken('PPN Ditanggung Pembeli', record ? record.ppn_buyer : order.ppn_by_buyer),
    ifAny(taken('PPN Dipungut Vorna', ppn_by_vorna)),
    plain('PPN Ongkos Kirim', order.shipping_ppn),
    taken('PPN Pengiriman Dikelola Vorna', order.shipping_ppn_by_vorna),
    taken('PPN Ongkir Ditanggung Pembeli', order.shipping_ppn_by_buyer),
    taken('PPH', pph),
    ifAny(taken('PPH Dipotong Vorna', pph_klpd)),
    taken('Pengiriman Dikelola Vorna', order.shipping_cost_by_vorna),
    taken('PPh 23 Atas biaya Pengiriman', order.shipping_pph),
    plain('PPh 23 Atas biaya Pengiriman Dikelola Vorna', order.shipping_pph_by_vorna),
    plain('Asuransi Pengiriman', order.shipping_insurance),
    taken('Asuransi Pengiriman Dikelola Vorna', order.shipping_insurance_by_vorna),
    taken('Diskon Pengiriman Ditanggung Penjual', order.shipping_discount_by_seller),
    ifAny(plain('Voucher Ongkir', voucher || 0)),
    ifAny(plain('Refund Ongkir', shipment?.refund_shipping_cost_seller)),
    taken('Biaya Transaksi Penjual', fee?.seller_trx_fee),
    ifAny(taken('Biaya Metode Pembayaran', fee?.seller_payment_fee)),
  ];
}

/** What the seller gets, after the same fees on both sides. */
export function incomeOf(order: TransactionOrder, { record }: Side) {
  const { price_grandtotal: total = 0, seller_trx_fee } = order;
  const fees = total - (seller_trx_fee?.seller_gain || total);
  const { price_grandtotal } = record ?? order;
  return price_grandtotal && price_grandtotal - fees;
}
