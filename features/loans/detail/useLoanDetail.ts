/*
 * Loads the loan that the route names into the store and gives the page either that loan, shaped
 * by `readLoan`, or a failure, along with the page's actions. The store holds one loan at a time
 * for all open detail pages, so its record counts only while its invoice number matches this
 * page's.
 */
import { useStaleNotice } from '../../../components/notices/useStaleNotice';
import { useNav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { useOnArrival, useOnLoss, useOnOpen } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import {
  getFinanceDetail,
  getFinanceDetailReset,
  getFinanceRepay,
} from '../store/loanDetail/actions';
import { readLoan } from './readLoan';

/** One of the seller's loans. */
export function useLoanDetail(params: RouteParams['loan-detail']) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const { invoice_number: invoice = '', type } = params ?? {};
  // Another open page's loan may be in the store.
  const summary = useAppSelector(({ loanDetail }) =>
    loanDetail.invoice === invoice ? loanDetail.summary : undefined,
  );
  const repayment = useAppSelector(({ loanDetail }) => loanDetail.repayment);
  const isLoading = useAppSelector(({ loanDetail }) => loanDetail.isLoadingSummary);
  const hasFailed = useAppSelector(({ loanDetail }) => loanDetail.isErrorSummary);
  const message = useAppSelector(({ loanDetail }) => loanDetail.messageSummary);

  // Without an invoice number nothing is requested; `failure` below then says that the loan wasn't
  // found.
  const load = () => {
    if (invoice) void dispatch(getFinanceDetail(invoice, type));
  };
  useOnLoss(summary !== undefined, isLoading || hasFailed, load);
  useOnArrival(load);
  // The reset sits in the returned function, so opening the page doesn't itself clear the store.
  useOnOpen(() => () => {
    dispatch(getFinanceDetailReset());
  });

  const loan = summary && readLoan(summary, type, repayment);
  // A missing number goes before any error in the store. While a loan is on screen the failure
  // goes to the notice and is withheld from the result, so the page keeps showing the loan.
  const failure = !invoice ? 'Pinjaman tidak ditemukan.' : hasFailed ? message : undefined;
  useStaleNotice(loan && failure);
  return {
    loan,
    isLoading,
    failure: loan ? undefined : failure,
    // Asks only for today's sum, not for the loan again.
    refresh: () => void dispatch(getFinanceRepay(loan?.invoice ?? invoice)),
    openOrder: () => nav.navigate('detailTransaction', { transaction_id: loan?.invoice }),
    leave: () => {
      dispatch(getFinanceDetailReset());
      nav.goBack();
    },
  };
}
