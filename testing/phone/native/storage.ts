/*
 * Keeps the app's stored texts in the map of memory, which a road with a restart hands on to the
 * next run. Changes happen at once, while answers come by a timer, after the call has returned.
 */
import { memory } from '../device.ts';

type Answer = (error: null, result?: unknown) => void;

const { texts: stored } = memory;

const later = (answer: Answer, result?: unknown) => void setTimeout(() => answer(null, result));

export const RNCAsyncStorage = {
  // A missing key gives null, not undefined.
  multiGet: (keys: string[], answer: Answer) =>
    later(
      answer,
      keys.map((key) => [key, stored.get(key) ?? null]),
    ),
  multiSet(entries: [string, string][], answer: Answer) {
    for (const [key, value] of entries) stored.set(key, value);
    later(answer);
  },
  multiRemove(keys: string[], answer: Answer) {
    for (const key of keys) stored.delete(key);
    later(answer);
  },
  getAllKeys: (answer: Answer) => later(answer, [...stored.keys()]),
  clear(answer: Answer) {
    stored.clear();
    later(answer);
  },
};
