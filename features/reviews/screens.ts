export { DetailRatingSeller } from './DetailRatingSellerScreen';
export { DetailReview } from './DetailReviewScreen';
export { DetailReview as PurchaseReview } from './PurchaseReviewScreen';
export { Review } from './ReviewScreen';
