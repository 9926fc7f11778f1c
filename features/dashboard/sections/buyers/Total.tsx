/*
 * Feeds `BuyerList` with the transaction totals and shows each buyer's `total_invoice` as it
 * comes.
 */
import { COMPANY } from '../../../../services/company';
import { BuyerList } from './BuyerList';

/** How much each buyer ordered. */
export function Total() {
  return (
    <BuyerList
      load={COMPANY.getDashboardTotalTransaction}
      figure={({ total_invoice }) => total_invoice}
    />
  );
}
