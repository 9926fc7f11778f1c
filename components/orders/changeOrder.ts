import { screenCheck } from '../../core/navigation/navigation';
import { lookFor, makeSure } from '../../core/state/makeSure';
import { refusal, type Outcome } from '../../core/state/outcome';
import { ask } from '../../core/state/send';
import { useViewStore, viewStore } from '../../core/state/viewStore';
import { TRANSACTION } from '../../services/transaction';
import type { TransactionOrder } from '../../services/types/order';

export type OrderChange<Data = unknown> = {
  isRefusedWhenDone?: boolean;
  /** As the screen has it, before the change. */
  order: TransactionOrder;
  /** Tells it from the order's other changes; for a file also by the file's name. */
  about: string;
  /**
   * Of messages that come late, what of the order is changed, as "Tagihan"; else the order itself.
   */
  part?: string;
  /** The word for the change once it is done, as "terkirim". */
  done: string;
  send: () => Promise<Outcome<Data>>;
  /** Whether the order, loaded again after a lost answer, shows the change. */
  isDone: (now: TransactionOrder, before: TransactionOrder) => boolean;
  /** Whether the seller still waits for it, as long as the same screen shows. */
  isAwaited?: () => boolean;
};

export const NO_COURIER =
  'Mohon maaf terdapat kendala Kurir kosong silakan hubungi Customer Service Kami';
const UNKNOWN = 'Terjadi kendala dalam memproses pesanan. Mohon untuk menghubungi Admin.';

const running = viewStore({ changes: [] as readonly TransactionOrder[] });

/** Whether a change of this order is under way, from the press until its true end is known. */
export const useIsChanging = (invoice: string | undefined) =>
  useViewStore(running, ({ changes }) =>
    changes.some(({ invoice_number }) => invoice_number === invoice),
  );

/** The order counts as being changed until the work has ended. */
export async function whileChanging<Result>(
  order: TransactionOrder,
  work: () => Promise<Result>,
): Promise<Result> {
  // A record of its own: two changes may name the same order.
  const mine = { ...order };
  running.set({ changes: [...running.get().changes, mine] });
  try {
    return await work();
  } finally {
    running.set({ changes: running.get().changes.filter((other) => other !== mine) });
  }
}

/**
 * Changes an order by `makeSure`, or by the `change` of a view: after a lost answer the order is
 * loaded again.
 */
export function changeOrder<Data>(
  asked: OrderChange<Data>,
  change: typeof makeSure = makeSure,
): Promise<Outcome<Data>> {
  const { order, about, part, done, isDone, isAwaited = () => true } = asked;
  const { invoice_number: invoice = '', sales_order_number = invoice } = order;
  const isShown = screenCheck();
  return whileChanging(order, () =>
    change({
      about: `${about} ${invoice}`,
      name: part ? `${part} pesanan ${sales_order_number}` : `Pesanan ${sales_order_number}`,
      done,
      where: 'Periksa pesanan ini di "Transaksi"',
      isRefusedWhenDone: asked.isRefusedWhenDone,
      send: async () => inWords(await asked.send()),
      before: () => order,
      lookUp: (before) => lookFor(loadOrder(invoice), (now = {}) => isDone(now, before)),
      isAwaited: () => isShown() && isAwaited(),
    }),
  );
}

/** Some refusals aren't written for sellers. */
function inWords<Data>(outcome: Outcome<Data>): Outcome<Data> {
  if (outcome.ok || outcome.end === 'outdated') return outcome;
  const lacksCourier = outcome.message.includes('courier does not exist');
  return { ...outcome, message: lacksCourier ? NO_COURIER : outcome.message || UNKNOWN };
}

/** The order as it is now, past all that the screens keep. */
export async function loadOrder(invoice: string): Promise<Outcome<TransactionOrder>> {
  const outcome = await ask(() => TRANSACTION.getTransactionDetail(invoice));
  return outcome.ok && !outcome.reply.data ? refusal({}) : outcome;
}
