import { PLANS, type PlanName } from '../sandbox/seed/plans';

/** The number of a seed's order, for a screen that opens with it. */
export const invoiceOf = (plan: PlanName) =>
  `INV-${String(Object.keys(PLANS).indexOf(plan) + 1).padStart(4, '0')}`;
