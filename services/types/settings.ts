/** How the store page looks. */
export type StoreDecorationProfile = {
  is_banner_active?: boolean;
  banner_image?: string;
  logo?: string;
  name?: string;
  province_name?: string;
  seller_summary?: {
    review?: { average_rating?: number };
    order_summary?: { total_invoice?: number };
  };
};

/** A credit term that the store offers its buyers. */
export type PaymentDueDate = {
  duration?: number | string;
  is_active?: boolean;
  is_default?: boolean;
};
export type PaymentDueDates = { payment_due_date?: PaymentDueDate[] };

/** The store's holiday: its first and its last day, or none. */
export type ClosingSchedule = { is_closed?: boolean; close_date?: string[] | null };
export type ClosingScheduleRequest = {
  start_date: Date | null;
  end_date: Date | null;
  open_store: boolean;
};
