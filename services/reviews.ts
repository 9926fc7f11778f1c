import { api, type Answer } from './http/api';
import { path } from './http/path';
import type { ProductRatings, ProductReviews, ProductReviewSummary } from './types/review';
import type { Id, Query } from './types/shared';

export const REVIEWS = {
  getAllReviews: (params?: Query): Answer<ProductRatings> =>
    api.get('/seller/review/product', { params }),
  getDetailReview: (productId: Id): Answer<ProductReviewSummary> =>
    api.get(path`/seller/review/product/${productId}`),
  getDetailReviews: (productId: Id, params?: Query): Answer<ProductReviews> =>
    api.get(path`/seller/review/product/${productId}/reviews`, { params }),
};
