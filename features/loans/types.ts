import type { PagedList } from '../../core/state/pagedList';
import type { RequestRecord } from '../../core/state/requestState';
import type {
  AvailableLoan,
  FinancingDocumentStatus,
  InvoiceFinancingLoan,
  InvoiceLoanSummary,
  LoanBadgeCounts,
  LoanCounter,
  PoFinancingAccess,
  PoFinancingLoan,
  PoLoanSummary,
} from '../../services/types/loan';

/** The loans that the seller has taken. */
export type LoanState = {
  list: PagedList<InvoiceFinancingLoan>;
  /** `isStatusChanged`: the marketplace has newer states than the list shows. */
  listPo: PagedList<PoFinancingLoan> & { isStatusChanged: boolean };
  summary: RequestRecord<InvoiceLoanSummary>;
  summaryPo: RequestRecord<PoLoanSummary>;
  counterBadge: RequestRecord<LoanBadgeCounts>;
  allowedPo: RequestRecord<PoFinancingAccess>;
};

export type AvailableLoanList = PagedList<AvailableLoan> & {
  /** A further page is loading. */
  isLoadingMore: boolean;
};

/** The orders that are open for financing. */
export type LoanAvailableState = {
  /** The order that the seller applies for or compares lenders for. */
  selectedLoan: AvailableLoan;
  isStatusChanged: boolean;
  counterLoan: RequestRecord<LoanCounter>;
  documentInvoice: RequestRecord<FinancingDocumentStatus>;
  documentPo: RequestRecord<FinancingDocumentStatus>;
  listInvoice: AvailableLoanList;
  listPo: AvailableLoanList;
};
