import { isCash } from '../../../components/cashier/sale';
import type { Thunk } from '../../../core/state/appState';
import { dataOf, lookFor } from '../../../core/state/makeSure';
import { allOf } from '../../../core/state/outcome';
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

const isOf = (sale: OfflineOrderRequest, found: OfflineOrderDetail) =>
  isCash(found) === isCash(sale) &&
  found.product?.length === sale.product_items.length &&
  sale.product_items.every(({ product_id, quantity }) =>
    found.product?.some((line) => line.id === product_id && line.quantity === quantity),
  );

/** The sale that came of a request, among those that weren't known before, as its answer would be. */
export const findSale =
  (sale: OfflineOrderRequest, known: Invoices): Thunk<Promise<Outcome<CreatedOfflineOrder>>> =>
  async (dispatch) => {
    const found = await lookFor(loadNewSales(known), (sales) =>
      sales?.find((one) => isOf(sale, one)),
    );
    if (!found.ok) return found;
    const reply = { ...found.reply, meta: { success: true, message: CREATED } };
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
