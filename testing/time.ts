import { act } from '@testing-library/react-native';
import { wait } from '../foundation/wait';

/** The real ones, also where a test fakes them. */
const { setImmediate: soon, setTimeout: later } = globalThis;
const STEP_MS = 50;
/** How often an answer may look for its next piece, as when it reads a file. */
const LONGEST_TURNS = 40;

/** Requests are answered in real time, which a faked clock doesn't know of. */
const running = new Set<{ request: unknown }>();
let turnsLeft = 0;

/** Has the faked clock wait for this answer, unless it needs the clock itself. */
export async function beforeClock<Answer>(request: unknown, answer: Promise<Answer>) {
  // Node forgets the time-out of a request that nobody holds.
  const held = { request };
  running.add(held);
  turnsLeft = LONGEST_TURNS;
  return answer.finally(() => running.delete(held));
}

/** Stops the clock, so that no test waits for it; the marketplace still answers. */
export const fakeClock = () =>
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

/** Lets the app go on for so long, with its timers and requests. On a faked clock that takes no time. */
export async function settle(ms = 1) {
  const isFaked = 'clock' in setTimeout;
  await act(async () => {
    if (!isFaked) return wait(ms);
    for (let left = ms; left > 0; left -= STEP_MS) {
      await jest.advanceTimersByTimeAsync(Math.min(left, STEP_MS));
      do {
        await new Promise<void>((resolve) => soon(resolve));
        turnsLeft -= 1;
      } while (running.size > 0 && turnsLeft > 0);
    }
  });
}

/** What this gives, on a faked clock that goes on until then. No request may be under way. */
export async function ended<Result>(work: Promise<Result>): Promise<Result> {
  const clock = { isNeeded: true };
  const watched = work.finally(() => {
    clock.isNeeded = false;
  });
  while (clock.isNeeded) await jest.advanceTimersByTimeAsync(250);
  return watched;
}

/**
 * The same until something has happened that takes real time as well, as reading a picked file does:
 * a busy machine has little of it.
 */
export async function settleUntil(hasHappened: () => boolean) {
  for (let tries = 0; !hasHappened() && tries < 500; tries += 1) {
    await settle(STEP_MS);
    await new Promise((resolve) => later(resolve, 10));
  }
}
