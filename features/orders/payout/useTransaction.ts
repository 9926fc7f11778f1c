import type { PayoutHelp, OrderHost } from '../flows.types';
import { unbuilt } from '../unbuilt';

/** Helps when an order's income can't be paid out: by the bank account or customer service. */
export function useTransaction(_host: OrderHost): PayoutHelp {
  return { account: undefined, handleOnPress: unbuilt('Bantuan Pencairan'), sheets: {} };
}
