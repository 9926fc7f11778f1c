type Amount = number | string;

export type LoanHistoryEntry = { created_at?: string; status?: string; notes?: string };

type LoanOrder = {
  finance_number?: string;
  invoice_number?: string;
  price_total?: Amount;
  price_subtotal_seller?: Amount;
  paid_to_seller?: Amount;
  bank?: { name?: string; account_name?: string; branch?: string; account_number?: string };
  seller_name?: string;
  seller?: { name?: string };
  buyer_name?: string;
  buyer?: { name?: string };
  vendor_name?: string;
  /** Pictures of payment proofs; `docs_date` has the date of each. */
  docs?: string[];
  docs_date?: string[];
};

type LoanValues = {
  loan_no?: string;
  due_date?: string;
  value_approved?: Amount;
  penalty?: Amount;
  interest?: Amount;
  collect_fee?: Amount;
  admin_fee?: Amount;
  value_repayment?: Amount;
};

export type InvoiceLoanDetail = LoanOrder &
  LoanValues & { status?: { desc?: string; label?: string }; histories?: LoanHistoryEntry[] };

export type PoLoanDetail = LoanOrder & {
  status_histories?: LoanHistoryEntry[];
  po_financing?: LoanValues & {
    /** The lender's contract number. */
    external_loan_no?: string;
    status_financing?: string;
    vendor_name?: string;
  };
};

export type LoanRepayment = { value_repayment?: Amount };
