import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector, type Thunk } from '../../../core/state/appState';
import type { PaginateType } from '../../../foundation/constants/paging';
import { formatDate } from '../../../foundation/dates';
import { setPaginationParams } from '../../../foundation/lists';
import type { PoFinancingLoan } from '../../../services/types/loan';
import { getCountUnreadNotif } from '../../notifications/actions';
import {
  getAllowedPoFinancing,
  getFinanceMyLoanList,
  getFinanceMyLoanSummary,
  getMyFinanceBadge,
  getMyPoStatusChanged,
  getPoFinanceMyLoanList,
  getPoFinanceMyLoanSummary,
  getStatusIntervalReset,
} from '../store/loan/actions';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import { getStatusPoFinanceReset } from '../store/loanAvailable/actions';
import { useFilters } from '../useFilters';
import { useLoanList } from '../useLoanList';
import { usePoAccess } from '../usePoAccess';
import { useStatusChecks } from '../useStatusChecks';
import { NO_FILTERS, type LoanFilters } from './loanFilters';

const isUnpaid = ({ status }: PoFinancingLoan) => status?.label !== 'lunas';

const loadFigures = () => [
  getMyFinanceBadge(),
  getFinanceMyLoanSummary(),
  getPoFinanceMyLoanSummary(),
];

/** The seller's own loans of both kinds, and when what belongs to them loads. */
export function useMyLoans() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const access = usePoAccess();
  const invoice = useInvoiceLoans();
  const po = usePoLoans();
  const [refreshing, setRefreshing] = useState(false);
  const run = (requests: Thunk<unknown>[]) => {
    for (const request of requests) void dispatch(request);
  };

  useOnFocus(() => run([getListFinanceLoanApply(), getCountUnreadNotif()]));
  const begin = useEffectEvent(() => run([getStatusPoFinanceReset(), ...loadFigures()]));
  useEffect(() => begin(), []);

  const refresh = async () => {
    setRefreshing(true);
    run([getAllowedPoFinancing(), getMyFinanceBadge()]);
    dispatch(getStatusIntervalReset());
    const lists = [invoice.loadFirst(), po.loadFirst()];
    run(loadFigures());
    await Promise.all(lists);
    setRefreshing(false);
  };
  useStatusChecks({
    list: po.list,
    isOn: isFocused && Boolean(access.data.allowed),
    hasNews: po.list.isStatusChanged,
    isOpen: isUnpaid,
    ask: (invoices) => void dispatch(getMyPoStatusChanged(invoices)),
  });
  return {
    access,
    invoice,
    po,
    isFiltering: invoice.isFiltering || po.isFiltering,
    refreshing,
    refresh: () => void refresh(),
  };
}

function useInvoiceLoans() {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ loan }) => loan.list);
  const choice = useFilters(NO_FILTERS);
  const load = ({ keyword, date, status, bank }: LoanFilters, type?: PaginateType) => {
    const query = {
      keyword: keyword || undefined,
      date: formatDate(date, 'YYYY-MM-DD') || undefined,
      status: status?.id === 'all' ? undefined : status?.id,
      bank: bank?.id,
    };
    return dispatch(getFinanceMyLoanList(setPaginationParams(query, list, type), type));
  };
  return { ...choice, list, ...useLoanList({ list, filters: choice.filters, load }) };
}

function usePoLoans() {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ loan }) => loan.listPo);
  const choice = useFilters(NO_FILTERS);
  const load = ({ keyword, date, status, bank }: LoanFilters, type?: PaginateType) => {
    const query = {
      keyword: keyword || undefined,
      financier_id: bank?.id,
      date: formatDate(date, 'YYYY-MM-DD') || undefined,
      status: status?.id,
    };
    return dispatch(getPoFinanceMyLoanList(setPaginationParams(query, list, type), type));
  };
  return { ...choice, list, ...useLoanList({ list, filters: choice.filters, load }) };
}
