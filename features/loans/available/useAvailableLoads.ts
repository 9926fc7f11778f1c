/*
 * Loads the counter, both document statuses and the loan applications each time the page gets the
 * focus, and sets up the status checks for purchase orders. The lists themselves are loaded
 * elsewhere.
 */
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { AvailableLoan } from '../../../services/types/loan';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import {
  getCounterLoan,
  getPoStatusChanged,
  getStatusInvoiceFinance,
  getStatusPoFinance,
} from '../store/loanAvailable/actions';
import { usePoAccess } from '../usePoAccess';
import { useStatusChecks } from '../useStatusChecks';

/**
 * An order worth asking about: 'pending_buyer' counts, while no status or 'rejected_buyer'
 * doesn't.
 */
const isApplied = ({ status }: AvailableLoan) => Boolean(status) && status !== 'rejected_buyer';

/** Keeps current what both lists share. Says whether the seller may finance purchase orders. */
export function useAvailableLoads(): boolean {
  const dispatch = useAppDispatch();
  const isPoAllowed = Boolean(usePoAccess().data.allowed);
  const listPo = useAppSelector(({ loanAvailable }) => loanAvailable.listPo);
  const hasNews = useAppSelector(({ loanAvailable }) => loanAvailable.isStatusChanged);
  useOnFocus(() => {
    void dispatch(getCounterLoan());
    void dispatch(getStatusPoFinance());
    void dispatch(getStatusInvoiceFinance());
    void dispatch(getListFinanceLoanApply());
  });
  // Off until access is known to be granted. The answer lands in the store, and `hasNews` brings
  // it back here.
  useStatusChecks({
    list: listPo,
    isOn: isPoAllowed,
    hasNews,
    isOpen: isApplied,
    ask: (invoices) => void dispatch(getPoStatusChanged(invoices)),
  });
  return isPoAllowed;
}
