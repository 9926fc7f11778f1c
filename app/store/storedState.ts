import { noop } from '../../foundation/values';
import { storage } from '../../platform/storage/storage';
import { loadedOnce } from '../../platform/timing/loadedOnce';
import { hasOtherTabs } from '../../platform/web/otherTabs';

export const STORAGE_KEY = 'root';

/** Holds the beginning, which no other has, of a text that outlived its session. */
const ENDED_KEY = 'root-ended';
const BEGINNING = 24;

type Cipher = ReturnType<(typeof import('./cipher'))['cipher']>;

/** What the seller has entered in the data-completion wizard. */
export type Draft = Readonly<Record<string, unknown>>;

export type Stored = {
  core?: { auth?: object; data?: Draft; isCorrection?: boolean };
  complete?: object;
  login?: { authToken?: string };
};

/** The part of the state that outlives the app. It holds the bearer token, so it is encrypted. */
export function storedState(secret: string) {
  let known: { text: string | null; state: Stored } = { text: null, state: {} };

  /** The first start stores nothing, and gets by without it. */
  const withKey = loadedOnce(async () => {
    const { cipher } = await loadCipher();
    return cipher(secret);
  });

  async function read(text: string | null): Promise<Stored> {
    if (text === known.text) return known.state;
    const state = text ? opened(text, await withKey()) : {};
    known = { text, state };
    return state;
  }

  return {
    /** Brings what a write needs. */
    prepare: () => void withKey().catch(noop),
    /** What the last run has left. Rejects as long as the code that opens it doesn't come. */
    restore: async () => read(await leftText().catch(() => null)),
    /** What is stored now: another tab may have written since. */
    now: async () => (hasOtherTabs ? read(await storage.get(STORAGE_KEY)) : known.state),
    async write(state: Stored) {
      const { close } = await withKey();
      const text = close(JSON.stringify(state));
      await storage.set(STORAGE_KEY, text);
      known = { text, state };
    },
    /** Where even this fails, the next start does it. */
    async remove() {
      try {
        await storage.remove(STORAGE_KEY);
        known = { text: null, state: {} };
      } catch (error) {
        await storage.set(ENDED_KEY, known.text?.slice(0, BEGINNING) ?? '');
        throw error;
      }
    },
  };
}

/** A line may break off once. */
const loadCipher = () => import('./cipher').catch(() => import('./cipher'));

/** Nothing also where the device keeps no texts at all: there every start is the first. */
async function leftText() {
  const text = await storage.get(STORAGE_KEY);
  const ended = await storage.get(ENDED_KEY);
  if (!ended || !text?.startsWith(ended)) return text;
  await storage.remove(STORAGE_KEY);
  return null;
}

function opened(text: string, { open }: Cipher): Stored {
  try {
    const state = JSON.parse(open(text)) as Stored;
    // A session needs both.
    if (!state.login?.authToken !== !state.core?.auth) return {};
    const slices = Object.entries(state).map(([key, fields]) => [key, keptOf(fields)]);
    return Object.fromEntries(slices) as Stored;
  } catch {
    // A wrong key or a damaged text: the app starts signed out.
    return {};
  }
}

/** What ran has ended with the app that stored it, and null says nothing. */
const keptOf = (fields: object | null) =>
  Object.fromEntries(
    Object.entries(fields ?? {}).filter(
      ([name, value]) => value !== null && !name.startsWith('isLoading'),
    ),
  );
