import { first } from './first.ts';
import { more } from './more.ts';

/** All orders of the seed's seller. A new area puts its own into a file here. */
export const PLANS = {
  ...first,
  ...more,
};

export type PlanName = keyof typeof PLANS;
