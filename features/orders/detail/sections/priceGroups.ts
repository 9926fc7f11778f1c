/*
 * Arranges the amounts of an order into titled groups of lines, with notes and event names, for a
 * foldable price breakdown. The amounts come ready from the order: nothing is summed here, the
 * code merely picks, labels and hides. The helpers plain and taken mark whether a line adds or
 * takes away, and ifAny and unlessNone govern when it is left out. shippingGroup and incomeOf
 * stand apart from the main list and read the same order.
 */
import { ifAny, plain, taken, type PriceLine } from '../../../../components/orders/DropdownDetail';
import { rupiah } from '../../../../foundation/money';
import type { TransactionOrder } from '../../../../services/types/order';
import type { OrderFacts } from '../../facts';

export type PriceGroup = {
  /** Without one it can't be folded. */
  title?: string;
  /**
   * A hidden line stays in the list with isHide set, so whoever draws or counts lines has to look
   * at that mark.
   */
  data: PriceLine[];
  notes?: string;
  /** Reported when the seller opens it again. */
  event?: string;
};

/**
 * Just the two facts the groups depend on, so a caller such as a test needn't build the whole set.
 */
type Conditions = Pick<OrderFacts, 'isShippingSubscription' | 'isPostpaidOrder'>;

/** An order without the field still shows the line. */
const unlessNone = (line: PriceLine): PriceLine => ({
  ...line,
  isHide: line.value === 0 || line.value === null,
});

/**
 * Heading and line of the same group share this text.
 */
const FEE = 'Biaya Transaksi Penjual';

/** How an order's money divides, as the marketplace sends it: the lines add up to the income. */
export function priceGroups(order: TransactionOrder, facts: Conditions): PriceGroup[] {
  // The empty defaults let the fields below be read as undefined when the order comes without
  // shipment or fees.
  const { shipment = {}, seller_trx_fee: fee = {} } = order;
  // A group whose condition fails leaves false in its place, so the order written here is the
  // order shown. The voucher needs a subscription courier and an order that isn't postpaid; the
  // method fee needs CARD or GPN, so a wallet such as DANA gets no such group.
  const groups: (PriceGroup | false)[] = [
    {
      title: 'Harga Produk',
      data: [plain('Subtotal', order.price_subtotal_seller)],
      // What the tax is reckoned from, no amount of its own.
      notes: order.dpp_131 ? `* DPP PMK 131: ${rupiah(order.dpp_131)}` : undefined,
      event: 'detail_transaksi_harga_produk',
    },
    {
      title: 'Pajak Produk',
      data: [
        taken('PPH', order.pph),
        taken('PPH Dipotong Vorna', order.pph_klpd),
        plain('PPN', order.ppn),
        taken('PPN Dipungut Pembeli', order.ppn_by_buyer),
        taken('PPN Dipungut Vorna', order.ppn_by_vorna),
      ],
      event: 'detail_transaksi_harga_pengiriman',
    },
    {
      title: 'Pengiriman',
      data: [
        plain('Ongkos Kirim Dibayar Pembeli/Vorna', order.shipping_cost),
        taken('Diskon Pengiriman dari Penjual', order.shipping_discount_by_seller),
        taken('Pengiriman Dikelola Vorna', order.shipping_cost_by_vorna),
        plain('PPN Pengiriman', order.shipping_ppn),
        taken('PPN Pengiriman Dikelola Vorna', order.shipping_ppn_by_vorna),
        ifAny(taken('PPN Ongkir Ditanggung Pembeli', order.shipping_ppn_by_buyer)),
        taken('PPh23 Pengiriman', order.shipping_pph),
        plain('PPh23 Pengiriman Dikelola Vorna', order.shipping_pph_by_vorna),
        ifAny(plain('Refund Ongkir', shipment.refund_shipping_cost_seller)),
      ],
    },
    facts.isShippingSubscription &&
      !facts.isPostpaidOrder && {
        data: [plain('Voucher Ongkir', shipment.shipping_discount_seller)],
      },
    {
      title: FEE,
      data: [taken(FEE, fee.seller_trx_fee)],
      notes:
        !fee.seller_trx_fee && fee.btp_by_buyer
          ? '* Atas permintaan Pembeli, Biaya Transaksi Penjual dibayarkan oleh Pembeli.'
          : undefined,
      event: 'detail_transaksi_biaya_transaksi',
    },
    ['CARD', 'GPN'].includes(order.payment_method ?? '') && {
      title: 'Biaya Metode Pembayaran',
      data: [taken('Biaya Metode Pembayaran', fee.seller_payment_fee)],
      notes: methodNote(order),
    },
    {
      data: [
        unlessNone(plain('Asuransi Pengiriman', order.shipping_insurance)),
        unlessNone(taken('Asuransi Pengiriman Dikelola Vorna', order.shipping_insurance_by_vorna)),
      ],
    },
  ];
  // Compares with false itself, which also narrows the type to PriceGroup. Groups with nothing but
  // hidden lines pass through.
  return groups.filter((group) => group !== false);
}

function methodNote({ payment_info = {} }: TransactionOrder) {
  // The percentage falls back to 0 when absent, but the fixed fee has no default because absent
  // and 0 are treated alike in the next step.
  const { seller_payment_fee_percentage = 0, seller_payment_fee_fixed: fixed } = payment_info;
  // With 2.9 and 2500 the note says "2.9% + Rp2.500"; with a fixed fee of 0 it says just "2.9%".
  const more = fixed ? ` + ${rupiah(fixed)}` : '';
  return `* Sesuai kebijakan Bank Indonesia, Biaya Metode Pembayaran sebesar ${seller_payment_fee_percentage}%${more} dibebankan ke Penjual.`;
}

/** What the courier of a subscription costs, where the buyer pays later. */
export function shippingGroup({ shipment = {} }: TransactionOrder): PriceGroup {
  // Names both the group and its first line, the cost before the voucher is taken off.
  const title = 'Pengiriman dikelola Vorna';
  return {
    title,
    data: [
      plain(title, shipment.shipping_cost_before_discount_seller),
      taken('Voucher Ongkir', shipment.shipping_discount_seller),
      plain('Pengiriman dibayar Penjual', shipment.shipping_cost_by_seller),
    ],
  };
}

/** What the seller gets. */
export function incomeOf({ price_grandtotal, seller_trx_fee }: TransactionOrder): string {
  // A missing or zero total gives a dash, whatever the gain says.
  if (!price_grandtotal) return '-';
  // The operator is || and not ??, so a gain of 0 also yields to the total: 9000 with a gain of 0
  // reads Rp9.000, with a gain of 8000 it reads Rp8.000.
  return rupiah(seller_trx_fee?.seller_gain || price_grandtotal);
}
