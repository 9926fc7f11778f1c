import { daysAhead, nowText } from './clock.ts';
import type { Marketplace } from './marketplace.ts';
import { notify } from './notify.ts';
import type { Account } from './seed/account.types.ts';
import { orderPage } from './seed/notifications.ts';
import type { Order } from './seed/order.types.ts';
import { ANSWER_DAYS, type Fund, fundStatusOf, SHIPPING_DAYS, statusOf } from './seed/statuses.ts';
import type { PayoutOutcome, TransactionLog } from './seed/types.ts';

type Words = { notes?: string; by?: string };

const SELLER = 'Penjual';

/** Moves an order on, with everything that comes with the new status. */
export function moveTo(
  market: Marketplace,
  order: Order,
  id: number,
  { notes = '', by = SELLER }: Words = {},
) {
  const account = market.ownerOf(order);
  const isNew = order.status_id === 1;
  order.status = statusOf(id);
  order.status_id = id;
  order.updatedAt = nowText();
  order.deadline = undefined;
  write(order, { status_id: id, status: order.status, notes, user: by });
  // The goods are put aside when the order comes in.
  if (isNew) takeStock(order, account, -1);
  BRINGS[id]?.(order, account);
  if (by !== SELLER) tell(market, account, order);
  return order;
}

/** Where the order's income is now; `code` is the payout's outcome, which the app looks for. */
export function moveFund(order: Order, fund: Fund, code?: PayoutOutcome['code']) {
  order.fund = fund;
  order.disbursement_status = code === undefined || code === 'PROCESSED' ? undefined : { code };
  if (code === undefined) return;
  const entry = { status_id: fund, status: fundStatusOf(fund), user: 'Sistem' };
  write(order, { ...entry, createdAt: nowText(), disbursement_status: { code } });
}

/**
 * A paid order's income comes into the balance. Who is registered for VAT owes the marketplace the
 * tax invoice first, but not of what the government buys.
 */
export function earn(order: Order, account: Account) {
  const isTaxed = account.user.seller?.pkp_status && order.users?.buyer?.type !== 'klpd';
  const owesInvoice = isTaxed && !order.files.ppn;
  if (order.fund || (order.status_id === 21 && owesInvoice)) return;
  order.earnedAt = nowText();
  moveFund(order, 61);
}

type Effect = (order: Order, account: Account) => void;

const waitForAnswer: Effect = (order) => {
  order.deadline = daysAhead(ANSWER_DAYS);
};

const giveBack: Effect = (order, account) => takeStock(order, account, 1);

/** What comes with a status beside its entry in the history. */
const BRINGS: Record<number, Effect> = {
  3: waitForAnswer,
  8: waitForAnswer,
  5(order) {
    if (order.product_type === 'Jasa') return;
    order.deadline = daysAhead(SHIPPING_DAYS);
    order.fulfillment_info = {
      expired_order_in_process_date: order.deadline,
      // Also an order whose shipment was canceled may get more time only once.
      is_extend_expired_order_in_process:
        order.fulfillment_info?.is_extend_expired_order_in_process ?? true,
    };
  },
  7(order) {
    order.receivedAt = order.updatedAt;
  },
  24(order) {
    order.due_at = daysAhead(Number(order.payment_term));
  },
  9: giveBack,
  10: giveBack,
  34: giveBack,
  11: earn,
  21: earn,
};

function takeStock(order: Order, { products }: Account, sign: 1 | -1) {
  for (const { product_id, quantity = 0 } of order.products) {
    const product = products.find(({ _id }) => _id === product_id);
    if (!product) continue;
    product.sold = (product.sold ?? 0) - sign * quantity;
    if (!product.always_ready_stock) product.stock = Math.max(0, product.stock + sign * quantity);
  }
}

function write(order: Order, entry: TransactionLog) {
  const id = `log-${order.logs.length + 1}`;
  order.logs.unshift({ id, notes: '', createdAt: order.updatedAt, ...entry });
}

/** What the seller reads when somebody else has moved an order on, and the kind of push message. */
const NEWS: Record<number, readonly [title: string, type: string]> = {
  3: ['Pesanan Baru', 'new-order'],
  6: ['Pesanan Dikirim', 'process-order'],
  7: ['Pesanan Diterima Pembeli', 'process-order'],
  8: ['Pesanan Baru', 'new-order'],
  9: ['Pesanan Dibatalkan Pembeli', 'cancel-order'],
  21: ['Pembayaran Terverifikasi', 'process-order'],
  24: ['Tagihan Diterima Pembeli', 'process-order'],
  29: ['Tagihan Ditolak Pembeli', 'process-order'],
  30: ['Permintaan Perubahan Pesanan', 'process-order'],
  34: ['Pesanan Dibatalkan Otomatis', 'cancel-order'],
  35: ['Permintaan Ulang Faktur Pajak', 'reupload-faktur'],
  38: ['Pesanan Dalam Pengiriman', 'process-order'],
};

function tell(market: Marketplace, account: Account, order: Order) {
  const { invoice_number, sales_order_number, buyer_name, status_id } = order;
  const [title, type] = NEWS[status_id] ?? [];
  if (!title || !type) return;
  notify(market, account, {
    type: 'transaction',
    title,
    description: `${sales_order_number} dari ${buyer_name}`,
    url: orderPage(invoice_number),
    data: { type, invoice_number },
  });
}
