import { hasOtherTabs } from '../../platform/otherTabs';
import { storage } from '../../platform/storage';
import { cipher } from './cipher';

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
  const { open, close } = cipher(secret);
  let known: { text: string | null; state: Stored } = { text: null, state: {} };

  function read(text: string | null): Stored {
    if (text === known.text) return known.state;
    known = { text, state: {} };
    try {
      if (text) known.state = JSON.parse(open(text)) as Stored;
    } catch {
      // A wrong key or a damaged text: the app starts signed out.
    }
    return known.state;
  }

  return {
    read,
    /** What the last run has left. */
    async restore(): Promise<Stored> {
      const text = await storage.get(STORAGE_KEY);
      const ended = await storage.get(ENDED_KEY);
      if (!ended || !text?.startsWith(ended)) return read(text);
      await storage.remove(STORAGE_KEY);
      return {};
    },
    /** What stands there now: another tab may have written since. */
    now: async () => (hasOtherTabs ? read(await storage.get(STORAGE_KEY)) : known.state),
    async write(state: Stored) {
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
