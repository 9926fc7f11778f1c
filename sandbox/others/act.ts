/*
 * Binds each step that `index.ts` exports to a marketplace, so that callers leave out the first
 * argument. The marketplace is asked for at each call, not once at binding, and the types are
 * derived from the steps.
 */
import type { Marketplace } from '../marketplace.ts';
import * as steps from './index.ts';

type Steps = typeof steps;

/** Every step, without its first argument. */
export type Act = {
  [Name in keyof Steps]: Steps[Name] extends (
    market: Marketplace,
    ...rest: infer Rest
  ) => infer Result
    ? (...rest: Rest) => Result
    : never;
};

type Step = (market: Marketplace, ...rest: unknown[]) => unknown;

export function actIn(market: () => Marketplace): Act {
  const bound = Object.entries(steps).map(([name, step]) => [
    name,
    (...rest: unknown[]) => (step as Step)(market(), ...rest),
  ]);
  return Object.fromEntries(bound) as Act;
}
