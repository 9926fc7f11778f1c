import type { AppReview } from './appReview.types';

/** A page is in no app store. Tests put their own answers here. */
export const appReview: AppReview = {
  isAvailable: async () => false,
  request: async () => {},
};
