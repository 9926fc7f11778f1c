/*
 * Hands both calls straight on to `expo-store-review`.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { AppReview } from './appReview.types';

export const appReview: AppReview = { isAvailable: isAvailableAsync, request: requestReview };
