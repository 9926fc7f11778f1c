import { createAction, type Reducer } from '@reduxjs/toolkit';
import { onOtherTab, startAnew } from '../../platform/otherTabs';
import { storage } from '../../platform/storage';
import { cipher } from './cipher';

const STORAGE_KEY = 'root';
const PERSISTED = ['core', 'complete', 'login'] as const;

type Slices = { core: object; complete: object; login: { authToken: string } };
type Stored = Partial<Slices>;

const restored = createAction<Stored>('STATE_RESTORED');

/** Lets the root reducer take over what was stored: stored fields replace initial ones, slice by slice. */
export function withRestoring<State extends Slices>(reduce: Reducer<State>): Reducer<State> {
  return (state, action) => {
    if (!state || !restored.match(action)) return reduce(state, action);
    const slices = PERSISTED.map((key) => [key, { ...state[key], ...action.payload[key] }]);
    return { ...state, ...Object.fromEntries(slices) };
  };
}

type PersistedStore = {
  getState: () => Slices;
  dispatch: (action: ReturnType<typeof restored>) => unknown;
  subscribe: (listener: () => void) => () => void;
};

/**
 * Restores the sign-in and the data-completion draft, then keeps them on the device as they
 * change, encrypted. They hold the bearer token, so without a key nothing is written, and a state
 * that can't be opened counts as none.
 */
export async function persist(store: PersistedStore, secret: string): Promise<void> {
  if (!secret) return;
  const { open, close } = cipher(secret);
  const read = (text: string | null): Stored => {
    try {
      return text ? (JSON.parse(open(text)) as Stored) : {};
    } catch {
      // A wrong key or a damaged text: the app starts signed out.
      return {};
    }
  };
  store.dispatch(restored(read(await storage.get(STORAGE_KEY).catch(() => null))));

  // Somebody signed out or in beside this tab: it must neither go on nor bring its session back.
  let isOutdated = false;
  onOtherTab(STORAGE_KEY, (text) => {
    if ((read(text).login?.authToken ?? '') === store.getState().login.authToken) return;
    isOutdated = true;
    startAnew();
  });

  let last = pick(store.getState());
  let writing: Promise<void> | undefined;
  const write = async () => {
    let written: Slices | undefined;
    while (written !== last) {
      written = last;
      try {
        await storage.set(STORAGE_KEY, close(JSON.stringify(written)));
      } catch {
        // Never in the clear; the next change tries again.
      }
    }
    writing = undefined;
  };
  store.subscribe(() => {
    const now = pick(store.getState());
    if (isOutdated || PERSISTED.every((key) => now[key] === last[key])) return;
    last = now;
    writing ??= Promise.resolve().then(write);
  });
}

const pick = ({ core, complete, login }: Slices): Slices => ({ core, complete, login });
