import type { PriceLine } from '../../../../components/orders/DropdownDetail';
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

/** The breakdown of the seller's income. Shipping is no part of a request. */
export function pricesOf(order: TransactionOrder, { record }: Side): PriceLine[] {
  const { price_subtotal, ppn, pph } = record ?? order;
  const taken = true;
  return [
    { title: 'Sub Total', value: price_subtotal, none: '-' },
    { title: 'Pengiriman Dibayar Pembeli', value: order.shipping_cost },
    { title: 'PPN Barang', value: ppn },
    {
      title: 'PPN Ditanggung Pembeli',
      value: record ? record.ppn_buyer : order.ppn_by_buyer,
      symbol: taken,
    },
    { title: 'PPN Ongkos Kirim', value: order.shipping_ppn },
    { title: 'PPN Pengiriman Dikelola Vorna', value: order.shipping_ppn_by_vorna, symbol: taken },
    { title: 'PPN Ongkir Ditanggung Pembeli', value: order.shipping_ppn_by_buyer, symbol: taken },
    { title: 'PPH', value: pph, symbol: taken },
    { title: 'Pengiriman Dikelola Vorna', value: order.shipping_cost_by_vorna, symbol: taken },
    { title: 'PPh 23 Atas biaya Pengiriman', value: order.shipping_pph, symbol: taken },
    {
      title: 'PPh 23 Atas biaya Pengiriman Dikelola Vorna',
      value: order.shipping_pph_by_vorna,
    },
    { title: 'Asuransi Pengiriman', value: order.shipping_insurance },
    {
      title: 'Diskon Pengiriman Ditanggung Penjual',
      value: order.shipping_discount_by_seller,
      symbol: taken,
    },
  ];
}

export const incomeOf = (order: TransactionOrder, { record }: Side) =>
  (record ?? order).price_grandtotal;
