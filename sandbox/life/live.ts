import { lengthOf, now } from '../clock.ts';
import type { Account, Marketplace } from '../marketplace.ts';
import { arrive } from './arrivals.ts';
import * as habits from './index.ts';

/** Something that waits for others than the seller. When its text changes, the wait begins again. */
export type Waiting = {
  what: string;
  answer: () => void;
  /** How long it waits, where that isn't some seconds. */
  patience?: number;
};

/** What waits in one area of a seller's records. */
export type Habit = (market: Marketplace, account: Account) => Waiting[];

const PATIENCE = lengthOf({ seconds: 8 });
const FIRST_ORDER = lengthOf({ seconds: 20 });
const NEXT_ORDER = lengthOf({ minutes: 2 });

/**
 * Buyers, couriers, banks, lenders and admins answer the seller after some seconds, and now and then
 * a new order comes in. What waited before this began goes on waiting: it shows what waiting looks like.
 */
export function live(market: Marketplace): () => void {
  const since = new Map(waitingIn(market).map(({ what }) => [what, Infinity]));
  let nextOrder = now() + FIRST_ORDER;

  function look() {
    const waiting = waitingIn(market);
    const left = new Set(waiting.map(({ what }) => what));
    for (const what of since.keys()) if (!left.has(what)) since.delete(what);
    for (const { what, answer, patience = PATIENCE } of waiting) {
      const began = since.get(what) ?? now();
      since.set(what, began);
      if (now() - began >= patience) answer();
    }
    market.act.deadlinesPass();
    // The first one comes when there is somebody to see it.
    if (Object.keys(market.state.sessions).length === 0) nextOrder = now() + FIRST_ORDER;
    if (now() < nextOrder) return;
    nextOrder = now() + NEXT_ORDER;
    for (const account of market.state.accounts) arrive(market, account);
  }

  const timer = setInterval(() => {
    try {
      look();
    } catch (error) {
      console.error('The others stumbled:', error);
    }
  }, 1000);
  return () => clearInterval(timer);
}

const waitingIn = (market: Marketplace): Waiting[] =>
  market.state.accounts.flatMap((account) =>
    Object.entries<Habit>(habits).flatMap(([area, habit]) =>
      habit(market, account).map((waiting) => ({
        ...waiting,
        what: `${account.user.email} ${area} ${waiting.what}`,
      })),
    ),
  );
