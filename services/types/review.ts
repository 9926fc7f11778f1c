import type { Paginator } from '../http/reply';

/** A product with its average rating. */
export type ProductRating = {
  _id?: string;
  name?: string;
  asset?: { ref?: string };
  rating?: number;
  review_count?: number;
  more?: unknown;
  img?: string;
};
export type ProductRatings = { rating?: ProductRating[]; paginator?: Paginator };

export type ProductReviewSummary = {
  average?: number;
  total?: number;
  percent_1?: number;
  percent_2?: number;
  percent_3?: number;
  percent_4?: number;
  percent_5?: number;
};

export type ProductReview = {
  rating?: number;
  review?: string;
  buyer_name?: string;
  updatedAt?: string;
  assets?: { type?: 'image' | 'video'; asset_ref?: string }[];
};
export type ProductReviews = { rating?: ProductReview[]; paginator?: Paginator };
