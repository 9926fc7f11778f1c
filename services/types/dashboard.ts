import type { Paginator } from '../http/reply';

export type DashboardBanner = {
  status?: boolean | number;
  link?: string;
  /** The picture's host and path, without a scheme. */
  banner_mobile?: string;
};

export type CmsBanner = {
  banners?: { left_banner?: DashboardBanner[]; right_banner?: DashboardBanner[] };
  right_banner_is_active?: boolean;
};

/** A notice at the top of the home screen. */
export type DashboardInfo = { desc?: string; url?: string };

/** How the store does, on the old home screen's report. */
export type StoreFigures = { seller_rating?: number; total_order?: number | string };

/** Two reports of the home screen that share one form. */
export type BuyerTotals = {
  /** `amount` is in the report on purchases, `total_invoice` in the one on orders. */
  orders?: { buyer_name?: string; amount?: number; total_invoice?: number | string }[];
  paginator?: Paginator;
};

type RatingDetail = { type?: string; percentage?: number; achieved?: number; total?: number };
type RatingPart = { progress?: number; details?: RatingDetail[] };

export type SellerRating = {
  total_rating?: number;
  rating_code?: number;
  rating_label?: string;
  delivery?: RatingPart;
  transaction?: RatingPart;
  financing?: RatingPart;
};

/** The average rating of the seller's products. */
export type SummaryRating = { seller_rating?: number };

type Unpaid = { unpaid?: number; unpaid_in_due?: number };

export type SummaryFinancing = {
  total_finance?: number;
  total_finance_in_progress?: number;
  po_financing?: Unpaid;
  invoice_financing?: Unpaid;
};

export type LoanEvaluation = {
  invoice_financing_statistic?: {
    accepted_current_month?: number;
    accepted_last_month?: number;
    rejected_current_month?: number;
    rejected_last_month?: number;
  };
  po_financing_statistic?: {
    accepted_by_financier_current_month?: number;
    accepted_by_financier_last_month?: number;
    rejected_by_financier_current_month?: number;
    rejected_by_financier_last_month?: number;
    accepted_by_buyer_current_month?: number;
    accepted_by_buyer_last_month?: number;
    rejected_by_buyer_current_month?: number;
    rejected_by_buyer_last_month?: number;
  };
};
