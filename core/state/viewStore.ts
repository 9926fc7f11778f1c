import { useSyncExternalStore } from 'react';
import { listeners } from '../../platform/listeners';

/**
 * The state of a flow that lives with one screen. Late answers and timers read it as it is now,
 * where a render's own values would be those of the moment in which they began.
 */
export function viewStore<State extends object>(initial: State) {
  let state = initial;
  const subscribers = listeners();
  return {
    get: () => state,
    set(change: Partial<State>) {
      state = { ...state, ...change };
      subscribers.notify();
    },
    subscribe: subscribers.add,
  };
}

export type ViewStore<State extends object> = ReturnType<typeof viewStore<State>>;

const whole = (state: unknown) => state as never;

/** The whole state, or a part: its component renders only when what it selects has changed. */
export function useViewStore<State extends object, Value = State>(
  store: ViewStore<State>,
  select: (state: State) => Value = whole,
): Value {
  return useSyncExternalStore(store.subscribe, () => select(store.get()));
}
