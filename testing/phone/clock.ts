import { setImmediate as nextTurn, setTimeout as realTimeout } from 'node:timers/promises';
import { fault } from './faults.ts';
import { isWaiting } from './market.ts';

type Timer = { id: number; at: number; run: () => void };

const RealDate = Date;
export const startedAt = RealDate.now();
const FRAME_MS = 16;
/** An app that does nothing has a few running: more in one wait is a loop. */
const MOST_TIMERS = 20_000;
/** So many milliseconds, at least, the marketplace has for its answers in one wait. */
const MOST_WAITS = 30_000;

let now = 0;
let lastId = 0;
let timers: Timer[] = [];

function add(run: () => void, ms: number, id = ++lastId) {
  timers.push({ id, at: now + Math.max(0, ms || 0), run });
  return id;
}

type Callback = (...args: unknown[]) => void;

function repeat(callback: Callback, ms: number, ...args: unknown[]) {
  const id = ++lastId;
  const again = () => {
    add(again, Math.max(ms || 0, FRAME_MS), id);
    callback(...args);
  };
  return add(again, Math.max(ms || 0, FRAME_MS), id);
}

/** Milliseconds since the phone's start. */
export const uptime = () => now;

const stop = (id: number) => {
  timers = timers.filter((timer) => timer.id !== id);
};

export const idleCallback = (callback: Callback) =>
  add(() => callback({ didTimeout: false, timeRemaining: () => 10 }), 20);

/** The phone's own time: it only passes while a road waits, so that no wait takes any. */
export const timeGlobals = {
  setTimeout: (callback: Callback, ms: number, ...args: unknown[]) =>
    add(() => callback(...args), ms),
  setInterval: repeat,
  requestAnimationFrame: (callback: Callback) => add(() => callback(now), FRAME_MS),
  clearTimeout: stop,
  clearInterval: stop,
  cancelAnimationFrame: stop,
  performance: { now: uptime, mark: () => undefined, measure: () => undefined },
  nativePerformanceNow: uptime,
  Date: class extends RealDate {
    constructor(...parts: unknown[]) {
      if (parts.length === 0) super(startedAt + now);
      else super(...(parts as [string]));
    }
    static override now() {
      return startedAt + now;
    }
  },
};

/** Lets the phone's time pass, and what the marketplace is asked meanwhile be answered. */
export async function later(ms: number) {
  const end = now + ms;
  let waits = 0;
  for (let count = 0; ; count++) {
    await nextTurn();
    const next = timers
      .filter(({ at }) => at <= end)
      .reduce<Timer | undefined>((a, b) => (a && a.at <= b.at ? a : b), undefined);
    if (isWaiting() && (!next || next.at > now + 2 * FRAME_MS)) {
      await realTimeout(1);
      if (++waits > MOST_WAITS) throw new Error("The marketplace doesn't answer");
      continue;
    }
    if (!next) break;
    if (count > MOST_TIMERS) throw new Error('The app never comes to rest');
    timers = timers.filter((timer) => timer !== next);
    now = Math.max(now, next.at);
    try {
      next.run();
    } catch (error) {
      fault('a timer failed', error);
    }
  }
  now = end;
}
