export { DetailReview } from './DetailReviewScreen';
export { Review } from './ReviewScreen';
