import type { PagedList } from '../../core/state/pagedList';
import type { FetchStatus, RequestRecord } from '../../core/state/requestState';
import type {
  AvailableLoan,
  Financer,
  FinancingDocumentStatus,
  InvoiceFinancingLoan,
  InvoiceLoanSummary,
  LoanBadgeCounts,
  LoanCounter,
  LoanSimulation,
  PoFinancingAccess,
  PoFinancingDetail,
  PoFinancingLoan,
  PoLoanSummary,
} from '../../services/types/loan';
import type {
  InvoiceLoanDetail,
  LoanRepayment,
  PoLoanDetail,
} from '../../services/types/loanDetail';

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

/** What the seller's way to a lender needs. Its requests share one set of flags. */
export type LoanApplyState = FetchStatus & {
  type: '' | 'GET' | 'POST';
  isLoadingMore: boolean;
  message: string;
  /** A lender's application page. */
  loanUrl: string;
  /** Turns over with each accepted application. */
  isSuccessApply: boolean;
  data: Financer[];
  simulationData: LoanSimulation[];
  /** The invoice number that `simulationData` is for. */
  simulationOrder?: string;
  detailPo: PoFinancingDetail;
  /** The invoice number of the order that `detailPo` is about. */
  detailOrder?: string;
  dataApply: Record<string, unknown>;
};

/** One of the seller's loans, with what would have to be paid back today. */
export type LoanDetailState = {
  isLoadingSummary: boolean;
  isSuccessSummary: boolean;
  isErrorSummary: boolean;
  messageSummary: string;
  summary?: InvoiceLoanDetail | PoLoanDetail;
  repayment?: LoanRepayment;
};
