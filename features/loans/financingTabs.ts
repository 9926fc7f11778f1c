/** The two kinds of financing, as both screens of loans show them side by side. */
export const FINANCING_TABS = [
  { key: 'invoice_financing', title: 'Invoice Financing' },
  { key: 'po_financing', title: 'PO Financing' },
] as const;
