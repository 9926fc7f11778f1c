/*
 * Joins the seller's filters with the stored list of one kind of financing. A change of filters
 * goes through `useLoanList` to `load`, which turns them into a query and dispatches the action
 * for that kind. The keyword is owned by the caller and copied into the filters.
 */
import type { SortFilterOption } from '../../../components/loans/ModalSortFilter';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { PaginateType } from '../../../foundation/constants/paging';
import { setPaginationParams } from '../../../foundation/lists';
import type { FinanceBuyer, FinancingKind } from '../../../services/types/loan';
import { getAllowedPoFinancing } from '../store/loan/actions';
import { getListFinanceLoanApply } from '../store/loanApply/actions';
import {
  getCounterLoan,
  getFinanceAvailable,
  getPoFinanceAvailable,
  getStatusIntervalReset,
  getStatusInvoiceFinance,
  getStatusPoFinance,
} from '../store/loanAvailable/actions';
import { useLoanList } from '../useLoanList';

/**
 * Also the source of the type `Filters`, hence the casts: a bare `null` or `[]` would be typed too
 * narrowly.
 */
const NO_FILTERS = {
  keyword: '',
  sort: null as SortFilterOption | null,
  status: null as SortFilterOption | null,
  buyers: [] as readonly FinanceBuyer[],
  isShariaLoan: false,
};

type Filters = typeof NO_FILTERS;

/** The orders that are open for one kind of financing, and what the seller filters them by. */
export function useLoanPage(kind: FinancingKind, keyword: string) {
  const dispatch = useAppDispatch();
  const isPo = kind === 'po_financing';
  const list = useAppSelector(({ loanAvailable }) =>
    isPo ? loanAvailable.listPo : loanAvailable.listInvoice,
  );
  const load = (
    { sort, status, buyers, isShariaLoan, ...search }: Filters,
    type?: PaginateType,
  ) => {
    // Empty values become undefined: no buyers join to '', which turns into undefined, while the
    // ids 7 and 9 give '7,9'. Status is for purchase orders only.
    const query = setPaginationParams(
      {
        keyword: search.keyword || undefined,
        sorttype: sort?.id,
        status: isPo ? status?.id : undefined,
        buyer_id: buyers.map(({ buyer_id }) => buyer_id).join(',') || undefined,
      },
      list,
      type,
    );
    return dispatch(
      isPo ? getPoFinanceAvailable(query, type) : getFinanceAvailable(query, type, isShariaLoan),
    );
  };
  const start = { ...NO_FILTERS, keyword };
  const { filters, change, rows } = useLoanList({ list, start, load });
  // Runs while rendering, so the condition is essential: once the filters hold the new keyword it
  // is false and the rendering comes to rest.
  if (filters.keyword !== keyword) change({ keyword });

  // Refreshes what surrounds the list too, access and documents included, as these decide whether
  // orders show at all.
  const onRefresh = () => {
    void dispatch(getAllowedPoFinancing());
    void dispatch(getCounterLoan());
    dispatch(getStatusIntervalReset());
    void dispatch(getStatusPoFinance());
    void dispatch(getStatusInvoiceFinance());
    void dispatch(getListFinanceLoanApply());
    rows.onRefresh();
  };
  const { status, buyers, isShariaLoan } = filters;
  // Sorting is left out, because it hides no orders and can't be why a list is empty.
  const isFiltered = Boolean(keyword || status?.id || buyers.length > 0 || isShariaLoan);
  return { rows, filters, isFiltered, change, onRefresh };
}
