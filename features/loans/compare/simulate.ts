import type { Thunk } from '../../../core/state/appState';
import { selectOrder } from '../selectors';
import { getSimulationLoanApply } from '../store/loanApply/actions';

/**
 * Asks for the figures of all lenders of the selected order, so that the seller can go on to compare
 * others without a further request.
 */
export function simulate(): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { invoice_number, vendors = [] } = selectOrder(getState());
    const financier = vendors.flatMap(({ slug }) => slug ?? []);
    if (invoice_number) await dispatch(getSimulationLoanApply({ invoice_number, financier }));
  };
}
