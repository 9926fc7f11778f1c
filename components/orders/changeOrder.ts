import { screenCheck } from '../../core/navigation/navigation';
import { lookFor, makeSure } from '../../core/state/makeSure';
import { refusal, type Outcome } from '../../core/state/outcome';
import { ask } from '../../core/state/send';
import { useViewStore, viewStore } from '../../core/state/viewStore';
import { TRANSACTION } from '../../services/transaction';
import type { TransactionOrder } from '../../services/types/order';
import { isPast, stepOf } from './doneChecks';
import { orderChanges } from './orderChanges';

/** Whether the order, loaded again, shows the change. */
export type DoneCheck = (now: TransactionOrder, before: TransactionOrder) => boolean;

type Request<Data> = () => Promise<Outcome<Data>>;

export type OrderChange<Data = unknown> = {
  /** As the screen has it, before the change. */
  order: TransactionOrder;
  /** Tells it from the order's other changes. */
  about: string;
  /**
   * Of messages that come late, what of the order is changed, as "Tagihan"; else the order itself.
   */
  part?: string;
  /** The word for the change once it is done, as "terkirim". */
  done: string;
  /** Whether the seller still waits for it, as long as the same screen shows. */
  isAwaited?: () => boolean;
} & (
  | { send: Request<Data>; isDone?: DoneCheck }
  // What the order takes once, with what was entered for it.
  | ({ sendOnce: Request<Data>; entered?: unknown; correct?: Request<Data> } & (Step | Addition))
);

/** It is done once the order is past the statuses that it leads from, unless `isDone` says more. */
type Step = { from: readonly number[]; isDone?: DoneCheck };
/** A bill or a file, which may leave the order where it is. */
type Addition = { from?: undefined; isDone: DoneCheck };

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

/** Changes an order by `makeSure`, or by the `change` of a view. */
export function changeOrder<Data>(
  asked: OrderChange<Data>,
  change: typeof makeSure = makeSure,
): Promise<Outcome<Data>> {
  const { order, about, part, done, isAwaited = () => true } = asked;
  const from = 'from' in asked ? asked.from : undefined;
  const { invoice_number: invoice = '', sales_order_number = invoice } = order;
  const isShown = screenCheck();
  const common = {
    // The screen may show a step's order as it was before. Of anything else the same is another change
    // once the order has gone on, as the bill that the buyer has refused.
    about: `${about} ${invoice} at ${from ?? stepOf(order)}`,
    name: part ? `${part} pesanan ${sales_order_number}` : `Pesanan ${sales_order_number}`,
    done,
    where: 'Periksa pesanan ini di "Transaksi"',
    isAwaited: () => isShown() && isAwaited(),
  };
  const look = (check: DoneCheck) => () =>
    lookFor(loadOrder(invoice), (now = {}) => check(now, order));
  return whileChanging(order, () => {
    if ('send' in asked) {
      const send = async () => inWords(await asked.send());
      return change({ ...common, send, isDone: asked.isDone && look(asked.isDone) });
    }
    const { entered, correct, isDone = (now) => isPast(from ?? [], now) } = asked;
    const sendOnce = async () => {
      const outcome = inWords(await asked.sendOnce());
      if (outcome.end === 'refused') void checkLists(invoice, from ?? [stepOf(order)]);
      return outcome;
    };
    return change({ ...common, entered, correct, sendOnce, isDone: look(isDone) });
  });
}

/** It may be refused because the order has moved on: then the lists are old. */
async function checkLists(invoice: string, steps: readonly (number | undefined)[]) {
  const now = await loadOrder(invoice);
  if (now.ok && !steps.includes(stepOf(now.reply.data ?? {}))) orderChanges.notify();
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
