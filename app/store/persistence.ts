import { createAction, type Reducer } from '@reduxjs/toolkit';
import { joinedDraft } from '../../features/completion/form/joinedDraft';
import { hasMembers, noop } from '../../foundation/values';
import { appState } from '../../platform/app/appState';
import { alone, onOtherTab, startAnew } from '../../platform/web/otherTabs';
import { STORAGE_KEY, storedState, type Draft, type Stored } from './storedState';

const PERSISTED = ['core', 'complete', 'login'] as const;

/** So often at most the state is written while it changes. */
const PAUSE_MS = 300;

type Slices = {
  core: { data: Draft; isCorrection?: boolean };
  complete: object;
  login: { authToken: string; isLoading: boolean; isError?: boolean };
};

const restored = createAction<Stored>('STATE_RESTORED');

/** Lets the root reducer take over what was stored: stored fields replace initial ones, slice by slice. */
export function withRestoring<State extends Slices>(reduce: Reducer<State>): Reducer<State> {
  return (state, action) =>
    state && restored.match(action)
      ? { ...state, ...withFields(state, action.payload) }
      : reduce(state, action);
}

type PersistedStore = {
  getState: () => Slices;
  dispatch: (action: ReturnType<typeof restored>) => unknown;
  subscribe: (listener: () => void) => () => void;
};

/**
 * Restores the sign-in and the data-completion draft, then keeps them on the device as they change:
 * at once when a session begins or ends and when the app leaves the screen, else after a pause.
 * Without a key nothing is written. Rejects, and writes nothing, as long as what is stored can't be
 * read: it says who is signed in.
 */
export async function persist(store: PersistedStore, secret: string): Promise<void> {
  if (!secret) return;
  const device = storedState(secret);
  store.dispatch(restored(await device.restore()));

  const pick = keeper();
  let written = pick(store.getState());
  let isOutdated = false;

  const leave = () => {
    isOutdated = true;
    startAnew();
  };
  /** Somebody signed out or in beside this tab: it must neither go on nor bring its session back. */
  const belongsToOthers = (stored: Stored) => {
    if (tokenOf(stored) === tokenOf(written)) return false;
    leave();
    return true;
  };

  /** Makes one draft of what another tab has stored and what was entered here since the last write. */
  const takeOver = ({ core }: Stored) => {
    const own = pick(store.getState());
    const { core: before } = written;
    // A draft ends with its session.
    if (tokenOf(own) !== tokenOf(written) || !core?.data || core.data === before.data) return;
    const { data, isCorrection } = core;
    written = { ...written, core: { ...before, data, isCorrection } };
    // What is still to be written makes it a draft, too.
    const joined =
      own.core.data === before.data
        ? { data, isCorrection }
        : {
            data: joinedDraft(data, before.data, own.core.data),
            isCorrection: own.core.isCorrection,
          };
    store.dispatch(restored({ core: joined }));
  };

  const write = async () => {
    let now = pick(store.getState());
    if (isOutdated || !changes(written, now)) return;
    try {
      const stored = await device.now();
      if (belongsToOthers(stored)) return;
      takeOver(stored);
      now = pick(store.getState());
      const changed = changes(written, now);
      if (!changed) return;
      const isSameSession = tokenOf(now) === tokenOf(written);
      await device.write(isSameSession ? withFields(stored, changed) : now);
      written = now;
    } catch {
      // Never in the clear; the next change tries again. Only a session that is over can't wait.
      if (tokenOf(now) || !tokenOf(written)) return;
      await device.remove();
      written = now;
    }
  };

  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();
  const inTurn = (step: () => Promise<void>) => {
    writing = writing.then(step).catch(noop);
  };
  const writeNow = () => {
    clearTimeout(timer);
    timer = undefined;
    // Between its reading and writing another tab's draft would get lost.
    inTurn(() => alone(STORAGE_KEY, write));
  };
  store.subscribe(() => {
    const state = store.getState();
    // A page that closes right after the sign-in must not lose it.
    if (state.login.isLoading) device.prepare();
    const now = pick(state);
    if (tokenOf(now) !== tokenOf(written)) writeNow();
    else if (PERSISTED.some((key) => now[key] !== written[key]))
      timer ??= setTimeout(writeNow, PAUSE_MS);
  });
  appState.onChange((activity) => {
    // Perhaps the last moment: there is none to wait for others.
    if (activity !== 'active') void write().catch(noop);
  });

  /** The seller goes on with the draft in whichever tab is nearer. */
  const follow = async () => {
    // What can't be read may be another's sign-in: the start waits until it can.
    const stored = await device.now().catch(leave);
    if (stored && !belongsToOthers(stored)) takeOver(stored);
  };
  onOtherTab(STORAGE_KEY, () => inTurn(follow));
}

const NOBODY: Slices = {
  core: { data: {} },
  complete: {},
  login: { authToken: '', isLoading: false },
};

/**
 * Gives what is kept of the state. A session that is being ended is over, also when the app closes
 * first, unless that fails: other screens' resets clear the flag that says so.
 */
function keeper() {
  let ended = '';
  return ({ core, complete, login }: Slices): Slices => {
    const { authToken, isLoading, isError } = login;
    if (isLoading) ended = authToken;
    else if (isError || !authToken) ended = '';
    return authToken && authToken === ended ? NOBODY : { core, complete, login };
  };
}

const tokenOf = ({ login }: Stored) => login?.authToken ?? '';

/** The slices, with the given fields in place of their own. */
function withFields<State extends Stored>(state: State, fields: Stored) {
  const slices = PERSISTED.map((key) => [key, { ...state[key], ...fields[key] }]);
  return Object.fromEntries(slices) as Pick<State, (typeof PERSISTED)[number]>;
}

/** The fields that are others than before, slice by slice. */
function changes(before: Slices, now: Slices): Stored | undefined {
  const slices = PERSISTED.map((key) => {
    const fields = Object.entries(now[key]).filter(
      ([name, value]) => value !== Reflect.get(before[key], name),
    );
    return [key, Object.fromEntries(fields)] as const;
  });
  return slices.some(([, fields]) => hasMembers(fields)) ? Object.fromEntries(slices) : undefined;
}
