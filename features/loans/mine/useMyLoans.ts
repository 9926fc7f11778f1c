/*
 * Ties the seller's two loan lists to the store and decides when they, the sums and the counts
 * load. `useMyLoans` sets up one `useLoans` per kind, which turns the chosen filters into a query
 * and leaves paging and reloading to `useLoanList`. Results come back through the store, not
 * through return values. Alongside, unpaid purchase orders are checked for newer states, and
 * `refresh` reloads everything and lowers the flag that such a check raises.
 */
import { useIsFocused } from '@react-navigation/native';
import type { SortFilterOption } from '../../../components/loans/ModalSortFilter';
import type { MyLoan } from '../../../components/loans/loanStatus';
import { useOnArrival, useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector, type Thunk } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/outcome';
import type { PagedList } from '../../../core/state/pagedList';
import type { PaginateType } from '../../../foundation/constants/paging';
import { formatDate } from '../../../foundation/dates';
import { setPaginationParams, type PaginationParams } from '../../../foundation/lists';
import type { PoFinancingLoan } from '../../../services/types/loan';
import { getCountUnreadNotif } from '../../notifications/actions';
import { useOnApplication } from '../applications';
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
import { getCounterLoan } from '../store/loanAvailable/actions';
import { useLoanList } from '../useLoanList';
import { usePoAccess } from '../usePoAccess';
import { useStatusChecks } from '../useStatusChecks';

/** What the seller filters one of the two lists by. */
const NO_FILTERS = {
  keyword: '',
  date: '' as Date | '',
  status: null as SortFilterOption | null,
  bank: null as SortFilterOption | null,
};

/**
 * A loan without a status counts as unpaid and so goes on being checked.
 */
const isUnpaid = ({ status }: PoFinancingLoan) => status?.label !== 'lunas';

/**
 * Builds new requests on each call; nothing is sent until `run` dispatches them.
 */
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
  const list = useAppSelector(({ loan }) => loan.list);
  const listPo = useAppSelector(({ loan }) => loan.listPo);
  const invoice = useLoans(list, getFinanceMyLoanList, 'bank');
  const po = useLoans(listPo, getPoFinanceMyLoanList, 'financier_id');
  // Starts the requests without waiting for one another. Nobody reads their promises, as the
  // outcomes land in the store.
  const run = (requests: Thunk<unknown>[]) => {
    for (const request of requests) void dispatch(request);
  };

  useOnFocus(() => run([getListFinanceLoanApply(), getCountUnreadNotif()]));
  useOnArrival(() => run(loadFigures()));
  useOnApplication(() => run(loadFigures()));

  const refresh = () => {
    run([getAllowedPoFinancing(), getMyFinanceBadge()]);
    // The flag has to go down here: it says that the rows are out of date, and the reload below
    // brings the newer ones.
    dispatch(getStatusIntervalReset());
    invoice.rows.onRefresh();
    po.rows.onRefresh();
    run([...loadFigures(), getCounterLoan()]);
  };
  // Checks run while this screen has the focus and the seller may finance purchase orders. Before
  // access has loaded, `allowed` is missing, which counts as no.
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
    refresh,
  };
}

type LoadPage = (query: PaginationParams, type?: PaginateType) => Thunk<Promise<Outcome>>;

/** The loans of one kind. For each the marketplace calls the lender by another name. */
function useLoans<List extends PagedList<MyLoan>>(
  list: List,
  loadPage: LoadPage,
  lender: 'bank' | 'financier_id',
) {
  const dispatch = useAppDispatch();
  const load = ({ keyword, date, status, bank }: typeof NO_FILTERS, type?: PaginateType) => {
    // Values that aren't set become `undefined` and drop out of the request; the status "all" does
    // too. The lender goes under the key of its kind: for a chosen id of 7, `bank: 7` for invoices
    // and `financier_id: 7` for purchase orders.
    const query = {
      keyword: keyword || undefined,
      date: formatDate(date, 'YYYY-MM-DD') || undefined,
      status: status?.id === 'all' ? undefined : status?.id,
      [lender]: bank?.id,
    };
    // The outcome is handed back, so that `useLoanList` can tell when a load has ended and how.
    return dispatch(loadPage(setPaginationParams(query, list, type), type));
  };
  const loans = useLoanList({ list, start: NO_FILTERS, load });
  const { keyword, date, status, bank } = loans.filters;
  // Decides between "no hits" and "no loans yet" when the list is empty, so the status "all" must
  // not count as a filter.
  const isFiltered = Boolean(keyword || date || bank || (status && status.id !== 'all'));
  return { list, isFiltered, ...loans };
}
