import { isCash } from '../../../components/cashier/sale';
import type { Thunk } from '../../../core/state/appState';
import { dataOf, lookFor } from '../../../core/state/makeSure';
import { allOf, refusedWith } from '../../../core/state/outcome';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask, type Outcome } from '../../../core/state/send';
import { OFFLINE } from '../../../services/offline';
import type {
  CreatedOfflineOrder,
  OfflineOrderDetail,
  OfflineOrderRequest,
} from '../../../services/types/offline';
import { NO_FILTER, queryOf, STATUSES } from '../saleFilter';
import { CREATE_ORDER_OFFLINE } from './actionTypes';

// What became of a sale whose answer got lost.

/** The marketplace's word for a stored sale. */
export const CREATED = 'Order berhasil dibuat';

const MONTH_MS = 30 * 24 * 3_600_000;

/** The newest sales, of all counters, also where the phone's clock is wrong by days. */
function loadNewest() {
  const range = { start: new Date(Date.now() - MONTH_MS), end: new Date(Date.now() + MONTH_MS) };
  const query = { page: 1, limit: 10, ...queryOf({ ...NO_FILTER, range }) };
  return lookFor(
    ask(() => OFFLINE.getOrderOffline(query), lacksSuccess),
    (page) => page?.orders?.list_product ?? [],
  );
}

type Invoices = readonly (string | undefined)[];

export async function knownSales(): Promise<Invoices | undefined> {
  const newest = await dataOf(loadNewest());
  return newest?.map(({ invoice_number }) => invoice_number);
}

type Sold = { sale: OfflineOrderRequest; /** What the buyer pays. */ total: number };

const holds = ({ product_items: items }: OfflineOrderRequest, { product }: OfflineOrderDetail) =>
  product?.length === items.length &&
  items.every(({ product_id, quantity }) =>
    product.some((line) => line.id === product_id && line.quantity === quantity),
  );

/**
 * The app rounds each line down, and once more behind a voucher. Once the code is paid, the total may
 * hold the payment's fee.
 */
const costs = (
  { sale, total }: Sold,
  { price_total = total, payment_fee = 0 }: OfflineOrderDetail,
) =>
  [price_total, price_total - payment_fee].some(
    (price) => price >= total && price < total + sale.product_items.length + 1,
  );

/**
 * The sale that came of a request, among those that weren't known before, as its answer would be. Other
 * counters may sell the same just then: unless one alone fits, nobody knows whose it is.
 */
export const findSale =
  (sold: Sold, known: Invoices): Thunk<Promise<Outcome<CreatedOfflineOrder>>> =>
  async (dispatch) => {
    const { sale } = sold;
    const alike = await lookFor(loadNewSales(known), (sales = []) =>
      sales.filter((one) => isCash(one) === isCash(sale) && holds(sale, one)),
    );
    if (!alike.ok) return alike;
    const { data: same = [] } = alike.reply;
    if (same.length === 0) return refusedWith('');
    const [found, ...others] = same.filter((one) => costs(sold, one));
    if (!found || others.length > 0) return { ...refusedWith(''), end: 'unanswered' };
    const reply = { data: found, meta: { success: true, message: CREATED } };
    dispatch(CREATE_ORDER_OFFLINE.success(reply));
    return { ok: true, reply };
  };

async function loadNewSales(known: Invoices): Promise<Outcome<OfflineOrderDetail[]>> {
  const list = await loadNewest();
  if (!list.ok) return list;
  const rows = (list.reply.data ?? []).filter(
    ({ invoice_number }) => !known.includes(invoice_number),
  );
  const details = await Promise.all(
    rows.map(({ invoice_number }) =>
      ask(() => OFFLINE.getDetailOffline(invoice_number), lacksSuccess),
    ),
  );
  const lines = allOf(details);
  if (!lines.ok) return lines;
  const sales = rows.map((row, index) => ({ ...row, product: [], ...lines.reply.data?.[index] }));
  return { ok: true, reply: { data: sales } };
}

/** Whether a cash sale has ended so. For a cancelled one the marketplace has words of its own. */
export const hasEnded = (invoice_number: string, how: 'finished' | 'cancelled') =>
  lookFor(
    ask(() => OFFLINE.getDetailOffline(invoice_number), lacksSuccess),
    (sale) =>
      how === 'finished'
        ? sale?.status_id === 'Selesai'
        : sale?.status_id !== undefined && !STATUSES.some(({ label }) => label === sale.status_id),
  );
