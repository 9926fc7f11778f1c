import { isCash, saleTime } from '../../../components/cashier/sale';
import type { OfflineOrderItem } from '../../../services/types/offline';
import { receiptText } from '../money';

// What a receipt says, on its screen and in its document.

export type Receipt = {
  orderNumber?: string;
  orderDate?: string;
  /** Of `subTotalOf`. */
  subTotal: number;
  products?: readonly OfflineOrderItem[];
  totalPayment?: number;
  paymentMethod?: string;
  paymentFee?: number;
};

export const subTotalOf = (products: Receipt['products'] = []) =>
  products.reduce((sum, { price_total }) => sum + (Number(price_total) || 0), 0);

/** The amounts below the lines. They add up, whether or not the total has the fee in it yet. */
function sumsOf({ subTotal, paymentFee = 0, totalPayment }: Receipt) {
  const isWithoutFee = totalPayment === subTotal;
  const total = isWithoutFee ? subTotal + paymentFee : totalPayment;
  const discount = subTotal + paymentFee - (total ?? subTotal + paymentFee);
  return [
    ['Sub Total', receiptText(subTotal)],
    ...(discount > 0 ? [['Diskon', `- ${receiptText(discount)}`] as const] : []),
    ['Biaya Transaksi', receiptText(paymentFee)],
    ['Total', receiptText(total)],
  ] as const;
}

/** The table's columns, with their shares of the width in percent. */
export const COLUMNS = [
  ['Nama Produk', 35],
  ['Harga Satuan', 25],
  ['Jumlah', 15],
  ['Total', 25],
] as const;

export const THANKS = 'Terima kasih telah berbelanja dengan kasir Vorna UMKM!';
export const VALIDITY =
  'Bukti transaksi ini diproses oleh komputer dan sah, dapat digunakan sebagaimana mestinya.';

export const textsOf = (receipt: Receipt) => ({
  number: receipt.orderNumber || '-',
  date: receipt.orderDate ? saleTime(receipt.orderDate) : '-',
  method: isCash({ payment_method: receipt.paymentMethod }) ? 'CASH' : 'QRIS',
  /** A text for each column. */
  rows: (receipt.products ?? []).map(({ name, price_sub_total, quantity, price_total }) => [
    name ?? '',
    receiptText(price_sub_total),
    String(quantity ?? ''),
    receiptText(price_total),
  ]),
  sums: sumsOf(receipt),
  printed: `Dicetak pada ${saleTime()}`,
});
