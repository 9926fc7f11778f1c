/*
 * Joins the lenders in the store with the vendors of the selected order through setFinancersData,
 * so callers pass nothing in.
 */
import { useAppSelector } from '../../../core/state/appState';
import { setFinancersData } from '../../../foundation/financers';
import { selectLenders, selectOrder } from '../selectors';

/** The lenders that finance the selected order. */
export function useOfferedLenders() {
  const lenders = useAppSelector(selectLenders);
  const { vendors } = useAppSelector(selectOrder);
  return setFinancersData(lenders, vendors);
}
