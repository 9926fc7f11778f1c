/** What the marketplace says of the company's documents. */
export const SELLER_STATUS = { IN_REVIEW: 1, APPROVED: 3, REJECTED: 4, SUSPENDED: 5, DRAFT: 8 };
