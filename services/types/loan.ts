import type { Paginator } from '../http/reply';

type Loan = {
  finance_number?: string;
  vso?: string;
  invoice_number?: string;
  total?: number;
  bank_process_date?: string;
  due_date?: string;
  duration_day?: number;
  remaining_day?: number;
  /** The lender's logo. */
  icon?: string;
  /** A name with "syariah" marks a sharia lender. */
  bank_name?: string;
};

export type InvoiceFinancingLoan = Loan & { bank_status?: { label?: string } };
export type InvoiceFinancingLoans = { finances?: InvoiceFinancingLoan[]; paginator?: Paginator };

export type PoFinancingLoan = Loan & { status?: { label?: string }; financier_code?: string };
export type PoFinancingLoans = { my_finances?: PoFinancingLoan[]; paginator?: Paginator };

/** Here `total` is the money and `invoice` the count. */
export type InvoiceLoanSummary = {
  not_pay?: { total?: number; invoice?: number };
  not_pay_temp?: { total?: number; invoice?: number };
};

/** Here `amount` is the money and `total` the count. */
export type PoLoanSummary = {
  unpaid_financing?: { amount?: number; total?: number };
  unpaid_in_due_date?: { amount?: number; total?: number };
};

export type LoanBadgeCounts = { number_of_inv_financing?: number; number_of_po_financing?: number };

export type LoanCounter = { invoice?: number; po?: { semua?: number } };

/** A loan against an order's unpaid invoice, or against the accepted purchase order. */
export type FinancingKind = 'invoice_financing' | 'po_financing';

/** An order that can be financed. */
export type AvailableLoan = {
  invoice_number?: string;
  vso?: string;
  grand_total?: number;
  buyer_name?: string;
  buyer_group?: string;
  created_at?: string;
  due_at?: string;
  payment_remaining?: number;
  payment_duration?: number;
  product?: { image?: string; name?: string; quantity?: number; [field: string]: unknown };
  vendors?: { slug?: string; type?: FinancerType; icon?: string }[];
  status?: PoApplicationStatus | null;
  registration_status?: 'pending' | 'active' | 'approved';
  tenor_proposed?: number;
  rejected_reason?: string;
  submitted_note?: string;
  submitted_loan_to?: string;
};
export type AvailableLoans = { finances?: AvailableLoan[]; paginator?: Paginator };

export type FinanceBuyer = { buyer_id?: string; buyer_name?: string };
export type FinanceBuyers = { finances?: FinanceBuyer[] };

type FinancerType = 'konvensional' | 'syariah';
export type PoApplicationStatus =
  | 'pending_buyer'
  | 'pending_financier'
  | 'approved_buyer'
  | 'rejected_buyer';

export type Financer = {
  slug?: string;
  name?: string;
  icon?: string;
  type?: FinancerType;
  plafon?: string;
  interest?: string;
  tenor?: string;
  notes?: string;
};

export type LoanSimulation = {
  /** The lender's slug, in any letter case. */
  financier?: string;
  estimated_value_approved?: { amount?: number; max_percent?: number };
  interest?: { amount?: number; notes?: string };
  admin_fee?: number;
  value_repayment?: number;
  collect_fee?: number;
};

export type PoFinancingDetail = {
  vendors?: Financer[];
  status?: PoApplicationStatus | (string & {});
  payment_duration?: number;
  history?: { created_at?: string; status?: string; notes?: string; financier?: string }[];
};

export type PoApplyRequest = { inv_number: string; financier_code?: string; tenor?: string };

/** Whether the seller may finance purchase orders; no `status` before the first request for it. */
export type PoFinancingAccess = {
  allowed?: boolean;
  status?: { code?: 'inprogress' | 'reject' | (string & {}) } | null;
};

/** Whether the documents for one kind of financing are there. */
export type FinancingDocumentStatus = {
  status_document_invoice_financing?: FinancingDocuments;
  status_document_po_financing?: FinancingDocuments;
  show_popup_completed?: boolean;
};
type FinancingDocuments = 'completed' | 'incomplete' | 'expired' | 'in_review';
