import { isCash } from '../../../components/cashier/sale';
import type { Thunk } from '../../../core/state/appState';
import { lookFor } from '../../../core/state/makeSure';
import { allOf } from '../../../core/state/outcome';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask, type Outcome } from '../../../core/state/send';
import { toDate } from '../../../foundation/dates';
import { OFFLINE } from '../../../services/offline';
import type {
  CreatedOfflineOrder,
  OfflineOrder,
  OfflineOrderDetail,
  OfflineOrderRequest,
} from '../../../services/types/offline';
import { NO_FILTER, queryOf, STATUSES } from '../saleFilter';
import { CREATE_ORDER_OFFLINE } from './actionTypes';

// What became of a sale whose answer got lost.

/** The marketplace's word for a stored sale. */
export const CREATED = 'Order berhasil dibuat';

const HOUR_MS = 3_600_000;

export type KnownSales = { invoices: (string | undefined)[]; since: number };

/** The sales that the seller has seen by now, the newest first: an equal one isn't the next. */
export const knownSales = (): Thunk<KnownSales> => (_, getState) => {
  const { konfirmasi, vornaKasir } = getState();
  const listed = vornaKasir.list_product?.map(({ invoice_number }) => invoice_number) ?? [];
  // A filter may have hidden older ones; the phone's clock needn't agree with the marketplace's.
  return { invoices: [konfirmasi.invoice_number, ...listed], since: Date.now() - HOUR_MS };
};

const isOf = (sale: OfflineOrderRequest, found: OfflineOrderDetail) =>
  isCash(found) === isCash(sale) &&
  found.product?.length === sale.product_items.length &&
  sale.product_items.every(({ product_id, quantity }) =>
    found.product?.some((line) => line.id === product_id && line.quantity === quantity),
  );

/** The sale that came of a request, among those that were stored since, as its answer would be. */
export const findSale =
  (sale: OfflineOrderRequest, known: KnownSales): Thunk<Promise<Outcome<CreatedOfflineOrder>>> =>
  async (dispatch) => {
    const found = await lookFor(loadNewSales(known), (sales) =>
      sales?.find((one) => isOf(sale, one)),
    );
    if (!found.ok) return found;
    const reply = { ...found.reply, meta: { success: true, message: CREATED } };
    dispatch(CREATE_ORDER_OFFLINE.success(reply));
    return { ok: true, reply };
  };

async function loadNewSales(known: KnownSales): Promise<Outcome<OfflineOrderDetail[]>> {
  const range = { start: new Date(known.since), end: new Date(Date.now() + 24 * HOUR_MS) };
  const query = { page: 1, limit: 10, ...queryOf({ ...NO_FILTER, range }) };
  const list = await ask(() => OFFLINE.getOrderOffline(query), lacksSuccess);
  if (!list.ok) return list;
  const isNew = ({ invoice_number, order_date }: OfflineOrder) =>
    !known.invoices.includes(invoice_number) &&
    !((toDate(order_date)?.getTime() ?? known.since) < known.since);
  const rows = list.reply.data?.orders?.list_product?.filter(isNew) ?? [];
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
