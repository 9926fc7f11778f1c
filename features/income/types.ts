import type { Authorisation } from '../../components/payout/types';

/** The sheets of the page itself; one of them or of the authorisation's shows at a time. */
type IncomeSheet =
  | 'filter'
  | 'dates'
  | 'notice'
  | 'withdraw'
  | 'contact'
  | 'refused'
  | 'success'
  | 'failure';

export type IncomeFlow = Authorisation<IncomeSheet>;
