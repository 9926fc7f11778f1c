/*
 * Feeds `BuyerList` with the top purchases. With the flag off there is no `load`; an undefined
 * `amount` shows as that of 0.
 */
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { setCurrency } from '../../../../foundation/money';
import { COMPANY } from '../../../../services/company';
import { BuyerList } from './BuyerList';

/** The largest purchases by buyer. */
export function Top() {
  return (
    <BuyerList
      load={FEATURE_FLAG.API_GET_DASHBOARD ? COMPANY.getDashboardTopPurchase : undefined}
      figure={({ amount = 0 }) => `Rp${setCurrency(amount)}`}
    />
  );
}
