import { whileChanging } from '../../../components/orders/changeOrder';
import type { TransactionOrder } from '../../../services/types/order';

type Key = number | '';

/**
 * The lists that the tab has built. After an action the open one loads at once, the others when
 * they next show. It works while the tab lies under other screens and nothing of it is rendered.
 */
export function openLists() {
  const loads = new Map<Key, () => unknown>();
  /** The lists that have yet to load again, with the orders that they show as they were. */
  const stale = new Map<Key, readonly TransactionOrder[]>();
  const running = new Map<Key, unknown>();
  let open: Key | undefined;

  /** Until the list is there again: a newer load takes the place of one under way. */
  async function loaded(key: Key): Promise<void> {
    const load = running.get(key);
    await load;
    if (running.get(key) !== load) await loaded(key);
  }
  function catchUp() {
    const key = open;
    const changed = key !== undefined && stale.get(key);
    if (!changed) return;
    stale.delete(key);
    running.set(key, loads.get(key)?.());
    for (const order of changed) void whileChanging(order, () => loaded(key));
  }
  return {
    add(key: Key, load: () => unknown) {
      loads.set(key, load);
      return () => {
        loads.delete(key);
      };
    },
    /** This one shows now. */
    show(key: Key) {
      open = key;
      catchUp();
    },
    /** Until a list has loaded, nothing can be done there with the order that has changed. */
    reload(changed?: TransactionOrder) {
      for (const key of loads.keys()) {
        stale.set(key, [...(stale.get(key) ?? []), ...(changed ? [changed] : [])]);
      }
      catchUp();
    },
  };
}

export type OpenLists = ReturnType<typeof openLists>;
