import { noop } from '../../foundation/values';
import { storage } from '../../platform/storage/storage';
import { hasOtherTabs } from '../../platform/web/otherTabs';

export const STORAGE_KEY = 'root';

/** Holds the beginning, which no other has, of a text that outlived its session. */
const ENDED_KEY = 'root-ended';
const BEGINNING = 24;

export type Stored = {
  /** `data` is the data-completion draft. */
  core?: { data?: object; statusSave?: boolean };
  complete?: object;
  login?: { authToken?: string };
};

/** The part of the state that outlives the app. It holds the bearer token, so it is encrypted. */
export function storedState(secret: string) {
  let key: ReturnType<typeof makeKey> | undefined;
  let known: { text: string | null; state: Stored } = { text: null, state: {} };

  /** The first start stores nothing, and gets by without it. */
  async function withKey() {
    key ??= makeKey(secret);
    try {
      return await key;
    } catch (error) {
      // The next one may come.
      key = undefined;
      throw error;
    }
  }

  async function read(text: string | null): Promise<Stored> {
    if (text === known.text) return known.state;
    const state = text ? opened(text, await withKey()) : {};
    known = { text, state };
    return state;
  }

  return {
    read,
    /** Brings what a write needs. */
    prepare: () => void withKey().catch(noop),
    /** What the last run has left. */
    async restore(): Promise<Stored> {
      const text = await storage.get(STORAGE_KEY);
      const ended = await storage.get(ENDED_KEY);
      if (!ended || !text?.startsWith(ended)) return read(text);
      await storage.remove(STORAGE_KEY);
      return {};
    },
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

const makeKey = async (secret: string) => (await import('./cipher')).cipher(secret);

function opened(text: string, { open }: Awaited<ReturnType<typeof makeKey>>): Stored {
  try {
    return JSON.parse(open(text)) as Stored;
  } catch {
    // A wrong key or a damaged text: the app starts signed out.
    return {};
  }
}
